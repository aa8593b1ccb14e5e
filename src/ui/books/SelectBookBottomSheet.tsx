import { observer } from 'mobx-react-lite';
import { useController, useRoute } from '@/platform/nav';
import { Picture } from '../Picture';
import { BookWidget } from './BookWidget';
import { GradeWidget } from './GradeWidget';
import css from './SelectBookBottomSheet.module.css';
import { SelectBookController } from './SelectBookController';

/** Section, grade, book: the sheet closes with the book that the student taps. */
export const SelectBookBottomSheet = observer(() => {
  const route = useRoute();
  const sheet = useController(SelectBookController);
  const { sections, section, grade } = sheet;
  return (
    <section className={css.sheet} role="dialog" aria-modal aria-label="选择教材">
      <header className={css.bar}>
        <h2>选择教材</h2>
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          <Picture name="oral/select_book_close" />
        </button>
      </header>
      <div className={css.content}>
        {(sections.length === 2 || sections.length === 3) && (
          <div className={css.sections}>
            {sections.map((each) => (
              <button
                key={each.id}
                type="button"
                aria-pressed={each === section}
                onClick={() => sheet.showSection(each)}
              >
                {each.name}
              </button>
            ))}
          </div>
        )}
        <GradeWidget
          grades={section.gradeList}
          selected={grade}
          onSelect={(each) => sheet.showGrade(each)}
        />
        <Books sheet={sheet} />
      </div>
    </section>
  );
});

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
  return state.data.map(({ categoryId, books }) => (
    <BookWidget
      key={categoryId}
      books={books}
      selectedId={current.id}
      onSelect={(book) => sheet.choose(book)}
    />
  ));
});
