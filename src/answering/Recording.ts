import { computed, observable } from 'mobx';
import { abortable, sleep } from '@/platform/abort';
import { promptPlayer } from '@/platform/player';
import { type EvaluateEntity, type EvaluateResult, speechEngine, type Take } from '@/speech';
import { askPermission } from '@/ui/permissions';
import { toast } from '@/ui/toast';

/** The student doesn't let the app hear them. */
export class MicrophoneRefused extends Error {}

/** All times are milliseconds. */
interface SpeakingTime {
  /** The longest time to speak; 0 leaves the end to the student. */
  limit: number;
  /** How long the student speaks at least: a tap right after the start doesn't end it. */
  atLeast: number;
}

export interface RecordRequest extends SpeakingTime {
  entity: EvaluateEntity;
  startTone?: string;
  /** When the speaking begins after the tone has started; otherwise it begins when the tone is over. */
  toneTime?: number;
  endTone?: string;
  /** The score can come later: nobody waits for the engine, neither to speak nor to go on. */
  canWait?: boolean;
  /** Called once all of it lies in its file, before it is scored. */
  onRecorded?: () => void;
  /** What a free speaker probably says. */
  expected?: string[];
}

/** The student's latest score, and when it came. */
let latest = { score: 0, at: 0 };

/** Whether the student has just said something well. The next question may have come meanwhile. */
export const hasSpokenWell = () => latest.score >= 60 && performance.now() - latest.at < 2000;

/**
 * One recording from the tone to its score, and what a page shows of it. `recordAndScore` always
 * ends: with a score, an error or an abort.
 */
export class Recording {
  /** What runs right now. */
  @observable accessor phase: 'tone' | 'recording' | 'evaluating' | undefined;
  @observable private accessor volume = 0;
  @observable private accessor elapsed = 0;
  @observable private accessor limit = 0;
  private atLeast = 0;
  private stop: () => void = () => {};

  /** Whole seconds left to speak. */
  @computed get left(): number {
    return Math.max(0, Math.ceil((this.limit - this.elapsed) / 1000));
  }

  /** From 0 in a quiet room, whose volume is 30, to 1 for a student's loudest words. */
  get loudness(): number {
    return this.phase === 'recording' ? Math.max(0, (this.volume - 30) / 70) : 0;
  }

  /** The share of the time that is over, from 0 to 1. */
  @computed get progress(): number {
    return this.limit ? Math.min(1, this.elapsed / this.limit) : 0;
  }

  /** Whether the student can end it, or only its time. */
  get endsByTap(): boolean {
    return Number.isFinite(this.atLeast);
  }

  recordAndScore(request: RecordRequest, signal: AbortSignal): Promise<EvaluateResult> {
    return this.run(() => this.takeAndScore(request, signal));
  }

  /** Records without a score. Gives the path of the file. */
  recordAudio(path: string, time: SpeakingTime, signal: AbortSignal): Promise<string> {
    return this.run(async () => {
      await this.prepare(time, signal);
      const take = speechEngine.recordAudio(path, { signal });
      await this.speak(take);
      return take.result;
    });
  }

  /** The student has said everything. Gives whether that ends the recording. */
  finish(): boolean {
    const ends = this.phase === 'recording' && this.elapsed >= this.atLeast;
    if (ends) this.stop();
    return ends;
  }

  private async run<T>(work: () => Promise<T>): Promise<T> {
    try {
      return await work();
    } finally {
      this.phase = undefined;
    }
  }

  private async takeAndScore(request: RecordRequest, signal: AbortSignal): Promise<EvaluateResult> {
    await this.prepare(request, signal);
    if (!request.canWait) await untilReady(signal);
    if (request.startTone) {
      const tone = promptPlayer.play(request.startTone, { signal });
      await (request.toneTime ? sleep(request.toneTime, signal) : tone);
    }
    signal.throwIfAborted();

    const take = speechEngine.recordAndEvaluate(request.entity, {
      signal,
      onVolume: (volume) => {
        this.volume = volume;
      },
      expected: request.expected,
      canWait: request.canWait,
    });
    await this.speak(take);
    request.onRecorded?.();

    this.phase = 'evaluating';
    if (request.endTone) await promptPlayer.play(request.endTone, { signal });
    const result = await take.result;
    signal.throwIfAborted();
    latest = { score: result.score, at: performance.now() };
    return result;
  }

  private async prepare({ limit, atLeast }: SpeakingTime, signal: AbortSignal): Promise<void> {
    this.phase = 'tone';
    this.elapsed = 0;
    this.limit = limit;
    this.atLeast = atLeast;
    if (!(await askPermission('microphone', { signal }))) throw new MicrophoneRefused();
    signal.throwIfAborted();
  }

  /** Lasts until the time is over, the student ends it, or the recording ends by itself. */
  private async speak(take: Take<unknown>): Promise<void> {
    await take.started;
    this.phase = 'recording';
    const startedAt = performance.now();
    const clock = setInterval(() => {
      this.elapsed = performance.now() - startedAt;
      if (this.limit && this.elapsed >= this.limit) this.stop();
    }, 20);
    const stopped = new Promise<void>((resolve) => {
      this.stop = resolve;
    });
    await Promise.race([stopped, take.recorded]).finally(() => clearInterval(clock));
    take.stop();
    await take.recorded;
  }
}

/** On a new phone with a slow network, the first answer would wait for its score in vain. */
async function untilReady(signal: AbortSignal): Promise<void> {
  // What the student is about to read must not stand behind the notice.
  const over = new AbortController();
  const notice = setTimeout(() => toast('正在准备评分，请稍等', 60_000, over.signal), 1000);
  await abortable(speechEngine.ready, signal).finally(() => {
    clearTimeout(notice);
    over.abort();
  });
}
