/*
 * Turns books into buttons and hands the whole tapped book to `onSelect`. It keeps no state: the
 * caller's `selectedId` decides which button is pressed and carries the frame and the mark. A tap
 * on the selected book is reported too, so the caller has to handle it.
 */
import { ImageNormal } from '../ImageNormal';
import { Picture } from '../Picture';
import css from './BookWidget.module.css';

interface NamedBook {
  id: number;
  name: string;
  /** The address of the cover. */
  bookFace: string;
  /**
   * Stands directly before the name, with no space between; without it the name stands alone.
   */
  categoryName?: string;
}

interface Props<Book> {
  books: readonly Book[];
  /** The student's book is marked. */
  selectedId: number;
  onSelect: (book: Book) => void;
}

export const BookWidget = <Book extends NamedBook>({
  books,
  selectedId,
  onSelect,
}: Props<Book>) => (
  <div className={css.books}>
    {books.map((book) => (
      <button
        key={book.id}
        type="button"
        aria-pressed={book.id === selectedId}
        onClick={() => onSelect(book)}
      >
        <span className={css.cover}>
          <ImageNormal name={book.bookFace} fit="contain" className={css.face} />
          {book.id === selectedId && (
            <>
              <Picture name="oral/select_book_back" className={css.frame} />
              <span className={css.mark}>
                <Picture name="oral/book_selected" />
              </span>
            </>
          )}
        </span>
        <span className={css.name}>
          {book.categoryName}
          {book.name}
        </span>
      </button>
    ))}
  </div>
);
