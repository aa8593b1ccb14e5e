/** What a browser gives in the place of the device's plug-ins. */
import { edition } from '@/base/edition';
import type { LinkScene } from '@/base/Share';
import { settings } from '@/base/settings';
import { channel } from '@/platform/channel';
import { largeFiles } from '@/platform/files';
import { nav } from '@/platform/nav';
import { openWebPage } from '@/ui/WebPage';

/** There is no analytics, push, share or crash service behind a browser: they take what they get. */
export function provideBrowserServices(): void {
  const quiet = () => undefined;
  channel('statistics').provide(() => ({
    initCommon: quiet,
    onEvent: quiet,
    onProfileSignIn: quiet,
    onProfileSignOff: quiet,
  }));
  channel('push').provide(() => ({
    setAlias: quiet,
    deleteAlias: quiet,
    clearBadge: () => navigator.clearAppBadge?.(),
    updatePrivacyPermissionStatus: quiet,
    setAPNsForProduction: quiet,
    setCustomNotification: quiet,
  }));
  let opening = takeLink();
  channel('share').provide((emit) => ({
    submitPolicyGrantResult: quiet,
    isClientInstalled: () => false,
    shareCommon: quiet,
    restoreScene() {
      if (opening) emit('linkWeakUp', opening);
      opening = undefined;
    },
  }));
  // The chat is a web page. What it needs to know stands on the clipboard, never in an address.
  channel('cs').provide(() => ({
    initCS: ({ domain }: { domain: string }) => openWebPage(domain, { title: '在线客服' }),
  }));
  channel('web_vocabulary').provide(() => ({
    openWebVocabulary: () => openWebPage(settings.vocabularyPage, { title: '词汇专练' }),
  }));
  channel('crash').provide(() => ({ start: quiet, report: quiet, setUserTag: quiet }));
  channel('error_reporter').provide(() => ({ captureMessage: quiet }));
  channel('update').provide(() => ({
    getAppChannelName: () => edition.defaultUpdateChannel,
    installApk: ({ apkPath }: { apkPath: string }) => saveFile(apkPath),
  }));
  channel('app').provide(() => ({ exit: () => void nav.reset('/app/closed') }));
}

/** Hands a large file to the student, as the browser saves what it downloads. */
async function saveFile(name: string): Promise<void> {
  const file = await largeFiles.read(name);
  if (!file) return;
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  // The browser reads it after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/**
 * The link that opened the app, such as /?scene=/student/centrallogin&ticket=… It is good for once
 * and opens a session, so it doesn't stay in the address.
 */
function takeLink(): LinkScene | undefined {
  const { scene, ...params } = Object.fromEntries(new URLSearchParams(location.search));
  if (!scene) return undefined;
  history.replaceState(history.state, '', location.pathname);
  return { path: scene, params };
}
