/**
 * Whether the app is in front, and its end. The browser's page visibility and a native host both
 * report here.
 */
import { channel } from './channel';

type Listener = (front: boolean) => void;

const listeners = new Set<Listener>();
let isVisible = true;
let isCovered = false;
let front = true;

function update() {
  const now = isVisible && !isCovered;
  if (now === front) return;
  front = now;
  for (const listener of [...listeners]) listener(now);
}

function report(visible: boolean) {
  isVisible = visible;
  update();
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

  /**
   * Something that the student hasn't asked for lies over the app, or no longer does. Whatever runs
   * pauses for it, as it does for a call.
   */
  cover(covered: boolean): void {
    isCovered = covered;
    update();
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
