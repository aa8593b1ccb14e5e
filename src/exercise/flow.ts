/*
 * Fits the shared session flow to practices and homework. What depends on the kind of a question
 * (slots, page, extra details) is looked up by its `biz` through `typeOf`; what depends on
 * homework or practice is looked up by module type. At the end the answers are gathered from the
 * slots and sent, the delivery is announced, and the record's id becomes the key to the report.
 */
import type { Submitted } from '@/answering/results/ReportCardController';
import { SessionFlow } from '@/answering/SessionFlow';
import { answerContentOf } from '@/answering/submission';
import { eventBus } from '@/base/EventBus';
import { questionModules } from '@/base/modules';
import { Statistics } from '@/base/Statistics';
import type { Route } from '@/platform/nav';
import { submitData } from './api';
import type { PracticeSession } from './model/PracticeSession';
import { exerciseFolders } from './model/paths';
import type { ExerciseBaseItem } from './model/records';
import { openHomework } from './openHomework';
import * as pages from './pages';
import { isSupported, typeOf } from './types';

class ExerciseFlow extends SessionFlow<PracticeSession, Submitted> {
  slotsOf(item: ExerciseBaseItem) {
    return typeOf(item.biz).slots(item);
  }

  protected pageOf(biz: string) {
    return typeOf(biz).Page;
  }

  protected rewind(item: ExerciseBaseItem) {
    // The index is changed in the item itself, so the session holds the new place at once.
    item.curIndex = 0;
    return true;
  }

  /**
   * A homework ends with the answer sheet whatever it contains. For a practice the first question
   * speaks for all of them; an empty list is looked up as type ''.
   */
  protected endsWithSheet({ moduleType, itemList: [first] }: PracticeSession) {
    const { isMentor } = questionModules[moduleType];
    // The types may leave this out, and the comparison turns undefined into false.
    return isMentor || typeOf(first?.biz ?? '').endsWithSheet === true;
  }

  /** How many answers are missing, where the next step would hand them in. */
  get openBeforeHandingIn(): number {
    const { session } = this;
    // `curPageIndex` counts from 1. Of three questions, the second still has one to follow and
    // gives 0; at the third the slots are counted. Where a sheet comes at the end, the next step
    // hands nothing in, so that gives 0 too.
    if (!session || session.curPageIndex < session.itemList.length || this.endsWithSheet(session))
      return 0;
    // Counts over all the questions, not just the last, since earlier ones may have been left
    // open.
    const slots = session.itemList.flatMap((item) => this.slotsOf(item));
    return slots.filter((slot) => !slot.isFinished()).length;
  }

  protected send(session: PracticeSession) {
    // Questions of unsupported types are dropped before their slots are asked for. A type without
    // `details` adds nothing to `master_ques_id`.
    const answers = answerContentOf(
      session.itemList.filter(isSupported),
      (item) => this.slotsOf(item),
      (item) => ({ master_ques_id: item.questionId, ...typeOf(item.biz).details?.(item) }),
    );
    return submitData(session, answers);
  }

  protected delivered({ moduleType, itemList }: PracticeSession) {
    const { isMentor, label } = questionModules[moduleType];
    Statistics.onEvent(isMentor ? 'stu_submit_mentor_success' : 'stu_submit_practice_success', {
      type: label,
    });
    const last = itemList.at(-1);
    // An empty list has no last question, hence the second check. Listeners get that question's id
    // to know which one was handed in.
    if (moduleType === 'practiceDubbing' && last) {
      eventBus.post('event_oral_list_video_compose_refresh_submit', last.questionId);
    }
  }

  protected reportOf({ moduleType, moduleId }: PracticeSession, recordId: number): Submitted {
    // `id` is the homework or practice, `recordId` this one submission of it; the report requests
    // need both for a homework.
    return { moduleType, id: moduleId, recordId };
  }

  /** A practice begins with a tap in its list. */
  protected prepareAgain({ moduleType, moduleId: id }: PracticeSession, place: Route) {
    if (questionModules[moduleType].isMentor) {
      // Passes on the page the student stands on, so that the homework opens from there.
      openHomework({ id, type: moduleType }, place);
    } else place.close();
  }
}

/** The way through a practice. */
export const exerciseFlow = new ExerciseFlow('exercise', pages, exerciseFolders.audioCache);
