import { nav, useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import type { BasicModel } from './api';
import css from './PapersFilterBottomSheet.module.css';

interface Block {
  /** Stands above the block unless it is empty. */
  name: string;
  items: readonly BasicModel[];
}

interface Props {
  title: string;
  blocks: readonly Block[];
  chosen: BasicModel;
}

/** Lets the student pick one of the items; nothing when the sheet was closed without a pick. */
export const pickFromSheet = (
  title: string,
  blocks: readonly Block[],
  chosen: BasicModel,
): Promise<BasicModel | undefined> =>
  nav.open<BasicModel>(<PapersFilterBottomSheet title={title} blocks={blocks} chosen={chosen} />, {
    layer: 'sheet',
    barrier: 'var(--barrier)',
    barrierCloses: true,
  }).result;

function PapersFilterBottomSheet({ title, blocks, chosen }: Props) {
  const route = useRoute<BasicModel>();
  return (
    <section className={css.sheet} role="dialog" aria-modal aria-label={title}>
      <header className={css.bar}>
        <h2>{title}</h2>
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          <Picture name="oral/select_book_close" />
        </button>
      </header>
      <div className={css.content}>
        {blocks.map(({ name, items }) => (
          <div key={name} className={css.block}>
            {name && <h3>{name}</h3>}
            <div className={css.grid}>
              {items.map((item) => (
                <button
                  key={item.id}
                  type="button"
                  aria-pressed={item.id === chosen.id}
                  onClick={() => route.close(item)}
                >
                  {item.name}
                  {item.id === chosen.id && (
                    <Picture name="paper/papers_filter_item_selected" className={css.mark} />
                  )}
                </button>
              ))}
            </div>
          </div>
        ))}
      </div>
    </section>
  );
}
