/** Questions of a type that this app doesn't know: they can be skipped, and don't stop a paper. */
import { nameConf } from '@/answering/questionFields';
import { field, record } from '@/base/codec';
import { lazyView } from '@/platform/nav';
import { plainItem, type TopicBaseItem } from '../../model/records';
import type { BodyProps, QuestionType } from '../questionType';

const questionFile = record({ nameConf: field('name_conf', nameConf, { name: '' }) });

export const unsupported: QuestionType = {
  type: 'other',
  category: 'unknown',
  codes: [],
  item: plainItem,
  parse: (file) => plainItem.create({ topicTitle: questionFile.read(file).nameConf.name }),
  steps: () => [{ do: 'wait' }],
  slots: () => [],
  Body: lazyView<BodyProps<TopicBaseItem>>(() => import('@/answering/widgets/NoSupport')),
  Analysis: lazyView(() => import('@/answering/widgets/NoSupport')),
};
