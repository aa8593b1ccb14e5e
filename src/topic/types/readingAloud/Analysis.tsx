/*
 * Shows the result of a reading-aloud question: a sheet under the title of the first instruction,
 * with the question's single record in it.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { ReadAnalyzeItem } from '../common/analysis/ReadAnalyzeItem';
import type { AnalysisProps } from '../questionType';
import type { ReadingAloud } from './item';

export default function ReadingAloudAnalysis({ item }: AnalysisProps<ReadingAloud>) {
  return (
    <AnalysisSheet title={item.topicHint.hintTitle} showBadge={item.isVip}>
      <ReadAnalyzeItem record={item.topicRecord} />
    </AnalysisSheet>
  );
}
