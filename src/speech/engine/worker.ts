import type { EvaluateResult } from '../EvaluateResult';
import { type EvaluateTask, evaluate } from './evaluate';
import { Recogniser } from './recogniser';

/** Without a recording only the recogniser is loaded. */
export interface Question {
  id: number;
  model: string;
  samples?: Float32Array;
  task?: EvaluateTask;
}

export interface Answer {
  id: number;
  result?: EvaluateResult;
  error?: string;
}

let opening: Promise<Recogniser> | undefined;

self.onmessage = async ({ data: { id, model, samples, task } }: MessageEvent<Question>) => {
  const answer: Answer = { id };
  try {
    opening ??= Recogniser.open(model);
    const recogniser = await opening;
    if (samples && task) answer.result = evaluate(recogniser, samples, task);
  } catch (error) {
    // The library is one long line, which it may put into its errors.
    answer.error = String(error).slice(0, 200);
  }
  self.postMessage(answer);
};
