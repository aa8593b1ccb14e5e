import { nav } from '@/platform/nav';
import { toast } from '../toast';
import { isCalledToday } from './CallTeacherController';
import { CallTeacherDialog } from './CallTeacherDialog';
import css from './JoinClassHint.module.css';

/** For a student without a class who doesn't know its id: the teacher does. */
export const JoinClassHint = () => (
  <p className={css.hint}>
    *未获取班级ID，可联系老师获取。
    <button type="button" onClick={showCallTeacherDialog}>
      一键呼唤老师
    </button>
  </p>
);

function showCallTeacherDialog(): void {
  if (isCalledToday()) toast('已呼唤老师~');
  else nav.open(<CallTeacherDialog />, { layer: 'dialog', barrier: 'var(--barrier)' });
}
