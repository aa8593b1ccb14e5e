import { fail, field, list, record, text } from '@/base/codec';
import { exerciseRecord } from '../../model/records';
import { strictWhole } from '../common/practiceData';
import { listedUnit, listedWord } from '../common/units/listedWord';
import { type ExerciseDubbing, exerciseDubbing } from './item';

const line = record({
  ...listedUnit,
  wordTextZH: text('translation'),
  originalAudioStart: strictWhole('start'),
});

const clip = record({
  id: strictWhole('id'),
  title: text('title'),
  videoTime: text('video_time'),
  video: text('video'),
  videoImg: text('video_img'),
  videoAudio: text('video_audio'),
  words: list('words', listedWord, []),
  lines: list('sentence', line),
});
const question = record({
  topicTitle: text('name'),
  clip: field('text', clip),
  typeName: text('type_name', ''),
  typeId: strictWhole('type_id'),
  bookId: strictWhole('book_id'),
  gradeId: strictWhole('grade_id'),
  gradeName: text('grade_name', ''),
  quesInfo: text('ques_info', ''),
});

export function parseDubbing(value: unknown): ExerciseDubbing {
  const { clip, ...about } = question.read(value);
  const { words, lines, ...videoInfo } = clip;
  if (!lines.length) return fail('text.sentence', 'a line');
  return exerciseDubbing.create({
    ...about,
    videoInfo,
    wordList: words.map((word, index) => ({ ...word, index })),
    recordList: lines.map((line, index) => exerciseRecord.create({ ...line, index })),
  });
}
