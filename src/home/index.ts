/**
 * The study tab: news, homework, practice that follows the student's textbook, and other things to
 * practise. The tab "美文自学" offers books to read.
 */
import { lazyView, type NamedPage } from '@/platform/nav';

export const homePages: NamedPage[] = [
  { name: '/home/main', view: lazyView(() => import('./StudyTab')) },
  { name: '/home/force', view: lazyView(() => import('./force/ForceHome')) },
];
