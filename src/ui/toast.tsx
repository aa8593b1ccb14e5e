/** Short passing messages in the middle of the screen, one after the other. */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import { sleep } from '@/platform/abort';
import css from './layers.module.css';

class ToastQueue {
  @observableRef accessor current: { text: string } | undefined;
  private last = Promise.resolve();

  add(text: string, duration: number): void {
    this.last = this.last.then(async () => {
      this.current = { text };
      await sleep(duration);
      this.current = undefined;
    });
  }
}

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
