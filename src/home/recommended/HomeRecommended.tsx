import { ImageNormal } from '@/ui/ImageNormal';
import type { Load } from '@/ui/Load';
import type { Recommended } from '../api';
import { HomeSection } from '../HomeSection';
import css from './HomeRecommended.module.css';
import { openRecommended } from './openRecommended';

/** "热门推荐": ways to other parts of the app, in one row or two. */
export const HomeRecommended = ({ load }: { load: Load<Recommended[]> }) => (
  <HomeSection
    title="热门推荐"
    load={load}
    places={{ columns: 4, size: { height: 177 } }}
    most={10}
  >
    {(items) => (
      <div
        className={css.icons}
        style={{ gridTemplateColumns: `repeat(${inRow(items.length)}, minmax(0, 1fr))` }}
      >
        {items.map((item) => (
          <button
            key={`${item.key} ${item.text}`}
            type="button"
            onClick={() => void openRecommended(item)}
          >
            <ImageNormal name={item.img} fit="cover" width={48} height={40} />
            <span>{item.text}</span>
          </button>
        ))}
      </div>
    )}
  </HomeSection>
);

/** Five to a row where that fills the rows better than four. */
const inRow = (count: number) => (count === 5 || count > 8 ? 5 : 4);
