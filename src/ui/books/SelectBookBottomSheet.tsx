/*
 * Lays out the sheet for choosing a textbook and passes the taps to a `SelectBookController`,
 * which holds the state. Another section or grade changes the controller's observables and
 * restarts its load, and the observers here redraw from that. The sheet itself decides nothing
 * about which books belong to a grade.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { BottomSheet } from '../BottomSheet';
import { Picture } from '../Picture';
import { BookWidget } from './BookWidget';
import { GradeWidget } from './GradeWidget';
import { SectionWidget } from './SectionWidget';
import css from './SelectBookBottomSheet.module.css';
import { SelectBookController } from './SelectBookController';

/** Section, grade, book: the sheet closes with the book that the student taps. */
export const SelectBookBottomSheet = observer(() => {
  const sheet = useController(SelectBookController);
  // In a section without grades `grade` is undefined, and the grade row has no buttons.
  const { sections, section, grade } = sheet;
  return (
    <BottomSheet title="选择教材" height={526}>
      <SectionWidget
        sections={sections}
        selectedId={section.id}
        onSelect={(each) => sheet.showSection(each)}
      />
      <GradeWidget
        grades={section.gradeList}
        selectedId={grade?.id}
        onSelect={(each) => sheet.showGrade(each)}
      />
      <Books sheet={sheet} />
    </BottomSheet>
  );
});

/**
 * An observer of its own: it reads the load's state, so a change there needn't redraw the rows
 * above it.
 */
const Books = observer(({ sheet }: { sheet: SelectBookController }) => {
  const { books, current } = sheet;
  const { state } = books;
  if (state.kind === 'loading') {
    return (
      <output className={css.note}>
        <Picture name="oral/select_book_loading" className={css.turning} />
        加载中
      </output>
    );
  }
  if (state.kind === 'failed') {
    return (
      <button type="button" className={css.note} onClick={() => void books.start()}>
        <Picture name="oral/select_book_error" />
        {state.msg || '加载失败'}
        <span className={css.again}>点击重试</span>
      </button>
    );
  }
  if (!state.data.length) {
    return (
      <p className={css.note}>
        <Picture name="oral/select_book_no_data" />
        暂无可用教材～
      </p>
    );
  }
  // A plain list of books arrives as a single category with id 0, so it gives one widget.
  return state.data.map(({ categoryId, books }) => (
    <BookWidget
      key={categoryId}
      books={books}
      selectedId={current.id}
      onSelect={(book) => sheet.choose(book)}
    />
  ));
});
