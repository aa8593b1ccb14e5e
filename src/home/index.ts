/** The study tab: news, homework, and practice that follows the student's textbook. */
import { lazyView, type NamedPage } from '@/platform/nav';

export const homePages: NamedPage[] = [
  { name: '/home/main', view: lazyView(() => import('./HomeHome')) },
];
