/*
 * Fills in what `SessionFlow` needs to know about papers: the page and the answer slots of a
 * question, how a paper is sent, and which report belongs to it. The type found by an item's `biz`
 * decides how that question behaves, while the module of the session decides about paths,
 * statistics and the next step. `topicFlow` is the one instance, and its `session` is the paper at
 * hand.
 */
import type { Delivery } from '@/answering/results/upload';
import { SessionFlow } from '@/answering/SessionFlow';
import { answerContentOf } from '@/answering/submission';
import { eventBus } from '@/base/EventBus';
import { questionModules } from '@/base/modules';
import { Statistics } from '@/base/Statistics';
import type { Route } from '@/platform/nav';
import { submitData } from './api';
import type { PaperSession } from './model/PaperSession';
import { topicFolders } from './model/paths';
import type { TopicBaseItem } from './model/records';
import { collectionIdOf, type TopicArguments } from './model/TopicPara';
import { openPaper } from './openPaper';
import * as pages from './pages';
import { isSupported, typeOf } from './types';

/** Which report to show, and what the student can do after it. */
export interface ReportArguments extends TopicArguments {
  recordId: number;
  action: 'doAgain' | 'nextQuestion';
}

class TopicFlow extends SessionFlow<PaperSession, ReportArguments> {
  slotsOf(item: TopicBaseItem) {
    return typeOf(item.biz).slots(item);
  }

  protected pageOf(biz: string) {
    return typeOf(biz).Page;
  }

  /**
   * Goes on from a question to which the student may have come back: what follows begins again. Only
   * what was spoken to its end stays as it is.
   */
  toNextAnew(route: Route): void {
    const { session } = this;
    if (!session || !route.isOpen) return;
    const { itemList } = session;
    // `curPageIndex` counts from 1, so the slice begins just after the current question.
    const following = itemList.slice(session.curPageIndex);
    const next = following.find((item) => {
      const { category, steps } = typeOf(item.biz);
      // `curIndex` counts from 1 too. With three steps and `curIndex` 4, index 3 holds nothing:
      // the question was spoken to its end and is passed over. With `curIndex` 3 a step is still
      // there, and the question is taken.
      return category !== 'spoken' || steps?.(item, itemList)[item.curIndex - 1];
    });
    if (next) begin(next);
    // Stops just before the question found, since `toNext` moves on from there. At question 2 of
    // 5, with 3 finished and 4 not, the index in the slice is 1 and `curPageIndex` becomes 3. When
    // all are finished it becomes 5, the last one.
    session.curPageIndex += next ? following.indexOf(next) : following.length;
    this.toNext(route);
  }

  /** What was heard or said isn't done twice; only written questions are. */
  protected rewind(item: TopicBaseItem) {
    const isWritten = typeOf(item.biz).category === 'write';
    if (isWritten) begin(item);
    // Tells the caller whether the question was set back.
    return isWritten;
  }

  protected endsWithSheet({ showAnswerSheet }: PaperSession) {
    return showAnswerSheet;
  }

  protected send(session: PaperSession) {
    const { topicPara, itemList } = session;
    // Questions of unsupported types are left out of the answers. The duration is at least 1, even
    // when none was counted, and a paper without `topicPara` is sent with collection 0.
    return submitData(session.moduleType, {
      moduleId: session.moduleId,
      answerContent: answerContentOf(itemList.filter(isSupported), (item) => this.slotsOf(item)),
      duration: Math.max(1, session.useDuration),
      startTime: session.startTime,
      collectionId: topicPara ? collectionIdOf(topicPara) : 0,
    });
  }

  protected delivered({ moduleType, topicPara }: PaperSession, delivery: Delivery) {
    const { isMentor, label } = questionModules[moduleType];
    Statistics.onEvent(isMentor ? 'stu_submit_mentor_success' : 'stu_submit_topic_success', {
      type: label,
    });
    // Only drills are announced on the bus, with the score and the status that came back with the
    // delivery.
    if (topicPara?.kind !== 'special') return;
    eventBus.postSticky('event_stu_special_ques_list__refresh', {
      isFinish: true,
      topicPara,
      score: delivery.drillScore,
      finishStatus: delivery.finishStatus,
    });
  }

  protected reportOf(session: PaperSession, recordId: number): ReportArguments {
    // A drill leads on to another one; any other paper can be done again.
    const action = session.moduleType === 'stuSpecial' ? 'nextQuestion' : 'doAgain';
    return { ...paperOf(session), recordId, action };
  }

  protected prepareAgain(session: PaperSession, place: Route) {
    openPaper(paperOf(session), place);
  }
}

/**
 * Puts a question back to its first step. Not every item has a selection, so that is reset only
 * where the field exists.
 */
function begin(item: TopicBaseItem): void {
  item.curIndex = 1;
  if ('curSelectIndex' in item) item.curSelectIndex = 0;
}

/** The arguments that open the same paper again. */
function paperOf({ moduleType, topicPara }: PaperSession): TopicArguments {
  // Both the report and doing a paper again need to know how it was opened, so they fail here
  // without `topicPara`.
  if (!topicPara) throw new Error('this paper was not opened from a list');
  return { moduleType, topicPara };
}

/** The way through a paper. */
export const topicFlow = new TopicFlow('topic', pages, topicFolders.audioCache);
