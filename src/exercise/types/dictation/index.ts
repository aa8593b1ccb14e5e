/**
 * Dictation: the student hears words one by one and writes them down. In the end all words stand in a
 * summary, where any of them can be heard again and corrected.
 */
import { written } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { exerciseType } from '../exerciseType';
import { type ExerciseWordListenWrite, wordListenWriteItem } from './item';
import { parseDictation } from './parse';

export const wordListenWrite = exerciseType<ExerciseWordListenWrite>({
  type: 'wordListenWrite',
  codes: ['3000'],
  item: wordListenWriteItem,
  parse: parseDictation,
  sounds: ({ writeList }) =>
    writeList.map(({ originalAudioUrl }) => originalAudioUrl).filter(Boolean),
  slots: ({ writeList }) => writeList.map(written),
  Page: lazyView(() => import('./DictationPage')),
  Analysis: lazyView(() => import('./Analysis')),
});
