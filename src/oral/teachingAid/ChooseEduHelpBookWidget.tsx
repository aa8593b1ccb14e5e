/*
 * Lets the student narrow the books down by section and grade, then pick one. Sections and grades
 * go to the chooser, which loads the books again for the new place; a book goes to `edu`, which
 * makes it the current one and drops the chooser. With no sections to show, both selectors are
 * left out.
 */
import { observer } from 'mobx-react-lite';
import { useBack } from '@/platform/nav';
import { GradeWidget } from '@/ui/books/GradeWidget';
import { SectionWidget } from '@/ui/books/SectionWidget';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import css from './ChooseEduHelpBookWidget.module.css';
import { EduBook } from './EduBook';
import type { EduBookChooser } from './EduBookChooser';
import type { OralEduMainController } from './OralEduMainController';

interface Props {
  /**
   * Owns the chooser and the current book, so choosing and leaving go through it.
   */
  edu: OralEduMainController;
  chooser: EduBookChooser;
}

/** Section, grade, book: the page goes on with the book that the student taps. */
export const ChooseEduHelpBookWidget = observer(({ edu, chooser }: Props) => {
  // `section` is the one to show, which is the first in the list when the selected id isn't there.
  // `selectedGrade` is 0 while the books of all grades are shown.
  const { sectionGradeList, section, selectedGrade, bookList } = chooser;
  // Going back does the same as the arrow in the bar: it returns to the units if there is a
  // current book, and otherwise closes the page.
  useBack(() => edu.closeChooser());

  return (
    <Page bar={<DefaultAppBar title="选择教辅" onBack={() => edu.closeChooser()} />}>
      <div className={css.content}>
        {section && (
          <>
            <SectionWidget
              sections={sectionGradeList}
              selectedId={section.id}
              onSelect={(each) => chooser.showSection(each)}
            />
            <GradeWidget
              grades={section.gradeList}
              selectedId={selectedGrade}
              onSelect={(each) => chooser.showGrade(each)}
            />
          </>
        )}
        <LoadView load={bookList}>
          {(books) =>
            books.length ? (
              <ul className={`columns ${css.books}`}>
                {books.map((book) => (
                  <li key={book.id}>
                    <button
                      type="button"
                      aria-pressed={book.id === edu.currentBook?.id}
                      onClick={() => edu.choose(book)}
                    >
                      <EduBook book={book} />
                    </button>
                  </li>
                ))}
              </ul>
            ) : (
              <DefaultPage image="oral/select_book_no_data" text="暂无教材" />
            )
          }
        </LoadView>
      </div>
    </Page>
  );
});
