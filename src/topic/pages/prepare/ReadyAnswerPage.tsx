/*
 * Shows a paper's name, score, difficulty and outline, with the latest result and the buttons that
 * begin it at the foot. The controller loads the data; each button passes what was loaded,
 * together with its mode, to the controller's start. Which buttons there are depends on whether
 * the paper is homework and whether it has an answer sheet.
 */
import { type ComponentProps, useState } from 'react';
import { showDiagnostics } from '@/answering/diagnostics';
import { FeedbackButton } from '@/answering/frame/FrameButton';
import { PrepareView } from '@/answering/prepare/PrepareView';
import { questionModules } from '@/base/modules';
import { nav, useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { Picture } from '@/ui/Picture';
import type { AnswerMode } from '../../model/answerMode';
import type { ReadyAnswer } from '../../model/readyAnswer';
import { ReadyAnswerController } from './ReadyAnswerController';
import css from './ReadyAnswerPage.module.css';

/** A paper before it is begun, how the last attempt went, and the ways to begin. */
export default function ReadyAnswerPage() {
  const controller = useController(ReadyAnswerController);
  const { id, isMentor, load, paper } = controller;
  const feedback = () =>
    void showDiagnostics({ id, moduleType: questionModules[paper.moduleType].code });
  // The main button is there for every paper that has loaded. The practice button joins it only if
  // the paper is neither homework nor answered on a sheet, so homework offers a single way to
  // begin. The latest score needs an attempt that was submitted.
  return (
    <PrepareView load={load} actions={<FeedbackButton color="inherit" onTap={feedback} />}>
      {(ready) => {
        // The mode is split off because the rest is spread onto the button, which has no use for
        // it.
        const { mode, ...main } = mainWay(ready, isMentor);
        return {
          name: ready.exam?.name ?? '',
          about: <Marks ready={ready} isDrill={paper.moduleType === 'stuSpecial'} />,
          groups: ready.quesList,
          foot: (
            <>
              {ready.record?.isSubmit === 1 && <LatestScore record={ready.record} />}
              {!isMentor && !ready.answerSheet && (
                <Way
                  look="outline"
                  label="练习模式"
                  hint="可以跳过"
                  onClick={() => void controller.start(ready, 'practice')}
                />
              )}
              <Way {...main} onClick={() => void controller.start(ready, mode)} />
            </>
          ),
        };
      }}
    </PrepareView>
  );
}

interface WayProps extends ComponentProps<typeof Button> {
  /**
   * Serves as the accessible name too. An aria-label replaces the button's content for screen
   * readers, which is why the hint is passed again as a description.
   */
  label: string;
  /** What the student may expect, in a few words. */
  hint?: string;
}

/** A way to begin. */
const Way = ({ label, hint, ...button }: WayProps) => (
  <Button {...button} aria-label={label} aria-description={hint}>
    {label}
    {hint && <small className={css.hint}>{hint}</small>}
  </Button>
);

/**
 * The server may send no exam at all; the score then shows as 0.
 */
function Marks({ ready: { exam }, isDrill }: { ready: ReadyAnswer; isDrill: boolean }) {
  // A tap on the button opens or closes the explanation, and losing the focus closes it.
  const [explained, setExplained] = useState(false);
  return (
    <>
      <p className={css.score}>
        {isDrill ? '总分' : '考试总分'} <b>{exam?.score ?? '0'}</b> 分
      </p>
      <p className={css.difficulty}>
        <span>整体难度系数:{exam?.difficultFactor}</span>
        <button
          type="button"
          className="low"
          aria-label="难度系数说明"
          aria-expanded={explained}
          onClick={() => setExplained(!explained)}
          onBlur={() => setExplained(false)}
        >
          <Picture name="topic/difficult_factor" />
        </button>
        {explained && <output className={css.bubble}>系数越大，越容易得分</output>}
      </p>
    </>
  );
}

function LatestScore({ record }: { record: NonNullable<ReadyAnswer['record']> }) {
  const { load, paper } = useController(ReadyAnswerController);
  const showHistory = async () => {
    // The history closes with true when the student goes back, as there may be a newer attempt by
    // then; any falsy result leaves the loaded data as it is.
    if (await nav.push('/topic/history', paper).result) void load.start();
  };
  const score = (
    <>
      最近得分:
      <b>{record.finishStatus === 2 ? `${record.score}分` : '评分中'}</b>
    </>
  );
  // The attempts at a homework are listed with all other homework.
  if (questionModules[paper.moduleType].isMentor) return <p className={css.latest}>{score}</p>;
  return (
    <p className={css.latest}>
      <button type="button" onClick={showHistory}>
        {score}
        <Picture name="home/home_test_preparation_right" />
      </button>
    </p>
  );
}

/**
 * An answer sheet decides first: such a paper begins as practice even if the server asks for an
 * examination. Other papers and drills get the examination here, since practice has its own
 * button. Homework follows the server: an answer_mode of 2 gives the examination, while 1 or a
 * missing value gives practice.
 */
function mainWay(ready: ReadyAnswer, isMentor: boolean): WayProps & { mode: AnswerMode } {
  if (ready.answerSheet) return { label: '开始作答', mode: 'practice' };
  if (!isMentor) return { label: '考试模式', hint: '像考试一样', mode: 'examination' };
  return ready.answerMode === 'examination'
    ? { label: '开始作答（考试模式）', mode: 'examination' }
    : { label: '开始作答（练习模式）', mode: 'practice' };
}
