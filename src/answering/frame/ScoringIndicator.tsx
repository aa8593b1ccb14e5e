import { Picture } from '@/ui/Picture';
import css from './ScoringIndicator.module.css';

/** Two rings that turn against each other while the server works on the student's answers. */
export const ScoringIndicator = () => (
  <span className={css.rings}>
    <Picture name="answer/common_scoring_outside" />
    <Picture name="answer/common_scoring_inner" />
  </span>
);
