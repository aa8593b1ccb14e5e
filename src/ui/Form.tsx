import type { ComponentProps } from 'react';

interface Props extends Omit<ComponentProps<'form'>, 'onSubmit'> {
  onSubmit: () => void;
}

/** Fields with a button that the keyboard's last key presses too. */
export const Form = ({ onSubmit, ...rest }: Props) => (
  <form
    onSubmit={(event) => {
      // The browser would load the page anew.
      event.preventDefault();
      onSubmit();
    }}
    {...rest}
  />
);
