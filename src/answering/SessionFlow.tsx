import { observableRef, reaction } from 'mobx';
import type { ReactNode } from 'react';
import { debugLog } from '@/base/debugLog';
import type { Reply } from '@/base/http/api';
import { loginDataManager } from '@/base/stores';
import { isAbort, onAbort } from '@/platform/abort';
import { keepAwake } from '@/platform/keepAwake';
import { type LazyView, nav, type Route } from '@/platform/nav';
import { showCommonDialog } from '@/ui/CommonDialog';
import { loadCode } from '@/ui/onDemand';
import { toast } from '@/ui/toast';
import { isScoredLater } from './recordAnswer';
import { offerToBeginAnew, tellToRedo } from './results/redo';
import { Submitting } from './results/Submitting';
import { type Delivery, Uploads } from './results/upload';
import type { Session, SessionItem } from './Session';
import type { AnswerSlot } from './slots';

export interface Opening {
  /** The page that the session takes the place of; as a rule it lies over the top page. */
  place?: Route;
  /** Ends when the student leaves the page that the session is opened from. */
  signal?: AbortSignal;
}

type PageName = 'AnswerSheetPage' | 'ReportCardPage' | 'AnswerAnalyzePage';

/** The arguments of the analysis page. */
export interface Analysed<S> {
  /** A session that holds the server's judgement of the answers. */
  session: S;
  /** The place of the question that shows first, from 0, and of its sub-question. */
  index: number;
  anchor: number;
  /** The id of the answer that the student wants to look at, if it is a certain one. */
  sought: string;
}

/**
 * The student's way through a session, from the first question to the report and its analysis. Each
 * page of the answering takes the place of the one before, so only one of them is on the stack.
 * `Report` is what the report card gets as its arguments.
 */
export abstract class SessionFlow<S extends Session, Report = unknown> {
  /** What is being answered; after that, what was answered last. */
  @observableRef accessor session: S | undefined;
  private answering = new AbortController();
  private readonly uploads = new Uploads<S>({
    uploadRecordings: (session) => this.uploadRecordings(session),
    send: (session) => this.send(session),
    delivered: (session, data) => this.delivered(session, data),
  });

  /** `kind` marks all pages of a session: after a submission they go together. */
  constructor(
    private readonly kind: string,
    private readonly pages: Record<PageName, LazyView>,
    /** The folder of the recordings. */
    private readonly recordings: string,
  ) {}

  /** The page on which questions of a type are answered. */
  protected abstract pageOf(biz: string): LazyView;
  /** Takes a question back to its beginning. Gives false when the student can't go back to it. */
  protected abstract rewind(item: S['itemList'][number]): boolean;
  /** Whether the answers are looked over before they are handed in. */
  protected abstract endsWithSheet(session: S): boolean;
  /** The answers of a question; none when it can't be answered in this app. */
  abstract slotsOf(item: S['itemList'][number]): AnswerSlot[];

  protected abstract send(session: S): Promise<Reply<Delivery>>;
  protected abstract delivered(session: S, delivery: Delivery): void;
  protected abstract reportOf(session: S, recordId: number): Report;
  /** Leads from a page back to where the same session begins. */
  protected abstract prepareAgain(session: S, place: Route): void;

  /** Brings the pages along with the sounds of their questions. What is lost is fetched by `open`. */
  preload(questions: readonly Pick<SessionItem, 'biz'>[]): void {
    this.loadPages(questions).catch(() => {});
  }

  /** Opens a loaded session where the student left it, unless they have gone elsewhere meanwhile. */
  async open(session: S, { place, signal }: Opening): Promise<void> {
    const isReady = await loadCode(() => this.loadPages(session.itemList));
    if (!isReady) return;
    await session.resume();
    if (signal?.aborted || place?.isOpen === false) return;
    this.session = session;
    this.end();
    this.answering = new AbortController();
    // Whoever is signed out in the middle no longer answers either.
    const answering = AbortSignal.any([this.answering.signal, loginDataManager.signal]);
    keepAwake(answering);
    session.file.take(answering, () => this.makeWay());
    this.showQuestion(place);
  }

  /**
   * Whoever comes back to a session while its answers are on their way waits for them. It is asked before
   * anything is loaded: once they have arrived, the session would begin anew. Gives whether they are.
   */
  joinUpload(uniqueIdentify: string, place?: Route): boolean {
    const session = this.uploads.of(uniqueIdentify);
    if (!session) return false;
    this.session = session;
    void this.submit(place);
    return true;
  }

  /** Saves each answer of a question as soon as it is given, as long as its page is open. */
  keepAnswers(item: S['itemList'][number], page: Route): void {
    const answers = () => this.slotsOf(item).map((slot) => [slot.submit(), slot.isFinished()]);
    onAbort(
      page.signal,
      reaction(answers, () => void this.session?.store()),
    );
  }

