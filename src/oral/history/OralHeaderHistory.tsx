import { Picture } from '@/ui/Picture';
import css from './OralHeaderHistory.module.css';

interface Props {
  text: string;
  icon: string;
  onTap: () => void;
}

/** The way to the history, at the right end of a page's bar. */
export const OralHeaderHistory = ({ text, icon, onTap }: Props) => (
  <button type="button" className={css.history} onClick={onTap}>
    <Picture name={icon} />
    {text}
  </button>
);
