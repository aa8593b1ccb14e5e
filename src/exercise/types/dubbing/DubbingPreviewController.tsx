/*
 * Lets the student watch a clip and hear its words ahead of the dubbing, then go on to dub it or
 * change to a related clip. The controller makes one ClipPlayer and shares it with a
 * PreviewRunner, which begins the clip and stops it. Silence between the two kinds of sound is
 * kept from both sides: a starting clip stops the prompt player, and playWord stops the clip
 * before its word sounds.
 */
import { playSound } from '@/answering/playSound';
import { eventBus } from '@/base/EventBus';
import { Statistics } from '@/base/Statistics';
import type { Route } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { Load } from '@/ui/Load';
import { type DubbingRelation, getDubbingRelation } from '../../api';
import { exerciseFlow } from '../../flow';
import { soundOf } from '../../model/paths';
import { clipPractice } from '../../model/practice';
import type { ExerciseRecord } from '../../model/records';
import { openPractice } from '../../openPractice';
import { giveControls } from '../common/film';
import { PracticeController } from '../common/page/PracticeController';
import { WaitingRunner } from '../common/page/WaitingRunner';
import { ClipPlayer } from './ClipPlayer';
import { DubbingTrainPage } from './DubbingTrainPage';
import type { ExerciseDubbing } from './item';

/** Shows a clip before it is dubbed. Clip and words never sound together. */
export class DubbingPreviewController extends PracticeController<ExerciseDubbing> {
  readonly clip: ClipPlayer;
  readonly runner: WaitingRunner;
  /** Other clips, for students who have chosen this one themselves. */
  readonly relations: Load<DubbingRelation[]> | undefined;

  constructor(route: Route) {
    super(route);
    this.clip = new ClipPlayer(this.item.videoInfo, route.signal);
    const { video } = this.clip;
    giveControls(video);
    // The element fires this event however playback begins, so a start by its controls stops a
    // word just as one by the runner does.
    video.addEventListener('play', () => promptPlayer.stop());
    this.runner = new PreviewRunner(
      {
        // Looking is no answering: it takes no time and leaves no progress.
        item: { useDuration: 0 },
        store: () => {},
        leave: () => exerciseFlow.quit(route),
        signal: route.signal,
      },
      this.clip,
    );
    // Elsewhere relations stays undefined, which the page also takes as a sign to leave out the
    // grade and type tags.
    if (this.session.moduleType !== 'practiceDubbing') return;
    this.relations = new Load((signal) => getDubbingRelation(this.item, signal), route.signal);
    void this.relations.start();
  }

  keyOf({ index }: ExerciseRecord): string {
    return `word ${index}`;
  }

  playWord(word: ExerciseRecord): void {
    const key = this.keyOf(word);
    // A second tap on the word that sounds silences it; without this check it would start over.
    if (promptPlayer.playing === key) {
      promptPlayer.stop();
      return;
    }
    this.clip.stop();
    void playSound(soundOf(word.originalAudioUrl), { key, signal: this.route.signal });
  }

  start(): void {
    eventBus.post('event_oral_list_video_compose_refresh_doing', this.item.questionId);
    this.item.showPreview = false;
    exerciseFlow.show(<DubbingTrainPage />, this.route);
  }

  /** Another clip takes the place of this one. */
  async toRelation(clip: DubbingRelation): Promise<void> {
    Statistics.onEvent('stu_main_dub', { from: '推荐视频' });
    // An id of 0 counts as none. The tap has been counted by then, even if nothing opens.
    if (!clip.id && !clip.bookId) return;
    this.runner.pause();
    await openPractice(clipPractice(clip), { place: this.route });
    // The page may have been closed during the wait, and a closed route mustn't be quit again.
    if (this.route.isOpen) exerciseFlow.quit(this.route);
  }
}

/** Nothing can be lost by leaving. */
class PreviewRunner extends WaitingRunner {
  constructor(
    page: WaitingRunner['host'],
    private readonly clip: ClipPlayer,
  ) {
    // The clip field is set only once this call returns, so the base constructor can't use it.
    super(page);
  }

  /** The clip begins by itself, but not while the student is away. */
  protected override async perform(running: AbortSignal): Promise<void> {
    if (this.isNew) await this.clip.begin(running);
    // A start that was cut off leaves isNew true, so the next perform begins the clip again; after
    // a full one it is left to the student.
    if (!running.aborted) this.isNew = false;
  }

  protected override stop(): void {
    super.stop();
    this.clip.stop();
  }

  protected override async askToLeave() {
    return 'leave' as const;
  }
}
