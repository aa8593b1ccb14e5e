import { observable } from 'mobx';
import { type ExerciseRecord, exerciseRecord, isScored } from '../../../model/records';
import { PracticeRunner } from '../../common/page/PracticeRunner';
import type { ExercisePhoneticMemorize } from '../item';
import type { TeachingVideo } from './TeachingVideo';

/** The student watches how a sound is made, and says it as often as they want. */
export class MemorizeRunner extends PracticeRunner {
  /** The sound, said alone. */
  readonly unit: ExerciseRecord;

  constructor(
    host: PracticeRunner['host'],
    private readonly memorize: ExercisePhoneticMemorize,
    private readonly film: Pick<TeachingVideo, 'play' | 'pause'>,
  ) {
    super(host);
    const { id, text, realtext, localAudioUrl, recordResult } = memorize;
    this.unit = observable(
      exerciseRecord.create({
        recordId: id,
        recordText: text,
        recordRealText: realtext,
        recordType: 'alpha',
        countdownTime: 2000,
        localAudioUrl,
        recordResult,
      }),
    );
  }

  /** Whether the film must be silent: the student speaks, or hears the recording. */
  get isHearing(): boolean {
    return this.operation === 'recordAudioPlaying' || this.isRecording || this.isEvaluating;
  }

  protected override async perform(running: AbortSignal): Promise<void> {
    if (!this.isNew || isScored(this.unit)) return;
    await this.look(running);
    await this.film.play(running);
  }

  protected override stop(): void {
    super.stop();
    this.film.pause();
  }

  /** It is the film that the student hears. */
  protected async original(): Promise<void> {}

  /** A new score is followed by what it was given for. */
  protected taken(isScored: boolean): void {
    const { unit, memorize, host } = this;
    if (!isScored) return;
    memorize.localAudioUrl = unit.localAudioUrl;
    memorize.recordResult = unit.recordResult;
    host.store();
    this.begin((signal) => this.replay(signal));
  }
}
