/*
 * Loads what the server says of a paper before it is begun, and leads from there into a session.
 * Loading starts with the controller. A start first looks for an upload under way, then settles
 * the saved answers, and only then opens the session; each of the first two steps can end it.
 */
import { withdrawn } from '@/answering/results/upload';
import { questionModules } from '@/base/modules';
import { oneAtATime } from '@/base/oneAtATime';
import { loginDataManager } from '@/base/stores';
import { getPreference, savePreference } from '@/platform/files';
import type { Route } from '@/platform/nav';
import { showCommonDialog } from '@/ui/CommonDialog';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import { getExamInfo } from '../../api';
import { topicFlow } from '../../flow';
import type { AnswerMode } from '../../model/answerMode';
import { paperIdentity, paperProgress } from '../../model/progress';
import type { ReadyAnswer } from '../../model/readyAnswer';
import { moduleIdOf, type TopicArguments } from '../../model/TopicPara';
import { startSession } from './startSession';

/** Shows a paper before it is begun, and begins it. */
export class ReadyAnswerController {
  readonly paper: TopicArguments;
  readonly isMentor: boolean;
  readonly load: Load<ReadyAnswer>;

  constructor(private readonly route: Route) {
    this.paper = route.args as TopicArguments;
    this.isMentor = questionModules[this.paper.moduleType].isMentor;
    this.load = new Load((signal) => this.fetch(signal), route.signal);
    this.load.keepFresh();
    void this.load.start();
  }

  /**
   * Names the paper to the server as well as its saved progress, so the two must not come to use
   * different ids.
   */
  get id(): number {
    return moduleIdOf(this.paper.topicPara);
  }

  /** Begins the paper, or goes on with it. */
  readonly start = oneAtATime(async (ready: ReadyAnswer, answerMode: AnswerMode) => {
    // This comes before the saved answers, because a paper on its way to the server can still have
    // its progress on the device, and the student would be asked to go on with it.
    if (topicFlow.joinUpload(paperIdentity(this.paper.moduleType, this.id), this.route)) return;
    // The page may have been closed while the dialog was open, so the route is checked after the
    // wait and not before.
    if (!(await this.settleSaved()) || !this.route.isOpen) return;
    const { exam, answerSheet } = ready;
    const title = exam?.name ?? '';
    await startSession({ ...this.paper, title, answerMode, answerSheet }, this.route);
  });

  /**
   * Saved answers are taken up again, or deleted if the student wants that. Homework always goes on where
   * it was left. Gives false when the student has thought better of it.
   */
  private async settleSaved(): Promise<boolean> {
    const saved = paperProgress(this.paper.moduleType, this.id);
    if (this.isMentor || !saved.exists) return true;
    const choice = await showCommonDialog(
      {
        content: '上次中途退出，是否继续作答？',
        confirmContent: '继续作答',
        cancelContent: '重新作答',
        showClose: true,
      },
      this.route.signal,
    );
    // The cancel button means answering anew, so it deletes the progress and still gives true.
    // Closing the dialog is neither choice: it gives false and leaves the saved answers untouched.
    if (choice === 'cancel') await saved.delete();
    return choice === 'confirm' || choice === 'cancel';
  }

  private async fetch(signal: AbortSignal) {
    const reply = await getExamInfo(this.paper.moduleType, this.id, signal);
    // Once the load is aborted, its reply must no longer show a message or close the route.
    if (signal.aborted) return reply;
    if (reply.code === withdrawn) {
      toast(reply.msg);
      this.route.close();
    }
    if (reply.data && this.isMentor && reply.data.answerNum === 'onlyOnce') this.tellOnlyOnce();
    return reply;
  }

  /** Told once a homework and student. */
  private tellOnlyOnce(): void {
    const key = `${this.id}${loginDataManager.uid}`;
    const told = getPreference('homeId_uid_alert', ['']);
    if (told.includes(key)) return;
    // Noted before the dialog is answered, so leaving the page without confirming counts as told
    // too. Neither call is awaited, and the paper shows without waiting for them.
    void savePreference('homeId_uid_alert', [...told, key]);
    void showCommonDialog(
      {
        content: '本场考试仅允许作答一次,请认真答题哦~',
        contentAlign: 'left',
        confirmContent: '确认',
        cancelContent: null,
      },
      this.route.signal,
    );
  }
}
