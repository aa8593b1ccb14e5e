/*
 * Lays out the analysis of a topic brief from its item: the recorded answer, the main point, the
 * picture and a reference answer. The circles for fluency and integrity join them only when the
 * stored result passes isSpoken.
 */
import { isSpoken } from '@/answering/slots';
import { AnalysisSheet, AnalyzeSection } from '@/answering/widgets/AnalysisSheet';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { ReadAnalyzeCircles } from '@/answering/widgets/ReadAnalyzeCircles';
import { RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import { TopicWidgetMainPoint } from '@/answering/widgets/textBoxes';
import type { AnalysisProps } from '../questionType';
import type { TopicBrief } from './item';

export default function TopicBriefAnalysis({ item }: AnalysisProps<TopicBrief>) {
  const { topicHint, topicRecord, mainPoint, isVip } = item;
  // recordTextList holds the form of each answer that is meant for showing, so an answer of
  // 'Shown', 'said', 'scored' appears here as 'Shown'.
  const { recordResult, recordQuestionPicUrl, recordTextList } = topicRecord;
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <RecordAnswerWidget answer={topicRecord} />
      <TopicWidgetMainPoint content={mainPoint} />
      <QuestionPicture name={recordQuestionPicUrl} />
      <AnalyzeSection title="参考答案:">{recordTextList[0]}</AnalyzeSection>
      {isSpoken(recordResult) && (
        <ReadAnalyzeCircles fluency={recordResult.fluency} integrity={recordResult.integrity} />
      )}
    </AnalysisSheet>
  );
}
