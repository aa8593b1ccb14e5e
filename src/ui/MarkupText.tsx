import css from './MarkupText.module.css';
import { type MarkupRun, parseMarkup } from './markup';

/** A text of the server with its inline markup. Type and colour come from around it. */
export const MarkupText = ({ text }: { text: string }) => <MarkupRuns runs={parseMarkup(text)} />;

/** A piece of such a text that is read already. */
export function MarkupRuns({ runs }: { runs: MarkupRun[] }) {
  return (
    <span className={css.text}>
      {runs.map((run, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have only their place
        <span key={at} className={marksOf(run)}>
          {run.text}
        </span>
      ))}
    </span>
  );
}

const marksOf = ({ text, ...marks }: MarkupRun) =>
  (Object.keys(marks) as (keyof typeof marks)[]).map((mark) => css[mark]).join(' ') || undefined;
