import css from './HeaderHistory.module.css';
import { Picture } from './Picture';

interface Props {
  text?: string;
  icon?: string;
  onTap: () => void;
}

/** The way to the history, at the right end of a page's bar. */
export const HeaderHistory = ({
  text = '历史记录',
  icon = 'oral/oral_home_history',
  onTap,
}: Props) => (
  <button type="button" className={`low ${css.history}`} onClick={onTap}>
    <Picture name={icon} />
    {text}
  </button>
);
