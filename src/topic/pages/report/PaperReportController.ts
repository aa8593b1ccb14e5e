/*
 * Fetches the report of a submitted paper, reloads the paper for its analysis, and starts either
 * another round or the next question. The route arguments say what was submitted and which of the
 * two the button does. Some ids are taken from the loaded report, so the analysis depends on the
 * report having arrived first.
 */
import { ReportCardController } from '@/answering/results/ReportCardController';
import { isSuccess, wordsOf } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { fetchReportDetail, getNextQuestionInfo, getReport } from '../../api';
import { type ReportArguments, topicFlow } from '../../flow';
import { loadPaper } from '../../loading/loadPaper';
import type { PaperSession } from '../../model/PaperSession';
import type { ReportCard } from '../../model/report';
import { moduleIdOf, type TopicPara } from '../../model/TopicPara';
import { openPaper } from '../../openPaper';

/** Papers that are loaded for their analysis have no progress of their own. */
const analysisIdentity = '00000000000000';

export class PaperReportController extends ReportCardController<PaperSession, ReportCard> {
  private readonly args: ReportArguments;

  constructor(route: Route) {
    const args = route.args as ReportArguments;
    const { moduleType, topicPara, recordId } = args;
    // The arguments are read from the route because this can't be used before super has run; only
    // then are they stored.
    super(topicFlow, { moduleType, recordId, id: moduleIdOf(topicPara) }, route);
    this.args = args;
  }

  get action() {
    return this.args.action;
  }

  /**
   * When the next question can't be had, nothing is opened and the report stays. The next question
   * is opened with this route handed over, a repeat without it.
   */
  async toAgain(): Promise<void> {
    const { moduleType, topicPara, action } = this.args;
    if (action === 'nextQuestion') {
      const next = await this.nextQuestion();
      if (next) openPaper({ moduleType, topicPara: next }, this.route);
      return;
    }
    // A paper is repeated under the collection id that the report names, or 0 while there is no
    // report; other kinds keep their arguments unchanged.
    const collectionId = this.report.data?.collectionId ?? 0;
    const again = topicPara.kind === 'paper' ? { ...topicPara, collectionId } : topicPara;
    openPaper({ moduleType, topicPara: again });
  }

  protected fetch(signal: AbortSignal) {
    return getReport(this.submitted, signal);
  }

  protected fetchAnswers(signal: AbortSignal) {
    return fetchReportDetail(this.submitted, signal);
  }

  protected loadSession() {
    return loadPaper({
      module: this.submitted.moduleType,
      id: this.downloadId,
      title: '',
      answerMode: 'practice',
      uniqueIdentify: analysisIdentity,
    });
  }

  /** A report names the paper or drill that it belongs to; a homework keeps its own id. */
  private get downloadId(): number {
    // For these two module types the id comes out as 0 when the report has no data or lacks the
    // field. Of several drill ids the first is taken.
    const { data } = this.report;
    if (this.submitted.moduleType === 'paper') return data?.paperSubId ?? 0;
    if (this.submitted.moduleType === 'stuSpecial') return data?.quesSubIds?.[0] ?? 0;
    return this.submitted.id;
  }

  /**
   * Gives undefined for any kind but a special drill, and after a failed reply, which is also
   * shown as a toast.
   */
  private async nextQuestion(): Promise<TopicPara | undefined> {
    const { topicPara } = this.args;
    if (topicPara.kind !== 'special') return undefined;
    const { extraArguments } = topicPara;
    const reply = await busy((_, signal) => getNextQuestionInfo(extraArguments, signal), {
      cancelable: true,
    });
    if (!isSuccess(reply)) {
      toast(wordsOf(reply) || '获取下一题失败');
      return undefined;
    }
    const { data } = reply;
    // The order of the spreads matters: the reply overrides the old arguments, and extraArguments
    // comes last so that the reply can't replace it. A reply with quesId 12 gives ques_id 12, from
    // which the following request starts.
    return { ...topicPara, ...data, extraArguments: { ...extraArguments, ques_id: data.quesId } };
  }
}
