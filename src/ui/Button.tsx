import type { ComponentProps } from 'react';
import css from './Button.module.css';

interface Props extends ComponentProps<'button'> {
  /** `main` is filled with the edition's colour, `outline` only framed by it. */
  look?: 'main' | 'outline';
}

export function Button({ look = 'main', className = '', ...rest }: Props) {
  return <button type="button" className={`${css.button} ${css[look]} ${className}`} {...rest} />;
}
