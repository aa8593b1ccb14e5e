/**
 * Scores a recording against what should have been said. Runs wherever the recogniser does: in the
 * app's worker, in Node for the measuring script and the tests.
 */
import type { RecordEvaluateType } from '../EvaluateEntity';
import { type EvaluateResult, evaluateResult } from '../EvaluateResult';
import type { Recogniser } from './recogniser';
import { scoreAnswer } from './scoreAnswer';
import { scoreExpected } from './scoreExpected';
import { scoreReading } from './scoreReading';
import { scoreSymbols } from './scoreSymbols';
import { findSpeech, sampleRate } from './voiceActivity';

export interface EvaluateTask {
  recordType: RecordEvaluateType;
  text: string[];
  keywords?: string[];
  unKeywords?: string[];
  /** Free speech is understood only if it is one of these sentences. */
  expected?: string[];
}

export function evaluate(
  recogniser: Recogniser,
  samples: Float32Array,
  task: EvaluateTask,
): EvaluateResult {
}
