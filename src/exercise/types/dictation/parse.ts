import { list, record, text } from '@/base/codec';
import { correctAns, exerciseWrite } from '../common/listening/exerciseWrite';
import { strictWhole } from '../common/practiceData';
import { type ExerciseWordListenWrite, wordListenWriteItem } from './item';

const word = record({
  writeId: text('id'),
  originalAudioUrl: text('audio', ''),
  originalAudioDuration: strictWhole('duration'),
  correctAns,
});
const wordList = record({ title: text('name'), words: list('word', word) });

export function parseDictation(question: unknown): ExerciseWordListenWrite {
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
