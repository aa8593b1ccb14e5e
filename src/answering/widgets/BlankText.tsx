import { observer } from 'mobx-react-lite';
import { Fragment, type KeyboardEvent } from 'react';
import { MarkupText } from '@/ui/MarkupText';
import css from './BlankText.module.css';

interface Blank {
  /** The answer that keeps what is typed. It may have several gaps. */
  write: { answers: string[] };
  /** The place among the gaps of the answer. */
  at?: number;
  /** Stands in the gap until the student types. */
  hint?: string;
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
const BlankField = observer(({ write, at = 0, hint = '' }: Blank) => {
  const type = (text: string) => {
    const answers = Array.from({ length: at }, (_, before) => write.answers[before] ?? '');
    // A longer answer breaks its lines by itself.
    write.answers = [...answers, text.replace(/\s*\n/g, ' '), ...write.answers.slice(at + 1)];
  };
  return (
    <textarea
      className={css.blank}
      rows={1}
      placeholder={hint}
      aria-label={hint || '填空'}
      // The phone's keyboard must not know better than the student.
      autoComplete="off"
      autoCorrect="off"
      autoCapitalize="off"
      spellCheck={false}
      enterKeyHint="next"
      value={write.answers[at] ?? ''}
      onChange={(event) => type(event.target.value)}
      onKeyDown={toNextField}
    />
  );
});

/** The enter key leads to the next gap, and from the last one out of the way. */
function toNextField(event: KeyboardEvent<HTMLTextAreaElement>) {
  if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
  event.preventDefault();
  const field = event.currentTarget;
  const fields = [...document.querySelectorAll<HTMLElement>(`.${css.blank}`)];
  const next = fields[fields.indexOf(field) + 1];
  if (next) next.focus();
  else field.blur();
}
