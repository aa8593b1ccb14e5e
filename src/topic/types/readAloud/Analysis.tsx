import { AnalysisSheet, AnalyzeSection } from '@/answering/widgets/AnalysisSheet';
import { AudioPlayBlueRow } from '@/answering/widgets/AudioPlayBlueRow';
import { ReadAnalyzeCircles } from '@/answering/widgets/ReadAnalyzeCircles';
import { ReadMarkParagraph } from '@/answering/widgets/ReadMarkParagraph';
import { RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import type { TopicRecord } from '../../model/records';
import type { SpokenItem } from '../common/spokenItem';
import type { AnalysisProps } from '../questionType';

export default function ReadAloudAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, isVip } = item;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {recordList[0] && <ReadText record={recordList[0]} />}
    </AnalysisSheet>
  );
}

/** A text that was read: its score in all respects, and each word in the colour of its own. */
const ReadText = ({ record }: { record: TopicRecord }) => {
  const { recordResult, recordAnalyzeAudioUrl, recordText } = record;
  return (
    <>
      <RecordAnswerWidget answer={record}>
        {recordAnalyzeAudioUrl && (
          <AudioPlayBlueRow title="录音原文：" audio={recordAnalyzeAudioUrl} />
        )}
      </RecordAnswerWidget>
      {recordResult.audioUrl && (
        <AnalyzeSection title="答题分析：">
          <ReadAnalyzeCircles {...recordResult} />
        </AnalyzeSection>
      )}
      {recordResult.audioUrl && recordResult.words?.length ? (
        <ReadMarkParagraph words={recordResult.words} />
      ) : (
        <AnalyzeSection title="朗读原文：">{recordText}</AnalyzeSection>
      )}
    </>
  );
};
