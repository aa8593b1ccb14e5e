/**
 * How a student moves through a paper. Each page of a session takes the place of the one before, so
 * only one of them is ever on the stack.
 */
import { keepAwake } from '@/platform/keepAwake';
import { nav, type Route } from '@/platform/nav';
import type { TopicDelver } from './model/TopicDelver';
import { AnswerSheetPage, QuestionPage, SubmitPage } from './pages';
import { topicManager } from './TopicManager';

/** The kind of all pages of a session: after a submission they go together. */
export const sessionKind = 'topic';

const sessionPage = { kind: sessionKind, transition: 'none' } as const;
let session = new AbortController();

/** Opens a loaded paper in the place of the calling page, where the student left it. */
export async function openPaper(delver: TopicDelver, route: Route): Promise<void> {
  await delver.resume();
  if (!route.isOpen) return;
  topicManager.delver = delver;
  endSession();
  session = new AbortController();
  keepAwake(session.signal);
  showQuestion(route);
}

/** Shows the current question in the place of another page of the session. */
export function showQuestion(route: Route): void {
  nav.replaceView(route, <QuestionPage />, sessionPage);
}

/** Goes on to the next question, or to what follows the last one. */
export function toNextPage(route: Route): void {
  const { delver } = topicManager;
  if (!delver || !route.isOpen) return;
  if (delver.curPageIndex < delver.itemList.length) {
    delver.curPageIndex += 1;
    showQuestion(route);
  } else if (delver.showAnswerSheet) {
    nav.replaceView(route, <AnswerSheetPage />, sessionPage);
  } else toSubmit(route);
  void delver.store();
}

export function toSubmit(route: Route): void {
  nav.replaceView(route, <SubmitPage />, sessionPage);
}

/** Leaves the session; its progress is saved. */
export function leaveSession(route: Route): void {
  void topicManager.delver?.store();
  endSession();
  route.close();
}

/** The student no longer answers: the screen may go off again. */
export function endSession(): void {
  session.abort();
}
