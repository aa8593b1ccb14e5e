/** The study tab: news, homework, and practice that follows the student's textbook. */
import { lazy } from 'react';
import type { NamedPage } from '@/platform/nav';

export const homePages: NamedPage[] = [
  { name: '/home/main', view: lazy(() => import('./HomeHome')), transition: 'none' },
];
