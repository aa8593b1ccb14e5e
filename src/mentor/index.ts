/** The homework tab: what the teacher has given the student to do. */
import { lazy } from 'react';
import type { NamedPage } from '@/platform/nav';

export const mentorPages: NamedPage[] = [
  { name: '/mentor/main', view: lazy(() => import('./MentorHome')), transition: 'none' },
];
