/*
 * Lists the lines that were read, each with an audio row if its record has an address for one; an
 * empty address shows nothing. The item's code goes along to every line, and an item without hints
 * gets an empty title.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AudioPlayBlueRow } from '@/answering/widgets/AudioPlayBlueRow';
import { ReadLine } from '../common/analysis/ReadLine';
import type { SpokenItem } from '../common/item/spokenItem';
import type { AnalysisProps } from '../questionType';

export default function SentenceFollowReadingAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, biz, isVip } = item;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {recordList.map((record) => (
        <ReadLine key={record.recordId} record={record} biz={biz}>
          {record.recordAnalyzeAudioUrl && (
            <AudioPlayBlueRow title="录音原文:" audio={record.recordAnalyzeAudioUrl} />
          )}
        </ReadLine>
      ))}
    </AnalysisSheet>
  );
}
