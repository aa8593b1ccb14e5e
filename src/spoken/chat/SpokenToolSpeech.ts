import { computed, observable, observableRef, reaction } from 'mobx';
import { Recording } from '@/answering/Recording';
import { debugLog } from '@/base/debugLog';
import { isAbort } from '@/platform/abort';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav, type Route } from '@/platform/nav';
import { permissions } from '@/platform/permissions';
import { type EvaluateResult, evaluateEntity, speechEngine } from '@/speech';
import { askPermission } from '@/ui/permissions';
import { toast } from '@/ui/toast';
import { recordingFolder } from '../recordingFolder';

/** Seconds that a student can speak at a time. */
const limit = 60;

interface Spoken {
  result: EvaluateResult;
  /** The file of the recording. */
  path: string;
}

/** The student's voice in a conversation: one recording at a time, and its score. */
export class SpokenToolSpeech {
  @observableRef accessor recording: Recording | undefined;
  /** What it takes to understand any sentence: the share that has come so far, or how that ended. */
  @observable accessor understanding: number | 'ready' | 'failed' = 'ready';
  private cancelling = new AbortController();

  /** Nobody is listened to behind another page, nor in the background. */
  constructor(private readonly route: Route) {
    const { signal } = route;
    reaction(
      () => nav.top === route,
      () => this.cancelRecord(),
      { signal },
    );
    lifeCycle.listen(() => this.cancelRecord(), signal);
    void this.learnToUnderstand();
  }

  /** Without it, the student is understood only where they say what the coach expects. */
  async learnToUnderstand(): Promise<void> {
    const { signal } = this.route;
    try {
      await speechEngine.loadFreeSpeech(signal, (share) => {
        this.understanding = share;
      });
      this.understanding = 'ready';
    } catch (error) {
      if (!signal.aborted) debugLog(error);
      this.understanding = 'failed';
    }
  }

  /** What the record bar shows. */
  @computed get recordStatus(): 'original' | 'prepare' | 'recording' {
    const phase = this.recording?.phase;
    if (phase === 'tone') return 'prepare';
    return phase === 'recording' ? 'recording' : 'original';
  }

  /** The student has said it all, and it isn't scored yet. */
  @computed get isEvaluating(): boolean {
    return this.recording?.phase === 'evaluating';
  }

  /** Whole seconds that the student has spoken. */
  @computed get recordDuration(): number {
    return limit - (this.recording?.left ?? limit);
  }

  /**
   * Whether the app may hear the student. Who has just allowed it taps once more: nobody is recorded
   * while they still read what they are asked.
   */
  async startBefore(): Promise<boolean> {
    if ((await permissions.status('microphone')) === 'granted') return true;
    await askPermission('microphone');
    return false;
  }

  /** Gives nothing when the recording was cancelled or went wrong; the student has read why. */
  async recordAndEvaluate(expected: string[]): Promise<Spoken | undefined> {
    if (this.recording) return undefined;
    const recording = new Recording();
    this.recording = recording;
    this.cancelling = new AbortController();
    const path = `${recordingFolder}/__${Date.now()}.wav`;
    try {
      const result = await recording.recordAndScore(
        {
          entity: evaluateEntity.create({ path, recordType: 'freedom' }),
          limit: 1000 * limit,
          atLeast: 0,
          expected,
        },
        AbortSignal.any([this.route.signal, this.cancelling.signal]),
      );
      return { result, path };
    } catch (error) {
      if (!isAbort(error)) toast((error as Error).message);
      return undefined;
    } finally {
      this.recording = undefined;
    }
  }

  endRecord(): void {
    if (this.recordStatus === 'recording') this.recording?.finish();
    else this.cancelRecord();
  }

  /** What is already spoken stays. */
  cancelRecord(): void {
    if (this.recordStatus !== 'original') this.cancelling.abort();
  }
}
