import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { inView } from '@/ui/inView';
import { MarkupText } from '@/ui/MarkupText';
import { type ExerciseRecord, isSaid, isScored } from '../../../model/records';
import { ScoreBadge } from './ScoreBadge';
import css from './UnitList.module.css';
import { UnitText } from './UnitText';

interface Props {
  units: readonly ExerciseRecord[];
  /** The place of the current one. It stays in sight. */
  current: number;
  /** Goes to another one, where the student can. */
  onSelect?: (at: number) => void;
  /** Says only what is done, not how well. */
  hidesScores?: boolean;
  /** The buttons of the current unit. */
  children: ReactNode;
}

/** Things to say below each other. */
export const UnitList = observer((props: Props) => {
  const { units, current, onSelect, hidesScores, children } = props;
  return (
    <ol className={css.list}>
      {units.map((unit, at) => (
        <li
          key={unit.index}
          ref={at === current ? inView : undefined}
          className={css.unit}
          data-current={at === current}
        >
          <button
            type="button"
            className={css.text}
            disabled={!onSelect || at === current}
            onClick={() => onSelect?.(at)}
          >
            {unit.role && <b>{unit.role}:</b>}
            {hidesScores ? <QuestionText unit={unit} /> : <ScoredText unit={unit} />}
          </button>
          {at === current && children}
        </li>
      ))}
    </ol>
  );
});

const ScoredText = observer(({ unit }: { unit: ExerciseRecord }) => (
  <>
    <UnitText unit={unit} className={css.words} withTenths />
    {isScored(unit) ? <ScoreBadge score={unit.recordResult.score} /> : <Done unit={unit} />}
  </>
));

const QuestionText = observer(({ unit }: { unit: ExerciseRecord }) => (
  <>
    <p className={css.words}>
      <MarkupText text={unit.recordText} />
    </p>
    <Done unit={unit} />
  </>
));

/** The score may still be to come. */
const Done = observer(
  ({ unit }: { unit: ExerciseRecord }) => isSaid(unit) && <span className={css.done}>已完成</span>,
);
