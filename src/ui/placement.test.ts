import { expect, test } from 'vitest';
import { placeBelow } from './placement';

const screen = { width: 390, height: 844 };
const popup = { width: 120, height: 80 };

// The anchor is 40 by 20. At x 30 the popup would begin at -10, mirrored to 10; at 340 it would
// begin at 300, held to 390 - 120 = 270.
test.each<[string, number, number, number, number]>([
  ['centred below', 100, 200, 60, 220],
  ['mirrored at the left edge', 30, 200, 10, 220],
  ['ending at the right edge', 340, 200, 270, 220],
  ['ending at the bottom', 100, 820, 60, 764],
])('a popup stands %s', (_, x, y, left, top) => {
  expect(placeBelow({ x, y, width: 40, height: 20 }, popup, screen)).toEqual({ left, top });
});
