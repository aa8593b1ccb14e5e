/*
 * Reads a question file through one table and builds a spoken item from it: the first instruction
 * becomes the only hint, and each sub-question becomes a record.
 */
import { flag } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import type { ParseContext } from '../../questionType';
import { type SpokenItem, spokenItem } from '../item/spokenItem';
import { answersTo, introducedFile, introductionOf, spokenQuestions } from './spokenFile';

const questionFile = sparse({
  ...introducedFile,
  ...spokenQuestions,
  displayQuestion: flag('display_question', true),
});

/** Reads a question file with an instruction, and sub-questions that the student hears and answers. */
export function parseIntroducedQuestions(file: unknown, { entry }: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  // answersTo divides the common answer time and drops the fraction: 100 seconds for 3
  // sub-questions give 33 each.
  return spokenItem.create({
    topicHintList: [introductionOf(question)],
    recordList: answersTo(question, entry),
    singleShow: question.singleShow,
    displayQuestion: question.displayQuestion,
  });
}
