/*
 * Shows the results of a retold story. For each record it puts the original text with its audio
 * first, then the notes the student could use, then the student's answer. The notes are a picture
 * when the record names one, and text otherwise.
 */
import { Fragment } from 'react';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeAnswerQuestionItem } from '@/answering/widgets/AnalyzeAnswerQuestionItem';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { TopicWidgetMainPoint } from '@/answering/widgets/textBoxes';
import type { SpokenItem } from '../common/item/spokenItem';
import type { AnalysisProps } from '../questionType';

export default function InformationParaphrasingAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, isVip } = item;
  // Relies on the order in which the parser builds the hints: the section head, then the first
  // instruction. A list that is too short gives empty headings instead of an error.
  const [head, first] = topicHintList;
  return (
    <AnalysisSheet
      title={head?.hintTitle ?? ''}
      showBadge={isVip}
      subTitles={[head?.hintText ?? '', first?.hintText ?? '']}
    >
      {recordList.map((story) => (
        <Fragment key={story.recordId}>
          <AnalyzeListenOriginalText text={story.recordRealText} audio={story.recordAudioUrl} />
          {story.recordQuestionPicUrl ? (
            <QuestionPicture name={story.recordQuestionPicUrl} />
          ) : (
            <TopicWidgetMainPoint content={story.recordQuestionText} />
          )}
          <AnalyzeAnswerQuestionItem answer={story} />
        </Fragment>
      ))}
    </AnalysisSheet>
  );
}
