/*
 * Keeps the section and grade picked in the sheet and loads the books for them. It starts from the
 * student's own section and grade where they exist; a change of either restarts the load, and a
 * chosen book closes the route with all three.
 */
import { observableRef } from 'mobx';
import type { Catalogue, Grade, SectionGrade } from '@/base/grades';
import type { Route } from '@/platform/nav';
import { Load } from '../Load';
import { type Book, type CategoryBook, getBookList } from './textbooks';

export interface SelectBookArguments {
  catalogue: Catalogue;
  /** At least one. */
  sections: readonly SectionGrade[];
  /** The book that the student has now, by its ids; 0 for what isn't known. */
  current: { id: number; studySection: number; grade: number };
}

export interface BookChoice {
  book: Book;
  grade: Grade | undefined;
  section: SectionGrade;
}

export class SelectBookController {
  readonly sections: readonly SectionGrade[];
  readonly current: SelectBookArguments['current'];
  readonly books: Load<CategoryBook[]>;
  @observableRef accessor section: SectionGrade;
  /** Nothing in a section without grades. */
  @observableRef accessor grade: Grade | undefined;

  constructor(private readonly route: Route) {
    const { catalogue, sections, current } = route.args as SelectBookArguments;
    this.sections = sections;
    this.current = current;
    // When no section has the student's id, the first one is shown; the cast relies on `sections`
    // not being empty.
    this.section = (sections.find(({ id }) => id === current.studySection) ??
      sections[0]) as SectionGrade;
    this.grade = this.gradeIn(this.section);
    // The request reads section and grade when it runs, so both must be set before each start.
    // Without a grade it asks for 0.
    this.books = new Load(
      (signal) => getBookList(catalogue, this.section.id, this.grade?.id ?? 0, signal),
      route.signal,
    );
    void this.books.start();
  }

  showSection(section: SectionGrade): void {
    this.section = section;
    // The old grade belongs to the old section. If the student's grade id is 7, a section with ids
    // 7 to 9 opens at 7, one with ids 1 to 6 at 1.
    this.grade = this.gradeIn(section);
    void this.books.start();
  }

  showGrade(grade: Grade): void {
    this.grade = grade;
    void this.books.start();
  }

  choose(book: Book): void {
    // A tap on the book that the student already has leaves the sheet open.
    if (book.id === this.current.id) return;
    const choice: BookChoice = { book, grade: this.grade, section: this.section };
    this.route.close(choice);
  }

  /** The grade of the student's book if the section has it, else the first one. */
  private gradeIn({ gradeList }: SectionGrade): Grade | undefined {
    return gradeList.find(({ id }) => id === this.current.grade) ?? gradeList[0];
  }
}
