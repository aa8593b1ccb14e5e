import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { inView } from '@/ui/inView';
import { MarkupText } from '@/ui/MarkupText';
import { AnswerField } from './AnswerField';
import css from './BlankText.module.css';

interface Blank {
  /** The answer that keeps what is typed. It may have several gaps; without one, nobody can type. */
  write?: { answers: string[] };
  /** The place among the gaps of the answer. */
  at?: number;
  /** Stands in the gap until the student types. */
  hint?: string;
  /** The student has looked for it: it comes into view. */
  isSought?: boolean;
}

interface Props {
  /** "###" marks each gap. */
  text: string;
  /** What a gap belongs to, by its place in the text. */
  blankAt: (at: number) => Blank;
}

/** A text with gaps that the student fills. */
export const BlankText = ({ text, blankAt }: Props) =>
  text.split('###').map((piece, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have only their place
    <Fragment key={at}>
      {at > 0 && <BlankField {...blankAt(at - 1)} />}
      {piece && <MarkupText text={piece} />}
    </Fragment>
  ));

/** It shows what is stored, and stores every change: nothing typed can get lost. */
const BlankField = observer(({ write, at = 0, hint = '', isSought }: Blank) => {
  if (!write) return <span className={css.blank}>{hint}</span>;
  const type = (text: string) => {
    const answers = Array.from({ length: at }, (_, before) => write.answers[before] ?? '');
    write.answers = [...answers, text, ...write.answers.slice(at + 1)];
  };
  return (
    <AnswerField
      ref={isSought ? inView : undefined}
      className={css.blank}
      placeholder={hint}
      aria-label={hint || '填空'}
      value={write.answers[at] ?? ''}
      onChange={type}
    />
  );
});
