/*
 * Draws the scores of a spoken answer as a row of rings with their numbers. The ring for
 * pronunciation is left out when that score is undefined, while a score of 0 still gets one.
 */
import css from './ReadAnalyzeCircles.module.css';

interface Props {
  /** Scores from 0 to 100. */
  fluency: number;
  integrity: number;
  pronunciation?: number;
}

/** The sides of a spoken answer, a dial for each. */
export const ReadAnalyzeCircles = ({ fluency, integrity, pronunciation }: Props) => (
  <div className={css.row}>
    <ReadAnalyzeCircle title="流利度" score={fluency} />
    <ReadAnalyzeCircle title="完整度" score={integrity} />
    {pronunciation !== undefined && <ReadAnalyzeCircle title="准确度" score={pronunciation} />}
  </div>
);

/**
 * The second circle counts as 100 long, so a score of 59.9 draws an arc of 59.9 parts, while the
 * number below is cut to 59.
 */
const ReadAnalyzeCircle = ({ title, score }: { title: string; score: number }) => (
  <figure className={css.circle}>
    <svg viewBox="0 0 70 70" aria-hidden>
      <circle cx="35" cy="35" r="32" />
      <circle cx="35" cy="35" r="32" pathLength="100" strokeDasharray={`${score} 100`} />
    </svg>
    <b>{Math.trunc(score)}</b>
    <figcaption>{title}</figcaption>
  </figure>
);
