/*
 * Turns a dictation question from the server into an item, reading the fields first and then
 * building a record for each word.
 */
import { int, text } from '@/answering/questionFields';
import { list, sparse } from '@/base/codec';
import { exerciseWrite } from '../common/listening/exerciseWrite';
import { correctAns } from '../common/practiceData';
import { type ExerciseWordListenWrite, wordListenWriteItem } from './item';

const word = sparse({
  writeId: text('id'),
  originalAudioUrl: text('audio', ''),
  originalAudioDuration: int('duration', 0),
  correctAns,
});
const wordList = sparse({ title: text('name'), words: list('word', word) });

export function parseDictation(question: unknown): ExerciseWordListenWrite {
  // The index is the place in the list as read, starting from 0. The page relies on this to find
  // the last word, at length minus 1.
  const { title, words } = wordList.read(question);
  return wordListenWriteItem.create({
    topicTitle: title,
    writeList: words.map((word, index) =>
      exerciseWrite.create({
        ...word,
        index,
        questionTextTitle: '听录音，写出听到的单词或词语',
      }),
    ),
  });
}
