import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { levelOf } from '@/ui/levelOf';
import { Picture } from '@/ui/Picture';
import type { ExerciseRecord } from '../../../model/records';
import css from './WeakSounds.module.css';
import { weakSymbols } from './weakSymbols';

interface Props {
  unit: ExerciseRecord;
  isHidden: boolean;
  /** Gets the sound that the student wants explained. */
  onExplain: (symbol: string) => void;
}

const shownAtFirst = 2;

/** Names the sounds that the student should work on, and leads to how they are made. */
export const WeakSounds = observer(({ unit, isHidden, onExplain }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const weak = isHidden ? [] : weakSymbols(unit);
  if (!weak.length) return <hr className={css.line} />;
  return (
    <section className={css.panel}>
      <h2>以下音标发音待提升：</h2>
      {weak.slice(0, isOpen ? undefined : shownAtFirst).map(({ text, score }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sounds repeat, and only their place tells them apart
        <p key={at} className={css.symbol} data-level={levelOf(score)}>
          /{text}/<span>{score}分</span>
          <button type="button" onClick={() => onExplain(text)}>
            查看发音讲解
          </button>
        </p>
      ))}
      {weak.length > shownAtFirst && (
        <button type="button" className={css.toggle} onClick={() => setOpen(!isOpen)}>
          {isOpen ? '收起' : '查看全部内容'}
          <Picture name={`exercise/words_follow_${isOpen ? 'close' : 'open'}`} />
        </button>
      )}
    </section>
  );
});
