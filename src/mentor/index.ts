/** The homework tab: what the teacher has given the student to do. */
import { lazyView, type NamedPage } from '@/platform/nav';

export const mentorPages: NamedPage[] = [
  { name: '/mentor/main', view: lazyView(() => import('./MentorHome')) },
];
