import type { WritingAnalysisModel } from './correction';
import css from './MarkedEssay.module.css';
import { cutOut, markFaults } from './markFaults';
import { SentenceCell } from './parts';

interface Props {
  content: string;
  analysis: WritingAnalysisModel;
}

/** The essay as it was written. What is wrong is underlined; a tap on the sentence unfolds why. */
export function MarkedEssay({ content, analysis }: Props) {
  const pieces = markFaults(content, analysis);
  const count = pieces.filter(({ errors }) => errors).length;
  return (
    <>
      {count > 0 && <p className={css.hint}>有{count}句可以改得更好，点一下划线的句子看看</p>}
      {pieces.map(({ text, errors }, at) =>
        errors ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never move, and a sentence may be there twice
          <span key={at} className={css.sentence}>
            <label>
              <input type="checkbox" />
              {cutOut(
                text,
                errors.map(({ original }) => original),
              ).map((part, place) =>
                // biome-ignore lint/suspicious/noArrayIndexKey: as above
                place % 2 ? <b key={place}>{part}</b> : part,
              )}
            </label>
            {errors.map(({ errorType, reason, correction }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              <div key={place} className={css.fault}>
                <SentenceCell label={`【${errorType}】`} text={reason} />
                <SentenceCell label="→ " text={correction} look="mended" />
              </div>
            ))}
          </span>
        ) : (
          text
        ),
      )}
    </>
  );
}
