/**
 * Whether the app is in front, and its end. The browser's page visibility and a native host both
 * report here.
 */
import { channel } from './channel';

type Listener = (front: boolean) => void;

const listeners = new Set<Listener>();
let front = true;

function report(now: boolean) {
  if (now === front) return;
  front = now;
  for (const listener of [...listeners]) listener(now);
}

export const lifeCycle = {
  get inFront() {
    return front;
  },

  /** Calls `listener` whenever the app leaves the front or comes back to it, until the abort if there is one. */
  listen(listener: Listener, signal?: AbortSignal): void {
    if (signal?.aborted) return;
    listeners.add(listener);
    signal?.addEventListener('abort', () => listeners.delete(listener), { once: true });
  },

  /** Ends the app; its next start is a fresh one. */
  exit: () => channel('app').invoke('exit'),

  start(): void {
    document.addEventListener('visibilitychange', () => report(!document.hidden));
    // Under a prompt of the system the app is only "inactive": it goes on.
    channel('lifecycle').handle((method) => {
      if (method === 'paused' || method === 'resumed') report(method === 'resumed');
    });
  },
};
