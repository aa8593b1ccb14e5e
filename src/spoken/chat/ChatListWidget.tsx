import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { useController } from '@/platform/nav';
import { RefreshRing } from '@/ui/PullToRefresh';
import type { Chat } from '../api';
import { ChatCell } from './ChatCell';
import css from './ChatListWidget.module.css';
import { ChatPageController } from './ChatPageController';
import { ExpectedSentences } from './ExpectedSentences';

/** How far before the oldest message older ones are asked for. */
const reach = 400;

/**
 * The conversation, which stands on its newest message: older ones join above without moving what is
 * in view.
 */
export const ChatListWidget = observer(({ chat }: { chat: Chat }) => {
  const controller = useController(ChatPageController);
  const { messages, chatMode, abilities, conversation, isOver, showRecordBar } = controller;
  // Also while the student's answer is understood: they may have to say it once more.
  const [newest] = conversation.messages.items ?? [];
  const isMyTurn = showRecordBar && !isOver && newest?.messageSendState === 'normal';
  const view = useRef<HTMLDivElement>(null);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = reaction(
      () => {
        const [newest] = controller.messages;
        return `${newest?.id} ${newest?.messageSendState} ${controller.showRecordBar}`;
      },
      () => {
        clearTimeout(timer);
        // The message has to be there first, with its height.
        timer = setTimeout(() => view.current?.scrollTo({ top: 0, behavior: 'smooth' }), 300);
      },
    );
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [controller]);

  const moreWhenNear = () => {
    const { scrollTop, scrollHeight, clientHeight } = view.current as HTMLDivElement;
    // From the newest message on, the browser counts downwards from 0.
    const left = scrollHeight - clientHeight + scrollTop;
    const { state } = conversation.messages;
    if (left < reach && state === 'open') void conversation.messages.loadMore();
  };

  return (
    <div ref={view} className={css.view} onScroll={moreWhenNear}>
      <ol className={css.list}>
        <Oldest />
        {messages
          .map((message, at) => (
            <li key={message.id} className={css.entry} data-leaving={message.isLeaving}>
              <ChatCell
                message={message}
                user={message.chatFrom === 'myself' ? chat.studentInfo : chat.voice}
                mode={chatMode}
                abilities={abilities}
                onAnswerTip={
                  at === 0 && !isOver ? () => void controller.openAnswerTip(message) : undefined
                }
                onSendAgain={() => void controller.sendAgain(message)}
                onRevert={
                  conversation.canRevert && at < 2 ? () => void controller.revert() : undefined
                }
              />
            </li>
          ))
          .toReversed()}
      </ol>
      {isMyTurn && newest.hints.length > 0 && (
        <ExpectedSentences key={newest.id} message={newest} />
      )}
    </div>
  );
});

/** What stands above the oldest message. */
const Oldest = observer(() => {
  const { messages } = useController(ChatPageController).conversation;
  const { state, items = [], endText } = messages;
  if (state === 'loadingMore') {
    return (
      <li className={css.oldest}>
        <RefreshRing spinning />
      </li>
    );
  }
  if (state === 'failed') {
    return (
      <li>
        <button type="button" className={css.oldest} onClick={() => void messages.loadMore()}>
          加载失败，请重试
        </button>
      </li>
    );
  }
  // A short conversation has its beginning in view.
  return state === 'ended' && items.length > 20 ? <li className={css.oldest}>{endText}</li> : null;
});
