/*
 * Runs the app's own API functions against a started server to check the quality textbooks from
 * end to end. For each category it opens a book, submits one practice from it, and then expects
 * the count, the remembered book and the history to reflect that. The order matters, since the
 * later expectations rest on what the earlier requests saved.
 */
import { beforeEach, expect, it } from 'vitest';
import * as home from '@/home/api';
import * as oral from '@/oral/api';
import type { PlacedPractice } from '../content/books/index.ts';
import { allPractices } from '../content/practices.ts';
import { answer, practiceFor } from '../testing/practices.ts';
import { dataOf, expectMedia, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

it('opens a quality textbook where the student read last, with a history for each category', async () => {
  const categories = await dataOf(home.getQualityTextBookList(signal));
  await expectMedia(categories.map(({ pic }) => pic));
  await expectMedia((await dataOf(home.getRecommendedList(signal))).map(({ img }) => img));
  for (const { id: categoryId } of categories) {
    const { selectGrade, list } = await dataOf(oral.getBookListForCategory(categoryId));
    expect(selectGrade?.name).toBe('七年级');
    const last = list.at(-1) as oral.GradeBook;
    const book = last.books.at(-1) as oral.Book;
    await expectMedia([book.bookFace]);
    const place = { categoryId, gradeId: last.id, bookId: book.id };
    // This request also makes the server remember the book, which the check of selectBook below
    // depends on.
    const unread = await dataOf(oral.getExpandList(place, signal));
    const ids = unread.list.at(-1)?.list.at(-1)?.quesSubIds;
    await answer(practiceFor(allPractices.find(({ id }) => id === ids?.[0]) as PlacedPractice), 80);
    expect(await dataOf(oral.getExpandList(place, signal))).toMatchObject({ finish: 1 });
    expect(await dataOf(oral.getBookListForCategory(categoryId))).toMatchObject({
      selectBook: { id: book.id },
      selectGrade: { id: last.id },
    });
    // Answers from earlier rounds of the loop are still saved, so a single entry shows that the
    // history is filtered by category.
    const history = await dataOf(oral.getOralHistoryList('practiceExpand', categoryId, 1, signal));
    expect(history.map(({ unitName }) => unitName)).toEqual([book.name]);
  }
});
