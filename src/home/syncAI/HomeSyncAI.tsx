/*
 * Draws a heading with the current book above a body that follows `syncAI.units`. Both are
 * observers of the same SyncAI, so its changes redraw them without new props. Here only the units
 * choose between placeholder, failure and content; SyncIcons handles the state of the practices
 * itself, so these can load or fail while the pager stays.
 */
import { observer } from 'mobx-react-lite';
import { Picture } from '@/ui/Picture';
import { SectionFailure } from '@/ui/SectionFailure';
import { SectionTitle } from '@/ui/SectionTitle';
import css from './HomeSyncAI.module.css';
import type { SyncAI } from './SyncAI';
import { SyncIconPlaces, SyncIcons } from './SyncIcons';
import { UnitPager, UnitPlace } from './UnitPager';

interface Props {
  syncAI: SyncAI;
  onSwitchBook: () => void;
}

/** "同步AI学": the units of the student's textbook, and what there is to practise in each. */
export const HomeSyncAI = observer(({ syncAI, onSwitchBook }: Props) => (
  <section className={css.section}>
    <header className={css.header}>
      <SectionTitle>同步AI学</SectionTitle>
      {syncAI.selectBook && (
        <button type="button" className={css.book} onClick={onSwitchBook}>
          <span>{syncAI.selectBook.name}</span>
          <Picture name="home/home_test_preparation_right" />
        </button>
      )}
    </header>
    <HomeSyncAIBodyWidget syncAI={syncAI} />
  </section>
));

const HomeSyncAIBodyWidget = observer(({ syncAI }: { syncAI: SyncAI }) => {
  const { units } = syncAI;
  const { state } = units;
  // UnitPager is unmounted while the units load, and so takes its starting place afresh
  // afterwards.
  if (state.kind === 'loading') {
    return (
      <div className={css.card}>
        <UnitPlace />
        <SyncIconPlaces />
      </div>
    );
  }
  if (state.kind === 'failed') {
    return <SectionFailure msg={state.msg} onRetry={() => void units.start()} />;
  }
  // An answer without units is no failure: the pager is left out, and there is nothing to retry.
  if (!syncAI.unitList.length) return <p className={css.none}>暂无内容~</p>;
  return (
    <div className={css.card}>
      <UnitPager syncAI={syncAI} />
      <SyncIcons syncAI={syncAI} />
    </div>
  );
});
