import { samplesOf } from '@/platform/recorder/wav';
import type { EvaluateResult } from '../EvaluateResult';
import { Evaluation } from './evaluate';
import { Recogniser } from './recogniser';
import type { EvaluateTask } from './task';

export interface Question {
  id: number;
  /** The address of the acoustic model. */
  model: string;
  /** Without it only the recogniser is loaded. */
  recording?: {
    /** Which recording it is. */
    take: number;
    task: EvaluateTask;
    /** What came since the last question, while it runs, */
    parts?: Int16Array[];
    /** or all of it. */
    samples?: Float32Array;
  };
}

export interface Answer {
  id: number;
  result?: EvaluateResult;
  error?: string;
}

let opening: Promise<Recogniser> | undefined;
let current: { take: number; evaluation: Evaluation; said: Int16Array[] } | undefined;

self.onmessage = async ({ data: { id, model, recording } }: MessageEvent<Question>) => {
  const answer: Answer = { id };
  try {
    opening ??= Recogniser.open(model);
    const recogniser = await opening;
    if (recording) {
      const { take, task, parts = [], samples } = recording;
      if (current?.take !== take) {
        current = { take, evaluation: new Evaluation(recogniser, task), said: [] };
      }
      const { evaluation, said } = current;
      said.push(...parts);
      if (samples) answer.result = evaluation.score(samples);
      else evaluation.hear(samplesOf(said));
    }
  } catch (error) {
    // The library is one long line, which it may put into its errors.
    answer.error = String(error).slice(0, 200);
  }
  self.postMessage(answer);
};
