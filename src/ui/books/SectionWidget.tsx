import css from './SectionWidget.module.css';

interface NamedSection {
  id: number;
  name: string;
}

interface Props<Section> {
  sections: readonly Section[];
  selectedId: number;
  /** A tap on the selected section changes nothing. */
  onSelect: (section: Section) => void;
}

/** The sections of the school side by side. One needs no choice, and four don't fit. */
export const SectionWidget = <Section extends NamedSection>({
  sections,
  selectedId,
  onSelect,
}: Props<Section>) =>
  (sections.length === 2 || sections.length === 3) && (
    <div className={css.sections}>
      {sections.map((section) => (
        <button
          key={section.id}
          type="button"
          aria-pressed={section.id === selectedId}
          onClick={() => section.id !== selectedId && onSelect(section)}
        >
          {section.name}
        </button>
      ))}
    </div>
  );
