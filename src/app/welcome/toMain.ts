import { loginDataManager } from '@/base/stores';
import { enterApp } from '@/login';
import { untilLoaded } from '@/platform/importing';
import { nav, type Route } from '@/platform/nav';
import { updateManager } from '../update/UpdateManager';

/** Leaves the start: to the tabs with a stored login, else to the sign-in page; an update is offered soon after. */
export function toMain(route: Route): void {
  const { info } = loginDataManager;
  if (info?.token) enterApp(info);
  else {
    nav.replace(route, '/login/main');
    void loadTabs();
  }
  setTimeout(() => void updateManager.checkUpdate(), 3000);
}

/** While the student signs in, the pages that follow come. */
async function loadTabs(): Promise<void> {
  for (const page of ['/login/main', '/app/loading', '/app/main']) {
    await untilLoaded(() => nav.preload(page));
  }
}
