import { MicrophoneRefused, type Recording } from '@/answering/Recording';
import { StepRunner } from '@/answering/StepRunner';
import { play } from '@/answering/steps';
import { debugLog } from '@/base/debugLog';
import { savePreference } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import type { Route } from '@/platform/nav';
import { toast } from '@/ui/toast';
import { topicFolders } from '../../model/paths';
import firstIntroduction from './sounds/try_recording01.mp3';
import nowRead from './sounds/try_recording02.mp3';
import nowListen from './sounds/try_recording04.mp3';
import furtherIntroduction from './sounds/try_recording06.mp3';

/** Each recording takes the place of the one before. */
const recordingFile = `${topicFolders.audioCache}/tryRecording.wav`;

/** There is nothing to save: the test can be left without a question, and goes on after a break. */
class TestRunner extends StepRunner {
  protected override async askToLeave() {
    return 'leave' as const;
  }

  protected override async toBackground() {
    this.pause();
  }
}

/** The student hears how to wear the headset, reads a text aloud, and judges how it sounds. */
export class TryRecordingController {
  readonly runner: TestRunner;
  private readonly item = { curIndex: 1, useDuration: 0 };
  private introduction = firstIntroduction;
  /** The file of the last recording. */
  private recorded: string | undefined;

  constructor(route: Route) {
    this.runner = new TestRunner({
      item: this.item,
      steps: [
        { do: 'wait', show: 'wearing', source: 'introduction', button: '声音测试' },
        play(nowRead, { show: 'reading' }),
        { do: 'record', take: (recording, _, signal) => this.take(recording, signal) },
        play(nowListen),
        play('recording', { show: 'listening' }),
      ],
      signal: route.signal,
      uniqueIdentify: '',
      mediaOf: (name) => {
        if (name === 'introduction') return this.introduction;
        if (name === 'recording') return this.recorded;
        return name;
      },
      store: () => {},
      // The student decides how it goes on.
      next: () => {},
      leave: () => route.close(),
    });
    route.onBack(() => void this.runner.toBack());
    lifeCycle.listen((front) => {
      if (front) this.runner.goOn();
    }, route.signal);
  }

  pass(): void {
    void savePreference('tryRecord', true);
  }

  tryAgain(): void {
    void savePreference('tryRecord', false);
    this.introduction = furtherIntroduction;
    this.item.curIndex = 1;
    this.runner.goOn();
  }

  private async take(recording: Recording, signal: AbortSignal): Promise<void> {
    this.recorded = undefined;
    try {
      const time = { limit: 10_000, atLeast: 2000 };
      this.recorded = await recording.recordAudio(recordingFile, time, signal);
    } catch (error) {
      if (signal.aborted || error instanceof MicrophoneRefused) throw error;
      debugLog(error, 'error');
      toast('录音失败，请重新测试');
    }
  }
}
