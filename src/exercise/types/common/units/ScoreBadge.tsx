import css from './ScoreBadge.module.css';

export const pass = 60;

/** A score in a ring, green from the pass mark on; `undefined` for what wasn't done. */
export const ScoreBadge = ({ score }: { score: number | undefined }) =>
  score === undefined ? (
    <span className={css.missing}>未做</span>
  ) : (
    <span className={css.badge} data-passed={score >= pass}>
      {Math.trunc(score)}
    </span>
  );
