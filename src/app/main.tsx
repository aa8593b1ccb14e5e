/** The entry: the edition's look, the device's files, the first page. */
import { configure } from 'mobx';
import { createRoot } from 'react-dom/client';
import { edition } from '@/base/edition';
import { pushTool } from '@/base/push';
import { loginDataManager } from '@/base/stores';
import { applyTheme, baseTheme } from '@/base/theme';
import { watchSession } from '@/login';
import { connectNativeHost } from '@/platform/channel';
import { openFiles } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav, startBackKey } from '@/platform/nav';
import '@/ui/global.css';
import { App } from './App';
import { registerBasePages } from './pages';
import { guardErrors, provideBrowserServices } from './services';
import { themes } from './themes';

configure({ enforceActions: 'never' });
baseTheme.register(() => ({ colors: themes[edition.channel] }));
applyTheme(document.documentElement);
document.title = edition.appName;

provideBrowserServices();
connectNativeHost();
guardErrors();
registerBasePages();
watchSession();

await openFiles();
await loginDataManager.restore();
lifeCycle.start();
void pushTool.clearBadge();

nav.reset('/app/wel');
startBackKey();
createRoot(document.getElementById('app') as HTMLElement).render(<App />);
