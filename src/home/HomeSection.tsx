import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import type { Load } from '@/ui/Load';
import { SectionFailure } from '@/ui/SectionFailure';
import { SectionHead } from '@/ui/SectionTitle';
import css from './HomeSection.module.css';

interface Props<T> {
  title: string;
  load: Load<T[]>;
  /** Opens the list of all there is. */
  onMore?: () => void;
  /** What keeps the place until there is something: boxes side by side. */
  places: { columns: 2 | 4; size: CSSProperties };
  /** More than that have no room, and none of them is shown. */
  most?: number;
  children: (items: T[]) => ReactNode;
}

/** Things to choose from under a title. */
export const HomeSection = observer(
  <T,>({ title, load, onMore, places, most = Infinity, children }: Props<T>) => {
    const { state, data = [] } = load;
    return (
      <section className={css.section}>
        <SectionHead title={title} onShowAll={onMore} />
        {state.kind === 'failed' ? (
          <SectionFailure msg={state.msg} onRetry={() => void load.start()} />
        ) : data.length > 0 && data.length <= most ? (
          children(data)
        ) : (
          <div
            className={css.places}
            data-columns={places.columns}
            aria-busy={state.kind === 'loading'}
          >
            {[1, 2, 3, 4].map((place) => (
              <span key={place} style={places.size} />
            ))}
          </div>
        )}
      </section>
    );
  },
) as <T>(props: Props<T>) => ReactNode;

/** Pictures in pairs. */
export const HomePairs = ({ children }: { children: ReactNode }) => (
  <div className={css.pairs}>{children}</div>
);
