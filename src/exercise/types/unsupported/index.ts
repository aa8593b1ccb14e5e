/** Stands for every type that this version can't show. The student can pass it. */
import { nameConf } from '@/answering/questionFields';
import { field, record } from '@/base/codec';
import { lazyView } from '@/platform/nav';
import { plainItem } from '../../model/records';
import { exerciseType } from '../exerciseType';

const question = record({ nameConf: field('name_conf', nameConf) });

export const unsupported = exerciseType({
  type: 'other',
  codes: [],
  workMode: 'none',
  item: plainItem,
  parse: (value) => plainItem.create({ topicTitle: question.read(value).nameConf.name }),
  sounds: () => [],
  slots: () => [],
  Page: lazyView(() => import('./NoSupportPage')),
  Analysis: lazyView(() => import('@/answering/widgets/NoSupport')),
});
