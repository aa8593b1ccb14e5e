import type { AudioProgress } from '@/answering/widgets/AudioProgress';
import { materialPlayer } from '@/platform/player';
import type { ExerciseRecord } from '../../model/records';
import { type PracticePage, PracticeRunner } from '../common/page/PracticeRunner';
import type { ExerciseItemCommonSpoken } from './item';

interface AnswerPage extends PracticePage {
  item: ExerciseItemCommonSpoken;
  /** The recording that the current question is about. */
  audio(): AudioProgress;
}

/** The student listens, and answers the question that they have chosen. */
export class AnswerRunner extends PracticeRunner<AnswerPage> {
  override readonly originalPlayer = materialPlayer;

  get unit(): ExerciseRecord | undefined {
    const { recordList, curIndex } = this.page.item;
    return recordList[curIndex];
  }

  select(place: number): void {
    if (this.operation === 'recording') return;
    this.page.item.curIndex = place;
    this.page.store();
    this.proContinue();
  }

  protected async original(signal: AbortSignal): Promise<void> {
    this.operation = 'originalAudioPlaying';
    await this.page.audio().play(signal);
  }

  protected taken(): void {
    this.page.store();
  }
}
