/*
 * Feeds states of a native host and covers into the life cycle, and checks that listeners hear
 * changes only, not each report.
 */
import { expect, it, vi } from 'vitest';
import { channel } from './channel';
import { lifeCycle } from './lifeCycle';

it('leaves the front with the app or under a cover, and not under a prompt of the system', () => {
  vi.stubGlobal('document', new EventTarget());
  lifeCycle.start();
  const heard: boolean[] = [];
  lifeCycle.listen((front) => heard.push(front));
  for (const state of ['inactive', 'resumed', 'inactive', 'paused', 'detached', 'resumed']) {
    channel('lifecycle').deliver(state, undefined);
  }
  // Only "paused" and the last "resumed" count: the first "resumed" finds the app in front
  // already.
  expect(heard).toEqual([false, true]);
  lifeCycle.cover(true);
  channel('lifecycle').deliver('paused', undefined);
  channel('lifecycle').deliver('resumed', undefined);
  // The cover still lies there, so "resumed" alone doesn't bring the front back.
  expect(heard).toEqual([false, true, false]);
  lifeCycle.cover(false);
  expect(heard).toEqual([false, true, false, true]);
});
