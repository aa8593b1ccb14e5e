import { observer } from 'mobx-react-lite';
import { useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { PopupWindow } from '@/ui/PopupWindow';
import css from './ChatModeChangeWidget.module.css';
import { type ChatMode, type ChatPageController, chatModes } from './ChatPageController';

/** How many turns there were; and the choice to read the sentences, or only to hear them. */
export const ChatModeChangeWidget = observer(({ chat }: { chat: ChatPageController }) => {
  const change = async (anchor: Element) => {
    const menu = <ChatModePopView current={chat.chatMode} />;
    const mode = await PopupWindow.showAtRelativeLocation<ChatMode>(menu, anchor);
    if (mode) chat.changeChatMode(mode);
  };
  return (
    <div className={css.row}>
      {chat.round > 0 && (
        <p>
          已聊<b>{chat.round}</b>轮
        </p>
      )}
      <button
        type="button"
        className={css.switch}
        aria-haspopup="menu"
        onClick={({ currentTarget }) => void change(currentTarget)}
      >
        {chatModes[chat.chatMode].label}
        <Picture name="spoken/arrows_down" />
      </button>
    </div>
  );
});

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
