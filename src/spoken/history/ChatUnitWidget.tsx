import { type ChatSummary, chatLabels, subjectOf } from '../api';
import css from './ChatUnitWidget.module.css';

interface Props {
  chat: ChatSummary;
  /** Stands at the end of the first line. */
  aside?: React.ReactNode;
}

/** What a conversation was about, and how it went. */
export const ChatUnitWidget = ({ chat, aside }: Props) => (
  <section className={css.card}>
    <p className={css.head}>
      <b>{chatLabels[chat.chatType]}</b>
      {aside}
    </p>
    {subjectOf(chat) && <p className={css.content}>{subjectOf(chat)}</p>}
    <ChatFigures chat={chat} />
  </section>
);

/** Nothing is known as long as there is no `chat`. */
export const ChatFigures = ({ chat }: { chat?: ChatSummary }) => (
  <dl className={css.figures}>
    <Figure value={chat?.avgScore} unit="/100" label="发音评分" />
    <Figure value={chat?.speakSpeed} unit="词/分钟" label="平均语速" />
    <Figure value={chat?.round} unit="轮" label="对话轮次" />
  </dl>
);

const Figure = ({
  value = '–',
  unit,
  label,
}: {
  value?: string | number;
  unit: string;
  label: string;
}) => (
  <div>
    <dt>{label}</dt>
    <dd>
      <b>{value}</b>
      {unit}
    </dd>
  </div>
);
