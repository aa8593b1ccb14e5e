/** Listen and write: a recording that the student plays at will, and gaps to fill. */
import { written } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { codes, exerciseType } from '../exerciseType';
import { type ExerciseModelCommonWrite, listenWriteItem } from './item';
import { parseListenWrite } from './parse';

export const listenWrite = exerciseType<ExerciseModelCommonWrite>({
  type: 'listenWrite',
  codes: codes(1036, 1043),
  endsWithSheet: true,
  item: listenWriteItem,
  parse: parseListenWrite,
  sounds: ({ listenOriginalList }) =>
    listenOriginalList.map(({ originalAudioUrl }) => originalAudioUrl).filter(Boolean),
  slots: ({ writeList }) => writeList.map(written),
  Page: lazyView(() => import('./ListenWritePage')),
  Analysis: lazyView(() => import('./Analysis')),
});
