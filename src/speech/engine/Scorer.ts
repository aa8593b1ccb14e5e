import type { EvaluateResult } from '../EvaluateResult';
import type { EvaluateTask } from './evaluate';
import type { Answer, Question } from './worker';

declare const __SPEECH_MODEL__: string;

/** Scores recordings in a worker. A worker that fails is replaced: its memory may be used up. */
export class Scorer {
  private worker?: Worker;
  private readonly waiting = new Map<number, (answer: Answer) => void>();
  private count = 0;

  /** Loads the recogniser, ten megabytes, ahead of the first recording. */
  async warmUp(): Promise<void> {
    await this.ask({});
  }

  async score(samples: Float32Array, task: EvaluateTask): Promise<EvaluateResult> {
    const question = { samples, task };
    const result = await this.ask(question).catch(() => this.ask(question));
    return result as EvaluateResult;
  }

  private async ask(question: Omit<Question, 'id' | 'model'>) {
    this.worker ??= this.start();
    const id = this.count++;
    const model = new URL(__SPEECH_MODEL__, document.baseURI).href;
    this.worker.postMessage({ ...question, id, model } satisfies Question);
    const answer = await new Promise<Answer>((resolve) => this.waiting.set(id, resolve));
    if (answer.error === undefined) return answer.result;
    throw new Error(answer.error);
  }

  private start(): Worker {
    const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' });
    worker.onmessage = ({ data }: MessageEvent<Answer>) => {
      if (data.error !== undefined) return this.giveUp(worker, data.error);
      this.waiting.get(data.id)?.(data);
      this.waiting.delete(data.id);
    };
    worker.onerror = ({ message }) => this.giveUp(worker, message);
    return worker;
  }

  private giveUp(worker: Worker, error = 'the worker ended'): void {
    worker.terminate();
    if (worker !== this.worker) return;
    this.worker = undefined;
    for (const [id, answer] of this.waiting) answer({ id, error });
    this.waiting.clear();
  }
}
