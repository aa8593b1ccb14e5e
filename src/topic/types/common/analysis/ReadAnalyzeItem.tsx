/*
 * Shows one text that the student was to read: the recording and score, then the details of the
 * result, then the text itself. What follows the recording depends on whether there is a spoken
 * result.
 */
import { isSpoken } from '@/answering/slots';
import { AnalyzeSection } from '@/answering/widgets/AnalysisSheet';
import { AudioPlayBlueRow } from '@/answering/widgets/AudioPlayBlueRow';
import { ReadAnalyzeCircles } from '@/answering/widgets/ReadAnalyzeCircles';
import { ReadMarkParagraph } from '@/answering/widgets/ReadMarkParagraph';
import { RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import type { TopicRecord } from '../../../model/records';

/** In the analysis: a text that was read, its score in all respects, and each word in the colour of its own. */
export function ReadAnalyzeItem({ record, number }: { record: TopicRecord; number?: string }) {
  // The play row for the original appears only when the record has an audio for it.
  const { recordResult, recordAnalyzeAudioUrl, recordText } = record;
  const isRead = isSpoken(recordResult);
  // The circles need a spoken result, and the coloured words need a list of words as well. With a
  // result but no words, the circles stand above the plain text; without a result, the plain text
  // stands alone.
  return (
    <>
      <RecordAnswerWidget answer={record} number={number}>
        {recordAnalyzeAudioUrl && (
          <AudioPlayBlueRow title="录音原文：" audio={recordAnalyzeAudioUrl} />
        )}
      </RecordAnswerWidget>
      {isRead && (
        <AnalyzeSection title="答题分析：">
          <ReadAnalyzeCircles {...recordResult} />
        </AnalyzeSection>
      )}
      {isRead && recordResult.words?.length ? (
        <ReadMarkParagraph words={recordResult.words} />
      ) : (
        <AnalyzeSection title="朗读原文：">{recordText}</AnalyzeSection>
      )}
    </>
  );
}
