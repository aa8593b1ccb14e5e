/*
 * Draws a button that looks like a field and leaves the choosing to its owner.
 */
import css from './ChoiceBox.module.css';
import { FieldBox } from './fields';

interface Props {
  placeholder: string;
  /**
   * An empty string counts as nothing chosen: the placeholder then fills the button and names it
   * for screen readers.
   */
  value: string;
  onTap: () => void;
}

/** A field whose value is chosen somewhere else. */
export const ChoiceBox = ({ placeholder, value, onTap }: Props) => (
  <FieldBox>
    <button
      type="button"
      className={css.choice}
      aria-label={value ? undefined : placeholder}
      data-empty={value === ''}
      onClick={onTap}
    >
      <span>{value || placeholder}</span>
      <svg width="8" height="14" viewBox="0 0 8 14" fill="none" stroke="currentColor" aria-hidden>
        <path d="m1 1 6 6-6 6" strokeWidth="1.5" />
      </svg>
    </button>
  </FieldBox>
);
