import { playSound } from '@/answering/playSound';
import { coverLastTap, doubleTap } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { soundOf } from '../../model/paths';
import type { ExerciseWrite } from '../common/listening/exerciseWrite';
import type { PracticeHost } from '../common/page/PracticeRunner';
import { WaitingRunner } from '../common/page/WaitingRunner';
import type { ExerciseWordListenWrite } from './item';

interface DictationHost extends PracticeHost {
  item: ExerciseWordListenWrite;
  /** The last word is done. */
  finish(): void;
}

/** Dictates one word after the other. In the summary, words sound only when the student wants them to. */
export class DictationRunner extends WaitingRunner<DictationHost> {
  /** When the current word has come. */
  private turnedAt = Number.NEGATIVE_INFINITY;

  get word(): ExerciseWrite | undefined {
    const { writeList, curIndex } = this.host.item;
    return writeList[curIndex];
  }

  /**
   * However fast a student writes, the next word is there at once. Whoever has written nothing yet may
   * have tapped twice: no word is skipped by that.
   */
  toNext(): void {
    const now = performance.now();
    if (!this.word?.answers[0] && now - this.turnedAt < doubleTap) return;
    this.turnedAt = now;
    this.host.item.curIndex += 1;
    this.host.store();
    this.goOn();
  }

  /** Plays a word from its beginning, or stops it. */
  toggle(word: ExerciseWrite): void {
    coverLastTap();
    if (promptPlayer.playing === word.writeId) promptPlayer.stop();
    else void this.play(word);
  }

  /** How much of a word has sounded, from 0 to 1. */
  progressOf({ writeId }: ExerciseWrite): number {
    return promptPlayer.playing === writeId ? promptPlayer.progress : 0;
  }

  protected override async perform(running: AbortSignal): Promise<void> {
    const { word } = this;
    if (this.host.item.isSummary) return;
    if (!word) {
      this.host.finish();
      return;
    }
    if (this.isNew) await this.look(running);
    if (!word.answers[0]) await this.play(word);
  }

  private play({ writeId, originalAudioUrl }: ExerciseWrite): Promise<void> {
    const { signal } = this.running;
    return playSound(soundOf(originalAudioUrl), { key: writeId, signal });
  }
}
