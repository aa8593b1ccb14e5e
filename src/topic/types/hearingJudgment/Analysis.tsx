/*
 * Wraps the shared view of a recording and its statements in the analysis sheet, with the title
 * from the topic hint and the badge from isVip.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { HeardQuestions } from '../common/analysis/HeardQuestions';
import type { AnalysisProps } from '../questionType';
import type { HearingJudgment } from './item';

export default function HearingJudgmentAnalysis({ item }: AnalysisProps<HearingJudgment>) {
  return (
    <AnalysisSheet title={item.topicHint.hintTitle} showBadge={item.isVip}>
      <HeardQuestions original={item.listenOriginal} questions={item.selectList} />
    </AnalysisSheet>
  );
}
