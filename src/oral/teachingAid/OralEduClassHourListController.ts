/*
 * Loads the content of the current unit and fetches its recordings along with it. While no list is
 * on view, the load waits for the download, within the limit set by ClassHourAudio; a renewal
 * doesn't wait. A tap leads to an exercise or a paper, and both that and a change of unit stop the
 * recording first.
 */
import { observable, observableRef } from 'mobx';
import { isSuccess } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { openPaper } from '@/topic';
import { toast } from '@/ui/toast';
import type { UnitItem } from '../api';
import { PracticeList } from '../list/PracticeList';
import { type CurrentEduBookInfo, getUnitContent, type Item, type UnitContent } from './api';
import { ClassHourAudio } from './ClassHourAudio';

export interface ClassHourArguments {
  bookInfo: CurrentEduBookInfo;
  unitList: readonly UnitItem[];
  /** The one to begin with. */
  unit: UnitItem;
  title: string;
}

/** What a unit of a teaching aid holds, and the way to the book's other units. */
export class OralEduClassHourListController {
  readonly book: ClassHourArguments;
  readonly audio: ClassHourAudio;
  readonly list: PracticeList<UnitContent>;
  @observableRef accessor currentUnit: UnitItem;
  @observable accessor showUnitList = false;

  constructor(route: Route) {
    this.book = route.args as ClassHourArguments;
    this.currentUnit = this.book.unit;
    this.audio = new ClassHourAudio(route.signal);
    this.list = new PracticeList(
      'eduTeachExercise',
      async (signal) => {
        const reply = await getUnitContent(this.currentUnit.id, signal);
        // A refusal goes back as it is, since `itemsOf` needs the data of a success.
        if (!isSuccess(reply)) return reply;
        const downloading = this.audio.download(itemsOf(reply.data), signal);
        // Whoever comes back from an exercise sees its score at once.
        const isNew = !this.list.load.data;
        // The order matters: a renewal stops at `isNew` and leaves the download running behind it.
        // An aborted load stays silent, as its unit is no longer wanted.
        if (isNew && !(await downloading) && !signal.aborted) toast('资源加载失败');
        return reply;
      },
      route,
    );
    route.onUncover(() => {
      // The question about mobile data uncovers the page when it closes. Renewing then would start
      // a second load while the first still waits for the answer.
      if (!this.audio.isAsking) this.list.renew();
    });
    void this.list.load.start();
  }

  onClickCell(item: Item): void {
    this.audio.stop();
    if (item.type === 'sync') {
      const place = { bookId: this.book.bookInfo.id, unitId: this.currentUnit.id, sectionId: 1 };
      void this.list.open(item, place);
    }
    if (item.type === 'exam') {
      const { id, rId, parentId: collectionId } = item;
      openPaper({ moduleType: 'paper', topicPara: { kind: 'paper', id, rId, collectionId } });
    }
  }

  handleUnitListDismiss(unit?: UnitItem): void {
    this.showUnitList = false;
    if (!unit || unit.id === this.currentUnit.id) return;
    // The rows of the old unit go away, and with them the button that could pause its recording.
    this.audio.stop();
    this.currentUnit = unit;
    void this.list.load.start();
  }
}

/**
 * Items outside the class hours come first: `[a]` with hours `[b, c]` and `[d]` gives `[a, b, c,
 * d]`.
 */
const itemsOf = ({ itemList, classHourList }: UnitContent): Item[] => [
  ...itemList,
  ...classHourList.flatMap(({ list }) => list),
];
