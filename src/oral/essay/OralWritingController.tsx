/*
 * Takes an essay from editing through submission to its correction, with `state` deciding what the
 * back key does at each stage. While the text is edited, each change is kept on the device.
 * Submitting repeats until the server accepts or the student gives up; then the copy is forgotten
 * and the correction page takes this one's place. Two signals bound the work: the route's for the
 * whole page, and one per submission that ends when the student returns to the text.
 */
import { autorun, observable } from 'mobx';
import type { WritingModel } from '@/answering/essay/correction';
import { isSuccess, wordsOf } from '@/base/http/api';
import { isNotEmpty, trimAll } from '@/base/text';
import { nav, type Route } from '@/platform/nav';
import { showCommonDialog } from '@/ui/CommonDialog';
import { toast } from '@/ui/toast';
import { getAIWritingAnalyze, submitAIWritingContent } from './api';
import { OralWritingAnalyzePage } from './OralWritingAnalyzePage';
import { type Essay, unfinishedEssay } from './unfinishedEssay';

/** Keeps an essay until the server has it, and leads on to the correction. */
export class OralWritingController {
  @observable accessor content: string;
  @observable accessor state: 'editing' | 'submitting' | 'correcting' = 'editing';
  private readonly tagId: number;
  /** Ends when the student goes back to the text. */
  private submitting = new AbortController();

  constructor(private readonly route: Route) {
    const { content, tagId } = route.args as Essay;
    this.content = content;
    this.tagId = tagId;
    // Runs at once and again whenever `content` changes, so even an untouched text is kept from
    // the start.
    autorun(() => void unfinishedEssay.keep({ content: this.content, tagId }), {
      signal: route.signal,
    });
    route.onBack(() => void this.toBack());
  }

  async toBack(): Promise<void> {
    // What the server has is in the history.
    if (this.state === 'correcting') this.route.close();
    else if (this.state === 'submitting') this.edit();
    else if (await this.askToLeave()) {
      this.route.close();
      void unfinishedEssay.forget();
    }
  }

  async submitWritingContent(): Promise<void> {
    // The check uses a copy without blanks; what is sent is the text as typed.
    if (!isNotEmpty(trimAll(this.content))) {
      toast('输入的内容为空，请重新输入');
      return;
    }
    // An aborted controller stays aborted, so reusing it after a return to the text would end the
    // next submission at once.
    this.submitting = new AbortController();
    const signal = AbortSignal.any([this.route.signal, this.submitting.signal]);
    this.state = 'submitting';
    const id = await this.submit(signal);
    // Going back has already set the state to "editing", and going on would overwrite it or open a
    // correction nobody waits for.
    if (signal.aborted) return;
    if (id === undefined) this.edit();
    else await this.showCorrection(id);
  }

  /** Gives the number of the essay; nothing when it was refused and the student gives up. */
  private async submit(signal: AbortSignal): Promise<number | undefined> {
    for (;;) {
      const reply = await submitAIWritingContent(this.content, this.tagId, signal);
      // After an abort the result doesn't matter, because the caller looks at the signal before
      // the number.
      if (signal.aborted || isSuccess(reply)) return reply.data?.id;
      const content = wordsOf(reply) || '提交失败，再次尝试';
      // The signal goes to the dialog too, so the question is tied to the submission it belongs
      // to.
      const choice = await showCommonDialog({ content, confirmContent: '重新提交' }, signal);
      if (choice !== 'confirm') return undefined;
    }
  }

  private async showCorrection(id: number): Promise<void> {
    const { route, content } = this;
    this.state = 'correcting';
    // The copy is written again just when `content` changes, so it stays gone as long as the text
    // does.
    void unfinishedEssay.forget();
    // Uses the route's signal alone, since from here back means closing the page and there is no
    // return to the text.
    const reply = await getAIWritingAnalyze(id, route.signal);
    if (!route.isOpen) return;
    // Without data the essay is shown uncorrected, and the message of a failure follows once the
    // page is replaced.
    const essay: WritingModel = reply.data ?? { content };
    nav.replaceView(route, <OralWritingAnalyzePage />, { args: essay });
    if (!isSuccess(reply)) toast(reply.msg);
  }

  private edit(): void {
    // Also reached after a refusal, when nothing is on its way any more and the abort has no
    // effect.
    this.submitting.abort();
    this.state = 'editing';
  }

  private async askToLeave(): Promise<boolean> {
    const choice = await showCommonDialog(
      { content: '退出后，下次需重新拍照识别及修改，确定退出吗', confirmContent: '确认' },
      this.route.signal,
    );
    return choice === 'confirm';
  }
}
