/*
 * Draws a grid of book covers and reports the tapped one. It keeps no choice of its own: the
 * caller owns selectedId, and the mark moves when the caller passes a new one.
 */
import { ImageNormal } from '@/ui/ImageNormal';
import { Picture } from '@/ui/Picture';
import css from './BookWidget.module.css';
import type { Book } from './textbooks';

interface Props {
  /**
   * A book's category name is optional; when it is missing, React renders nothing for it and the
   * book's name stands alone.
   */
  books: readonly Book[];
  /** The student's book is marked. */
  selectedId: number;
  onSelect: (book: Book) => void;
}

/**
 * The pressed state and the drawn mark use the same id comparison, so they agree.
 */
export const BookWidget = ({ books, selectedId, onSelect }: Props) => (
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
