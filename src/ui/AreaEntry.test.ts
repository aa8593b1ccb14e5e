/*
 * Plays the student's part at the area wheels, by closing their route with row numbers, and checks
 * which area the entry then holds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { nav } from '@/platform/nav';
import { AreaEntry } from './AreaEntry';

const place = (id: number, name: string) => ({ id, name });
// Vitest lifts this call above the constant place, which works because place is only read once
// getArea runs.
vi.mock('@/base/areas', () => ({
  getArea: async () => ({
    code: 0,
    msg: '',
    data: [
      {
        ...place(1, '广东省'),
        son: [
          { ...place(11, '广州市'), son: [place(111, '天河区'), place(112, '越秀区')] },
          { ...place(12, '东莞市'), son: undefined },
        ],
      },
    ],
  }),
}));

beforeEach(() => {
  nav.register([{ name: '/form', view: () => null }]);
});

// For a college the text ends at the city, but borough still holds its first district, 111. A city
// without districts gives -1.
test.each([
  { rows: [0, 0, 1], isCollege: false, borough: 112, text: '广东省-广州市-越秀区' },
  { rows: [0, 1], isCollege: false, borough: -1, text: '广东省-东莞市' },
  { rows: [0, 0], isCollege: true, borough: 111, text: '广东省-广州市' },
])('an area is chosen: $text', async ({ rows, isCollege, borough, text }) => {
  const form = nav.reset('/form');
  const entry = new AreaEntry(form);
  const chosen = entry.choose(isCollege);
  // The wheels open only after the areas have loaded. Closing the top route sooner would close the
  // form itself.
  await vi.waitFor(() => expect(nav.top).not.toBe(form));
  nav.top?.close(rows);
  expect(await chosen).toBe(true);
  expect(entry.chosen).toMatchObject({ borough, text });
});
