/*
 * Draws a row of three places around the runner of a practice: the original or the children, the
 * microphone, and the student's own recording once the unit has a score. The buttons keep no state
 * of their own. Taps go to the runner, and what is shown follows its operation, so the rings and
 * the runner can't disagree.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { RingButton } from '@/answering/frame/RingButton';
import { promptPlayer } from '@/platform/player';
import { isScored } from '../../../model/records';
import type { PracticeRunner } from '../page/PracticeRunner';
import css from './UnitControls.module.css';

interface Props {
  runner: PracticeRunner;
  hasOriginal: boolean;
  /** Whether the student can listen; otherwise the page plays by itself and only shows how far it is. */
  canListen: boolean;
  /** What stands beside the microphone where there is no original to hear. */
  children?: ReactNode;
}

/** Hears the original, records, and plays the recording back. */
export const UnitControls = observer((props: Props) => {
  const { runner, hasOriginal, canListen, children } = props;
  // A recording that a tap can't end keeps the microphone icon while it runs. Either way the tap
  // goes to runner.record(), which has to tell starting from ending.
  const canEnd = runner.isRecording && runner.recording.endsByTap;
  // Gives the ring a function to call, not a number. The check of the operation matters because
  // promptPlayer is shared: while the original is at 0.4, its ring gets 0.4 and the ring of the
  // recording gets 0.
  const playedIn = (operation: PracticeRunner['operation'], player: { progress: number }) => () =>
    runner.operation === operation ? player.progress : 0;
  return (
    <div className={css.controls}>
      <span>
        {hasOriginal ? (
          <RingButton
            label="播放原音"
            icon="exercise/player_horn"
            progress={playedIn('originalAudioPlaying', runner.originalPlayer)}
            disabled={!canListen}
            onTap={() => runner.playOriginal()}
          />
        ) : (
          children
        )}
      </span>
      <RingButton
        label={canEnd ? '结束录音' : '录音'}
        icon={canEnd ? 'exercise/recorder_square' : 'exercise/recorder_mike'}
        size="large"
        isBusy={runner.isEvaluating}
        progress={() => (runner.operation === 'recording' ? runner.recording.progress : 0)}
        loudness={() => runner.recording.loudness}
        onTap={() => runner.record()}
      />
      <span>
        {runner.unit && isScored(runner.unit) && (
          <RingButton
            label="播放录音"
            icon="exercise/player_triangle"
            progress={playedIn('recordAudioPlaying', promptPlayer)}
            disabled={!canListen}
            onTap={() => runner.playRecord()}
          />
        )}
      </span>
    </div>
  );
});
