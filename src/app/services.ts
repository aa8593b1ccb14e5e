/** The device's services of the app: what starts when, and what a browser gives in their place. */
import { debugLog } from '@/base/debugLog';
import { edition } from '@/base/edition';
import { pushTool } from '@/base/push';
import { type LinkScene, Share } from '@/base/Share';
import { Statistics } from '@/base/Statistics';
import { isAbort } from '@/platform/abort';
import { channel } from '@/platform/channel';
import { getPreference } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav } from '@/platform/nav';
import { openWebPage } from '@/ui/WebPage';

const crash = channel('crash');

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
  crash.provide(() => ({ start: quiet, report: quiet }));
  channel('error_reporter').provide(() => ({ captureMessage: quiet }));
  channel('app').provide(() => ({ exit: () => void nav.reset('/app/closed') }));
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

/** What collects data about the device starts only after the student has agreed. */
export function startServices(): void {
  void crash.invoke('start', edition.buglyAppId);
  void Share.submitPolicyGrantResult();
  void pushTool.start();
  Statistics.initCommon(edition.umAppKey);
}

/** Whoever is in the app has seen what there was to see. */
export function keepBadgeClear(): void {
  const clear = () => {
    if (getPreference('privacy_agree', false)) void pushTool.clearBadge();
  };
  clear();
  lifeCycle.listen((front) => front && clear());
}

/** Uncaught errors go to the crash reporter; an abort is how a page ends what it waited for. */
export function guardErrors(): void {
  const report = (error: unknown) => {
    debugLog(error, 'error');
    if (getPreference('privacy_agree', false)) void crash.invoke('report', String(error));
  };
  window.addEventListener('error', (event) => report(event.error));
  window.addEventListener('unhandledrejection', (event) => {
    if (isAbort(event.reason)) event.preventDefault();
    else report(event.reason);
  });
}
