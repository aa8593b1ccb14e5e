import { int, text } from '@/answering/questionFields';
import { reading, sparse } from '@/base/codec';
import { type ExerciseRecord, exerciseRecord } from '../../../model/records';
import { spokenText } from '../practiceData';

/** What everything has that phonetics and dubbing list as something to say. */
export const listedUnit = {
  recordId: text('id', ''),
  recordText: spokenText('text'),
  recordRealText: spokenText('realtext'),
  originalAudioDuration: int('duration', 0),
  countdownTime: int('record_duration', 0),
};

const word = sparse({
  ...listedUnit,
  wordClass: text('word_type', ''),
  meaning: text('translation', ''),
  phonetic: text('phonetic'),
  picUrl: text('pic', ''),
  originalAudioUrl: text('audio'),
});

/** A word with a sound of its own. */
export const listedWord = reading((value, path): ExerciseRecord => {
  const { wordClass, meaning, ...unit } = word.read(value, path);
  return exerciseRecord.create({ ...unit, recordType: 'word', wordTextZH: wordClass + meaning });
});
