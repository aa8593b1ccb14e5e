import { computed } from 'mobx';
import { type Reply, wordsOf } from '@/base/http/api';
import { type QuestionModule, questionModules } from '@/base/modules';
import { oneAtATime } from '@/base/oneAtATime';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import type { Session } from '../Session';
import type { SessionFlow } from '../SessionFlow';
import { type AnswerDetail, fillAnswers } from '../submission';
import { type ItemAnswer, isScored, type Part, type Report } from './parts';

/** The record that a submission made, and the id of the paper or homework in its module. */
export interface Submitted {
  moduleType: QuestionModule;
  recordId: number;
  id: number;
}

/** The report of one submission, and what the student can do after it. */
export abstract class ReportCardController<S extends Session, R extends Report> {
  readonly report: Load<R>;
  /** Kept once everything in it is marked. */
  private analysed: S | undefined;

  constructor(
    private readonly flow: SessionFlow<S>,
    readonly submitted: Submitted,
    protected readonly route: Route,
  ) {
    this.report = new Load((signal) => this.fetch(signal), route.signal);
    void this.report.start();
    route.onUncover(() => {
      if (this.report.data && !this.isMarked) void this.report.refresh();
    });
  }

  protected abstract fetch(signal: AbortSignal): Promise<Reply<R>>;
  /** The questions as they came, without answers. When that fails, the student has read why. */
  protected abstract loadSession(): Promise<S | undefined>;
  protected abstract fetchAnswers(signal: AbortSignal): Promise<Reply<AnswerDetail>>;
  abstract toAgain(): Promise<void>;

  /** A teacher decides whether a homework can be done again, and when its analysis is published. */
  @computed get canRedo(): boolean {
    return !this.isHomework || this.report.data?.againState === true;
  }

  @computed get canAnalyze(): boolean {
    return !this.isHomework || this.report.data?.analyzeState === true;
  }

  /** Essays take the server some time. */
  private get isMarked(): boolean {
    const { data } = this.report;
    return data !== undefined && isScored(data) && data.answers.every(isScored);
  }

  private get isHomework(): boolean {
    return questionModules[this.submitted.moduleType].isMentor;
  }

  /** Opens the analysis at the question that was tapped, or at the first one. */
  readonly toAnalysis = oneAtATime(async (entry?: Part | ItemAnswer) => {
    if (!this.canAnalyze) {
      toast('答案将在收取后公布，可在历史记录中查看');
      return;
    }
    const { isMarked } = this;
    const session = this.analysed ?? (await this.loadAnswered());
    if (isMarked) this.analysed = session;
    if (!session || !this.route.isOpen) return;
    const last = session.itemList.length - 1;
    const place = entry ? session.placeOf(entry) : 0;
    const answer = entry && 'anchorIndex' in entry ? entry : undefined;
    this.flow.openAnalysis({
      session,
      index: Math.min(Math.max(0, place), last),
      anchor: answer?.anchorIndex ?? 0,
      sought: answer?.id ?? '',
    });
  });

  private async loadAnswered(): Promise<S | undefined> {
    const session = await this.loadSession();
    if (!session || !this.route.isOpen) return undefined;
    const reply = await busy((_, signal) => this.fetchAnswers(signal), { cancelable: true });
    if (!reply.data?.answerContent) {
      toast((reply.code !== 0 && wordsOf(reply)) || '数据加载异常');
      return undefined;
    }
    fillAnswers(session.itemList, reply.data.answerContent, (item) => this.flow.slotsOf(item));
    return session;
  }
}
