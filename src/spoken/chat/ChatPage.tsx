/*
 * Puts the conversation together once its chat has loaded, and chooses what stands at its foot.
 * When isOver is set, that is the result with the ways on; until then showRecordBar decides
 * between recording and continuing.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { ChatAnswerTipPage } from './ChatAnswerTipPage';
import { ChatEndWidget } from './ChatEndWidget';
import { ChatListWidget } from './ChatListWidget';
import { ChatModeChangeWidget } from './ChatModeChangeWidget';
import { ChatPageController } from './ChatPageController';
import { ChatContinueWidget, ChatRecordWidget } from './ChatRecordWidget';
import { UnderstandingNotice } from './UnderstandingNotice';

/** A conversation with the coach. */
export default observer(function ChatPage() {
  const controller = useController(ChatPageController);
  // Read here, these belong to what this observer tracks, whoever calls the function given to
  // LoadView.
  const { load, title, isOver, showRecordBar, answerTipItem, speech } = controller;
  // The answer tips give way while speech is evaluated, but answerTipItem isn't cleared for that,
  // so they return afterwards if it is still set.
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title={title} background="#fff" />}>
      <LoadView load={load}>
        {(chat) => (
          <>
            <ChatModeChangeWidget />
            {!isOver && <UnderstandingNotice />}
            <ChatListWidget chat={chat} />
            {isOver && <ChatEndWidget />}
            {!isOver && (showRecordBar ? <ChatRecordWidget /> : <ChatContinueWidget />)}
            {answerTipItem && !speech.isEvaluating && <ChatAnswerTipPage message={answerTipItem} />}
          </>
        )}
      </LoadView>
    </Page>
  );
});
