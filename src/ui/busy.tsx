/**
 * The box that says that the app is busy. It covers the screen, so a second tap reaches nothing;
 * works that overlap share one box, and it goes when the last one has ended.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { sleep } from '@/platform/abort';
import { nav } from '@/platform/nav';
import css from './layers.module.css';
import { Picture } from './Picture';

/** What the box shows; the work that it stands for may change it. */
class ProgressController {
  @observable accessor text: string;
  /** From 0 to 1; the ring spins while it is unknown. */
  @observable accessor progress: number | undefined;
  @observable accessor progressState: 'loading' | 'success' | 'failed' = 'loading';

  constructor(text: string) {
    this.text = text;
  }

  /** Shows how it ended for a moment, before the box goes. */
  async finish(progressState: 'success' | 'failed', text: string): Promise<void> {
    this.progressState = progressState;
    this.text = text;
    await sleep(1000);
  }
}

interface Options {
  /** Lets the back key end the work: it then aborts the signal. */
  cancelable?: boolean;
}

class ProgressBox {
  @observableRef accessor works: readonly ProgressController[] = [];

  async run<T>(
    text: string | undefined,
    work: (box: ProgressController, signal: AbortSignal) => Promise<T>,
    { cancelable }: Options = {},
  ): Promise<T> {
    const box = new ProgressController(text ?? '加载中');
    const ending = new AbortController();
    const back = cancelable ? nav.open(null, { layer: 'dialog' }) : undefined;
    back?.signal.addEventListener('abort', () => ending.abort());
    this.works = [...this.works, box];
    try {
      return await work(box, ending.signal);
    } finally {
      this.works = this.works.filter((other) => other !== box);
      back?.close();
    }
  }

  /** Takes the box away, whatever still runs. */
  reset(): void {
    this.works = [];
  }
}

export const progressBox = new ProgressBox();

/** Runs `work` behind the busy box. */
export const busy = progressBox.run.bind(progressBox);

const round = 2 * Math.PI * 19;

export const BusyLayer = observer(() => {
  const box = progressBox.works[0];
  const isBusy = box !== undefined;
  useEffect(() => {
    // Taps no longer reach the page; the keyboard shouldn't either.
    if (isBusy && document.activeElement instanceof HTMLElement) document.activeElement.blur();
  }, [isBusy]);
  if (!box) return null;
  const { progress, progressState, text } = box;
  const share = progress === undefined ? undefined : Math.min(1, Math.max(0, progress || 0));
  return (
    <div className={css.busy}>
      <output className={css.busyBox}>
        {progressState === 'loading' ? (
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
        ) : (
          <Picture name={`base/dialog_load_${progressState === 'success' ? 'succ' : 'failure'}`} />
        )}
        {text}
      </output>
    </div>
  );
});
