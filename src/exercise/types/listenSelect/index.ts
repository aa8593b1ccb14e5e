/** Listen and choose: a recording that the student plays at will, and questions with options. */
import { chosen } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { codes, exerciseType } from '../exerciseType';
import { type ExerciseModelListenSelect, listenSelectItem } from './item';
import { parseListenSelect } from './parse';

export const listenSelect = exerciseType<ExerciseModelListenSelect>({
  type: 'listenSelect',
  codes: [...codes(1023, 1035), ...codes(1044, 1046)],
  endsWithSheet: true,
  item: listenSelectItem,
  parse: parseListenSelect,
  sounds: ({ listenOriginal }) => [listenOriginal.originalAudioUrl].filter(Boolean),
  slots: ({ selectList }) => selectList.map(chosen),
  Page: lazyView(() => import('./ListenSelectPage')),
  Analysis: lazyView(() => import('./Analysis')),
});
