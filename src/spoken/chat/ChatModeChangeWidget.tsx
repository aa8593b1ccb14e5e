/*
 * Shows the number of turns beside a button that opens the menu of modes. The menu changes nothing
 * itself: it closes its route with the mode that was tapped, showBelow hands that back to the
 * waiting change, and the controller takes it from there.
 */
import { observer } from 'mobx-react-lite';
import { useController, useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { PopupWindow } from '@/ui/PopupWindow';
import css from './ChatModeChangeWidget.module.css';
import { type ChatMode, ChatPageController, chatModes } from './ChatPageController';

/** How many turns there were; and the choice to read the sentences, or only to hear them. */
export const ChatModeChangeWidget = observer(() => {
  const controller = useController(ChatPageController);
  const { chatMode, round } = controller;
  // Takes the element and not the event, whose currentTarget is null again once the handler is
  // done.
  const change = async (anchor: Element) => {
    const menu = <ChatModePopView current={chatMode} />;
    const mode = await PopupWindow.showBelow<ChatMode>(menu, anchor);
    // A menu that ends without a mode leaves the current one as it is.
    if (mode) controller.changeChatMode(mode);
  };
  return (
    <div className={css.row}>
      {round > 0 && (
        <p>
          已聊<b>{round}</b>轮
        </p>
      )}
      <button
        type="button"
        className={css.switch}
        aria-haspopup="menu"
        onClick={({ currentTarget }) => void change(currentTarget)}
      >
        {chatModes[chatMode].label}
        <Picture name="spoken/arrows_down" />
      </button>
    </div>
  );
});

/**
 * The choices and their order come from the keys of chatModes, so a mode added there appears here
 * too.
 */
function ChatModePopView({ current }: { current: ChatMode }) {
  const route = useRoute<ChatMode>();
  return (
    <div className={css.menu} role="menu">
      {(Object.keys(chatModes) as ChatMode[]).map((mode) => (
        <button
          key={mode}
          type="button"
          role="menuitemradio"
          aria-checked={mode === current}
          onClick={() => route.close(mode)}
        >
          {chatModes[mode].label}
        </button>
      ))}
    </div>
  );
}
