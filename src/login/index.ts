/**
 * Signing in and out. `session.ts` is where every sign-in ends and every session stops; each way to
 * sign in has a folder.
 */
import { lazyView, type NamedPage } from '@/platform/nav';

export { signInByLink } from './center/centerLogin';
export { enterApp, signOut, watchSession } from './session';

export const loginPages: NamedPage[] = [
  { name: '/login/main', view: lazyView(() => import('./LoginHome')) },
  { name: '/login/real', view: lazyView(() => import('./real/RealLoginPage')) },
  { name: '/login/fast', view: lazyView(() => import('./fast/FastLoginPage')) },
  { name: '/login/sameLogin', view: lazyView(() => import('./same/SameLoginPage')) },
  { name: '/login/forget', view: lazyView(() => import('./forget/ForgetPsdPage')) },
  { name: '/login/bindPhone', view: lazyView(() => import('./bindPhone/BindPhonePage')) },
];
