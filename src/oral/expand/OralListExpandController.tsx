/*
 * Keeps a book and the practices listed for it together. The constructor loads the books; a
 * successful reply goes through showBookOf to show, which sets the book and grade and then starts
 * the list. The list's request reads both at the moment it is made, so they must be set first.
 * Choosing from the sheet ends in the same show.
 */
import { observableRef } from 'mobx';
import { isSuccess, type Reply, wordsOf } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { openSheet } from '@/ui/BottomSheet';
import { busy } from '@/ui/busy';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import {
  type Book,
  type CategoryBookInfo,
  type Grade,
  getBookListForCategory,
  getExpandList,
  type PracticeItem,
  type PracticeSection,
} from '../api';
import { PracticeList } from '../list/PracticeList';
import { practiceListArguments } from '../practiceListArguments';
import { type BookChoice, SelectBookBottomSheet } from './SelectBookBottomSheet';

/** The practices of one quality textbook, and the way to the other books of its category. */
export class OralListExpandController {
  readonly books: Load<CategoryBookInfo>;
  readonly list: PracticeList;
  @observableRef accessor currentBook: Book | undefined;
  /**
   * Not observable: it is only read for a request and for the sheet's arguments.
   */
  private currentGrade: Grade | undefined;
  private readonly categoryId: number;

  constructor(private readonly route: Route) {
    const { categoryId } = practiceListArguments.read(route.args);
    this.categoryId = categoryId;
    this.books = new Load(async (signal) => {
      const reply = await getBookListForCategory(categoryId, signal);
      // A reply that comes after its request was aborted must not switch the book.
      if (!signal.aborted) this.showBookOf(reply);
      return reply;
    }, route.signal);
    this.list = new PracticeList(
      'practiceExpand',
      (signal) => {
        const gradeId = this.currentGrade?.id ?? 0;
        const bookId = this.currentBook?.id ?? 0;
        return getExpandList({ categoryId, gradeId, bookId }, signal);
      },
      route,
    );
    // Coming back to the page renews the list, but not before the books have loaded.
    route.onUncover(() => {
      if (this.books.data) this.list.renew();
    });
    void this.books.start();
  }

  /**
   * The section's id serves as the unit of the place.
   */
  onClickCell({ id }: PracticeSection, item: PracticeItem): Promise<void> {
    return this.list.open(item, { bookId: this.currentBook?.id ?? 0, unitId: id, sectionId: 0 });
  }

  /** Lets the student choose another book of the category. */
  async changeTeachMaterial(): Promise<void> {
    let grades = this.books.data?.list;
    // Asks again if the first reply had no books or named none as the student's; otherwise the
    // loaded list is used.
    if (!grades?.length || !this.currentBook) {
      const reply = await busy(() => getBookListForCategory(this.categoryId));
      // The page may have been closed during the request; then neither a toast nor a sheet may
      // follow.
      if (!this.route.isOpen) return;
      grades = reply.data?.list;
      if (!grades?.length) {
        // A failed reply is told in the server's words; a successful one without books gets the
        // general text.
        toast((!isSuccess(reply) && wordsOf(reply)) || '数据加载异常');
        return;
      }
      this.showBookOf(reply);
    }
    const args = { grades, book: this.currentBook, grade: this.currentGrade };
    const choice = await openSheet<BookChoice>(<SelectBookBottomSheet />, args).result;
    // Without a choice, the book and its list stay as they are.
    if (choice) this.show(choice);
  }

  /** The server knows which book the student reads. */
  private showBookOf(reply: Reply<CategoryBookInfo>): void {
    // A failed reply keeps the current book, while a successful one that names no book clears it.
    if (isSuccess(reply)) this.show({ book: reply.data.selectBook, grade: reply.data.selectGrade });
  }

  private show({ book, grade }: Partial<BookChoice>): void {
    this.currentBook = book;
    this.currentGrade = grade;
    void this.list.load.start();
  }
}
