import css from './CloseButton.module.css';
import { Picture } from './Picture';

/** The cross in the corner of a dialog's card. */
export const CloseButton = ({ onTap }: { onTap: () => void }) => (
  <button type="button" className={css.close} aria-label="关闭" onClick={onTap}>
    <Picture name="base/alert_close" />
  </button>
);
