/*
 * Reads the exam sets through the app's api, first all of them, then by grade and type, and
 * compares each set's papers with the ids it announced.
 */
import { beforeEach, expect, it } from 'vitest';
import * as paper from '@/paper/api';
import { dataOf, expectMedia, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

it('lists exam sets and their papers, all or by grade and type', async () => {
  const sets = await dataOf(paper.getPapers(0, 0, signal));
  expect(sets.map(({ examIds }) => examIds.length)).toEqual(sets.map(({ total }) => total));
  await expectMedia(sets.flatMap(({ pic }) => pic ?? []));
  // The first entry stands for all types, so the second is the first real one.
  const [, type] = await dataOf(paper.getPapersTypeInfo());
  const narrowed = await dataOf(paper.getPapers(7, type?.id ?? 0, signal));
  expect(narrowed.map(({ examType, grade }) => [examType, grade])).toEqual([
    [type?.name, '七年级'],
  ]);
  for (const { id, examIds } of sets) {
    const { list } = await dataOf(paper.getPaperList(id, 'paper', signal));
    expect(list.map((each) => each.id)).toEqual(examIds);
  }
  // A refusal carries no data, so the whole reply is examined.
  expect(await paper.getPaperList(0, 'paper', signal)).toMatchObject({ msg: '该试卷集已下架' });
});
