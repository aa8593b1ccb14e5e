import { beforeEach, expect, test, vi } from 'vitest';
import { nav } from '@/platform/nav';
import { AreaEntry, areaOf } from './AreaEntry';
import { school, withNewest } from './School';

const place = (id: number, name: string) => ({ id, name, parentId: 0, status: 1 });
vi.mock('../api', () => ({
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

test.each([
  { rows: [0, 0, 1], isCollege: false, borough: 112, text: '广东省-广州市-越秀区' },
  { rows: [0, 1], isCollege: false, borough: -1, text: '广东省-东莞市' },
  { rows: [0, 0], isCollege: true, borough: 111, text: '广东省-广州市' },
])('an area is chosen: $text', async ({ rows, isCollege, borough, text }) => {
  const form = nav.reset('/form');
  const entry = new AreaEntry(form);
  const chosen = entry.choose(isCollege);
  await vi.waitFor(() => expect(nav.top).not.toBe(form));
  nav.top?.close(rows);
  expect(await chosen).toBe(true);
  expect(entry.chosen).toMatchObject({ borough, text });
});

const found = (id: number, showArea: string[] = [], area = '') =>
  school.create({ id, schoolName: `${id}`, showArea, area, provinceId: 1, cityId: 11 });

test.each([
  [found(1, ['浙江省', '杭州市', '西湖区']), false, '浙江省-杭州市-西湖区'],
  [found(1, ['浙江省', '杭州市', '西湖区']), true, '浙江省-杭州市'],
  [found(1, ['广东省', '东莞市']), false, '广东省-东莞市'],
  [found(1, [], '浙江省  杭州市'), false, '浙江省-杭州市'],
])('a remembered school names its area: %#', (chosen, isCollege, text) => {
  expect(areaOf(chosen, isCollege).text).toBe(text);
});

test('the history keeps the ten newest schools, each once', () => {
  const ids = Array.from({ length: 10 }, (_, at) => found(at));
  const idsOf = (schools: { id: number }[]) => schools.map(({ id }) => id);
  expect(idsOf(withNewest(ids, found(10)))).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  expect(idsOf(withNewest(ids, found(4)))).toEqual([0, 1, 2, 3, 5, 6, 7, 8, 9, 4]);
});
