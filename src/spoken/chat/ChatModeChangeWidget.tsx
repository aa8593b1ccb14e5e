import { observer } from 'mobx-react-lite';
import { useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { PopupWindow } from '@/ui/PopupWindow';
import css from './ChatModeChangeWidget.module.css';
import { type ChatMode, type ChatPageController, chatModes } from './ChatPageController';

/** Shows the sentences, or only lets them be heard. */
export const ChatModeChangeWidget = observer(({ chat }: { chat: ChatPageController }) => {
  const change = async (anchor: Element) => {
    const menu = <ChatModePopView current={chat.chatMode} />;
    const mode = await PopupWindow.showAtRelativeLocation<ChatMode>(menu, anchor);
    if (mode) chat.changeChatMode(mode);
  };
  return (
    <button
      type="button"
      className={css.switch}
      aria-haspopup="menu"
      onClick={({ currentTarget }) => void change(currentTarget)}
    >
      {chatModes[chat.chatMode].label}
      <Picture name="spoken/arrows_down" />
    </button>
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
