/** The user centre: the mine tab and everything that opens from it. */
import { lazy } from 'react';
import type { NamedPage } from '@/platform/nav';

export const userPages: NamedPage[] = [
  { name: '/user/main', view: lazy(() => import('./MineHomePage')) },
  { name: '/user/settings', view: lazy(() => import('./SettingsPage')) },
];
