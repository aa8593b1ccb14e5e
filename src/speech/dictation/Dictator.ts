import { abortable, onAbort } from '@/platform/abort';
import { mayDownload } from '@/ui/mayDownload';
import { WorkerLine } from '../WorkerLine';
import type { Dictated } from './Dictation';
import { hasModel, modelFiles } from './modelFiles';
import type { Question } from './worker';

/** Takes dictation in a worker, for the pages on which students speak freely. */
class Dictator {
  /** What they want to hear of how much of the model has come. */
  private readonly pages = new Map<AbortSignal, (share: number) => void>();
  private opening?: Promise<void>;
  private readonly line = new WorkerLine<Question, Dictated | undefined>(
    () => new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' }),
  );

  /** From then on, and until the signal aborts, speech can be written down. */
  async load(signal: AbortSignal, onProgress: (share: number) => void): Promise<void> {
    if (!(await hasModel()) && !(await mayDownload())) throw new Error('no download wanted');
    signal.throwIfAborted();
    this.pages.set(signal, onProgress);
    onAbort(signal, () => this.leave(signal));
    await abortable(this.open(), signal).catch((error) => {
      this.leave(signal);
      throw error;
    });
  }

  /** Gives nothing where no page has the model. */
  async hear(samples: Float32Array, expected: readonly string[]): Promise<Dictated | undefined> {
    if (!this.pages.size) return undefined;
    await abortable(this.open(), AbortSignal.timeout(patience));
    return this.line.ask({ samples, expected }).catch(this.startAnew);
  }

  private open(): Promise<void> {
    this.opening ??= this.start().catch(this.startAnew);
    return this.opening;
  }

  private async start(): Promise<void> {
    const files = await modelFiles((share) => {
      for (const tell of this.pages.values()) tell(share);
    });
    // What came is kept for the next time.
    if (!this.pages.size) throw new Error('no page needs it any more');
    await this.line.ask(
      files,
      Object.values(files).map(({ buffer }) => buffer),
    );
  }

  /** The next worker knows nothing of the model. */
  private readonly startAnew = (error: unknown): never => {
    this.opening = undefined;
    throw error;
  };

  private leave(page: AbortSignal): void {
    this.pages.delete(page);
    setTimeout(() => {
      if (this.pages.size || !this.line.isOpen) return;
      this.line.end('no page needs it any more');
      this.opening = undefined;
    }, idleTime);
  }
}

export const dictator = new Dictator();

/** In ms. The model holds 450 megabytes of memory, but the next conversation may begin at once. */
const idleTime = 30_000;
/** In ms: who speaks before the model has come waits a little for it. */
const patience = 20_000;
