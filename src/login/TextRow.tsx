import type { ComponentProps, ReactNode } from 'react';
import { ClearButton, FieldBox, LoginTextField } from '@/ui/fields';

interface Props extends ComponentProps<typeof LoginTextField> {
  Field?: typeof LoginTextField;
  /** What stands at the end of the row. */
  children?: ReactNode;
}

/** A whole text row, with a cross that empties it. */
export const TextRow = ({ Field = LoginTextField, children, ...field }: Props) => (
  <FieldBox>
    <Field {...field} />
    <ClearButton visible={field.value !== ''} onTap={() => field.onChange('')} />
    {children}
  </FieldBox>
);
