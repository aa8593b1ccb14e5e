import { textForm } from '@/answering/questionFields';
import { reading, record, text } from '@/base/codec';
import { type ExerciseRecord, exerciseRecord } from '../../../model/records';
import { cleanText, strictWhole } from '../practiceData';

/** What everything has that phonetics and dubbing list as something to say. */
export const listedUnit = {
  recordId: textForm('id'),
  recordText: cleanText('text'),
  recordRealText: cleanText('realtext'),
  originalAudioDuration: strictWhole('duration'),
  countdownTime: strictWhole('record_duration'),
};

const word = record({
  ...listedUnit,
  wordClass: textForm('word_type'),
  meaning: textForm('translation'),
  phonetic: text('phonetic'),
  picUrl: text('pic', ''),
  originalAudioUrl: text('audio'),
});

/** A word with a sound of its own. */
export const listedWord = reading((value, path): ExerciseRecord => {
  const { wordClass, meaning, ...unit } = word.read(value, path);
  return exerciseRecord.create({ ...unit, recordType: 'word', wordTextZH: wordClass + meaning });
});
