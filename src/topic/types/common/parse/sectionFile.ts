/** What the question files of the two listening sections have in common. */
import { flag, int, text } from '@/answering/questionFields';
import type { Values } from '@/base/codec';
import { topicHintHead, topicListenOriginal } from '../../../model/records';
import { chapters, commonKeys } from './questionFile';

export const sectionKeys = {
  ...commonKeys,
  title: text('title_name', ''),
  titleAudio: text('title_name_audio', ''),
  /** The introductions, in the order in which they are heard. */
  chapters,
  plays: int('article_play_num', 1),
  questionPlays: int('question_play_num', 1),
  /** Seconds for each question. */
  answerTime: int('answer_time', 0),
  displayQuestion: flag('display_question', false),
};
type SectionFile = Values<typeof sectionKeys>;

/** The title, and the introductions after it. */
export const sectionHints = ({ title, titleAudio, chapters }: SectionFile) => [
  topicHintHead.create({ hintTitle: title, hintTitleAudio: titleAudio }),
  ...chapters.map(({ text, audio }) =>
    topicHintHead.create({ hintText: text, hintAudioUrl: audio }),
  ),
];

export const heard = ({ plays }: SectionFile, text: string, audio: string) =>
  topicListenOriginal.create({
    originalText: text,
    originalAudioUrl: audio,
    originalAudioPlays: plays,
  });
