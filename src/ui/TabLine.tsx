import css from './TabLine.module.css';

interface Props<Key> {
  tabs: readonly { key: Key; label: string }[];
  selected: Key;
  onSelect: (tab: Key) => void;
}

/** The tabs of a page side by side; they scroll when they don't fit. */
export const TabLine = <Key extends string>({ tabs, selected, onSelect }: Props<Key>) => (
  <div className={css.tabs} role="tablist">
    {tabs.map(({ key, label }) => (
      <button
        key={key}
        type="button"
        role="tab"
        aria-selected={key === selected}
        onClick={() => onSelect(key)}
      >
        {label}
        {key === selected && <RoundUnderlineTabIndicator />}
      </button>
    ))}
  </div>
);

/** A short line with round ends, as long under a wide tab as under a narrow one. */
const RoundUnderlineTabIndicator = () => <span className={css.indicator} />;
