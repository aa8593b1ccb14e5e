/** What the question files have in common in which the student asks for one thing after the other. */
import { int } from '@/answering/questionFields';
import { list, type Values } from '@/base/codec';
import { type TopicRecord, topicHintHead, topicRecord } from '../../../model/records';
import { chapters, type QuestionEntry, share } from './questionFile';
import { promptedAnswer, promptedQuestion } from './spokenFile';

export const inquiriesFile = {
  /** The first instruction is for all inquiries, each of the others for one. */
  chapters,
  /** For all of them together. */
  answerTime: int('answer_time', 0),
  display: int('display_question', 0),
  inquiries: list('ques_list', promptedQuestion),
};

export const inquiriesOf = (
  { chapters, answerTime, display, inquiries }: Values<typeof inquiriesFile>,
  /** For all of them together, too. */
  prepareTime: number,
  entry: QuestionEntry,
): TopicRecord[] =>
  inquiries.map((inquiry, at) =>
    topicRecord.create({
      ...promptedAnswer(inquiry, entry, display),
      countdownTime: share(answerTime, inquiries.length),
      topicHint: topicHintHead.create({
        hintText: chapters[at + 1]?.text ?? '',
        hintAudioUrl: chapters[at + 1]?.audio ?? '',
        countdownTime: share(prepareTime, inquiries.length),
      }),
    }),
  );
