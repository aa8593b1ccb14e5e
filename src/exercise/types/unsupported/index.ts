/** Stands for every type that this version can't show. The student can pass it. */
import { nameConf, text } from '@/answering/questionFields';
import { field, sparse } from '@/base/codec';
import { lazyView } from '@/platform/nav';
import { plainItem } from '../../model/records';
import { exerciseType } from '../exerciseType';

const question = sparse({
  nameConf: field('name_conf', nameConf),
  name: text('name', ''),
});

/**
 * The codes list is empty, so no code leads here by this entry itself.
 */
export const unsupported = exerciseType({
  type: 'other',
  codes: [],
  item: plainItem,
  parse(value) {
    // A filled nameConf.name wins; an empty one falls through to the plain name. With '' and
    // 'Quiz' the topic title becomes 'Quiz'.
    const { nameConf, name } = question.read(value);
    return plainItem.create({ topicTitle: nameConf.name || name });
  },
  // Empty for whatever item comes in, as are the slots.
  sounds: () => [],
  slots: () => [],
  Page: lazyView(() => import('./NoSupportPage')),
  Analysis: lazyView(() => import('@/answering/widgets/NoSupport')),
});
