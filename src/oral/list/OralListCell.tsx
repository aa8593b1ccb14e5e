import { Picture } from '@/ui/Picture';
import css from './OralListCell.module.css';
import type { PracticeState } from './practiceState';

interface Props {
  name: string;
  state: PracticeState;
  onTap: () => void;
}

/** A practice in a list, with its last score or that it is begun. */
export const OralListCell = ({ name, state: { label, look }, onTap }: Props) => (
  <button type="button" className={css.cell} data-look={look} onClick={onTap}>
    <span className={css.topic}>{name}</span>
    {label && <span className={css.label}>{label}</span>}
    <Picture name="special/special_item_arrow" className={css.arrow} />
  </button>
);
