/*
 * Shows one read text on a sheet titled by the first hint. Later records are left out, and an
 * empty list gives a sheet without content.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import type { AnalysisProps } from '../../questionType';
import type { SpokenItem } from '../item/spokenItem';
import { ReadAnalyzeItem } from './ReadAnalyzeItem';

export default function ReadTextAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, isVip } = item;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {recordList[0] && <ReadAnalyzeItem record={recordList[0]} />}
    </AnalysisSheet>
  );
}
