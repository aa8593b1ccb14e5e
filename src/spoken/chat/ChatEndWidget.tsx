/*
 * Shows how a finished conversation went, with a way to the history and one to a new chat. A
 * helpline number in any message adds the call button and turns the button for a new chat from
 * 'main' to 'outline', so it no longer stands out. The card with the figures depends on something
 * else: whether the newest message is serious.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { ChatFigures } from '../history/ChatUnitWidget';
import css from './ChatEndWidget.module.css';
import { ChatPageController } from './ChatPageController';
import { HelplineButton } from './HelplineButton';
import { praisedWord } from './messages';

/** Stands where the student spoke once the coach has said goodbye: how it went, and the ways on. */
export const ChatEndWidget = observer(() => {
  const controller = useController(ChatPageController);
  const { messages, result } = controller;
  const word = praisedWord(messages);
  // Messages run from the newest to the oldest, so when several carry a number the latest one
  // counts.
  const helpline = messages.find((message) => message.helpline)?.helpline;
  // With no messages at all isSerious is undefined, and the card is shown.
  return (
    <footer className={css.end}>
      {helpline && <HelplineButton number={helpline} />}
      {/* After bad news nobody wants to hear of points. */}
      {!messages[0]?.isSerious && (
        <div className={css.card}>
          <p className={css.head}>
            <b>本次对话完成啦</b>
            {word && (
              <span>
                好词 <q>{word}</q>
              </span>
            )}
          </p>
          <ChatFigures chat={result.data} />
        </div>
      )}
      <div className={css.ways}>
        <Button look="outline" onClick={() => controller.openHistory()}>
          前往历史
        </Button>
        <Button
          look={helpline ? 'outline' : 'main'}
          onClick={() => void controller.createNewChat()}
        >
          再来一次
        </Button>
      </div>
    </footer>
  );
});
