/*
 * Turns a question file into a spoken item in two steps: the table reads and checks the raw keys,
 * then the helpers build one introduction and the records of the sub-questions from the result.
 */
import { one } from '@/answering/questionFields';
import { record } from '@/base/codec';
import type { ParseContext } from '../questionType';
import { answersTo, introducedFile, introductionOf, spokenQuestions } from './spokenFile';
import { type SpokenItem, spokenItem } from './spokenItem';

/**
 * The two spreads bring in the fields that introductionOf and answersTo take, so one read serves
 * both.
 */
const questionFile = record({
  ...introducedFile,
  ...spokenQuestions,
  displayQuestion: one('display_question', true),
});

/** Reads a question file with an instruction, and sub-questions that the student hears and answers. */
export function parseIntroducedQuestions(file: unknown, { entry }: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  return spokenItem.create({
    topicHintList: [introductionOf(question)],
    recordList: answersTo(question, entry),
    singleShow: question.singleShow,
    displayQuestion: question.displayQuestion,
  });
}
