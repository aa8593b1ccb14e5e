import type { ComponentProps, KeyboardEvent } from 'react';

interface Props extends Omit<ComponentProps<'textarea'>, 'onChange'> {
  value: string;
  onChange: (text: string) => void;
  /** What the enter key does; as a rule it leads to the next field. */
  onEnter?: () => void;
}

/** The phone's keyboard must not know better than the student. */
export const unaided = {
  autoComplete: 'off',
  autoCorrect: 'off',
  autoCapitalize: 'off',
  spellCheck: false,
} as const;

/** Takes an answer that the student writes. */
export const AnswerField = ({ onChange, onEnter, ...rest }: Props) => (
  <textarea
    data-answer
    rows={1}
    {...unaided}
    enterKeyHint="next"
    // A longer answer breaks its lines by itself.
    onChange={(event) => onChange(event.target.value.replace(/\s*\n/g, ' '))}
    onKeyDown={(event) => {
      if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
      event.preventDefault();
      if (!onEnter) toNextAnswer(event);
      else if (!event.repeat) onEnter();
    }}
    {...rest}
  />
);

/** From the last field, it leads out of the way. */
function toNextAnswer({ currentTarget: field }: KeyboardEvent<HTMLTextAreaElement>) {
  const fields = [...document.querySelectorAll<HTMLElement>('[data-answer]')];
  const next = fields[fields.indexOf(field) + 1];
  if (next) next.focus();
  else field.blur();
}
