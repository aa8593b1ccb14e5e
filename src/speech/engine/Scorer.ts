import type { EvaluateResult } from '../EvaluateResult';
import type { EvaluateTask } from './task';
import type { Answer, Question } from './worker';

declare const __SPEECH_MODEL__: string;

/** One recording on its way to a score. */
export interface ScoredTake {
  /** Takes the next bit of a running recording: what is heard early needn't be waited for. */
  hear(samples: Int16Array): void;
  score(samples: Float32Array): Promise<EvaluateResult>;
}

/** Scores recordings in a worker. A worker that fails is replaced: its memory may be used up. */
export class Scorer {
  private worker?: Worker;
  private readonly waiting = new Map<number, (answer: Answer) => void>();
  private questions = 0;
  private takes = 0;

  /** Loads the recogniser, ten megabytes, ahead of the first recording. */
  async warmUp(): Promise<void> {
    await this.ask();
  }

  begin(task: EvaluateTask): ScoredTake {
    const take = this.takes++;
    const said: Int16Array[] = [];
    let sent = 0;
    const score = async (samples: Float32Array) =>
      (await this.ask({ take, task, samples })) as EvaluateResult;
    return {
      hear: (samples: Int16Array) => {
        said.push(samples);
        if (this.waiting.size) return;
        const parts = said.slice(sent);
        sent = said.length;
        // The next worker knows nothing of what this one has heard.
        this.ask({ take, task, parts }).catch(() => {
          sent = 0;
        });
      },
      score: (samples: Float32Array) => score(samples).catch(() => score(samples)),
    };
  }

  private async ask(recording?: Question['recording']) {
    this.worker ??= this.start();
    const id = this.questions++;
    const model = new URL(__SPEECH_MODEL__, document.baseURI).href;
    this.worker.postMessage({ id, model, recording } satisfies Question);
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
