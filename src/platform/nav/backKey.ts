/**
 * The browser's back button and a phone's back key. Spare history entries take the browser's steps
 * back; when the first page has nothing to go back from, the browser leaves the app.
 */
import { reaction } from 'mobx';
import { channel } from '../channel';
import { nav } from './Navigator';

/** A busy page answers late: these many steps may come before it does. */
const spares = 3;

/** The place of an entry among the spare ones; 0 is where the app was opened. */
const place = () => Number(history.state) || 0;

export function startBackKey(): void {
  const fillUp = () => {
    while (place() < spares) history.pushState(place() + 1, '');
  };
  // Where nothing lies before the app, steps back from its first page use them up and leave it open.
  reaction(() => nav.top, fillUp, { fireImmediately: true });
  window.addEventListener('popstate', () => {
    if (nav.back()) fillUp();
    else history.go(-place() - 1);
  });
  channel('back').handle(() => nav.back());
}
