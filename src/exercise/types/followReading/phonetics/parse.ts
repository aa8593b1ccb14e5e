/*
 * Turns the server's data for a phonetics question into a sentenceFollow item. The sparse codecs
 * rename the incoming keys, and parsePhonetics then splits the lesson into the sound to learn and
 * one list of units to say.
 */
import { text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { exerciseRecord } from '../../../model/records';
import { listedUnit, listedWord } from '../../common/units/listedWord';
import { type ExerciseSentenceFollow, phoneticMemorize, sentenceFollow } from '../item';

const sentence = sparse({
  ...listedUnit,
  wordTextZH: text('translation'),
  originalAudioUrl: text('audio'),
});

const lesson = sparse({
  id: text('id', ''),
  title: text('title'),
  text: text('text'),
  audio: text('audio'),
  video: text('video'),
  content: text('content'),
  phonetic: text('phonetic'),
  realtext: text('realtext'),
  words: list('words', listedWord),
  sentences: list('sentence', sentence, []),
});
/**
 * The lesson is an object, though its key is "text".
 */
const question = sparse({ topicTitle: text('name'), lesson: field('text', lesson) });

/** A sound to learn, then words and sentences that have it. */
export function parsePhonetics(value: unknown): ExerciseSentenceFollow {
  const { topicTitle, lesson } = question.read(value);
  // With the lists taken out, the rest of the lesson is what phoneticMemorize is made from.
  const { words, sentences, ...sound } = lesson;
  // Words come before sentences, and the index below runs through both: two words and one sentence
  // get 0, 1 and 2.
  const units = [
    ...words,
    ...sentences.map((unit) => exerciseRecord.create({ ...unit, type: 'sentence' })),
  ];
  return sentenceFollow.create({
    topicTitle,
    phoneticMemorize: phoneticMemorize.create(sound),
    recordList: units.map((unit, index) => ({ ...unit, index })),
  });
}
