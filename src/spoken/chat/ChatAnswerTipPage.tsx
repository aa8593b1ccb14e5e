/*
 * Lays the suggested answers to one message over the conversation, inside the page's route rather
 * than on a new one. The taps on a hint go to the controller's abilities, and the state they keep
 * for that hint and field comes back to the icons through the observer.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { coverLastTap, useController, useRoute } from '@/platform/nav';
import css from './ChatAnswerTipPage.module.css';
import { ChatCellTip, ReadAloudTip, Tip, TipIcon } from './ChatCellTip';
import { ChatPageController } from './ChatPageController';
import { ChatSheet } from './ChatSheet';
import type { Message } from './messages';

/** What the student could answer. The record bar below stays in reach, so it can be read off. */
export const ChatAnswerTipPage = observer(({ message }: { message: Message }) => {
  const controller = useController(ChatPageController);
  const { abilities } = controller;
  const route = useRoute();
  // The barrier, the sheet's own close and the back handler below end in the same call, so the
  // controller alone decides whether the sheet stands.
  const close = () => controller.dismissTipWidget();
  // A layout effect runs before the browser paints, so going back is already bound to the sheet
  // when it is first seen.
  useLayoutEffect(() => {
    coverLastTap();
    route.onBack(() => controller.dismissTipWidget());
    // Without this the route would keep a handler for a sheet that is gone.
    return () => route.onBack(undefined);
  }, [controller, route]);
  return (
    <div className={css.cover}>
      <button type="button" className={css.barrier} aria-label="关闭" onClick={close} />
      <ChatSheet title="应答提示" onClose={close}>
        {message.hints.map((hint) => (
          <article key={hint.place} className={css.hint}>
            <p className={css.text}>{hint.text}</p>
            <ChatCellTip>
              <ReadAloudTip
                state={abilities.stateOf(hint, 'audio_url')}
                onTap={() => void abilities.readAloudInPanel(hint)}
              />
              <Tip label="翻译" onTap={() => void abilities.translate(hint)}>
                <TipIcon
                  name="spoken/chat_translate"
                  state={abilities.stateOf(hint, 'translation')}
                />
              </Tip>
            </ChatCellTip>
            {hint.isTranslated && <p className={css.translation}>{hint.translation}</p>}
          </article>
        ))}
      </ChatSheet>
    </div>
  );
});
