import type { ComponentProps } from 'react';
import css from './ChipTab.module.css';

interface Props extends ComponentProps<'button'> {
  isSelected: boolean;
}

/** One of the tabs of a row, with a frame when it is the current one. */
export const ChipTab = ({ isSelected, ...rest }: Props) => (
  <button
    type="button"
    role="tab"
    className={`low ${css.chip}`}
    aria-selected={isSelected}
    {...rest}
  />
);
