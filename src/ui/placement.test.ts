import { expect, test } from 'vitest';
import { type PopDirection, placeBeside } from './placement';

const screen = { width: 390, height: 844 };
const popup = { width: 120, height: 80 };

test.each<[string, number, number, PopDirection, number, number]>([
  ['centred below', 100, 200, 'bottom', 60, 220],
  ['centred above', 100, 200, 'top', 60, 120],
  ['to the left', 200, 200, 'left', 80, 170],
  ['to the right', 200, 200, 'right', 240, 170],
  ['mirrored at the left edge', 30, 200, 'bottom', 10, 220],
  ['ending at the right edge', 340, 200, 'bottom', 270, 220],
  ['ending at the bottom', 100, 820, 'bottom', 60, 764],
])('a popup stands %s', (_, x, y, direction, left, top) => {
  const anchor = { x, y, width: 40, height: 20 };
  expect(placeBeside(anchor, popup, screen, direction)).toEqual({ left, top });
});
