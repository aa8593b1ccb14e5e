import { useRoute } from '@/platform/nav';
import { BottomSheet, openSheet } from './BottomSheet';
import css from './FilterSheet.module.css';
import { Picture } from './Picture';

/** What a list can be narrowed to. */
export interface FilterItem {
  id: number;
  name: string;
}

interface Block {
  /** Stands above the block unless it is empty. */
  name: string;
  items: readonly FilterItem[];
}

interface FilterTabsProps {
  tabs: readonly { text: string; onTap: () => void }[];
}

/** What a list is narrowed to; a tap on one opens its sheet. */
export const FilterTabs = ({ tabs }: FilterTabsProps) => (
  <div className={css.tabs}>
    {tabs.map(({ text, onTap }, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place, whatever is chosen in it
      <button key={at} type="button" onClick={onTap}>
        <span>{text}</span>
        <Picture name="special/special_home_tab_triangle" />
      </button>
    ))}
  </div>
);

interface Props {
  title: string;
  blocks: readonly Block[];
  chosen: FilterItem;
}

/** Lets the student pick one of the items; nothing when the sheet was closed without a pick. */
export const pickFromSheet = (
  title: string,
  blocks: readonly Block[],
  chosen: FilterItem,
): Promise<FilterItem | undefined> =>
  openSheet<FilterItem>(<FilterSheet title={title} blocks={blocks} chosen={chosen} />).result;

function FilterSheet({ title, blocks, chosen }: Props) {
  const route = useRoute<FilterItem>();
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
