import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { Picture } from '@/ui/Picture';
import { PopupWindow } from '@/ui/PopupWindow';
import { saveWorkMode, type WorkMode, workModeNames } from '../../../model/WorkMode';
import css from './PracticeBar.module.css';

/** The bar under a practice. Its buttons stand at the two ends, a single one in the middle. */
export const PracticeBar = ({ children }: { children: ReactNode }) => (
  <footer className={css.bar}>{children}</footer>
);

/** Leads to another question, at either end of the bar. */
export const BarLink = ({ children, onTap }: { children: ReactNode; onTap: () => void }) => (
  <button type="button" className={css.link} onClick={onTap}>
    {children}
  </button>
);

/** Leads on from what is done. */
export const NextButton = ({ children, onTap }: { children: ReactNode; onTap: () => void }) => (
  <Button className={css.next} onClick={onTap}>
    {children}
  </Button>
);

export const PauseButton = ({ onTap }: { onTap: () => void }) => (
  <button type="button" className={css.pause} aria-label="暂停" onClick={onTap}>
    <Picture name="exercise/auto_run_start" />
  </button>
);

/** Shows how the practice leads, and lets the student choose another way for all practices. */
export const WorkModeToggle = observer(({ owner }: { owner: { workMode: WorkMode } }) => {
  const { signal } = useRoute();
  const choose = async () => {
    const mode = await PopupWindow.showAtRightEdge<WorkMode>(
      <WorkModePopup current={owner.workMode} />,
      54,
      signal,
    );
    if (!mode) return;
    owner.workMode = mode;
    void saveWorkMode(mode);
  };
  return (
    <button type="button" className={`low ${css.mode}`} onClick={() => void choose()}>
      <Picture name="exercise/mode_toggle_triangle" />
      {workModeNames[owner.workMode]}
    </button>
  );
});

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
