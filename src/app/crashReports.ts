/** Uncaught errors: in the log always, at the device's crash reporter once the student has agreed. */
import { debugLog } from '@/base/debugLog';
import { edition } from '@/base/edition';
import { isAbort } from '@/platform/abort';
import { channel } from '@/platform/channel';
import { getPreference } from '@/platform/files';
import { UnreachableError } from '@/platform/importing';
import { toast } from '@/ui/toast';

const crash = channel('crash');

export const startCrashReports = () => void crash.invoke('start', edition.buglyAppId);

/** Later reports say on which tab the student was. */
export const noteTab = (at: number) => void crash.invoke('setUserTag', at);

export function reportCrash(error: unknown): void {
  debugLog(error, 'error');
  if (!getPreference('privacy_agree', false)) return;
  const details = error instanceof Error ? error.stack : undefined;
  void crash.invoke('report', { message: String(error), details });
}

export function guardErrors(): void {
  // Some errors bring only their text: those of the browser itself, and of a foreign script.
  window.addEventListener('error', ({ error, message }) => reportCrash(error ?? message));
  window.addEventListener('unhandledrejection', (event) => {
    const { reason } = event;
    const isOffline = reason instanceof UnreachableError;
    if (isOffline) toast('网络异常，请检查网络后重试');
    // An abort is how a page ends what it waited for.
    if (isOffline || isAbort(reason)) event.preventDefault();
    else reportCrash(reason);
  });
}
