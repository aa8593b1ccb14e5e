/** Exam preparation: sets of exam papers, and the way from a set into one of its papers. */
import { lazy } from 'react';
import type { NamedPage } from '@/platform/nav';

export const paperPages: NamedPage[] = [
  { name: '/paper/main', view: lazy(() => import('./PapersHomePage')) },
  { name: '/paper/papers_details', view: lazy(() => import('./PapersDetailsPage')) },
  { name: '/paper/summer', view: lazy(() => import('./PaperSummerPage')) },
];
