export {
  type EvaluateEntity,
  evaluateEntity,
  type RecordEvaluateType,
  recordEvaluateType,
} from './EvaluateEntity';
export {
  type EvaluateResult,
  evaluateResult,
  toSublitAnswerJson,
  type Word,
} from './EvaluateResult';

import type { EvaluateEntity } from './EvaluateEntity';
import type { EvaluateResult } from './EvaluateResult';

/**
 * PLACEHOLDER by the lead until the real bridge stands. Please keep this shape: `answering/Recording.ts`
 * is written against it. `started` resolves when the microphone is open, `stop()` ends the speaking
 * and lets it be scored, `result` rejects with an error that has `code` and `message`.
 */
export const speechEngine = {
  initNativeChannel(_settings: unknown) {},
  recordAndEvaluate(
    _entity: EvaluateEntity,
    _options: { signal: AbortSignal; onVolume?: (volume: number) => void },
  ): { started: Promise<void>; stop(): void; result: Promise<EvaluateResult> } {
    throw new Error('no engine');
  },
  /** Records into a file without scoring. */
  recordAudio(
    _path: string,
    _options: { signal: AbortSignal },
  ): { started: Promise<void>; stop(): void; result: Promise<void> } {
    throw new Error('no engine');
  },
};
