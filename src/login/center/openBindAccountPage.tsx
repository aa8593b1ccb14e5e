/*
 * Opens the account-linking page, whose code is loaded on demand, and returns its route.
 */
import { lazyView, nav } from '@/platform/nav';
import type { BindAccountArguments } from './BindAccountController';

const BindAccountPage = lazyView(() => import('./BindAccountPage'));

export const openBindAccountPage = (args: BindAccountArguments) =>
  nav.open(<BindAccountPage />, { args });
