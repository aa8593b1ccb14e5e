/*
 * Shows the lines of a clip as cards in a row, with one set of controls for the current card and a
 * bar to turn or finish. The runner's place decides which card is in view, which one can be used
 * and what the bar offers. Taps on the bar go through the controller to the runner, which changes
 * the place, and the observers redraw from there.
 */
import { observer } from 'mobx-react-lite';
import { FeedbackButton } from '@/answering/frame/FrameButton';
import { useRunner } from '@/answering/frame/useRunner';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { Picture } from '@/ui/Picture';
import { ProgressBar } from '@/ui/ProgressBar';
import { type ExerciseRecord, isSaid, isScored } from '../../model/records';
import { PracticeBar } from '../common/page/PracticeBar';
import { ScoreBadge } from '../common/units/ScoreBadge';
import { UnitControls } from '../common/units/UnitControls';
import { UnitText } from '../common/units/UnitText';
import type { ClipPlayer } from './ClipPlayer';
import { DubbingFrame } from './DubbingFrame';
import { DubbingTrainController } from './DubbingTrainController';
import css from './DubbingTrainPage.module.css';

/** The lines of a clip one after the other: the student hears each in the clip, and speaks it. */
export const DubbingTrainPage = observer(() => {
  const controller = useController(DubbingTrainController);
  const { item, runner } = controller;
  // All lines are drawn at once and the row is shifted by whole widths: place 2 gives -200%. The
  // cards that are moved aside are inert, so they take neither taps nor focus.
  return (
    <DubbingFrame
      clip={runner.originalPlayer}
      title={item.videoInfo.title}
      onBack={useRunner(runner)}
      buttons={<FeedbackButton color="#fff" onTap={() => void controller.feedback()} />}
    >
      <main className={css.body}>
        <div className={css.card}>
          <ol className={css.lines} style={{ transform: `translateX(${-100 * runner.place}%)` }}>
            {item.recordList.map((line, at) => (
              <li key={line.index} inert={at !== runner.place}>
                <Line line={line} />
              </li>
            ))}
          </ol>
          <UnitControls runner={runner} hasOriginal canListen />
        </div>
      </main>
      <LineBar />
    </DubbingFrame>
  );
});

const Line = observer(({ line }: { line: ExerciseRecord }) => {
  // isEvaluating belongs to the runner, not to a line, so during scoring the picture replaces the
  // badge on every card, though only the current one is in view. The clip is handed on whole and
  // its progress read in LineTime alone, which keeps the steady changes of the time bar from
  // redrawing the text. The last line has no next one and leaves that paragraph empty.
  const { item, runner } = useController(DubbingTrainController);
  return (
    <>
      <header className={css.head}>
        <p className={css.count}>
          <b>{line.index + 1}</b>/{item.recordList.length}
        </p>
        {runner.isEvaluating ? (
          <Picture name="exercise/dubb_evaluating" className={css.evaluating} label="评分中" />
        ) : (
          isScored(line) && <ScoreBadge score={line.recordResult.score} />
        )}
      </header>
      <UnitText unit={line} className={css.text} withTenths />
      <p className={css.translation}>{line.wordTextZH}</p>
      <LineTime clip={runner.originalPlayer} />
      <p className={css.next}>{item.recordList[line.index + 1]?.recordText}</p>
    </>
  );
});

/** Runs with the picture: the student sees how much time is left for the words. */
const LineTime = observer(({ clip }: { clip: ClipPlayer }) => (
  <div className={css.time}>
    <ProgressBar done={clip.progress} total={1} height={4} />
  </div>
));

/**
 * Going on needs the current line to be spoken, going back doesn't. With three lines, places 0 and
 * 1 offer the next line and place 2 the button that makes the film.
 */
const LineBar = observer(() => {
  const controller = useController(DubbingTrainController);
  const { item, runner } = controller;
  // Without a unit there is nothing to say, and the way on stays shut.
  const isDone = runner.unit !== undefined && isSaid(runner.unit);
  const isFirst = runner.place === 0;
  return (
    <PracticeBar>
      <button
        type="button"
        className={css.turn}
        disabled={isFirst}
        onClick={() => controller.turn(-1)}
      >
        <Picture name={`exercise/arrow_left_${isFirst ? 'normal' : 'light'}`} />
        上一句
      </button>
      {runner.place < item.recordList.length - 1 ? (
        <button
          type="button"
          className={css.turn}
          disabled={!isDone}
          onClick={() => controller.turn(1)}
        >
          下一句
          <Picture name={`exercise/arrow_right_${isDone ? 'light' : 'normal'}`} />
        </button>
      ) : (
        <Button
          className={css.complete}
          disabled={!isDone}
          onClick={() => void controller.complete()}
        >
          完成配音
        </Button>
      )}
    </PracticeBar>
  );
});
