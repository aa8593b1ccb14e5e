/*
 * Shows the text that was read aloud first, with its number, and then the answered questions, in
 * the order in which the student met them. The title needs no fallback, as this item has a single
 * hint of its own instead of a list.
 */
import { numberFor } from '@/answering/numbering';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import { ReadAnalyzeItem } from '../common/analysis/ReadAnalyzeItem';
import type { AnalysisProps } from '../questionType';
import type { ReadAnswer } from './item';

export default function ReadAnswerAnalysis({ item }: AnalysisProps<ReadAnswer>) {
  const { topicHint, topicRecord, recordList, isVip } = item;
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <ReadAnalyzeItem record={topicRecord} number={numberFor(topicRecord, 'analysis')} />
      <AnsweredQuestions records={recordList} />
    </AnalysisSheet>
  );
}
