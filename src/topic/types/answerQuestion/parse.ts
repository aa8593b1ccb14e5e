/*
 * Turns a raw question file and its context into a spoken item. The shared field groups read the
 * common parts, and helpers build the hints, the recording and the records from them.
 */
import { flag } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import {
  answersTo,
  heardFile,
  heardIn,
  introducedFile,
  introductionOf,
  sectionHead,
  spokenQuestions,
} from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';

const questionFile = sparse({
  ...introducedFile,
  ...heardFile,
  ...spokenQuestions,
  displayQuestion: flag('display_question', false),
});

export function parseAnswerQuestion(file: unknown, context: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  // The order of the hints matters: answerQuestionSteps takes the first as the section head and
  // the second as the introduction with the time to read.
  return spokenItem.create({
    topicHintList: [sectionHead(file, context, true), introductionOf(question)],
    listenOriginalList: [heardIn(question)],
    recordList: answersTo(question, context.entry),
    singleShow: question.singleShow,
    displayQuestion: question.displayQuestion,
  });
}
