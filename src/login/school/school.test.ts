/*
 * Checks how a saved school names its area and how the search history is trimmed.
 */
import { expect, test } from 'vitest';
import { areaOf, school, withNewest } from './School';

const found = (id: number, showArea: string[] = [], area = '') =>
  school.create({ id, schoolName: `${id}`, showArea, area, provinceId: 1, cityId: 11 });

// A university's area stops at the city; without `showArea`, each run of blanks in `area` becomes
// one hyphen.
test.each([
  [found(1, ['浙江省', '杭州市', '西湖区']), false, '浙江省-杭州市-西湖区'],
  [found(1, ['浙江省', '杭州市', '西湖区']), true, '浙江省-杭州市'],
  [found(1, ['广东省', '东莞市']), false, '广东省-东莞市'],
  [found(1, [], '浙江省  杭州市'), false, '浙江省-杭州市'],
])('a remembered school names its area: %#', (chosen, isCollege, text) => {
  expect(areaOf(chosen, isCollege).text).toBe(text);
});

// School 10 makes eleven, so 0 falls out. School 4 is already there and only moves to the end.
test('the history keeps the ten newest schools, each once', () => {
  const ids = Array.from({ length: 10 }, (_, at) => found(at));
  const idsOf = (schools: { id: number }[]) => schools.map(({ id }) => id);
  expect(idsOf(withNewest(ids, found(10)))).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  expect(idsOf(withNewest(ids, found(4)))).toEqual([0, 1, 2, 3, 5, 6, 7, 8, 9, 4]);
});
