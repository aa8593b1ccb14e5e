/*
 * Checks that ids are unique within each row of the table. Lists joined in one row share their
 * numbers, so a drill may not have the id of a paper, while a talk may.
 */
import { expect, test } from 'vitest';
import { aids } from './aids/index.ts';
import { books } from './books/index.ts';
import { drills } from './drills/index.ts';
import { allHomework } from './homework.ts';
import { examSets, papers } from './papers/index.ts';
import { allPractices } from './practices.ts';
import { readers } from './readers/index.ts';
import { talks } from './talks/index.ts';

/** Students and their results would end up at the other one. */
test.each([
  ['paper or drill', [...papers, ...drills]],
  ['practice', allPractices],
  ['cover', [...examSets, ...books, ...readers, ...aids]],
  ['talk', talks],
  ['homework', allHomework],
])('no %s has the number of another one', (_, all: { id: number; name: unknown }[]) => {
  // `findIndex` stops at the first holder of the id, so of three equal ids the second and third
  // count as taken.
  const isTaken = ({ id }: { id: number }, at: number) =>
    all.findIndex((each) => each.id === id) < at;
  // Comparing with an empty list makes a failure print the id and name of each repeated entry.
  expect(all.filter(isTaken).map(({ id, name }) => `${id} ${name}`)).toEqual([]);
});
