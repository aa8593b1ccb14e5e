/*
 * Shows the units of a book as cards, page by page, below a button that names the book and lets
 * the student choose another. The controller holds the book and the list; after a choice it
 * changes both, and the page, an observer, follows.
 */
import { observer } from 'mobx-react-lite';
import { nav, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Page } from '@/ui/Page';
import { PagedListView } from '@/ui/PagedListView';
import { Picture } from '@/ui/Picture';
import css from './lists.module.css';
import { TalkCard } from './TalkCard';
import { type SpokenBook, UnitConversationListController } from './UnitConversationListController';

/**
 * The book becomes the arguments of the route, where the controller finds its first one. An id of
 * 0 is allowed, and an empty name makes the button ask for a choice.
 */
export const openUnitConversations = (book: SpokenBook) =>
  nav.open(<UnitConversationListPage />, { args: book });

/** The units of a textbook, to talk about. */
const UnitConversationListPage = observer(() => {
  const controller = useController(UnitConversationListController);
  const { list, book } = controller;
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title="单元主题对话" background="#fff" />}>
      <button
        type="button"
        className={css.book}
        onClick={() => void controller.changeTeachMaterial()}
      >
        <span>{book.name || '选择教材'}</span>
        <Picture name="spoken/choose_book" />
      </button>
      <PagedListView
        list={list}
        empty={<DefaultPage text="这本教材还没有对话，换一本试试吧～" />}
        className={css.grid}
      >
        {(unit) => <TalkCard key={unit.id} about={unit} chatType="unit" />}
      </PagedListView>
    </Page>
  );
});
