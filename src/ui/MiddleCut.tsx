import css from './MiddleCut.module.css';

/** A name on one line; what doesn't fit is left out before its last characters. */
export const MiddleCut = ({ text }: { text: string }) => (
  <b className={css.name}>
    <span>{text.slice(0, -8)}</span>
    <span>{text.slice(-8)}</span>
  </b>
);
