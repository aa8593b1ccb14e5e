import css from './BackButton.module.css';
import { Picture } from './Picture';

/** The arrow at the top left that leads out of a page. */
export const BackButton = ({ onTap }: { onTap: () => void }) => (
  <button type="button" className={css.back} aria-label="返回" onClick={onTap}>
    <Picture name="base/back" />
  </button>
);
