/*
 * Does the work on the chosen question: selects it, plays the recording it is about, and stores
 * the item once an answer is taken. The place is kept in the host's item, which the controller
 * changes too.
 */
import type { AudioProgress } from '@/answering/widgets/AudioProgress';
import { materialPlayer } from '@/platform/player';
import type { ExerciseRecord } from '../../model/records';
import { type PracticeHost, PracticeRunner } from '../common/page/PracticeRunner';
import type { ExerciseItemCommonSpoken } from './item';

interface AnswerHost extends PracticeHost {
  item: ExerciseItemCommonSpoken;
  /** The recording that the current question is about. */
  audio(): AudioProgress;
}

/** The student listens, and answers the question that they have chosen. */
export class AnswerRunner extends PracticeRunner<AnswerHost> {
  /**
   * A second tap on the recording stops this player, so it must be the one the recording sounds
   * on.
   */
  override readonly originalPlayer = materialPlayer;

  get unit(): ExerciseRecord | undefined {
    const { recordList, curIndex } = this.host.item;
    // Undefined when there are no questions; `take` and `replay` then do nothing.
    return recordList[curIndex];
  }

  select(place: number): void {
    // This holds through the tone and the scoring too, so the unit stays the same until the answer
    // is settled.
    if (this.operation === 'recording') return;
    this.host.item.curIndex = place;
    this.host.store();
    this.goOn();
  }

  protected async original(signal: AbortSignal): Promise<void> {
    this.operation = 'originalAudioPlaying';
    await this.host.audio().play(signal);
  }

  protected taken(): void {
    this.host.store();
  }
}
