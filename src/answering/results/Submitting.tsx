import { ScoringIndicator } from '../frame/ScoringIndicator';
import css from './Submitting.module.css';

/** Fills the screen while the answers are on their way. */
export const Submitting = () => (
  <output className={css.page}>
    <ScoringIndicator />
    正在提交中，请稍等…
  </output>
);
