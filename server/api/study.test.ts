/*
 * Tests the study tab through the app's own API functions against a server that is started before
 * each test. The first test submits practices and follows the result through the icons, the
 * practice list, the remembered unit and the history. The second walks through the textbooks on
 * offer and checks that the last one opened is the one that comes back.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { getSectionGradeList } from '@/base/grades';
import type { QuestionModule } from '@/base/modules';
import * as home from '@/home/api';
import * as oral from '@/oral/api';
import { getBookList } from '@/ui/books/textbooks';
import { books } from '../content/books/index.ts';
import { answer, practiceFor, practiceWith } from '../testing/practices.ts';
import { dataOf, expectMedia, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

describe('the study tab', () => {
  // Turns the icons into short strings in the server's order: words, texts, listening, and the
  // talk about the unit. A closed icon would read "closed" instead of a count.
  const icons = async (unitId: number) => {
    const list = await dataOf(home.getSyncAIStudyUnitItemList(0, unitId, signal));
    return list.map(({ finish, total, isOpen }) => (isOpen ? `${finish}/${total}` : 'closed'));
  };

  it('counts what the student submitted, and leads back to the unit that was opened last', async () => {
    const { unit, book, section } = practiceWith('Up So Early');
    expect(await icons(unit.id)).toEqual(['0/2', '0/3', '0/2', '0/6']);
    // Submitted one after the other, because the checks below depend on which is the latest. Both
    // attempts are at the same practice, so the text icon moves from 0/3 to 1/3 and not to 2/3.
    for (const score of [90, 59.4]) await answer(practiceFor(practiceWith('Up So Early')), score);
    expect(await icons(unit.id)).toEqual(['0/2', '1/3', '0/2', '0/6']);
    const place = { categoryId: book.series.id, bookId: book.id, unitId: unit.id };
    const { total, finish, list } = await dataOf(
      oral.getOralList('practiceSyncAIText', place, signal),
    );
    // The second score is expected although the first was higher, and 59.4 comes back as 59.5.
    expect([total, finish, list[0]?.list[0]?.score, list[0]?.id]).toEqual([
      3,
      1,
      '59.5',
      section.id,
    ]);
    // Book 0 asks for the student's own book; the unit comes from what the earlier requests saved.
    const { selectUnit } = await dataOf(home.getSyncAIStudyUnitList(0, signal));
    expect(selectUnit?.id).toBe(unit.id);

    const history = (module: QuestionModule, page = 1) =>
      dataOf(oral.getOralHistoryList(module, book.series.id, page, signal));
    // Both attempts appear here, newest first, while the practice list shows just the latest.
    expect((await history('practiceSyncAIText')).map(({ score }) => score)).toEqual(['59.5', '90']);
    // Two entries fit on the first page, so the second is empty. The next check shows that the
    // history keeps the kinds of practice apart.
    expect(await history('practiceSyncAIText', 2)).toEqual([]);
    expect(await history('practiceSyncAIWord')).toEqual([]);
  });

  it('remembers the book that the student has chosen, also one without units', async () => {
    const sections = await dataOf(getSectionGradeList('practice'));
    // Promise.all returns the results in the order of the grades, whichever request finishes
    // first, so the ids can be compared with the content in order.
    const offered = await Promise.all(
      sections.flatMap((section) =>
        section.gradeList.map((grade) =>
          dataOf(getBookList('practice', section.id, grade.id, signal)),
        ),
      ),
    );
    const found = offered.flat().flatMap((category) => category.books);
    expect(found.map(({ id }) => id)).toEqual(books.map(({ id }) => id));
    await expectMedia(found.map(({ bookFace }) => bookFace));
    for (const { id, units } of books) {
      // Asking for a book by its id is what saves the choice. The request with 0 that follows has
      // to bring the same book back, even when its unit list is empty.
      await home.getSyncAIStudyUnitList(id, signal);
      const { selectBook, unitList } = await dataOf(home.getSyncAIStudyUnitList(0, signal));
      expect([selectBook?.id, unitList.length]).toEqual([id, units.length]);
      await expectMedia(unitList.map(({ pic }) => pic));
    }
  });
});
