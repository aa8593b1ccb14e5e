/*
 * Pins how `indexSchools` groups and orders schools.
 */
import { expect, test } from 'vitest';
import { school } from '../school/School';
import { indexSchools } from './SchoolListController';

// `b` and `B` share a group in the order given; `1` and the empty key both go under `#`.
test('schools stand under their letters; those without one come last', () => {
  const schools = ['b', '1', 'a', '', 'B'].map((key, id) => school.create({ id, key }));
  const groups = indexSchools(schools).map(({ tag, schools }) => [
    tag,
    schools.map(({ id }) => id),
  ]);
  expect(groups).toEqual([
    ['A', [2]],
    ['B', [0, 4]],
    ['#', [1, 3]],
  ]);
});
