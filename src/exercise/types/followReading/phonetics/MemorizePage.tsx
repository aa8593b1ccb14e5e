/*
 * Draws the screen on which a student watches the film of one sound, records it and sees the
 * score. The page keeps no state of its own: it reads the runner, the runner's unit and the film
 * while it draws, and being an observer it follows their changes. A score below the pass mark adds
 * a request to try again, but the way on depends on isSaid alone, so a low score doesn't hold the
 * student back.
 */
import { observer } from 'mobx-react-lite';
import { FeedbackButton } from '@/answering/frame/FrameButton';
import { useRunner } from '@/answering/frame/useRunner';
import { useController } from '@/platform/nav';
import { isSaid, isScored } from '../../../model/records';
import { NextButton, PracticeBar } from '../../common/page/PracticeBar';
import { pass, ScoreBadge } from '../../common/units/ScoreBadge';
import { UnitControls } from '../../common/units/UnitControls';
import { MemorizeController } from './MemorizeController';
import css from './MemorizePage.module.css';
import { SoundFrame, SoundLesson } from './SoundFrame';

/** A sound to learn: the student watches how it is made, and says it until it is right. */
export const MemorizePage = observer(() => {
  const controller = useController(MemorizeController);
  // Film and recording exclude each other in both directions: canListen is off while the film
  // plays, and the film is covered while runner.isHearing holds.
  const { memorize, film, runner } = controller;
  // MemorizeRunner makes this unit observable, so a new result swaps the tip for the score without
  // a call from here.
  const { unit } = runner;
  return (
    <SoundFrame
      title={runner.isEvaluating ? '评分中...' : '音标专练'}
      onBack={useRunner(runner)}
      buttons={<FeedbackButton color="#fff" onTap={() => void controller.feedback()} />}
      footer={
        isSaid(unit) && (
          <PracticeBar>
            <NextButton onTap={() => controller.toTraining()}>下一步</NextButton>
          </PracticeBar>
        )
      }
    >
      <SoundLesson
        film={film}
        isCovered={runner.isHearing}
        symbol={memorize.phonetic}
        rule={memorize.content}
      />
      <div className={css.record}>
        <UnitControls runner={runner} hasOriginal={false} canListen={!film.isPlaying}>
          {isScored(unit) ? (
            <div className={css.score}>
              <output>
                <ScoreBadge score={unit.recordResult.score} />
              </output>
              {unit.recordResult.score < pass && '再试一次'}
            </div>
          ) : (
            <span className={css.tip}>{runner.isRecording ? '点击结束' : '点击录音'}</span>
          )}
        </UnitControls>
      </div>
    </SoundFrame>
  );
});
