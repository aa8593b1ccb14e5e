import { debugLog } from '@/base/debugLog';
import { dictator } from '../dictation/Dictator';
import type { EvaluateResult } from '../EvaluateResult';
import { WorkerLine } from '../WorkerLine';
import { model } from './fetchModel';
import { type EvaluateTask, isFreeSpeech } from './task';
import type { Question } from './worker';

/** One recording on its way to a score. */
export interface ScoredTake {
  /** Takes the next bit of a running recording: what is heard early needn't be waited for. */
  hear(samples: Int16Array): void;
  score(samples: Float32Array): Promise<EvaluateResult>;
}

/** Scores recordings in a worker. */
export class Scorer {
  private readonly line = new WorkerLine<Question, EvaluateResult | undefined>(
    () => new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' }),
  );
  private opening?: Promise<unknown>;
  private takes = 0;

  /** Loads the recogniser, ten megabytes, ahead of the first recording. */
  warmUp(): Promise<unknown> {
    this.opening ??= this.ask().catch((error) => {
      this.opening = undefined;
      throw error;
    });
    return this.opening;
  }

  begin(task: EvaluateTask): ScoredTake {
    return isFreeSpeech(task) ? this.beginFree(task) : this.beginKnown(task);
  }

  private beginKnown(task: EvaluateTask): ScoredTake {
    const take = this.takes++;
    const said: Int16Array[] = [];
    let sent = 0;
    const score = async (samples: Float32Array) =>
      (await this.ask({ take, task, samples })) as EvaluateResult;
    return {
      hear: (samples: Int16Array) => {
        said.push(samples);
        if (this.line.isBusy) return;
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

  /** There is no text to compare with before all of it was heard. */
  private beginFree(task: EvaluateTask): ScoredTake {
    return {
      hear: () => {},
      score: async (samples) => {
        // Without the model, the expected sentences can still be told apart.
        const dictated = await dictator.hear(samples, task.expected ?? []).catch((error) => {
          debugLog(error, 'error');
          return undefined;
        });
        return this.beginKnown({ ...task, dictated }).score(samples);
      },
    };
  }

  private ask(recording?: Question['recording']) {
    return this.line.ask({ model, recording });
  }
}
