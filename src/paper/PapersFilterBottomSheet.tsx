/*
 * Offers items in blocks on a bottom sheet and gives back the one that was tapped. `pickFromSheet`
 * opens the sheet and returns the promise of its result; a tap closes the sheet's route with the
 * item, which settles that promise.
 */
import { useRoute } from '@/platform/nav';
import { BottomSheet, openSheet } from '@/ui/BottomSheet';
import { Picture } from '@/ui/Picture';
import type { BasicModel } from './api';
import css from './PapersFilterBottomSheet.module.css';

/**
 * The name is also the React key of the block, so names must differ within a sheet, and just one
 * block can go without.
 */
interface Block {
  /** Stands above the block unless it is empty. */
  name: string;
  items: readonly BasicModel[];
}

interface Props {
  title: string;
  blocks: readonly Block[];
  /**
   * Compared by id, so an equal item from another request is marked too, as is the same id in a
   * second block.
   */
  chosen: BasicModel;
}

/** Lets the student pick one of the items; nothing when the sheet was closed without a pick. */
export const pickFromSheet = (
  title: string,
  blocks: readonly Block[],
  chosen: BasicModel,
): Promise<BasicModel | undefined> =>
  openSheet<BasicModel>(<PapersFilterBottomSheet title={title} blocks={blocks} chosen={chosen} />)
    .result;

function PapersFilterBottomSheet({ title, blocks, chosen }: Props) {
  const route = useRoute<BasicModel>();
  return (
    <BottomSheet title={title} height={490}>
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
    </BottomSheet>
  );
}
