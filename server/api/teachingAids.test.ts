/*
 * Checks the teaching-aid endpoints through the app's own client functions, against a server that
 * is set up before the test. For each book on offer it saves the book as the student's choice,
 * reads it back, and gathers the items of its units and their lessons. Recordings must load, exams
 * must be found in the paper list they point to, and one exercise is answered so that its score
 * turns up in the unit and in the book's history.
 */
import { beforeEach, expect, it } from 'vitest';
import * as oral from '@/oral/api';
import * as aid from '@/oral/teachingAid/api';
import * as paper from '@/paper/api';
import { aidPractices } from '../content/aids/index.ts';
import type { PlacedPractice } from '../content/books/index.ts';
import { answer, practiceFor } from '../testing/practices.ts';
import { dataOf, expectMedia, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

it('keeps the student’s teaching aid, and a history for each', async () => {
  const any = await dataOf(aid.getEduHelpBookList(2, 0, signal));
  for (const book of any?.bookList ?? []) {
    await expectMedia([book.bookPic]);
    await dataOf(aid.chooseEduHelpBook({ ...book, section: 2, gradeId: 7 }));
    const saved = await dataOf(aid.getCurrentEduBook(signal));
    // The server works out the section from the book's own grade, whereas grade 7 is the one saved
    // with the choice.
    expect(saved?.currentBook).toEqual({ ...book, section: 2, gradeId: 7 });
    const units = await dataOf(aid.getEduHelpBook(book.id, signal));
    const itemsOf = async ({ id }: aid.EduUnit) => {
      const { itemList, classHourList } = await dataOf(aid.getUnitContent(id, signal));
      return [...itemList, ...classHourList.flatMap(({ list }) => list)];
    };
    const items = (await Promise.all(units.map(itemsOf))).flat();
    const recordings = items.filter(({ type }) => type === 'audio');
    await expectMedia(recordings.flatMap(({ sourceUrl, pic }) => [sourceUrl, pic]));
    expect(recordings.every(({ duration }) => duration > 5000)).toBe(true);
    for (const { id, rId, parentId } of items.filter(({ type }) => type === 'exam')) {
      const { list } = await dataOf(paper.getPaperList(parentId, 'paper', signal));
      expect(list).toContainEqual(expect.objectContaining({ id, rId }));
    }
    const exercise = items.find(({ type }) => type === 'sync');
    const placed = aidPractices.find(({ id }) => id === exercise?.id) as PlacedPractice;
    await answer(practiceFor(placed), 80);
    const [first] = units;
    // The unit is read anew, since `items` was gathered before the answer. The exercise is the
    // first in unit order, so the first unit must have one.
    expect(first && (await itemsOf(first))).toContainEqual(
      expect.objectContaining({ id: placed.id, isSubmit: 1, score: 80 }),
    );
    const history = await dataOf(oral.getOralHistoryList('eduTeachExercise', book.id, 1, signal));
    // `toEqual` allows no further entries: exercises answered in earlier rounds of the loop, for
    // other books, mustn't show in this history.
    expect(history.map(({ name, sectionName }) => [name, sectionName])).toEqual([
      [placed.name, placed.section.name],
    ]);
  }
});
