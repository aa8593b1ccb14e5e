/**
 * Signing in and out. `session.ts` is where every sign-in ends and every session stops; each way to
 * sign in has a folder.
 */
import { lazy } from 'react';
import type { NamedPage } from '@/platform/nav';

export { dealLoginAndToNextPage, loginOut, watchSession } from './session';

export const loginPages: NamedPage[] = [
  { name: '/login/main', view: lazy(() => import('./LoginHome')), transition: 'none' },
  { name: '/login/fast', view: lazy(() => import('./fast/FastLoginPage')) },
  { name: '/login/sameLogin', view: lazy(() => import('./same/SameLoginPage')) },
];
