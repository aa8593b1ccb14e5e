/**
 * The practice lists: what there is to practise in a place of a textbook, how far the student is,
 * and what was submitted before. The practice engine runs the practices themselves.
 */
import { lazyView, type NamedPage } from '@/platform/nav';

export const oralPages: NamedPage[] = [
  { name: '/oral/main', view: lazyView(() => import('./PracticeMenuPage')) },
  { name: '/oral/practice_list', view: lazyView(() => import('./PracticeListPage')) },
  {
    name: '/oral/edu_assistant_list',
    view: lazyView(() => import('./teachingAid/OralEduMainPage')),
  },
  { name: '/oral/ai_correct_tool', view: lazyView(() => import('./essay/AiCorrectToolPage')) },
];
