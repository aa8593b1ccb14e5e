/** Listening section A: short conversations, each with a question that is only heard. */
import { chosen } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type ListeningItem, listeningItem } from '../common/item/listeningItem';
import { questionType } from '../questionType';
import { parseListenSectionA } from './parse';
import { listenSectionASteps } from './steps';

/**
 * Parser and steps belong to this type, but the analysis is shared with other listening types, so
 * the parsed item has to fit what they all use.
 */
export const listenSectionA = questionType<ListeningItem>({
  type: 'listenSectionA',
  category: 'listen',
  codes: ['1048'],
  item: listeningItem,
  parse: parseListenSectionA,
  steps: listenSectionASteps,
  // Each conversation brings one question, so there are as many slots as conversations, in the
  // order in which the steps go through them.
  slots: (item) => item.selectList.map(chosen),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/ListeningAnalysis')),
});
