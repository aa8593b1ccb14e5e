/*
 * Leads through the groups of one item, and beyond its first and last group to the neighbouring
 * questions. `item.curIndex` counts through all questions of the item; the runner finds its unit
 * by it, and `group` has to be the group that contains it. `turn` therefore changes the place, the
 * group and the player together, and `next` and `previous` turn to the base class only when it
 * finds no group.
 */
import { observableRef } from 'mobx';
import { AudioProgress } from '@/answering/widgets/AudioProgress';
import { coverLastTap, type Route } from '@/platform/nav';
import { soundOf } from '../../model/paths';
import { PracticeController } from '../common/page/PracticeController';
import { AnswerRunner } from './AnswerRunner';
import { type ExerciseItemCommonSpoken, groupsOf, type QuestionGroup } from './item';

/** Leads through recordings and the questions about them. */
export class AnswerQuestionController extends PracticeController<ExerciseItemCommonSpoken> {
  readonly runner: AnswerRunner;
  @observableRef accessor group: QuestionGroup;
  /** The player of the group's recording. */
  @observableRef accessor audio: AudioProgress;
  readonly groups: QuestionGroup[];

  constructor(route: Route) {
    super(route);
    const { item } = this;
    // A stored place may lie outside the list: among 4 questions, 7 becomes 3. An empty list gives
    // -1 as the upper bound, which the outer `max` lifts to 0.
    item.curIndex = Math.max(0, Math.min(item.curIndex, item.recordList.length - 1));
    this.groups = groupsOf(item);
    const isReached = ({ first }: QuestionGroup) => first <= item.curIndex;
    // With groups that start at 0, 3 and 5, place 4 belongs to the one at 3. The first group
    // starts at 0, so one is found for any place that is not negative.
    this.group = this.groups.findLast(isReached) as QuestionGroup;
    this.audio = this.audioOf(this.group);
    // The runner asks for the player each time, because `turn` replaces it while the runner stays.
    this.runner = new AnswerRunner({ ...this.host, audio: () => this.audio });
  }

  /** There may be other recordings. */
  override get hasNeighbours(): boolean {
    return true;
  }

  protected override next(): void {
    if (!this.turn(1)) super.next();
  }

  protected override previous(): void {
    if (!this.turn(-1)) super.previous();
  }

  /** Goes to the group before or after, if there is one. */
  private turn(by: 1 | -1): boolean {
    // One step before the first group is -1, one past the last is the length; both give undefined.
    const group = this.groups[this.groups.indexOf(this.group) + by];
    if (!group) return false;
    coverLastTap();
    this.item.curIndex = group.first;
    this.runner.goOn();
    this.group = group;
    this.audio = this.audioOf(group);
    void this.session.store();
    return true;
  }

  private audioOf({ original }: QuestionGroup): AudioProgress {
    const { originalAudioUrl, originalAudioDuration } = original;
    return new AudioProgress(soundOf(originalAudioUrl), originalAudioDuration, this.route.signal);
  }
}
