import { Picture } from './Picture';
import css from './ScanLine.module.css';

/** A line that runs down a window again and again, while something is being read. */
export const ScanLine = ({ className = '' }: { className?: string }) => (
  <div className={`${css.window} ${className}`}>
    <Picture name="common/scan_line" className={css.line} />
  </div>
);
