/*
 * Turns the server's data for a listen-and-choose question into its item. The sparse codecs map
 * the incoming keys to field names, and parseListenSelect reshapes the options and adds the
 * numbering found by each question's id.
 */
import { numberingOf } from '@/answering/numbering';
import { string, text } from '@/answering/questionFields';
import { fail, field, list, listOf, sparse } from '@/base/codec';
import { hintOf, listeningKeys } from '../common/practiceData';
import type { QuestionEntry } from '../exerciseType';
import { type ExerciseModelListenSelect, exerciseSelect, listenSelectItem } from './item';

/**
 * These objects are later split into three lists with the same order: options named A and B give
 * answerIndex [A, B], and place 1 of answerDetail and answerUrlDetail belongs to B.
 */
const option = sparse({ name: text('name'), text: text('text'), picture: text('pic') });

const question = sparse({
  ...listeningKeys,
  questions: list(
    'ques_list',
    sparse({
      selectId: text('ques_id', '0'),
      questionText: text('title_text', ''),
      analyze: text('analy', ''),
      options: list('choice', option),
      /** The first of the lists names the right options. */
      answer: field('answer', listOf(listOf(string))),
    }),
  ),
});

export function parseListenSelect(
  value: unknown,
  _biz: string,
  entry: QuestionEntry,
): ExerciseModelListenSelect {
  // For each question only the first list of the answer is used. An answer without lists ends in
  // fail, while an empty first list is taken as it is.
  const file = question.read(value);
  return listenSelectItem.create({
    topicTitle: file.nameConf.name,
    exerciseHint: hintOf(file),
    listenOriginal: file.original,
    optionPic: file.optionPic,
    selectList: file.questions.map(({ options, answer: [right], ...each }) =>
      exerciseSelect.create({
        ...each,
        answerIndex: options.map(({ name }) => name),
        answerDetail: options.map(({ text }) => text),
        answerUrlDetail: options.map(({ picture }) => picture),
        trueIndex: right ?? fail('answer', 'the right options'),
        ...numberingOf(entry, each.selectId),
      }),
    ),
    curIndex: 1,
  });
}
