/** Picture description: the student looks at pictures, one by one too, and tells their story. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parsePictureDescription } from './parse';
import { pictureDescriptionSteps } from './steps';

/**
 * The item that parse returns is the one that steps and slots work on. Page and Analysis are
 * imported on demand, so their code isn't loaded with this definition.
 */
export const pictureDescription = questionType<SpokenItem>({
  type: 'pictureDescription',
  category: 'spoken',
  codes: ['2044'],
  item: spokenItem,
  parse: parsePictureDescription,
  steps: pictureDescriptionSteps,
  // The slots follow the records, not the pictures, so three pictures still make one slot.
  slots: (item) => item.recordList.map((record) => recorded(record, '0')),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
