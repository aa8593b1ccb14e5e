/**
 * The box that says that the app is busy. It covers the screen, so a second tap reaches nothing.
 * Works that overlap or follow each other share one box, which shows the newest of them.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { abortable, onAbort, sleep } from '@/platform/abort';
import { nav } from '@/platform/nav';
import css from './layers.module.css';
import { Picture } from './Picture';

/** What the box shows; the work that it stands for may change it. */
class ProgressController {
  @observable accessor text: string;
  /** From 0 to 1; the ring spins while it is unknown. */
  @observable accessor progress: number | undefined;
  @observable accessor hasFailed = false;

  constructor(text: string) {
    this.text = text;
  }

  /** Shows for a moment that it went wrong, before the box goes. */
  async fail(text: string): Promise<void> {
    this.hasFailed = true;
    this.text = text;
    await sleep(1000);
  }
}

interface Options {
  text?: string;
  /**
   * Lets the back key end the work, which then fails with an AbortError, and not also close the page.
   * All that loads something wants it.
   */
  cancelable?: boolean;
}

/** How long the box waits for a work that follows. */
const patience = 100;

class ProgressBox {
  /** What the box shows now; nothing while there is no box. */
  @observableRef accessor shown: ProgressController | undefined;
  private works: readonly ProgressController[] = [];
  private going?: ReturnType<typeof setTimeout>;

  /** Runs `work` behind the box. When the page that it began on closes, its signal aborts. */
  async run<T>(
    work: (box: ProgressController, signal: AbortSignal) => Promise<T>,
    { text = '加载中', cancelable }: Options = {},
  ): Promise<T> {
    const box = new ProgressController(text);
    const ending = new AbortController();
    const back = cancelable ? nav.open(null, { layer: 'busy' }) : undefined;
    onAbort((back ?? nav.top)?.signal, () => {
      ending.abort();
      this.end(box);
    });
    this.show([...this.works, box]);
    try {
      const running = work(box, ending.signal);
      return await (back ? abortable(running, ending.signal) : running);
    } finally {
      this.end(box, patience);
      back?.close();
    }
  }

  /** Takes the box away, whatever still runs. */
  reset(): void {
    this.show([]);
  }

  private end(box: ProgressController, wait?: number): void {
    if (!this.works.includes(box)) return;
    this.show(
      this.works.filter((other) => other !== box),
      wait,
    );
  }

  private show(works: readonly ProgressController[], wait = 0): void {
    this.works = works;
    clearTimeout(this.going);
    if (works.length || !wait) this.shown = works.at(-1);
    else this.going = setTimeout(() => this.reset(), wait);
  }
}

export const progressBox = new ProgressBox();

/** Runs `work` behind the busy box. */
export const busy = progressBox.run.bind(progressBox);

/** The box covers the page from the next drawing on only, and a second click may come before. */
function swallow(event: MouseEvent): void {
  if (!progressBox.shown) return;
  event.preventDefault();
  event.stopPropagation();
}

const round = 2 * Math.PI * 19;

export const BusyLayer = observer(() => {
  const box = progressBox.shown;
  const isBusy = box !== undefined;
  useEffect(() => {
    window.addEventListener('click', swallow, true);
    return () => window.removeEventListener('click', swallow, true);
  }, []);
  useEffect(() => {
    // Taps no longer reach the page; the keyboard shouldn't either.
    if (isBusy && document.activeElement instanceof HTMLElement) document.activeElement.blur();
  }, [isBusy]);
  if (!box) return null;
  const { progress, hasFailed, text } = box;
  const share = progress === undefined ? undefined : Math.min(1, Math.max(0, progress || 0));
  return (
    <div className={css.busy}>
      <output className={css.busyBox}>
        {hasFailed ? (
          <Picture name="base/dialog_load_failure" />
        ) : (
          <span className={css.ring} data-spinning={share === undefined}>
            <svg viewBox="0 0 40 40" fill="none" stroke="#fff" aria-hidden>
              <circle
                cx="20"
                cy="20"
                r="19"
                strokeDasharray={`${round * (share ?? 0.7)} ${round}`}
              />
            </svg>
            {share !== undefined && `${Math.trunc(share * 100)}%`}
          </span>
        )}
        {text}
      </output>
    </div>
  );
});
