import { observer } from 'mobx-react-lite';
import { Picture } from '@/ui/Picture';
import css from './ChatAnswerTipPage.module.css';
import { ChatCellTip, ReadAloudTip, Tip, TipIcon } from './ChatCellTip';
import type { ChatPageController } from './ChatPageController';
import type { ChatInfoItem } from './messages';

interface Props {
  message: ChatInfoItem;
  chat: ChatPageController;
}

/** What the student could answer. The record bar below stays in reach, so it can be read off. */
export const ChatAnswerTipPage = observer(({ message, chat }: Props) => {
  const { abilities } = chat;
  const close = () => chat.dismissTipWidget();
  return (
    <div className={css.cover}>
      <button type="button" className={css.barrier} aria-label="关闭" onClick={close} />
      <section className={css.sheet} role="dialog" aria-label="应答提示">
        <header className={css.bar}>
          <h2>应答提示</h2>
          <button type="button" aria-label="关闭" onClick={close}>
            <Picture name="oral/select_book_close" />
          </button>
        </header>
        <ul className={css.hints}>
          {message.hints.map((hint) => (
            <li key={hint.place}>
              <p className={css.text}>{hint.text}</p>
              <ChatCellTip>
                <ReadAloudTip
                  state={abilities.stateOf(hint, 'audio_url')}
                  onTap={() => void abilities.aside.readAloud(hint)}
                />
                <Tip label="翻译" onTap={() => void abilities.translate(hint)}>
                  <TipIcon
                    name="spoken/chat_translate"
                    state={abilities.stateOf(hint, 'translation')}
                  />
                </Tip>
              </ChatCellTip>
              {hint.isTranslated && <p className={css.translation}>{hint.translation}</p>}
            </li>
          ))}
        </ul>
      </section>
    </div>
  );
});
