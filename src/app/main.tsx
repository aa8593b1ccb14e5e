/** The entry: the edition's look, the device's files, the first page. */
import '@/platform/olderWebViews';
import { configure } from 'mobx';
import { createRoot } from 'react-dom/client';
import { eventBus } from '@/base/EventBus';
import { edition } from '@/base/edition';
import { pushTool } from '@/base/push';
import { loginDataManager } from '@/base/stores';
import { watchSession } from '@/login';
import { connectNativeHost } from '@/platform/channel';
import { openFiles } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { catchSecondTaps, nav, startBackKey } from '@/platform/nav';
import { NetworkError } from '@/ui/defaultPages';
import '@/ui/global.css';
import { App, restartApp } from './App';
import { provideBrowserServices } from './browserServices';
import { forgetStudents, offerCacheCleaning } from './cache';
import { guardErrors, reportCrash } from './crashReports';
import { registerBasePages } from './pages';
import { applyTheme } from './themes';

configure({ enforceActions: 'never' });
applyTheme(document.documentElement);
document.title = edition.appName;

provideBrowserServices();
connectNativeHost();
guardErrors();
registerBasePages();
watchSession();
offerCacheCleaning();
forgetStudents();
eventBus.subscribe('event_app_restart', restartApp);

const root = createRoot(document.getElementById('app') as HTMLElement, {
  // A page that breaks takes nothing else with it, so nothing else hears of it.
  onCaughtError(error) {
    console.error(error);
    reportCrash(error);
  },
});

void start();

/** Where a module itself waits, the bundler cuts the app into more files. */
async function start(): Promise<void> {
  await openFiles().catch((error) => {
    // A browser opens no database on a full phone.
    const text = '手机存储空间不足，应用打不开。清理空间后再重新加载吧~';
    root.render(<NetworkError text={text} onTap={() => location.reload()} />);
    throw error;
  });
  await loginDataManager.restore();
  lifeCycle.start();
  // Who comes back to the app finds every page as it is now, as after another one that has closed.
  lifeCycle.listen((front) => front && nav.top?.uncover());
  pushTool.keepBadgeClear();

  nav.reset('/app/wel');
  startBackKey();
  catchSecondTaps();
  root.render(<App />);
}
