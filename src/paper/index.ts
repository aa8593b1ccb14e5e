/** Exam preparation: sets of exam papers, and the way from a set into one of its papers. */
import { lazyView, type NamedPage } from '@/platform/nav';

export const paperPages: NamedPage[] = [
  { name: '/paper/main', view: lazyView(() => import('./PapersHomePage')) },
  { name: '/paper/papers_details', view: lazyView(() => import('./PapersDetailsPage')) },
  { name: '/paper/summer', view: lazyView(() => import('./PaperSummerPage')) },
];
