/*
 * Turns the server's question into the item that the dubbing pages work on. The codecs read the
 * nested fields under the item's own names, and parseDubbing then spreads clip, words and lines
 * over their places in the item.
 */
import { int, text } from '@/answering/questionFields';
import { fail, field, list, sparse } from '@/base/codec';
import { exerciseRecord } from '../../model/records';
import { listedUnit, listedWord } from '../common/units/listedWord';
import { type ExerciseDubbing, exerciseDubbing } from './item';

const line = sparse({
  ...listedUnit,
  wordTextZH: text('translation'),
  originalAudioStart: int('start', 0),
});

const clip = sparse({
  id: int('id', 0),
  title: text('title'),
  videoTime: text('video_time'),
  video: text('video'),
  videoImg: text('video_img'),
  videoAudio: text('video_audio'),
  words: list('words', listedWord, []),
  lines: list('sentence', line),
});
const question = sparse({
  topicTitle: text('name'),
  clip: field('text', clip),
  typeName: text('type_name', ''),
  typeId: int('type_id', 0),
  bookId: int('book_id', 0),
  gradeId: int('grade_id', 0),
  gradeName: text('grade_name', ''),
  quesInfo: text('ques_info', ''),
});

export function parseDubbing(value: unknown): ExerciseDubbing {
  const { clip, ...about } = question.read(value);
  // Whatever is neither words nor lines describes the video and becomes videoInfo.
  const { words, lines, ...videoInfo } = clip;
  // Without a line LineRunner's place would come to -1 and there would be no unit to speak.
  if (!lines.length) return fail('text.sentence', 'a line');
  // Each index is the position in its list, set after the spread so that it wins. The pages count
  // from it, find the next line by it and build the word keys with it.
  return exerciseDubbing.create({
    ...about,
    videoInfo,
    wordList: words.map((word, index) => ({ ...word, index })),
    recordList: lines.map((line, index) => exerciseRecord.create({ ...line, index })),
  });
}
