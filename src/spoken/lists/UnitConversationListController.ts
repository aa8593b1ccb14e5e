import { observableRef, reaction } from 'mobx';
import type { Route } from '@/platform/nav';
import { BookChooser } from '@/ui/books/BookChooser';
import { PagedList } from '@/ui/PagedList';
import { pageSize, saveSetting } from '../api';
import { getSpokenList, type UnitItem } from './api';

/** A textbook by its ids and its label; 0 for what isn't known. */
export interface SpokenBook {
  id: number;
  name: string;
  studySection: number;
  grade: number;
}

export class UnitConversationListController {
  readonly list: PagedList<UnitItem>;
  @observableRef accessor book: SpokenBook;
  private readonly chooser = new BookChooser('tutor');

  constructor(route: Route) {
    this.book = route.args as SpokenBook;
    this.list = new PagedList(
      {
        fetch: (page, signal) => getSpokenList(this.book.id, page, signal),
        pageSize,
        keyOf: ({ id }) => id,
      },
      route.signal,
    );
    // The book whose units are shown is the one that the tutor's home offers from now on.
    reaction(
      () => this.list.items?.[0]?.bookId,
      (bookId) => {
        if (bookId) void saveSetting('stu_chat_book', bookId);
      },
      { signal: route.signal },
    );
    // A talk may have begun meanwhile.
    route.onUncover(() => void this.list.renew());
    void this.list.refresh();
  }

  async changeTeachMaterial(): Promise<void> {
    const choice = await this.chooser.choose(this.book);
    if (!choice) return;
    const { book, grade, section } = choice;
    this.book = {
      id: book.id,
      name: (book.categoryName ?? '') + book.name,
      studySection: section.id,
      grade: grade?.id ?? 0,
    };
    this.list.items = undefined;
    void this.list.refresh();
  }
}
