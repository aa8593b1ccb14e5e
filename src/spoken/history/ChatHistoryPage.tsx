/*
 * Lists past conversations under a heading for each day and opens one in detail when it is tapped.
 * `openChatHistory` is the way in from outside, since the page itself isn't exported. The
 * controller fetches page by page and renews the list whenever the page is uncovered, while the
 * headings are worked out anew at each drawing from the finish times and the present date.
 */
import { observer } from 'mobx-react-lite';
import { nav, type Route, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { PagedListView } from '@/ui/PagedListView';
import { Picture } from '@/ui/Picture';
import { type ChatHistoryItem, requestChatHistoryList } from '../api';
import { ChatHistoryDetailPage } from './ChatHistoryDetailPage';
import css from './ChatHistoryPage.module.css';
import { ChatUnitWidget } from './ChatUnitWidget';
import { dayText, durationText } from './times';

/** Opens the history, in the place of a page if one is given. */
export function openChatHistory(replaced?: Route): void {
  if (replaced) nav.replaceView(replaced, <ChatHistoryPage />);
  else nav.open(<ChatHistoryPage />);
}

class ChatHistoryController {
  readonly historyList: PagedList<ChatHistoryItem>;

  constructor(route: Route) {
    // Items are told apart by their conversation's id, which is also the key of each article
    // below.
    this.historyList = new PagedList(
      { fetch: (page, loading) => requestChatHistoryList(page, loading), keyOf: ({ id }) => id },
      route.signal,
    );
    // For whoever comes back the next day, what was today is yesterday.
    route.onUncover(() => void this.historyList.renew());
    void this.historyList.refresh();
  }
}

/** The conversations that are over, day by day. */
const ChatHistoryPage = observer(() => {
  const { historyList } = useController(ChatHistoryController);
  // Gives undefined for a place outside the list. So the first item, compared with place -1,
  // always gets a heading. For finish times of today, today and yesterday, headings stand at
  // places 0 and 2. This relies on the items coming in the order of their finish times: a day
  // whose items weren't adjacent would get its heading twice.
  const dayOf = (at: number) => {
    const item = historyList.items?.[at];
    return item && dayText(item.finishTime);
  };
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title="对话历史" background="#fff" />}>
      <PagedListView
        list={historyList}
        empty={
          <DefaultPage image="common/common_no_history_page_logo" text="暂无历史～">
            和教练聊过的，都会记在这里
          </DefaultPage>
        }
        className={css.list}
      >
        {(item, at) => (
          <article key={item.id}>
            {dayOf(at) !== dayOf(at - 1) && <h2 className={css.day}>{dayOf(at)}</h2>}
            <ChatHistoryCell item={item} />
          </article>
        )}
      </PagedListView>
    </Page>
  );
});

/**
 * The whole card is the button, and the id travels in the route's args, where the controller of
 * the detail page reads it. A part of the duration that is zero is left out: 120 seconds show as
 * "2min".
 */
const ChatHistoryCell = ({ item }: { item: ChatHistoryItem }) => (
  <button
    type="button"
    className={css.cell}
    onClick={() => nav.open(<ChatHistoryDetailPage />, { args: { chatId: item.id } })}
  >
    <ChatUnitWidget
      chat={item}
      aside={
        <>
          对话时长：{durationText(item.duration)}
          <Picture name="special/special_item_arrow" />
        </>
      }
    />
  </button>
);
