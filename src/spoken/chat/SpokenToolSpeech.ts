import { computed, observableRef, reaction } from 'mobx';
import { Recording } from '@/answering/Recording';
import { ResultException } from '@/base/http/failures';
import { isAbort } from '@/platform/abort';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav, type Route } from '@/platform/nav';
import { permissions } from '@/platform/permissions';
import { type EvaluateResult, evaluateEntity, speechEngine } from '@/speech';
import { dictator } from '@/speech/dictation/Dictator';
import { askPermission } from '@/ui/permissions';
import { toast } from '@/ui/toast';

/** Seconds that a student can speak at a time. */
const limit = 60;

/** The student's voice in a conversation: one recording at a time, and its score. */
export class SpokenToolSpeech {
  @observableRef accessor recording: Recording | undefined;
  private cancelling = new AbortController();

  /**
   * Nobody is listened to behind another page, nor in the background. What was said until then is sent:
   * a call leaves no time for more.
   */
  constructor(private readonly route: Route) {
    const { signal } = route;
    reaction(
      () => nav.top === route,
      () => this.endRecord(),
      { signal },
    );
    lifeCycle.listen(() => this.endRecord(), signal);
    void dictator.load(signal);
  }

  /** What the record bar shows. */
  @computed get recordStatus(): 'idle' | 'prepare' | 'recording' {
    const phase = this.recording?.phase;
    if (phase === 'tone') return 'prepare';
    return phase === 'recording' ? 'recording' : 'idle';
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
  async recordAndEvaluate(path: string, expected: string[]): Promise<EvaluateResult | undefined> {
    const recording = new Recording();
    this.recording = recording;
    this.cancelling = new AbortController();
    try {
      return await recording.recordAndScore(
        {
          entity: evaluateEntity.create({ path, recordType: 'freedom' }),
          limit: 1000 * limit,
          atLeast: 0,
          expected,
        },
        AbortSignal.any([this.route.signal, this.cancelling.signal]),
      );
    } catch (error) {
      if (!isAbort(error)) toast((error as Error).message);
      return undefined;
    } finally {
      this.recording = undefined;
    }
  }

  /** Scores what was recorded before. */
  async evaluate(path: string, expected: string[]): Promise<EvaluateResult> {
    // It may not be without a text.
    const entity = evaluateEntity.create({ path, recordType: 'freedom', text: [''] });
    const { signal } = this.route;
    return speechEngine.evaluateAudio(entity, { signal, expected }).catch((error) => {
      throw new ResultException(-1, error.message, error);
    });
  }

  endRecord(): void {
    if (this.recordStatus === 'recording') this.recording?.finish();
    else this.cancelRecord();
  }

  /** What is already spoken stays. */
  cancelRecord(): void {
    if (this.recordStatus !== 'idle') this.cancelling.abort();
  }
}
