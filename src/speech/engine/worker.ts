import { samplesOf } from '@/platform/recorder/wav';
import type { EvaluateResult } from '../EvaluateResult';
import { answerQuestions } from '../WorkerLine';
import { Evaluation } from './evaluate';
import { Recogniser } from './recogniser';
import type { EvaluateTask } from './task';

export interface Question {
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

let opening: Promise<Recogniser> | undefined;
let current: { take: number; evaluation: Evaluation; said: Int16Array[] } | undefined;

answerQuestions(async ({ model, recording }: Question): Promise<EvaluateResult | undefined> => {
  opening ??= Recogniser.open(model);
  const recogniser = await opening;
  if (!recording) return undefined;
  const { take, task, parts = [], samples } = recording;
  if (current?.take !== take) {
    current = { take, evaluation: new Evaluation(recogniser, task), said: [] };
  }
  const { evaluation, said } = current;
  said.push(...parts);
  if (samples) return evaluation.score(samples);
  evaluation.hear(samplesOf(said));
  return undefined;
});
