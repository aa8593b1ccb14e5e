import { observable } from 'mobx';
import { abortable } from '@/platform/abort';
import { promptPlayer } from '@/platform/player';
import { type EvaluateEntity, type EvaluateResult, speechEngine } from '@/speech';
import { askPermission } from '@/ui/permissions';
import { countdown } from './countdown';

/** The student doesn't let the app hear them. */
export class MicrophoneRefused extends Error {}

export interface RecordRequest {
  entity: EvaluateEntity;
  /** The longest time to speak. */
  seconds: number;
  startTone?: string;
  endTone?: string;
}

/** A score that never comes is a failure, like any other one. */
const patience = 35_000;

/**
 * One recording from the tone to its score, and what a page shows of it. `recordAndScore` always
 * ends: with a score, an error or an abort.
 */
export class Recording {
  @observable accessor phase: 'tone' | 'recording' | 'evaluating' = 'tone';
  /** Seconds left to speak. */
  @observable accessor left = 0;
  @observable accessor volume = 0;
  private startedAt = 0;
  private stop: () => void = () => {};

  async recordAndScore(request: RecordRequest, signal: AbortSignal): Promise<EvaluateResult> {
    this.phase = 'tone';
    this.left = request.seconds;
    if (!(await askPermission('microphone', signal))) throw new MicrophoneRefused();
    signal.throwIfAborted();
    if (request.startTone) await promptPlayer.play(request.startTone, { signal });
    signal.throwIfAborted();

    const take = speechEngine.recordAndEvaluate(request.entity, {
      signal,
      onVolume: (volume) => {
        this.volume = volume;
      },
    });
    await abortable(take.started, signal);
    this.phase = 'recording';
    this.startedAt = performance.now();
    const time = new AbortController();
    this.stop = () => time.abort();
    await countdown(
      request.seconds,
      (left) => {
        this.left = left;
      },
      AbortSignal.any([signal, time.signal]),
    ).catch(() => signal.throwIfAborted());

    this.phase = 'evaluating';
    take.stop();
    const tone = request.endTone ? promptPlayer.play(request.endTone, { signal }) : undefined;
    const result = await abortable(
      take.result,
      AbortSignal.any([signal, AbortSignal.timeout(patience)]),
    );
    await tone;
    signal.throwIfAborted();
    return result;
  }

  /** The student has said everything. A tap right after the start doesn't count. */
  finish(): void {
    if (this.phase === 'recording' && performance.now() - this.startedAt >= 2000) this.stop();
  }
}
