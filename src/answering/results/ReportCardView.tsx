/*
 * Shows the report of a submission once the controller has loaded it: a verdict, the head, the
 * parts coloured by their marks, and the buttons for what comes next. Tapping a part or a question
 * opens the analysis there. The optional props let a caller change the details, while the
 * controller decides what the student may do.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { questionModules } from '@/base/modules';
import { Button } from '@/ui/Button';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { FootBar } from '@/ui/FootBar';
import { Hills } from '@/ui/Hills';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { showDiagnostics } from '../diagnostics';
import { FeedbackButton } from '../frame/FrameButton';
import type { Session } from '../Session';
import { AnswerParts } from './AnswerParts';
import { CommentedCard } from './CommentedCard';
import { isScored, isSubmitted, markOf, type Part, type Report } from './parts';
import type { ReportCardController } from './ReportCardController';
import css from './ReportCardView.module.css';
import { ReportHead } from './ReportHead';
import { verdictOf } from './verdict';

/**
 * Generic in the report, so that `legendOf` gets the same kind of report that the controller
 * loads.
 */
interface Props<R extends Report> {
  controller: ReportCardController<Session, R>;
  /** What the way on from the report is called. */
  again?: string;
  hasTime?: boolean;
  /** Whether each part says how much it could have brought. */
  hasFullMarks?: boolean;
  legendOf?: (report: R) => ReactNode;
  belowOf?: (part: Part) => ReactNode;
}

/** The result of one submission: the score, each part coloured by how well it went, and what next. */
export const ReportCardView = observer(
  <R extends Report>({
    controller,
    again,
    hasTime = true,
    hasFullMarks = true,
    legendOf,
    belowOf,
  }: Props<R>) => {
    const { submitted, report } = controller;
    // The ids come from the submission and not from the report, so feedback works even when the
    // report fails to load.
    const feedback = () =>
      void showDiagnostics({
        finishId: submitted.recordId,
        homeId: submitted.id,
        moduleType: questionModules[submitted.moduleType].code,
      });
    return (
      <Page
        background="var(--header)"
        bar={<DefaultAppBar title="成绩单" actions={<FeedbackButton onTap={feedback} />} />}
        foot={report.data && <Foot controller={controller} again={again} />}
      >
        <LoadView load={report}>
          {(data) => (
            <CommentedCard {...verdictOf(data)}>
              <ReportHead report={data} hasTime={hasTime} legend={legendOf?.(data)} />
              <AnswerParts
                parts={data.answers}
                lookOf={markOf}
                scoreOf={(part) => (
                  <>
                    <b>{resultOf(data, part)}</b>
                    {hasFullMarks && <span className={css.full}>/{part.allScore}分</span>}
                  </>
                )}
                belowOf={belowOf}
                onTap={(part, item) => void controller.toAnalysis(item ?? part)}
              />
            </CommentedCard>
          )}
        </LoadView>
        <Hills />
      </Page>
    );
  },
) as <R extends Report>(props: Props<R>) => ReactNode;

/**
 * The order matters: a report that isn't submitted reads 未做 for each part, before it is asked
 * whether the part is scored. The score is text, so "0" still gives "0分", while an empty one stays
 * empty.
 */
function resultOf(report: Report, part: Part): string {
  if (!isSubmitted(report)) return '未做';
  if (!isScored(part)) return '评分中';
  return part.score && `${part.score}分`;
}

type FootProps = Pick<Props<Report>, 'controller' | 'again'>;

/**
 * The button for the analysis stays active while the analysis is unpublished: `toAnalysis` then
 * explains this in a toast. Called without an entry, it opens the first question.
 */
const Foot = observer(({ controller, again = '再做一次' }: FootProps) => (
  <FootBar>
    {controller.canRedo && (
      <Button look="outline" onClick={() => void controller.toAgain()}>
        {again}
      </Button>
    )}
    <Button onClick={() => void controller.toAnalysis()}>
      查看解析{!controller.canAnalyze && <small>(待公布)</small>}
    </Button>
  </FootBar>
));
