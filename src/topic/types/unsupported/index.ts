/** Questions of a type that this app doesn't know: they can be skipped, and don't stop a paper. */
import { nameConf } from '@/answering/questionFields';
import { field, sparse } from '@/base/codec';
import { lazyView } from '@/platform/nav';
import { plainItem } from '../../model/records';
import { stepPage } from '../common/body/stepPage';
import type { QuestionType } from '../questionType';

const questionFile = sparse({ nameConf: field('name_conf', nameConf) });

export const unsupported: QuestionType = {
  type: 'other',
  category: 'unknown',
  codes: [],
  item: plainItem,
  parse: (file) => plainItem.create({ topicTitle: questionFile.read(file).nameConf.name }),
  steps: () => [{ do: 'wait' }],
  slots: () => [],
  Page: stepPage(() => import('@/answering/widgets/NoSupport')),
  Analysis: lazyView(() => import('@/answering/widgets/NoSupport')),
};
