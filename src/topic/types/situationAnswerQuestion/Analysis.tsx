/*
 * Shows the situation's text and audio above the student's answers. The situation comes from
 * articleHint, because topicHint holds the instruction; only its title is used here.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import type { AnalysisProps } from '../questionType';
import type { SituationAnswer } from './item';

export default function SituationAnswerAnalysis({ item }: AnalysisProps<SituationAnswer>) {
  const { topicHint, articleHint, recordList, isVip } = item;
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <AnalyzeListenOriginalText text={articleHint.hintText} audio={articleHint.hintAudioUrl} />
      <AnsweredQuestions records={recordList} />
    </AnalysisSheet>
  );
}
