/*
 * Shows one player for the recording of the whole row, and below it a line for each word. All
 * words share that recording, so the first word's result is enough to find it, and the lines leave
 * it out. Words are numbered only if there are several.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AudioPlayBlueRow } from '@/answering/widgets/AudioPlayBlueRow';
import { ReadLine } from '../common/analysis/ReadLine';
import type { AnalysisProps } from '../questionType';
import type { ReadWordThree } from './item';

export default function ReadWordThreeAnalysis({ item }: AnalysisProps<ReadWordThree>) {
  const { topicHint, recordList, biz, isVip } = item;
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <AudioPlayBlueRow title="我的录音:" audio={recordList[0]?.recordResult.audioUrl ?? ''} />
      {recordList.map((record) => (
        <ReadLine
          key={record.recordId}
          record={record}
          biz={biz}
          isNumbered={recordList.length > 1}
          withRecording={false}
        />
      ))}
    </AnalysisSheet>
  );
}
