/*
 * Turns the server's data for a listen-and-write question into its item. The codec renames the
 * incoming keys, and parseListenWrite wraps the hint and the recording in lists of one.
 */
import { numberingOf } from '@/answering/numbering';
import { text } from '@/answering/questionFields';
import { list, sparse } from '@/base/codec';
import { exerciseWrite } from '../common/listening/exerciseWrite';
import { correctAns, hintOf, listeningKeys } from '../common/practiceData';
import type { QuestionEntry } from '../exerciseType';
import { type ExerciseModelCommonWrite, listenWriteItem } from './item';

/**
 * The fields nameConf, original and optionPic used below come from listeningKeys.
 */
const question = sparse({
  ...listeningKeys,
  optionText: text('option_text', ''),
  blanks: list(
    'ques_list',
    sparse({
      writeId: text('ques_id', '0'),
      questionTextTitle: text('title_text', ''),
      analyze: text('analy', ''),
      correctAns,
    }),
  ),
});

export function parseListenWrite(
  value: unknown,
  _biz: string,
  entry: QuestionEntry,
): ExerciseModelCommonWrite {
  // The blanks keep their order, which the page relies on to match the gaps of an article. Each
  // gets its numbering by its id.
  const file = question.read(value);
  return listenWriteItem.create({
    topicTitle: file.nameConf.name,
    topicHintList: [hintOf(file)],
    listenOriginalList: [file.original],
    optionText: file.optionText,
    optionPic: file.optionPic,
    writeList: file.blanks.map((blank) =>
      exerciseWrite.create({ ...blank, ...numberingOf(entry, blank.writeId) }),
    ),
    curIndex: 1,
  });
}
