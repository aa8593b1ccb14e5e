/**
 * Short passing messages in the middle of the screen, one after the other. Each goes with the page
 * that it speaks of.
 */
import { observableRef, when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { sleep } from '@/platform/abort';
import { nav, type Route } from '@/platform/nav';
import css from './layers.module.css';

class ToastQueue {
  @observableRef accessor current: { text: string } | undefined;
  private last = Promise.resolve();

  add(text: string, duration: number): void {
    const below = pageBelow();
    this.last = this.last.then(async () => {
      const page = await below;
      if (page !== nav.page || isSaid(text)) return;
      this.current = { text };
      await Promise.race([sleep(duration), when(() => page !== nav.page)]);
      this.current = undefined;
    });
  }
}

/** Whoever closes or opens a page often says so first. */
async function pageBelow(): Promise<Route | undefined> {
  await sleep(0);
  await when(() => !nav.page?.options.isPassage);
  return nav.page;
}

/** Whether the page itself tells of that failure. */
const isSaid = (text: string) =>
  [...document.querySelectorAll('[role=alert]')].some(
    (view) => view.checkVisibility({ visibilityProperty: true }) && view.textContent.includes(text),
  );

const queue = new ToastQueue();

/** Shows nothing for an empty text. */
export function toast(text: string | undefined, toastDuration = 2000): void {
  if (text) queue.add(text, toastDuration);
}

export const ToastLayer = observer(
  () =>
    queue.current && (
      <div className={css.toast}>
        <output key={queue.current.text} className={css.toastBox}>
          {queue.current.text}
        </output>
      </div>
    ),
);
