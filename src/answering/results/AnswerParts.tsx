import type { ReactNode } from 'react';
import { Picture } from '@/ui/Picture';
import css from './AnswerParts.module.css';
import { type ItemAnswer, isGrid, type Mark, type Part } from './parts';

interface Props {
  parts: readonly Part[];
  /** How an entry is coloured: by its score, or by whether it is answered. */
  lookOf: (entry: Part | ItemAnswer) => Mark | 'answered' | 'open';
  scoreOf: (part: Part) => ReactNode;
  /** Parts that the student can't go back to carry a sign. */
  isClosed?: (part: Part) => boolean;
  /** What stands below a part. */
  belowOf?: (part: Part) => ReactNode;
  /** Gets the part, and the question when one of its circles was tapped. */
  onTap: (part: Part, item?: ItemAnswer) => void;
}

/** The parts of a paper, each as one bar or as a grid of its questions. */
export function AnswerParts({ parts, lookOf, scoreOf, isClosed, belowOf, onTap }: Props) {
  return parts.map((part, at) => {
    const sign = isClosed?.(part) && (
      <Picture name="topic/topic_no_see" className={css.sign} label="不可回看" />
    );
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts never move, and their ids may repeat
      <section key={at} className={css.part}>
        {part.title && <h2 className={css.title}>{part.title}</h2>}
        {isGrid(part) ? (
          <>
            <div className={css.name} data-long={part.index.length + part.name.length > 15}>
              <h3>{part.name}</h3>
              <span>{scoreOf(part)}</span>
            </div>
            <div className={css.grid}>
              {part.itemAnswers.map((item, at) => (
                <button
                  // biome-ignore lint/suspicious/noArrayIndexKey: some come without an id
                  key={at}
                  type="button"
                  className={css.circle}
                  data-look={lookOf(item)}
                  onClick={() => onTap(part, item)}
                >
                  {item.showIndex}
                  {sign}
                </button>
              ))}
            </div>
          </>
        ) : (
          <button
            type="button"
            className={css.bar}
            data-look={lookOf(part)}
            onClick={() => onTap(part)}
          >
            <span className={css.label}>{part.name}</span>
            <span>{scoreOf(part)}</span>
            {sign}
          </button>
        )}
        {belowOf?.(part)}
      </section>
    );
  });
}
