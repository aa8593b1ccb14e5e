import { textForm } from '@/answering/questionFields';
import { fail, field, list, record, text } from '@/base/codec';
import { exerciseRecord } from '../../model/records';
import { cleanText, whole } from '../common/practiceData';
import { type ExerciseDubbing, exerciseDubbing } from './item';

const unit = {
  recordId: textForm('id'),
  recordText: cleanText('text'),
  recordRealText: cleanText('realtext'),
  originalAudioDuration: whole('duration'),
  countdownTime: whole('record_duration'),
};
const word = record({
  ...unit,
  wordClass: textForm('word_type'),
  meaning: textForm('translation'),
  phonetic: text('phonetic'),
  originalAudioUrl: text('audio'),
});
const line = record({
  ...unit,
  wordTextZH: text('translation'),
  originalAudioStart: whole('start'),
});

const clip = record({
  title: text('title'),
  video: text('video'),
  videoImg: text('video_img'),
  videoAudio: text('video_audio'),
  words: list('words', word, []),
  lines: list('sentence', line),
});
const question = record({
  topicTitle: text('name'),
  clip: field('text', clip),
  typeName: text('type_name', ''),
  typeId: whole('type_id'),
  gradeId: whole('grade_id'),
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
    wordList: words.map(({ wordClass, meaning, ...word }, index) =>
      exerciseRecord.create({
        ...word,
        index,
        recordType: 'word',
        wordTextZH: wordClass + meaning,
      }),
    ),
    recordList: lines.map((line, index) => exerciseRecord.create({ ...line, index })),
  });
}
