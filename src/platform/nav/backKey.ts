/**
 * The browser's back button and a phone's back key. One spare history entry takes the browser's
 * step back; when the first page has nothing to go back from, the browser leaves the app.
 */
import { channel } from '../channel';
import { nav } from './Navigator';

export function startBackKey(): void {
  const guard = () => history.pushState('app', '');
  if (history.state !== 'app') guard();
  window.addEventListener('popstate', () => {
    if (nav.back()) guard();
    else history.back();
  });
  channel('back').handle(() => nav.back());
}
