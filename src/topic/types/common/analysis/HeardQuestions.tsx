/*
 * Shows a recording's text and audio, then its pictures, then the questions, each in the order of
 * its list.
 */
import { AnalyzeChooseItem } from '@/answering/widgets/AnalyzeChooseItem';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import type { TopicListenOriginal, TopicSelect } from '../../../model/records';

interface Props {
  /**
   * The picture names serve as React keys, so they should differ within one recording.
   */
  original: TopicListenOriginal;
  /**
   * Keyed by selectId, which must be unique among them.
   */
  questions: readonly TopicSelect[];
}

/** In the analysis: a recording, and what was asked about it. */
export const HeardQuestions = ({ original, questions }: Props) => (
  <>
    <AnalyzeListenOriginalText text={original.originalText} audio={original.originalAudioUrl} />
    {original.imageList.map((name) => (
      <QuestionPicture key={name} name={name} />
    ))}
    {questions.map((question) => (
      <AnalyzeChooseItem key={question.selectId} question={question} />
    ))}
  </>
);
