/*
 * Checks that typed or pasted phone numbers come out grouped, and that the cursor helper agrees
 * with that grouping.
 */
import { expect, test } from 'vitest';
import { groupedCursor, groupPhone } from './LoginPhoneTextField';

test.each([
  ['', ''],
  ['138', '138'],
  ['1380', '138 0'],
  ['138 00001', '138 0000 1'],
  ['13800000001', '138 0000 0001'],
  ['138 0000 0001 9', '138 0000 0001'],
  [' 13 800 000 001', '138 0000 0001'],
  ['+86 138 0000 0001', '138 0000 0001'],
  ['0086-138-0000-0001', '138 0000 0001'],
])('a phone number reads in groups: %j', (typed, shown) => {
  expect(groupPhone(typed)).toBe(shown);
});

test('the cursor stays behind the digit that was typed', () => {
  const number = groupPhone('13812345678');
  // With 4 digits the cursor is 5, so the slice is '138 1'; without its space that is the 4 digits
  // typed.
  for (let digits = 1; digits <= 11; digits++) {
    const before = number.slice(0, groupedCursor(digits));
    expect(before.replace(/ /g, '')).toBe('13812345678'.slice(0, digits));
  }
});
