/** Topic brief: the student talks about a topic, with some points and a picture to go by. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type TopicBrief, topicBriefItem } from './item';
import { parseTopicBrief } from './parse';
import { topicBriefSteps } from './steps';

export const topicBrief = questionType<TopicBrief>({
  type: 'topicBrief',
  category: 'spoken',
  codes: ['2007', '2011'],
  item: topicBriefItem,
  parse: parseTopicBrief,
  steps: topicBriefSteps,
  slots: (item) => [recorded(item.topicRecord, '0')],
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
