/** The exam engine: it runs papers, drills and homework from their preparation page to the report. */
import { lazyView, type NamedPage } from '@/platform/nav';

export { topicCaches } from './model/paths';
export type { TopicArguments } from './model/TopicPara';
export { topicManager } from './TopicManager';

/** The pages that other modules open, both with `TopicArguments`. */
export const topicPages: NamedPage[] = [
  { name: '/topic/readyAnswer', view: lazyView(() => import('./pages/prepare/ReadyAnswerPage')) },
  { name: '/topic/history', view: lazyView(() => import('./pages/history/TrainHistoryPage')) },
];
