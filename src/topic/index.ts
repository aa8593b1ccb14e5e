/** The exam engine: it runs papers, drills and homework from their preparation page to the report. */
import { lazy } from 'react';
import type { NamedPage } from '@/platform/nav';

/** The pages that other modules open, both with `TopicArguments`. */
export const topicPages: NamedPage[] = [
  { name: '/topic/readyAnswer', view: lazy(() => import('./pages/prepare/ReadyAnswerPage')) },
  { name: '/topic/history', view: lazy(() => import('./pages/history/TrainHistoryPage')) },
];
