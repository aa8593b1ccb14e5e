/** Blanks that the student fills, as the question files hold them. */
import { numberingOf } from '@/answering/numbering';
import { int, string, text } from '@/answering/questionFields';
import { list, listOf, type RecordOf, sparse } from '@/base/codec';
import { type TopicWrite, topicWrite } from '../../../model/records';
import type { QuestionEntry } from './questionFile';

export const blankQuestion = sparse({
  id: text('id', ''),
  quesIndex: int('ques_index', 0),
  /** Each right answer is a list of the ways to write it, of which the first is shown. */
  answer: list('answer', listOf(string)),
  analyze: text('analyze', ''),
});

export const writeOf = (
  { id, quesIndex, answer, analyze }: RecordOf<typeof blankQuestion>,
  entry: QuestionEntry,
): TopicWrite =>
  topicWrite.create({
    writeId: id,
    quesIndex,
    corrects: answer.map(([shown = '']) => shown),
    analyze,
    ...numberingOf(entry, id),
  });
