import type { ComponentProps, KeyboardEvent } from 'react';

interface Props extends Omit<ComponentProps<'form'>, 'onSubmit'> {
  onSubmit: () => void;
}

/** Fields with a button. The keyboard's key leads to the next field if it says so, or presses the button. */
export const Form = ({ onSubmit, ...rest }: Props) => (
  <form
    onKeyDown={toNextField}
    onSubmit={(event) => {
      // The browser would load the page anew.
      event.preventDefault();
      onSubmit();
    }}
    {...rest}
  />
);

function toNextField(event: KeyboardEvent<HTMLFormElement>) {
  const field = event.target as HTMLElement;
  if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
  if (field.enterKeyHint !== 'next') return;
  const fields = [...event.currentTarget.querySelectorAll<HTMLElement>('input, textarea')];
  const next = fields[fields.indexOf(field) + 1];
  if (!next) return;
  event.preventDefault();
  next.focus();
}
