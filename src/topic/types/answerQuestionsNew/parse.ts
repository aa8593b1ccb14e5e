/*
 * Reads the files of both question types into spoken items. The plain parser does the common work;
 * the brief one calls it first and then puts the times of each question over the result. The steps
 * later find the countdowns by their place in topicHintList, so the order of the times must be
 * kept.
 */
import { flag, int, integer, text } from '@/answering/questionFields';
import { fail, list, sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import {
  answersTo,
  heardFile,
  heardIn,
  introducedFile,
  introductionOf,
  spokenQuestions,
} from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';

const questionFile = sparse({
  ...introducedFile,
  ...heardFile,
  ...spokenQuestions,
  answerTime: int('answer_time', 0),
  /** To prepare each answer. */
  subPrepareTime: int('sub_prepare_time', 0),
  /** In place of the single time to prepare: one before the recording, one before each question. */
  times: list('time', integer, []),
  displayQuestion: flag('display_question', false),
});

export function parseAnswerQuestionsNew(file: unknown, { entry }: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  const { times, subPrepareTime, singleShow, displayQuestion } = question;
  const intro = introductionOf(question);
  // Each time gets its own copy of the introduction: times of 15 and 5 give two hints with the
  // same text and countdowns of 15 and 5. Without a list, the single introduction keeps the
  // countdown it was read with.
  return spokenItem.create({
    topicHintList: times.length
      ? times.map((countdownTime) => ({ ...intro, countdownTime }))
      : [intro],
    listenOriginalList: [heardIn(question)],
    recordList: answersTo(question, entry).map((answer) => ({
      ...answer,
      topicHint: topicHintHead.create({ countdownTime: subPrepareTime }),
    })),
    singleShow,
    displayQuestion,
  });
}

/** The times stand in lists, which the common parser takes for no time at all. */
const briefFile = sparse({
  title: text('question_prefix'),
  prepareTimes: list('prepare_time', integer),
  answerTimes: list('answer_time', integer),
});

export function parseBriefAndAnswer(file: unknown, context: ParseContext): SpokenItem {
  const { title, prepareTimes, answerTimes } = briefFile.read(file);
  // This must come first, since the times it sets for each record are replaced below.
  const item = parseAnswerQuestionsNew(file, context);
  // Lists are matched to questions by place: prepare times 30, 20 and answer times 40, 60 give the
  // second question 20 and 60. A time of 0 counts as given, a missing one throws, and surplus ones
  // are ignored.
  return {
    ...item,
    topicTitle: title,
    recordList: item.recordList.map((answer, at) => ({
      ...answer,
      topicHint: topicHintHead.create({
        countdownTime: prepareTimes[at] ?? fail('prepare_time', 'a time for each question'),
      }),
      countdownTime: answerTimes[at] ?? fail('answer_time', 'a time for each question'),
    })),
  };
}
