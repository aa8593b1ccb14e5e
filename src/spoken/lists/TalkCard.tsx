/*
 * Draws a unit or a topic as a card and turns a tap into a call of `spokenTool.goToChat`, which
 * goes by the item's `chatId`. The badge of the last round is also exported by itself.
 */
import { type ChatType, spokenTool } from '@/base/spokenTool';
import { ImageNormal } from '@/ui/ImageNormal';
import type { TopicItem } from './api';
import css from './TalkCard.module.css';

interface Props {
  /** The unit or the topic. */
  about: TopicItem & { topic?: string };
  chatType: ChatType;
}

/** Something to talk about: a tap begins the conversation, or goes on with it. */
export const TalkCard = ({ about, chatType }: Props) => (
  <button
    type="button"
    className={css.card}
    onClick={() =>
      void spokenTool.goToChat({
        chatId: about.chatId,
        contentId: about.id,
        chatType,
        // Kept in the item itself, so the next tap passes the new id and doesn't begin another
        // conversation.
        onBegin: (chatId) => {
          about.chatId = chatId;
        },
      })
    }
  >
    <span className={css.picture}>
      <ImageNormal name={about.pic} fit="cover" />
      {about.lastRound && <LastRoundBadge />}
    </span>
    <span className={css.name}>{about.name}</span>
    {about.topic && <span className={css.topic}>{about.topic}</span>}
  </button>
);

export const LastRoundBadge = () => <span className={css.last}>上次练过</span>;
