/*
 * Shows the scores of one sentence, its words with their marks, and better ways to say it, in a
 * sheet that closes through its route. The scores come straight from the analysis, while the words
 * and the suggestion are observers that follow the message and the voices. Sounds are started
 * through the panel variants of the abilities' methods, not the ones that the conversation uses.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ReadMarkParagraph } from '@/answering/widgets/ReadMarkParagraph';
import { useRoute } from '@/platform/nav';
import type { EvaluateResult } from '@/speech';
import { ProgressBar } from '@/ui/ProgressBar';
import { adviceOn, speakingRate } from './advice';
import type { ChatAbilities } from './ChatAbilities';
import {
  ChatCellTip,
  HeardSentence,
  ReadAloudTip,
  SoundIcon,
  Tip,
  WaitingPoints,
} from './ChatCellTip';
import css from './ChatEvaluateSuggestPage.module.css';
import { ChatSheet } from './ChatSheet';
import type { Message } from './messages';

interface Props {
  message: Message;
  abilities: ChatAbilities;
}

/** How a sentence of the student was said, and how it could be better. */
export const ChatEvaluateSuggestPage = (props: Props) => {
  const route = useRoute();
  // This component isn't an observer, so the scores are those of the moment it renders. What
  // changes while the sheet is open has to be read in Words or Suggestion.
  const { analysis } = props.message;
  return (
    <div className={css.place}>
      <ChatSheet title="评分建议" onClose={() => route.close()}>
        <Scores analysis={analysis} />
        <Words {...props} />
        <h3 className={css.title}>句子优化及润色建议</h3>
        <Suggestion {...props} />
      </ChatSheet>
    </div>
  );
};

function Scores({ analysis }: { analysis?: EvaluateResult }) {
  // A missing analysis counts as 0 throughout. The defaults replace undefined only; a null would
  // pass through.
  const { score = 0, fluency = 0, pronunciation = 0 } = analysis ?? {};
  // The gauge and the advice share this one rate, so they can't contradict each other. The advice
  // lines serve as keys below, so adviceOn must not return the same line twice.
  const rate = speakingRate(analysis);
  return (
    <div className={css.card}>
      <p className={css.score}>
        发音评分：<b>{Math.trunc(score)}</b>
      </p>
      <div className={css.measures}>
        <div className={css.bars}>
          <Measure label="流利度" value={fluency} />
          <Measure label="准确度" value={pronunciation} />
        </div>
        <SpeedGauge rate={rate} />
      </div>
      <ul className={css.advice}>
        {adviceOn(rate, fluency, pronunciation).map((line) => (
          <li key={line}>{line}</li>
        ))}
      </ul>
    </div>
  );
}

function Measure({ label, value }: { label: string; value: number }) {
  // A negative value is shown as 0, in the text as well as in the bar: -1 gives 0. There is no
  // upper limit here.
  const shown = Math.max(0, value);
  return (
    <p>
      {label}：{shown}
      <ProgressBar done={shown} total={100} />
    </p>
  );
}

/** The fastest that the gauge can show. */
const fastest = 250;

/**
 * Two equal half circles lie on each other, and the second is dashed to the length of the rate.
 * With pathLength 1 the dash is a share of the arc: 125 of 250 gives 0.5, half the arc, and 300 is
 * held at 1. The gap of 1 keeps a second dash from showing. Only the arc is limited; the number
 * under it still says 300.
 */
const SpeedGauge = ({ rate }: { rate: number }) => (
  <figure className={css.gauge}>
    <svg viewBox="0 0 120 65" aria-hidden>
      <path d="M10 60a50 50 0 0 1 100 0" pathLength="1" />
      <path
        d="M10 60a50 50 0 0 1 100 0"
        pathLength="1"
        strokeDasharray={`${Math.min(rate / fastest, 1)} 1`}
      />
    </svg>
    <span>
      <b>{rate}</b>词/分
    </span>
    <figcaption>语速</figcaption>
  </figure>
);

/**
 * The two tips watch different keys, 'audio_url' and 'record_url', so each icon moves for its own
 * sound. Without an analysis the paragraph gets an empty list of words and still has the text.
 */
const Words = observer(({ message, abilities }: Props) => (
  <div className={css.card}>
    <p className={css.legend}>
      <span className={css.low}>待提高</span>
      <span className={css.middle}>小瑕疵</span>
      <span>很完美</span>
    </p>
    <ReadMarkParagraph words={message.analysis?.words ?? []} text={message.text} />
    <ChatCellTip>
      <ReadAloudTip
        state={abilities.stateOf(message, 'audio_url')}
        onTap={() => void abilities.readAloudInPanel(message)}
      />
      <Tip label="我的录音" onTap={() => void abilities.playRecordingInPanel(message)}>
        <SoundIcon type="rightSignal" state={abilities.stateOf(message, 'record_url')} />
      </Tip>
    </ChatCellTip>
  </div>
));

/**
 * Fills in for an empty list of sentences and for an empty explanation, each on its own.
 */
const praise = '该句口语表达很棒，无需优化~';

const Suggestion = observer(({ message, abilities }: Props) => {
  const { suggest, isImproving } = message;
  // Comes before suggest is looked at, so an earlier suggestion isn't shown while a new one is on
  // its way.
  if (isImproving) {
    return (
      <div className={`${css.card} ${css.waiting}`}>
        <WaitingPoints />
      </div>
    );
  }
  // The praise needs a suggest that has arrived: without one, both headings stand with nothing
  // under them. Each sentence is a button with its own 'audio_url' state, and its place has to be
  // unique in the list.
  return (
    <div className={css.card}>
      <Better title="优化后的句子：">
        {suggest?.sentences.map((sentence) => (
          <button
            key={sentence.place}
            type="button"
            className={css.sentence}
            onClick={() => void abilities.readAloudInPanel(sentence)}
          >
            <HeardSentence text={sentence.text} state={abilities.stateOf(sentence, 'audio_url')} />
          </button>
        ))}
        {suggest && !suggest.sentences.length && <p>{praise}</p>}
      </Better>
      <Better title="润色建议：">{suggest && <p>{suggest.explain || praise}</p>}</Better>
    </div>
  );
});

const Better = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={css.better}>
    <h4>{title}</h4>
    {children}
  </section>
);
