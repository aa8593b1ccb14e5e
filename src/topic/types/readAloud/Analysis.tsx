/*
 * Shows the analysis of the first record alone, under the title of the first hint. The title is
 * empty without a hint, and without a record the sheet has no content.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { ReadAnalyzeItem } from '../common/ReadAnalyzeItem';
import type { SpokenItem } from '../common/spokenItem';
import type { AnalysisProps } from '../questionType';

export default function ReadAloudAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, isVip } = item;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {recordList[0] && <ReadAnalyzeItem record={recordList[0]} />}
    </AnalysisSheet>
  );
}
