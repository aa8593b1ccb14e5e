/*
 * Shows the footer of the practice: a pause button while the current unit is unread, and a button
 * that leads on once it is read. Taps go to the runner, whose isRead and workMode decide in turn
 * what is drawn. A new work mode comes from a popup, is set on the runner and is saved as a
 * preference.
 */
import { observer } from 'mobx-react-lite';
import { useController, useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { PopupWindow } from '@/ui/PopupWindow';
import { NextButton, PracticeBar } from '../common/page/PracticeBar';
import { FollowReadingController } from './FollowReadingController';
import css from './UnitBar.module.css';
import type { UnitRunner } from './UnitRunner';
import { saveWorkMode, type WorkMode, workModeNames } from './WorkMode';

/** Leads on from a unit, or pauses it, and says how the practice leads. */
export const UnitBar = observer(() => {
  const { item, isCard, runner } = useController(FollowReadingController);
  // With two units, index 0 is not the last and index 1 is. The >= also holds for index 2, where
  // the runner stands after the last unit.
  const isLast = item.curIndex >= item.recordList.length - 1;
  if (runner.isRead) {
    const next = isCard ? '下一词' : '下一句';
    return (
      <PracticeBar>
        <NextButton onTap={() => runner.toNext()}>{isLast ? '完成' : next}</NextButton>
        {!isLast && <WorkModeToggle runner={runner} />}
      </PracticeBar>
    );
  }
  return (
    <PracticeBar>
      <button
        type="button"
        className={css.pause}
        aria-label="暂停"
        onClick={() => void runner.toPause()}
      >
        <Picture name="exercise/auto_run_start" />
      </button>
      <WorkModeToggle runner={runner} />
    </PracticeBar>
  );
});

/** Shows how the practice leads, and lets the student choose another way for all practices. */
const WorkModeToggle = observer(({ runner }: { runner: UnitRunner }) => {
  const { signal } = useRoute();
  const choose = async () => {
    const mode = await PopupWindow.showAtRightEdge<WorkMode>(
      <WorkModePopup current={runner.workMode} />,
      54,
      signal,
    );
    // The popup can end without a choice; the present mode then stays.
    if (!mode) return;
    // The unit in progress isn't restarted. The runner reads workMode when it begins a unit, so
    // the choice takes hold with the next one.
    runner.workMode = mode;
    void saveWorkMode(mode);
  };
  return (
    <button type="button" className={`low ${css.mode}`} onClick={() => void choose()}>
      <Picture name="exercise/mode_toggle_triangle" />
      {workModeNames[runner.workMode]}
    </button>
  );
});

/**
 * Offers two of the three modes. While the current mode is `correct`, neither button is marked as
 * current.
 */
function WorkModePopup({ current }: { current: WorkMode }) {
  const route = useRoute<WorkMode>();
  return (
    <div className={css.popup}>
      <Picture name="exercise/mode_dialog_bg" className={css.bubble} />
      {(['follow', 'speed'] as const).map((mode) => (
        <button
          key={mode}
          type="button"
          aria-current={mode === current}
          onClick={() => route.close(mode)}
        >
          {workModeNames[mode]}
        </button>
      ))}
    </div>
  );
}