  /**
   * Shows the current question in the place of another page; without one, over the top page. The
   * student may have looked for one of its sub-questions, which is named by its place from 0.
   */
  showQuestion(place?: Route, sought?: number): Route {
    const item = this.session?.curItem;
    if (!item) throw new Error('no question is being answered');
    const Question = this.pageOf(item.biz);
    return this.show(<Question />, place, sought);
  }

  /** Goes on to the next question, or to what follows the last one. */
  toNext(route: Route): void {
    const { session } = this;
    if (!session || !route.isOpen) return;
    const isLast = session.curPageIndex >= session.itemList.length;
    if (!isLast) session.curPageIndex += 1;
    void session.store();
    if (!isLast) this.showQuestion(route);
    else if (this.endsWithSheet(session)) this.show(<this.pages.AnswerSheetPage />, route);
    else void this.submit(route);
  }

  /** Goes back to the question before, if there is one that can be taken up again. */
  toPrevious(route: Route): void {
    const { session } = this;
    if (!session || !route.isOpen) return;
    const previous = session.itemList[session.curPageIndex - 2];
    if (!previous) toast('前面没有可做题目喽～');
    else if (!this.rewind(previous)) toast('前面的题型不可回看哦～');
    else {
      session.curPageIndex -= 1;
      void session.store();
      this.showQuestion(route);
    }
  }

  /** Lays the answer sheet over a question. */
  openAnswerSheet(question: Route): Route {
    return nav.open(<this.pages.AnswerSheetPage />, { kind: this.kind, args: question });
  }

  /** Hands the session in, and leads the student on as the server says. */
  async submit(place?: Route): Promise<void> {
    const { session } = this;
    if (!session || place?.isOpen === false) return;
    const page = this.show(<Submitting />, place);
    onAbort(page.signal, () => this.end());
    // What is scored only now needn't be scored again when the app is closed meanwhile.
    for (const item of session.itemList) this.keepAnswers(item, page);
    const outcome = await this.uploads.start(session);
    if ('msg' in outcome && (outcome.next === 'leave' || !page.isOpen)) toast(outcome.msg);
    if (!page.isOpen) {
      // The list that the student has gone back to still says that the session is begun.
      nav.page?.uncover();
      return;
    }
    if (outcome.next === 'report') {
      nav.removeKind(this.kind);
      this.openReportCard(this.reportOf(session, outcome.recordId));
    } else if (outcome.next === 'redo') {
      await tellToRedo(outcome.score, page.signal);
      this.prepareAgain(session, page);
    } else if (outcome.next === 'refused' && (await offerToBeginAnew(outcome.msg, page.signal))) {
      await session.file.delete();
      this.prepareAgain(session, page);
    } else page.close();
  }

  /** Opens the report of a submission, also of an earlier one. */
  openReportCard(report: Report): void {
    nav.open(<this.pages.ReportCardPage />, { kind: this.kind, args: report });
  }

  /** Shows the judged answers question by question. */
  openAnalysis(analysed: Analysed<S>): void {
    nav.open(<this.pages.AnswerAnalyzePage />, { kind: this.kind, args: analysed });
  }

  /** Puts a page of the session in the place of another one; without one, over the top page. */
  show(page: ReactNode, place?: Route, args?: unknown): Route {
    const options = { kind: this.kind, transition: 'none', args } as const;
    return place ? nav.replaceView(place, page, options) : nav.open(page, options);
  }

  /** Leaves the session; its progress is saved. */
  leave(route: Route): void {
    void this.session?.store();
    this.quit(route);
  }

  /** Leaves the session as it was saved last. */
  quit(route: Route): void {
    this.end();
    route.close();
  }

  /** Each page then follows at once, also for a student who loses the network in the middle. */
  private loadPages(questions: readonly Pick<SessionItem, 'biz'>[]): Promise<unknown> {
    const { AnswerSheetPage, ReportCardPage } = this.pages;
    const views = [
      AnswerSheetPage,
      ReportCardPage,
      ...questions.map(({ biz }) => this.pageOf(biz)),
    ];
    return Promise.all(views.map((view) => view.preload()));
  }

  /**
   * Answers that were given before the engine had come are scored first. An answer counts without its
   * recording too: the student just can't hear it in the analysis.
   */
  private async uploadRecordings({ itemList }: S): Promise<void> {
    const slots = itemList.flatMap((item) => this.slotsOf(item));
    for (const slot of slots) {
      await slot.score?.(this.recordings).catch((error) => {
        if (isScoredLater(error) || isAbort(error)) throw error;
        debugLog(error, 'error');
      });
    }
    await Promise.allSettled(slots.map((slot) => slot.upload?.(this.recordings)));
  }

  /** The student goes on in another tab, which has all answers. What is open here would be older. */
  private makeWay(): void {
    this.end();
    nav.reset('/app/main');
    void showCommonDialog({
      content: '你已在另一个窗口继续作答，答案都在那里。',
      confirmContent: '知道了',
      cancelContent: null,
    });
  }

  /** The student no longer answers: the screen may go off again. */
  private end(): void {
    this.answering.abort();
  }
}
