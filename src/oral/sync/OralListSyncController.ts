import { observable, observableRef } from 'mobx';
import { isSuccess, wordsOf } from '@/base/http/api';
import { type QuestionModule, questionModuleOf } from '@/base/modules';
import { idList, startPractice } from '@/exercise';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import {
  getOralList,
  getUnitListForBook,
  type OralItem,
  type OralListModel,
  type TopicItem,
  type UnitItem,
} from '../api';
import type { PracticeListArguments } from '../OralAloneHomePage';

/** The practices of one unit of a textbook, and the way to the book's other units. */
export class OralListSyncController {
  readonly questionModule: QuestionModule;
  readonly load: Load<OralListModel>;
  @observableRef accessor selectUnit: UnitItem;
  /** The units of the book; asked for when the student first wants another one. */
  @observableRef accessor unitList: readonly UnitItem[] = [];
  @observable accessor isShowUnitList = false;
  private readonly bookId: number;
  private isExerciseLoading = false;

  constructor(private readonly route: Route) {
    const place = route.args as Required<PracticeListArguments>;
    const { module, categoryId, bookId, unitId, unitName } = place;
    this.questionModule = questionModuleOf(module);
    this.bookId = bookId;
    this.selectUnit = { id: unitId, name: unitName };
    this.load = new Load(async (signal) => {
      const unit = { categoryId, bookId, unitId: this.selectUnit.id };
      const reply = await getOralList(this.questionModule, unit, signal);
      // The list that stands there stays, but the student should know that it may be out of date.
      if (!isSuccess(reply) && this.load.data && !signal.aborted) toast(reply.msg);
      return reply;
    }, route.signal);
    route.onUncover(() => this.popReloadData());
    void this.load.start();
  }

  async onClickCell({ id }: OralItem, { quesSubIds }: TopicItem): Promise<void> {
    if (this.isExerciseLoading) return;
    this.isExerciseLoading = true;
    try {
      const practice = {
        moduleType: this.questionModule,
        quesSubIds: idList(quesSubIds),
        bookId: String(this.bookId),
        unitId: String(this.selectUnit.id),
        sectionId: String(id),
        delverTitle: '',
      };
      await startPractice(practice, this.route.signal);
    } finally {
      this.isExerciseLoading = false;
    }
  }

  /** Unfolds the book's units, or folds them again. */
  async onClickChangeUnit(): Promise<void> {
    if (!this.unitList.length) {
      const reply = await busy('加载中', () => getUnitListForBook(this.bookId));
      if (!this.route.isOpen) return;
      if (!isSuccess(reply)) {
        toast(wordsOf(reply) || '数据加载异常');
        return;
      }
      this.unitList = reply.data.unitList;
    }
    this.isShowUnitList = !this.isShowUnitList;
  }

  handleUnitListDismiss(unit?: UnitItem): void {
    this.isShowUnitList = false;
    if (!unit || unit.id === this.selectUnit.id) return;
    this.selectUnit = unit;
    void this.load.start();
  }

  /** A practice may have been begun or submitted. A question on the way into one changes nothing. */
  private popReloadData(): void {
    if (!this.isExerciseLoading) void this.load.refresh();
  }
}
