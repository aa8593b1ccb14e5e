import { loginDataManager } from '@/base/stores';
import { dealLoginAndToNextPage } from '@/login';
import { nav, type Route } from '@/platform/nav';

/** Leaves the start: to the tabs with a stored login, else to the sign-in page. */
export function toMain(route: Route): void {
  const { info } = loginDataManager;
  if (info?.token) dealLoginAndToNextPage(info);
  else nav.replace(route, '/login/main');
}
