/** Uncaught errors: in the log always, at the device's crash reporter once the student has agreed. */
import { debugLog } from '@/base/debugLog';
import { edition } from '@/base/edition';
import { isAbort } from '@/platform/abort';
import { channel } from '@/platform/channel';
import { getPreference } from '@/platform/files';

const crash = channel('crash');

export const startCrashReports = () => void crash.invoke('start', edition.buglyAppId);

export function guardErrors(): void {
  const report = (error: unknown) => {
    debugLog(error, 'error');
    if (getPreference('privacy_agree', false)) void crash.invoke('report', String(error));
  };
  window.addEventListener('error', (event) => report(event.error));
  window.addEventListener('unhandledrejection', (event) => {
    // An abort is how a page ends what it waited for.
    if (isAbort(event.reason)) event.preventDefault();
    else report(event.reason);
  });
}
