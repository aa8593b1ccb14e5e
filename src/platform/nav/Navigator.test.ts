/*
 * Drives the navigation stack through its public methods and checks which names remain, what each
 * route's result and signal report, and which callbacks run. A fresh navigator for every test
 * starts with `/a` alone, so no route or handler carries over from one test to the next.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Navigator } from './Navigator';

let nav: Navigator;
const names = () => nav.stack.map((route) => route.options.name);

beforeEach(() => {
  nav = new Navigator();
  nav.register(['/a', '/b', '/c', '/unknown'].map((name) => ({ name, view: () => null })));
  nav.reset('/a');
});

it('closes a route once, and never another one in its place', async () => {
  const b = nav.push<string>('/b');
  nav.push('/c');
  b.close('done');
  b.close('again');
  expect(names()).toEqual(['/a', '/c']);
  expect(await b.result).toBe('done');
  // `b` is closed already, so the route made to replace it is ended at once and the stack stays as
  // it is.
  nav.replace(b, '/b');
  expect(names()).toEqual(['/a', '/c']);
});

it('ends everything that hangs on the routes of a reset', () => {
  const b = nav.push('/b');
  nav.reset('/c');
  expect(b.signal.aborted).toBe(true);
  expect(names()).toEqual(['/c']);
});

it('tells a page when it is on top again, after dialogs too, but not after it was busy', () => {
  const uncovered = vi.fn();
  nav.top?.onUncover(uncovered);
  // A busy layer doesn't count as cover, so `/a` was never below anything and hears nothing.
  nav.open(null, { layer: 'busy' }).close();
  const dialog = nav.open(null, { layer: 'dialog' });
  const b = nav.push('/b');
  // `/b` still lies on top; only closing it brings `/a` up again.
  dialog.close();
  expect(uncovered).not.toHaveBeenCalled();
  b.close();
  expect(uncovered).toHaveBeenCalledTimes(1);
});

it('lets the top route decide about the back key', () => {
  expect(nav.back()).toBe(false);
  const dialog = nav.open(null, { layer: 'dialog', cancelable: false });
  expect(nav.back()).toBe(true);
  expect(dialog.isOpen).toBe(true);
  dialog.close();
  const page = nav.push('/b');
  const asked = vi.fn();
  page.onBack(asked);
  // With a handler set, the key counts as dealt with, and the page stays open.
  nav.back();
  expect(asked).toHaveBeenCalledTimes(1);
  page.onBack(undefined);
  nav.back();
  expect(names()).toEqual(['/a']);
});

it('removes the pages of one kind together', () => {
  nav.open(null, { kind: 'topic', name: 'question' });
  nav.push('/b');
  nav.open(null, { kind: 'topic', name: 'sheet' });
  nav.removeKind('topic');
  expect(names()).toEqual(['/a', '/b']);
});
