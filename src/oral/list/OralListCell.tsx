import { useReducer } from 'react';
import type { QuestionModule } from '@/base/modules';
import { exerciseManager, idList } from '@/exercise';
import { useUncovered } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import type { TopicItem } from '../api';
import css from './OralListCell.module.css';
import { practiceState } from './practiceState';

interface Props {
  module: QuestionModule;
  item: TopicItem;
  onTap: () => void;
}

/** A practice in a list, with its last score or that it is begun. */
export function OralListCell({ module, item, onTap }: Props) {
  const { label, look } = practiceState(item, useIsDoing(module, item));
  return (
    <button type="button" className={css.cell} data-look={look} onClick={onTap}>
      <span className={css.topic}>{item.topic}</span>
      {label && <span className={css.label}>{label}</span>}
      <Picture name="special/special_item_arrow" className={css.arrow} />
    </button>
  );
}

/** Whether answers are saved on this device. That may have changed when the student comes back. */
function useIsDoing(module: QuestionModule, { quesSubIds }: TopicItem): boolean {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useUncovered(lookAgain);
  return exerciseManager.isExerciseDataCache(
    exerciseManager.fetchUniqueIdentify(module, idList(quesSubIds)),
  );
}
