import { observable } from 'mobx';
import { type DrillState, eventBus } from '@/base/EventBus';
import type { Reply } from '@/base/http/api';
import { Statistics } from '@/base/Statistics';
import type { Route } from '@/platform/nav';
import { isPaperBegun, openPaper } from '@/topic';
import { PagedList } from '@/ui/PagedList';
import { getSpecialList, type Special, type SpecialCollection } from './api';

/** The arguments of "/special/special_details". */
export interface SpecialDetailsArguments {
  title: string;
  modelType: number;
  /** What the list is narrowed to; 0 stands for everything. */
  grade: number;
  paperType: number;
  /** The page that lists the collection shows its count too. */
  specialCollection: SpecialCollection;
}

/** A drill in the list. */
interface ListedSpecial extends Special {
  /** There are answers on the device that haven't been handed in. */
  isDoing: boolean;
}

const refresh = 'event_stu_special_ques_list__refresh';

/** The drills of a collection, with what the student has done of them. */
export class SpecialDetailsController {
  readonly title: string;
  readonly collection: SpecialCollection;
  readonly list: PagedList<ListedSpecial>;
  private readonly kind: { model_type: number; grade: number; paper_type: number };

  constructor(route: Route) {
    const { args, signal } = route;
    const {
      title = '',
      modelType = 0,
      grade = 0,
      paperType = 0,
      specialCollection,
    } = (args ?? {}) as Partial<SpecialDetailsArguments>;
    this.title = title;
    this.kind = { model_type: modelType, grade, paper_type: paperType };
    this.collection =
      specialCollection ?? observable({ modelType, total: 0, finish: 0, moduleName: title });
    this.list = new PagedList(
      {
        fetch: (page, signal) => this.fetch(page, signal),
        pageSize: 10,
        keyOf: ({ quesId }) => quesId,
      },
      signal,
    );
    eventBus.subscribe(refresh, (state) => this.note(state), signal);
    // What was still being scored may have its points by now.
    route.onUncover(() => void this.list.renew());
    void this.list.refresh();
  }

  start({ quesSubId, quesId, examCollectionId }: Special): void {
    Statistics.onEvent('stu_special_ques_item', {});
    openPaper({
      moduleType: 'stuSpecial',
      topicPara: {
        kind: 'special',
        quesSubId,
        quesId,
        collectionId: examCollectionId,
        extraArguments: { ...this.kind, ques_id: quesId },
      },
    });
  }

  private async fetch(page: number, signal: AbortSignal): Promise<Reply<ListedSpecial[]>> {
    const reply = await getSpecialList({ ...this.kind, page }, signal);
    if (signal.aborted) return { ...reply, data: undefined };
    const { list = [], ...count } = reply.data ?? {};
    if (list.length) Object.assign(this.collection, count);
    const latest = eventBus.last(refresh);
    const listed = list.map((special) => {
      const drill = { ...special, isDoing: isPaperBegun('stuSpecial', special.quesSubId) };
      // What was handed in while this page was on its way isn't in it.
      const isLate = latest && 'isFinish' in latest && special.isSubmit !== 1;
      return isLate ? this.after(drill, latest) : drill;
    });
    return { ...reply, data: listed };
  }

  /** A drill was begun or handed in above this page. */
  private note(state: DrillState): void {
    const { list } = this;
    const isListed = list.items?.some(({ quesId }) => quesId === state.topicPara.quesId);
    if (isListed) list.items = list.items?.map((drill) => this.after(drill, state));
    // "下一题" has led beyond what is loaded.
    else void list.loadMore();
  }

  /** What an event makes of a drill, and of the count if it wasn't done before. */
  private after(drill: ListedSpecial, state: DrillState): ListedSpecial {
    if (drill.quesId !== state.topicPara.quesId) return drill;
    if ('isDoing' in state) return { ...drill, isDoing: true };
    if (drill.isSubmit !== 1) this.collection.finish += 1;
    const { score, finishStatus } = state;
    return { ...drill, isSubmit: 1, score, finishStatus, isDoing: false };
  }
}
