/*
 * Shows the analysis of a text read aloud. Only the first record is used; without one, the sheet
 * has a title and no content.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import type { AnalysisProps } from '../questionType';
import { ReadAnalyzeItem } from './ReadAnalyzeItem';
import type { SpokenItem } from './spokenItem';

export default function ReadTextAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, isVip } = item;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {recordList[0] && <ReadAnalyzeItem record={recordList[0]} />}
    </AnalysisSheet>
  );
}
