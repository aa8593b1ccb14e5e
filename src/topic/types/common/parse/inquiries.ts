/** What the types have in common in which the student asks for one thing after the other. */

import { int } from '@/answering/questionFields';
import { countdown, play, type Step } from '@/answering/steps';
import { list, type Values } from '@/base/codec';
import {
  type TopicBaseItem,
  type TopicRecord,
  topicHintHead,
  topicRecord,
} from '../../../model/records';
import { recordStep } from '../steps/recordStep';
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

export const inquire =
  (item: TopicBaseItem) =>
  (inquiry: TopicRecord): Step<'inquiry'>[] => [
    play(inquiry.topicHint.hintAudioUrl, { show: 'inquiry' }),
    countdown(inquiry.topicHint.countdownTime),
    recordStep(inquiry, item, 'item'),
  ];
