import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { LoginTextField } from '@/ui/fields';

/** The number itself: a pasted one may be grouped in another way, and begin with the country's code. */
const numberIn = (text: string) => text.replace(/\D/g, '').replace(/^(00)?86/, '');

/** A phone number reads in groups of 3, 4 and 4. */
export function groupPhone(text: string): string {
  const digits = numberIn(text).slice(0, 11);
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ');
}

/** Where the cursor stands in the grouped text when `before` characters of the number precede it. */
export const groupedCursor = (before: number) =>
  before <= 3 ? before : before <= 7 ? before + 1 : Math.min(before + 2, 13);

/** A phone field that keeps the groups and the cursor while the number is edited. */
export function LoginPhoneTextField({
  value,
  onChange,
  ...rest
}: ComponentProps<typeof LoginTextField>) {
  const field = useRef<HTMLInputElement>(null);
  const cursor = useRef<number>(undefined);
  useLayoutEffect(() => {
    if (cursor.current !== undefined)
      field.current?.setSelectionRange(cursor.current, cursor.current);
    cursor.current = undefined;
  });
  return (
    <LoginTextField
      type="tel"
      inputMode="tel"
      {...rest}
      ref={field}
      value={groupPhone(value)}
      onChange={(text) => {
        const before = text.slice(0, field.current?.selectionStart ?? text.length);
        cursor.current = groupedCursor(numberIn(before).length);
        onChange(groupPhone(text));
      }}
    />
  );
}
