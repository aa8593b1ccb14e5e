/**
 * Reading after a model: texts by sentence or paragraph, and words. The student reads each unit and
 * sees its score; in the end all units stand in a summary, where any of them can be read again.
 */
import { lazyView } from '@/platform/nav';
import { spokenUnit } from '../common/units/spokenUnit';
import { exerciseType } from '../exerciseType';
import { type ExerciseSentenceFollow, sentenceFollow } from './item';
import { parsePronunciation, parseText, parseWords } from './parse';
import { parsePhonetics } from './phonetics/parse';

const followReading = {
  item: sentenceFollow,
  sounds: ({ audio, recordList }: ExerciseSentenceFollow) =>
    [audio, ...recordList.map(({ originalAudioUrl }) => originalAudioUrl)].filter(Boolean),
  slots: ({ recordList }: ExerciseSentenceFollow) => recordList.map(spokenUnit),
  Page: lazyView(() => import('./FollowReadingPage')),
  Analysis: lazyView(() => import('../common/units/UnitAnalysis')),
};

export const sentenceFollowReading = exerciseType<ExerciseSentenceFollow>({
  ...followReading,
  type: 'sentenceFollowReading',
  codes: ['2015', '2017', '2018'],
  parse: parseText,
});

export const wordsFollowReading = exerciseType<ExerciseSentenceFollow>({
  ...followReading,
  type: 'wordsFollowReading',
  codes: ['2016'],
  parse: parseWords,
});

export const pronunciation = exerciseType<ExerciseSentenceFollow>({
  ...followReading,
  type: 'pronunciation',
  codes: ['2037'],
  parse: parsePronunciation,
});

export const phoneticTrain = exerciseType<ExerciseSentenceFollow>({
  ...followReading,
  type: 'phoneticTrain',
  codes: ['2022'],
  parse: parsePhonetics,
  videos: ({ phoneticMemorize }) => [phoneticMemorize?.video ?? ''].filter(Boolean),
  Page: lazyView(() => import('./phonetics/PhoneticTrainPage')),
});
