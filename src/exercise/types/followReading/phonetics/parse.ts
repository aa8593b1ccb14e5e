import { textForm } from '@/answering/questionFields';
import { field, list, record, text } from '@/base/codec';
import { exerciseRecord } from '../../../model/records';
import { listedUnit, listedWord } from '../../common/units/listedWord';
import { type ExerciseSentenceFollow, phoneticMemorize, sentenceFollow } from '../item';

const sentence = record({
  ...listedUnit,
  wordTextZH: text('translation'),
  originalAudioUrl: text('audio'),
});

const lesson = record({
  ...phoneticMemorize.fields,
  id: textForm('id'),
  words: list('words', listedWord),
  sentences: list('sentence', sentence, []),
});
const question = record({ topicTitle: text('name'), lesson: field('text', lesson) });

/** A sound to learn, then words and sentences that have it. */
export function parsePhonetics(value: unknown): ExerciseSentenceFollow {
  const { topicTitle, lesson } = question.read(value);
  const { words, sentences, ...phoneticMemorize } = lesson;
  const units = [
    ...words,
    ...sentences.map((unit) => exerciseRecord.create({ ...unit, type: 'sentence' })),
  ];
  return sentenceFollow.create({
    topicTitle,
    phoneticMemorize,
    recordList: units.map((unit, index) => ({ ...unit, index })),
  });
}
