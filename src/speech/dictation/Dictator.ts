import { observable } from 'mobx';
import { debugLog } from '@/base/debugLog';
import { abortable, onAbort } from '@/platform/abort';
import { channel } from '@/platform/channel';
import { isFreeDownload } from '@/ui/mayDownload';
import { pagesLoaded } from '../pagesLoaded';
import { speechEngine } from '../SpeechEngine';
import { WorkerLine } from '../WorkerLine';
import type { Dictated, DictationFiles } from './Dictation';
import { canKeepModel, hasModel, modelFiles } from './modelFiles';
import type { Question } from './worker';

/**
 * Free speech, of kind "freedom", takes a large recogniser. It is fetched once, kept on the device, and
 * works in a worker for the pages on which students speak freely.
 */
class Dictator {
  /**
   * Whether any sentence is understood, or only the expected ones: the share of the recogniser that
   * has come, or why there is none. `metered`: the student must allow it, on mobile data; `tooLarge`:
   * it doesn't fit into the device's memory.
   */
  @observable accessor state: 'ready' | number | 'metered' | 'failed' | 'tooLarge' = 'ready';
  private readonly pages = new Set<AbortSignal>();
  private coming?: Promise<DictationFiles>;
  private opening?: Promise<void>;
  private readonly line = new WorkerLine<Question, Dictated | undefined>(
    () => new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' }),
  );

  /** Brings the recogniser to the device ahead of the first conversation, and in nobody's way. */
  async prepare(): Promise<void> {
    if (engine.isNative || !canKeepModel() || isTooLarge() || (await hasModel())) return;
    if (await isFreeDownload()) await this.fetch().catch(this.fail);
    else this.state = 'metered';
  }

  /** From then on, and until the signal aborts, speech can be written down. */
  async load(signal: AbortSignal, { isAllowed = false } = {}): Promise<void> {
    if (engine.isNative) return;
    if (isTooLarge()) this.state = 'tooLarge';
    else if (isAllowed || (await hasModel()) || (await isFreeDownload())) await this.serve(signal);
    else this.state = 'metered';
  }

  /** Gives nothing where no page has the recogniser, and as long as it is on its way. */
  async hear(samples: Float32Array, expected: readonly string[]): Promise<Dictated | undefined> {
    if (!this.pages.size || (typeof this.state === 'number' && this.state < 1)) return undefined;
    await abortable(this.open(), AbortSignal.timeout(patience));
    return this.line.ask({ samples, expected }).catch(this.startAnew);
  }

  private async serve(page: AbortSignal): Promise<void> {
    if (page.aborted) return;
    this.pages.add(page);
    onAbort(page, () => this.leave(page));
    await abortable(this.open(), page).catch((error) => {
      if (page.aborted) return;
      this.fail(error);
      this.leave(page);
    });
  }

  private open(): Promise<void> {
    this.opening ??= this.start().catch(this.startAnew);
    return this.opening;
  }

  private async start(): Promise<void> {
    const files = await this.fetch();
    if (!this.pages.size) throw new Error('no page needs it any more');
    await this.line.ask(
      files,
      Object.values(files).map(({ buffer }) => buffer),
    );
    this.state = 'ready';
  }

  /** What came is kept for the next time. */
  private fetch(): Promise<DictationFiles> {
    this.coming ??= modelFiles(async (share) => {
      this.state = share;
      // Without the model that scores, nothing is understood at all.
      await speechEngine.ready;
      // As long as nobody waits for it, everything else goes first.
      if (!this.pages.size) await pagesLoaded();
    }).finally(() => {
      this.coming = undefined;
      if (!this.pages.size) this.state = 'ready';
    });
    return this.coming;
  }

  private readonly fail = (error: unknown): void => {
    debugLog(error, 'error');
    this.state = 'failed';
  };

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

/** A native engine writes down speech by itself. */
const engine = channel('speech_engine');

/**
 * The page needs up to 670 megabytes with it, and a phone that has two gigabytes ends such a page.
 * Where a browser doesn't tell the memory, there is enough.
 */
const isTooLarge = () => ((navigator as { deviceMemory?: number }).deviceMemory ?? 4) <= 2;

/** In ms. The model holds 450 megabytes of memory, but the next conversation may begin at once. */
const idleTime = 30_000;
/** In ms: who speaks while the recogniser starts waits a little for it. */
const patience = 20_000;
