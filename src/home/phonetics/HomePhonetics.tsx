/*
 * Passes a load of sounds to HomeSection, which hands the items back to the function that draws
 * them as tiles. A tap on a tile reports the event and then starts the exercise for that item,
 * while the section's way to more leads to the full list.
 */
import { Statistics } from '@/base/Statistics';
import { startPhonetics } from '@/exercise';
import { nav, useRoute } from '@/platform/nav';
import type { Load } from '@/ui/Load';
import type { HomePhoneticsItem } from '../api';
import { HomeSection } from '../HomeSection';
import css from './HomePhonetics.module.css';

const openAll = () =>
  nav.push('/oral/practice_list', { module: 'practice_phonetics', text: '音标专练' });

/** "音标专练": some sounds to practise. */
export function HomePhonetics({ load }: { load: Load<HomePhoneticsItem[]> }) {
  // As a hook this has to run while rendering, not inside `open`, which only uses the signal
  // later, when a tile is tapped.
  const { signal } = useRoute();
  const open = (item: HomePhoneticsItem) => {
    Statistics.onEvent('stu_phonetic_item_click', { from: '首页推荐音标' });
    void startPhonetics(item, item, signal);
  };
  return (
    <HomeSection
      title="音标专练"
      load={load}
      onMore={openAll}
      places={{ columns: 4, size: { aspectRatio: '1' } }}
      most={10}
    >
      {(items) => (
        <div className={css.tiles}>
          {items.map((item) => (
            <button key={item.quesId} type="button" onClick={() => open(item)}>
              {item.topic}
              {item.isSubmit === 1 && <span className={css.score}>{item.score}分</span>}
              {item.lastDo && <span className={css.last}>上次做过</span>}
            </button>
          ))}
        </div>
      )}
    </HomeSection>
  );
}
