/*
 * Keeps one unit of a book selected and has a PracticeList load the practices of that unit.
 * Switching units means changing `selectUnit` and starting the load again, and coming back to the
 * page renews the list. The book's units are requested on the first wish to change and kept from
 * then on.
 */
import { observable, observableRef } from 'mobx';
import { isSuccess, wordsOf } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import {
  getOralList,
  getUnitListForBook,
  type PracticeItem,
  type PracticeSection,
  type UnitItem,
} from '../api';
import { PracticeList } from '../list/PracticeList';
import { practiceListArguments } from '../practiceListArguments';

/** The practices of one unit of a textbook, and the way to the book's other units. */
export class OralListSyncController {
  readonly list: PracticeList;
  @observableRef accessor selectUnit: UnitItem;
  /** The units of the book; asked for when the student first wants another one. */
  @observableRef accessor unitList: readonly UnitItem[] = [];
  @observable accessor isShowUnitList = false;
  private readonly bookId: number;

  constructor(private readonly route: Route) {
    const { module, categoryId, bookId, unitId, unitName } = practiceListArguments.read(route.args);
    this.bookId = bookId;
    this.selectUnit = { id: unitId, name: unitName };
    this.list = new PracticeList(
      module,
      (signal) => {
        // The unit is read when the request is sent, so a renewal asks for the one selected by
        // then.
        const unit = { categoryId, bookId, unitId: this.selectUnit.id };
        return getOralList(module, unit, signal);
      },
      route,
    );
    route.onUncover(() => this.list.renew());
    void this.list.load.start();
  }

  onClickCell({ id }: PracticeSection, item: PracticeItem): Promise<void> {
    const place = { bookId: this.bookId, unitId: this.selectUnit.id, sectionId: id };
    return this.list.open(item, place);
  }

  /** Unfolds the book's units. */
  async onClickChangeUnit(): Promise<void> {
    // After a failure or an empty reply the list is still empty, so the next tap asks again.
    if (!this.unitList.length) {
      const reply = await busy(() => getUnitListForBook(this.bookId));
      // The page may have closed during the request; then neither a toast nor the units may
      // appear.
      if (!this.route.isOpen) return;
      if (!isSuccess(reply)) {
        toast(wordsOf(reply) || '数据加载异常');
        return;
      }
      this.unitList = reply.data.unitList;
    }
    this.isShowUnitList = true;
  }

  handleUnitListDismiss(unit?: UnitItem): void {
    this.isShowUnitList = false;
    // Closing without a choice, or with the unit already shown, keeps the list and sends no
    // request.
    if (!unit || unit.id === this.selectUnit.id) return;
    this.selectUnit = unit;
    void this.list.load.start();
  }
}
