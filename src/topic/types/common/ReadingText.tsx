import css from './ReadingText.module.css';

/** A text that the student reads aloud, or prepares to. */
export const ReadingText = ({ recordText }: { recordText: string }) => (
  <p className={css.reading}>{recordText}</p>
);
