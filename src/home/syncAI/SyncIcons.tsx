import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ImageNormal } from '@/ui/ImageNormal';
import { Picture } from '@/ui/Picture';
import { ProgressBar } from '@/ui/ProgressBar';
import { SectionFailure } from '@/ui/SectionFailure';
import type { SyncIcon } from '../api';
import { openSyncIcon } from './openSyncIcon';
import type { SyncAI } from './SyncAI';
import css from './SyncIcons.module.css';

/** The kinds of practice in the unit in view, each with the student's progress. */
export const SyncIcons = observer(({ syncAI }: { syncAI: SyncAI }) => {
  const { icons } = syncAI;
  const { state } = icons;
  const isFresh = useFresh();

  // While the next ones are on their way, their places are kept.
  const [count, setCount] = useState(4);
  if (icons.data && icons.data.length !== count) setCount(icons.data.length);

  if (state.kind === 'loading') return <SyncIconPlaces count={count} />;
  if (state.kind === 'failed') {
    return <SectionFailure msg={state.msg} onRetry={() => void icons.start()} />;
  }
  return (
    <div className={css.icons} data-fresh={isFresh}>
      {state.data.map((icon, at) => (
        <HomeSyncAIBodyListItem
          key={icon.key || at}
          icon={icon}
          onTap={() => openSyncIcon(icon, syncAI)}
        />
      ))}
    </div>
  );
});

export const SyncIconPlaces = ({ count = 4 }) => (
  <div className={css.icons} aria-busy>
    {Array.from({ length: count }, (_, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a place has nothing but its number
      <span key={at} className={css.icon}>
        <Picture name="oral/select_book_loading" className={css.turning} />
      </span>
    ))}
  </div>
);

const HomeSyncAIBodyListItem = ({ icon, onTap }: { icon: SyncIcon; onTap: () => void }) => (
  <button type="button" className={css.icon} data-open={icon.isOpen} onClick={onTap}>
    <span className={css.image}>
      <ImageNormal name={icon.img} width={40} height={40} />
    </span>
    <span className={css.text}>{icon.text}</span>
    {icon.isOpen ? <Progress icon={icon} /> : <span className={css.soon}>敬请期待</span>}
  </button>
);

function Progress({ icon: { total, finish } }: { icon: SyncIcon }) {
  if (finish > 0 && finish >= total) {
    return (
      <span className={css.over}>
        <Picture name="exercise/is_over_01" label="已完成" />
        <Picture name="exercise/is_over_02" />
      </span>
    );
  }
  return (
    <span className={css.bar}>
      <ProgressBar done={finish} total={total} height={5} />
    </span>
  );
}

/** True for as long as the marks of what is done make their entrance, once in the life of the card. */
function useFresh(): boolean {
  const [isFresh, setFresh] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setFresh(false), 4000);
    return () => clearTimeout(timer);
  }, []);
  return isFresh;
}
