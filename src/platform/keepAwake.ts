/** Keeps the screen on until the signal aborts. The system drops the lock whenever the app is left. */
import { lifeCycle } from './lifeCycle';

export function keepAwake(signal: AbortSignal): void {
  let lock: WakeLockSentinel | undefined;
  const take = async () => {
    lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
    if (signal.aborted) void lock?.release();
  };
  void take();
  lifeCycle.listen((front) => front && void take(), signal);
  signal.addEventListener('abort', () => void lock?.release());
}
