/*
 * Puts the recording first and the answered questions after it, all on one sheet titled by the
 * first hint.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import type { AnalysisProps } from '../../questionType';
import type { SpokenItem } from '../item/spokenItem';
import { AnsweredQuestions } from './AnsweredQuestions';

/** The analysis of spoken answers to questions about a recording. */
export default function AnsweredAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, listenOriginalList, recordList, isVip } = item;
  // Only the first recording is shown. Its text depends on its audio: with an empty URL, neither
  // appears.
  const [heard] = listenOriginalList;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {heard?.originalAudioUrl && (
        <AnalyzeListenOriginalText text={heard.originalText} audio={heard.originalAudioUrl} />
      )}
      <AnsweredQuestions records={recordList} withAudio />
    </AnalysisSheet>
  );
}
