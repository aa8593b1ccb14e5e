/*
 * Shows the results of a record-listening question: first the passage with its sound and the
 * picture of the notes, then the gaps, then the retelling. The gaps and the retelling come in the
 * same order as the answers are submitted.
 */
import { numberFor } from '@/answering/numbering';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeAnswerQuestionItem } from '@/answering/widgets/AnalyzeAnswerQuestionItem';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { AnalyzeWriteItem } from '@/answering/widgets/AnalyzeWriteItem';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import type { AnalysisProps } from '../questionType';
import type { RecordListening } from './item';

export default function RecordListeningAnalysis({ item }: AnalysisProps<RecordListening>) {
  // The passage is in recordText. Its sound is read from recordAudioUrl here, while the steps play
  // recordQuestionUrl; the parser fills both with the same address.
  const { topicHint, topicRecord, writeList, isVip } = item;
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <AnalyzeListenOriginalText text={topicRecord.recordText} audio={topicRecord.recordAudioUrl} />
      <QuestionPicture name={topicRecord.recordQuestionPicUrl} />
      {writeList.map((write) => (
        <AnalyzeWriteItem key={write.writeId} write={write} />
      ))}
      <AnalyzeAnswerQuestionItem answer={topicRecord} number={numberFor(topicRecord, 'analysis')} />
    </AnalysisSheet>
  );
}
