/**
 * Short passing messages in the middle of the screen. Each goes with the page that it speaks of; while
 * one is shown, only the newest waits.
 */
import { observableRef, when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { sleep } from '@/platform/abort';
import { nav, type Route } from '@/platform/nav';
import css from './layers.module.css';

interface Message {
  text: string;
  duration: number;
  page: Route | undefined;
  signal: AbortSignal | undefined;
}

class Toasts {
  @observableRef accessor current: Message | undefined;
  private next: Message | undefined;

  async add(text: string, duration: number, signal?: AbortSignal): Promise<void> {
    const page = await pageBelow();
    if (text === this.current?.text) return;
    this.next = { text, duration, page, signal };
    if (!this.current) await this.showAll();
  }

  private async showAll(): Promise<void> {
    for (let message = this.next; message; message = this.next) {
      const { duration, page, signal } = message;
      this.next = undefined;
      if (page !== nav.page) continue;
      this.current = message;
      const shown = sleep(duration, signal).catch(() => {});
      await Promise.race([shown, when(() => page !== nav.page)]);
      this.current = undefined;
    }
  }
}

/** Whoever closes or opens a page often says so first. */
async function pageBelow(): Promise<Route | undefined> {
  await sleep(0);
  await when(() => !nav.page?.options.isPassage);
  return nav.page;
}

const toasts = new Toasts();

/** Shows nothing for an empty text. The signal takes the message away before its time is over. */
export function toast(text: string | undefined, toastDuration = 2000, signal?: AbortSignal): void {
  if (text) void toasts.add(text, toastDuration, signal);
}

export const ToastLayer = observer(
  () =>
    toasts.current && (
      <div className={css.toast}>
        <output key={toasts.current.text} className={css.toastBox}>
          {toasts.current.text}
        </output>
      </div>
    ),
);
