/*
 * Shows the result of a retelling: the student's recording, the story with its sound, the main
 * points and a reference answer.
 */
import { AnalysisSheet, AnalyzeSection } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import { TopicWidgetMainPoint } from '@/answering/widgets/textBoxes';
import type { AnalysisProps } from '../questionType';
import type { Retelling } from './item';

export default function RetellingAnalysis({ item }: AnalysisProps<Retelling>) {
  const { topicHint, topicRecord, isVip } = item;
  // The names mislead easily: recordRealText is the story, and recordText is the tip. Only the
  // first reference answer is shown; if the list is empty, that section has no content.
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <RecordAnswerWidget answer={topicRecord} />
      <AnalyzeListenOriginalText
        text={topicRecord.recordRealText}
        audio={topicRecord.recordAudioUrl}
      />
      <TopicWidgetMainPoint content={topicRecord.recordText} />
      <AnalyzeSection title="参考答案：">{topicRecord.recordTextList[0]}</AnalyzeSection>
    </AnalysisSheet>
  );
}
