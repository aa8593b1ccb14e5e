/**
 * Signing in and out. `session.ts` is where every sign-in ends and every session stops; each way to
 * sign in has a folder.
 */
import { lazy } from 'react';
import type { NamedPage } from '@/platform/nav';

export { handleMoblinkWeakUp } from './center/centerLogin';
export { dealLoginAndToNextPage, loginOut, watchSession } from './session';

export const loginPages: NamedPage[] = [
  { name: '/login/main', view: lazy(() => import('./LoginHome')), transition: 'none' },
  { name: '/login/real', view: lazy(() => import('./real/RealLoginPage')) },
  { name: '/login/fast', view: lazy(() => import('./fast/FastLoginPage')) },
  { name: '/login/sameLogin', view: lazy(() => import('./same/SameLoginPage')) },
  { name: '/login/forget', view: lazy(() => import('./forget/ForgetPsdPage')) },
  { name: '/login/bindPhone', view: lazy(() => import('./bindPhone/BindPhonePage')) },
];
