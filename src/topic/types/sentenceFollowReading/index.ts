/** Sentence follow-reading: sentences, words or sounds that the student reads after a model, one by one. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseSentenceFollowReading } from './parse';
import { sentenceFollowReadingSteps } from './steps';

/**
 * Ties the parser, steps, slots and views of follow-reading together for eight codes. They share
 * one item shape, and the parser handles their differences in timing and evaluation. Both views
 * sit behind dynamic imports, so their code loads apart from this module.
 */
export const sentenceFollowReading = questionType<SpokenItem>({
  type: 'sentenceFollowReading',
  category: 'spoken',
  codes: ['2004', '2009', '2010', '2012', '2013', '2014', '2028', '2047'],
  item: spokenItem,
  parse: parseSentenceFollowReading,
  steps: sentenceFollowReadingSteps,
  // Slots follow the order of the record list, one for each line.
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
