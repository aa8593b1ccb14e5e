import type { QuestionModule } from '@/base/modules';
import { Picture } from '@/ui/Picture';
import type { TopicItem } from '../api';
import css from './OralListCell.module.css';
import { practiceState } from './practiceState';
import { useIsDoing } from './useIsDoing';

interface Props {
  module: QuestionModule;
  item: TopicItem;
  onTap: () => void;
}

/** A practice in a list, with its last score or that it is begun. */
export function OralListCell({ module, item, onTap }: Props) {
  const { label, look } = practiceState(item, useIsDoing(module, item.quesSubIds));
  return (
    <button type="button" className={css.cell} data-look={look} onClick={onTap}>
      <span className={css.topic}>{item.topic}</span>
      {label && <span className={css.label}>{label}</span>}
      <Picture name="special/special_item_arrow" className={css.arrow} />
    </button>
  );
}
