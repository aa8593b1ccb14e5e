import { Picture } from '@/ui/Picture';
import css from './Submitting.module.css';

/** Fills the screen while the answers are on their way: two rings turn against each other. */
export const Submitting = () => (
  <output className={css.page}>
    <span className={css.rings}>
      <Picture name="answer/common_scoring_outside" />
      <Picture name="answer/common_scoring_inner" />
    </span>
    正在提交中，请稍等…
  </output>
);
