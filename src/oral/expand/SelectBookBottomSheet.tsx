import { useState } from 'react';
import { useRoute } from '@/platform/nav';
import { BottomSheet } from '@/ui/BottomSheet';
import { BookWidget } from '@/ui/books/BookWidget';
import { GradeWidget } from '@/ui/books/GradeWidget';
import type { Book, Grade, GradeBook } from '../api';

interface SelectBookArguments {
  /** At least one. */
  grades: readonly GradeBook[];
  /** What the student has now. */
  book?: Book;
  grade?: Grade;
}

export interface BookChoice {
  book: Book;
  grade: Grade;
}

/** The books of a category, grade by grade. The sheet closes with the one that the student taps. */
export function SelectBookBottomSheet() {
  const route = useRoute<BookChoice>();
  const { grades, book: current, grade } = route.args as SelectBookArguments;
  const [selectedId, select] = useState(grade?.id);
  const shown = grades.find(({ id }) => id === selectedId) ?? grades[0];
  return (
    <BottomSheet title="切换书本" height={526}>
      <GradeWidget grades={grades} selectedId={selectedId} onSelect={({ id }) => select(id)} />
      {shown && (
        <BookWidget
          books={shown.books}
          selectedId={current?.id ?? 0}
          onSelect={(book) => route.close({ book, grade: { id: shown.id, name: shown.name } })}
        />
      )}
    </BottomSheet>
  );
}
