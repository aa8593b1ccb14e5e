/*
 * Lays out the home tab from data that its parent has loaded: totals, a free conversation, and a
 * row each for units and topics, left out when empty. Nothing is fetched here. Opening another
 * page and coming back makes the parent's controller refresh, which brings new props. The
 * download's progress is read in `Invitation` alone, an observer of its own, so a new number
 * redraws that line and not the whole card.
 */
import { observer } from 'mobx-react-lite';
import { spokenTool } from '@/base/spokenTool';
import { nav } from '@/platform/nav';
import { dictator } from '@/speech/dictation/Dictator';
import { modelSize } from '@/speech/dictation/modelFiles';
import { HeaderHistory } from '@/ui/HeaderHistory';
import { ImageNormal } from '@/ui/ImageNormal';
import { Picture } from '@/ui/Picture';
import { TabTitle } from '@/ui/TabTitle';
import { openChatHistory } from '../history/ChatHistoryPage';
import { LastRoundBadge, TalkCard } from '../lists/TalkCard';
import { TalkRow } from '../lists/TalkRow';
import { openTopicConversations } from '../lists/TopicConversationListPage';
import { openUnitConversations } from '../lists/UnitConversationListPage';
import type { SpokenStats, Topics, Units } from './api';
import { ChooseVoicePage } from './ChooseVoicePage';
import css from './SpokenHomePage.module.css';
import { minutesText, turnsText } from './totals';

/**
 * All three arrive together: the parent draws this page only when units and topics have both been
 * loaded.
 */
interface Props {
  stats: SpokenStats;
  units: Units;
  topics: Topics;
}

/** What the student has talked so far, and what there is to talk about. */
export const SpokenHomePage = ({ stats, units, topics }: Props) => (
  <div className={css.page}>
    <header className={css.header}>
      <TabTitle>AI口语家教</TabTitle>
      <HeaderHistory
        text="对话历史"
        icon="spoken/spoken_home_history"
        onTap={() => openChatHistory()}
      />
    </header>
    <TrainingCard stats={stats} />
    {units.unitList.length > 0 && <UnitConversationWidget units={units} />}
    {topics.topicList.length > 0 && <TopicConversationWidget topics={topics} />}
  </div>
);

const TrainingCard = ({ stats }: Pick<Props, 'stats'>) => {
  const { currentCoach, freedomChat } = stats;

  // `page` is read when the choice is confirmed, long after `nav.open` has returned it. Closing it
  // uncovers the tab, whose controller then loads again, so the new coach appears without any
  // further call here. The id is above 0 at this point, because without a coach there are no talks
  // and this page isn't shown; the chooser therefore offers a way back.
  const changeCoach = () => {
    const page = nav.open(
      <ChooseVoicePage coachId={currentCoach.id} onConfirm={() => page.close()} />,
    );
  };
  const talk = () =>
    spokenTool.goToChat({
      chatId: freedomChat.chatId,
      contentId: 0,
      chatType: 'freedom',
      // Keeps the id of the conversation that has begun in the loaded stats, so that another tap
      // passes it on even if no refresh has replaced them yet.
      onBegin: (chatId) => {
        freedomChat.chatId = chatId;
      },
    });

  return (
    <section className={css.training}>
      <Picture name="spoken/card_background" className={css.drawing} />
      <button type="button" className={`low ${css.coach}`} onClick={changeCoach}>
        <ImageNormal name={currentCoach.avatar || 'spoken/touxiang'} width={28} height={28} />
        更换教练
        <Picture name="spoken/choose_voice" />
      </button>
      <dl className={css.totals}>
        <Total value={String(stats.turnsToday)} label="今日对话轮次" />
        <Total value={turnsText(stats.turnsInAll)} label="累计对话轮次" />
        <Total value={minutesText(stats.chatTime)} label="累计对话时长" />
      </dl>
      <button type="button" className={css.free} onClick={() => void talk()}>
        <span>
          <b>自由对话</b>
          {freedomChat.lastRound && <LastRoundBadge />}
          <small>
            <Invitation />
          </small>
        </span>
        <span className={css.begin}>开始对话</span>
      </button>
    </section>
  );
};

/** As long as the coach learns to understand the student, it says so. */
const Invitation = observer(() => {
  // The order matters for the types: 'metered' is named first, then every other word, be it ready,
  // too large or failed, gets the everyday line. What remains is a number, the share done: 0.25
  // shows a quarter of `modelSize`. Cutting instead of rounding keeps the full size from showing
  // before all of it is there.
  const { state } = dictator;
  if (state === 'metered') return `首次需下载语音识别 ${modelSize} MB`;
  if (typeof state !== 'number') return '每天10分钟，进阶口语达人～';
  return `正在准备语音识别 ${Math.trunc(state * modelSize)}/${modelSize} MB`;
});

const Total = ({ value, label }: { value: string; label: string }) => (
  <div>
    <dt>{label}</dt>
    <dd>{value}</dd>
  </div>
);

/**
 * The whole book is handed on to the full list, whereas the topics below pass just an id.
 */
const UnitConversationWidget = ({ units: { currentBook, unitList } }: Pick<Props, 'units'>) => (
  <TalkRow
    title="单元主题对话"
    from={currentBook.name}
    onLookAll={() => openUnitConversations(currentBook)}
  >
    {unitList.map((unit) => (
      <TalkCard key={unit.id} about={unit} chatType="unit" />
    ))}
  </TalkRow>
);

const TopicConversationWidget = ({ topics }: Pick<Props, 'topics'>) => {
  // `currentTopic` gives the row its name and decides which topic the full list opens with; the
  // cards come from `topicList`.
  const { currentTopic, topicList } = topics;
  return (
    <TalkRow
      title="课标话题对话"
      from={currentTopic.tagName}
      onLookAll={() => openTopicConversations(currentTopic.id)}
    >
      {topicList.map((topic) => (
        <TalkCard key={topic.id} about={topic} chatType="topic" />
      ))}
    </TalkRow>
  );
};
