import type { EvaluateResult } from '../EvaluateResult';
import { evaluate } from './evaluate';
import type { Progress } from './listen';
import { Recogniser } from './recogniser';
import type { EvaluateTask } from './task';

export interface Question {
  id: number;
  /** The address of the acoustic model. */
  model: string;
  /** Without it only the recogniser is loaded. */
  recording?: {
    /** Which recording it is; a running one is sent several times. */
    take: number;
    isOver: boolean;
    samples: Float32Array;
    task: EvaluateTask;
  };
}

export interface Answer {
  id: number;
  result?: EvaluateResult;
  error?: string;
}

let opening: Promise<Recogniser> | undefined;
let progress: Progress & { take?: number } = { isOver: true, pieces: new Map() };

self.onmessage = async ({ data: { id, model, recording } }: MessageEvent<Question>) => {
  const answer: Answer = { id };
  try {
    opening ??= Recogniser.open(model);
    const recogniser = await opening;
    if (recording) {
      const { take, isOver, samples, task } = recording;
      const pieces = take === progress.take ? progress.pieces : new Map();
      progress = { take, isOver, pieces };
      answer.result = evaluate(recogniser, samples, task, progress);
    }
  } catch (error) {
    // The library is one long line, which it may put into its errors.
    answer.error = String(error).slice(0, 200);
  }
  self.postMessage(answer);
};
