/*
 * Loads a conversation and its messages side by side and shows them as one list under a card with
 * the figures. The controller takes the id from the route's args and hands the route's signal to
 * all it creates. The list is drawn once the chat is there, because each cell takes its speaker,
 * student or coach, from it.
 */
import { observer } from 'mobx-react-lite';
import { Statistics } from '@/base/Statistics';
import { type Route, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import type { PagedList } from '@/ui/PagedList';
import { PagedListView } from '@/ui/PagedListView';
import { type Chat, chatLabels, requestChat } from '../api';
import { ChatAbilities } from '../chat/ChatAbilities';
import { ChatCell } from '../chat/ChatCell';
import { type Message, messageList } from '../chat/messages';
import css from './ChatHistoryDetailPage.module.css';
import { ChatUnitWidget } from './ChatUnitWidget';

class ChatHistoryDetailController {
  readonly load: Load<Chat>;
  readonly messages: PagedList<Message>;
  readonly abilities: ChatAbilities;

  constructor({ args, signal }: Route) {
    // The cast checks nothing: whoever opens this page must pass a numeric `chatId` in the args,
    // as the cells of the history do.
    const { chatId } = args as { chatId: number };
    this.abilities = new ChatAbilities(signal);
    // With 'asc' the first request starts after id 0, and each later one after the last message
    // already held.
    this.messages = messageList(chatId, 'asc', signal);
    // The messages are refreshed inside the callback, so loading again after a failure fetches
    // both. They aren't awaited, so the chat doesn't wait for them. `messages` must be set before
    // the load starts, since the callback uses it.
    this.load = new Load((loading) => {
      void this.messages.refresh();
      return requestChat(chatId, loading);
    }, signal);
    // The event needs the chat's type for its label, so it waits for the first load and is left
    // out when that brings no data.
    void this.load.start().then(() => {
      const { data } = this.load;
      if (data)
        Statistics.onEvent('stu_spoken_history_detail', { from: chatLabels[data.chatType] });
    });
  }
}

/** A conversation that is over, from its beginning. */
export const ChatHistoryDetailPage = observer(() => {
  const { load, messages, abilities } = useController(ChatHistoryDetailController);
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title="练习详情" background="#fff" />}>
      <LoadView load={load}>
        {(chat) => (
          <PagedListView
            list={messages}
            head={
              <div className={css.head}>
                <ChatUnitWidget chat={chat} />
              </div>
            }
            empty={null}
            className={css.messages}
          >
            {(message) => (
              <ChatCell
                key={message.id}
                message={message}
                user={message.chatFrom === 'myself' ? chat.studentInfo : chat.voice}
                mode="autoToWord"
                abilities={abilities}
              />
            )}
          </PagedListView>
        )}
      </LoadView>
    </Page>
  );
});
