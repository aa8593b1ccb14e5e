/*
 * Draws one message as a row of the conversation, with one layout for 'myself' and another for
 * everyone else. In both, messageSendState decides what is seen: a waiting line on 'loading', a
 * retry button on 'failed', and the content with its tips on 'normal'. In the mode 'autoToWord'
 * the content is the text, which plays the sound when tapped; otherwise it is a bubble sized by
 * the length of the sound. Taps go to abilities, and the rows read stateOf from the same object to
 * animate or light up their icons.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ImageNormal } from '@/ui/ImageNormal';
import { levelOf } from '@/ui/levelOf';
import { Picture } from '@/ui/Picture';
import type { Speaker } from '../api';
import type { ChatAbilities } from './ChatAbilities';
import css from './ChatCell.module.css';
import {
  ChatCellTip,
  HeardSentence,
  ReadAloudTip,
  SoundIcon,
  Tip,
  TipIcon,
  WaitingPoints,
} from './ChatCellTip';
import type { ChatMode } from './ChatPageController';
import { HelplineButton } from './HelplineButton';
import type { Message } from './messages';

/**
 * Both kinds of row take the same props. Leaving out onAnswerTip or onRevert takes the button
 * away, which is how the list limits them to certain messages.
 */
interface Props {
  message: Message;
  user: Speaker;
  mode: ChatMode;
  abilities: ChatAbilities;
  /** Helps with an answer to the message. */
  onAnswerTip?: () => void;
  /**
   * Run by the retry button, which shows on every failed message, even when this is left out; a
   * tap then does nothing.
   */
  onSendAgain?: () => void;
  /** Takes the message back. */
  onRevert?: () => void;
}

/** A message of the conversation, with everything that the student can do with it. */
export const ChatCell = (props: Props) =>
  props.message.chatFrom === 'myself' ? (
    <ChatCellFromMyself {...props} />
  ) : (
    <ChatCellFromOther {...props} />
  );

const ChatCellFromOther = observer((props: Props) => {
  const { message, user, mode, abilities, onAnswerTip, onSendAgain } = props;
  // Observable fields have to be read during the render, as here, for the observer to draw the row
  // again when they change.
  const { messageSendState, text, audioDuration, translation, isTranslated, helpline } = message;
  // The key 'audio_url' stands for the voice that reads the message; the student's own recording
  // has the separate key 'record_url'.
  const voice = abilities.stateOf(message, 'audio_url');
  // Built once for both modes: it goes inside the bubble under the text, or into a pill under the
  // audio bubble. The list gives onAnswerTip only for the newest message of a conversation that
  // isn't over, so older messages have just the translation.
  const tips = (
    <ChatCellTip>
      {onAnswerTip && (
        <Tip label="应答提示" onTap={onAnswerTip}>
          <TipIcon name="spoken/chat_answer_tip" state={abilities.stateOf(message, 'hints')} />
          应答提示
        </Tip>
      )}
      <Tip label="翻译" onTap={() => void abilities.translate(message)}>
        <TipIcon name="spoken/chat_translate" state={abilities.stateOf(message, 'translation')} />
      </Tip>
    </ChatCellTip>
  );
  // Nobody waits for the promise; the horn shows how far the reading is, through voice.
  const listen = () => void abilities.readAloud(message);
  // The three send states exclude one another, but the helpline stands outside them, so the number
  // is offered even while the message is loading or has failed.
  return (
    <div className={css.other}>
      <ImageNormal name={user.avatar} className={css.avatar} fit="cover" />
      <div className={css.said}>
        <span className={css.name}>{user.nickname}</span>
        {messageSendState === 'loading' && <Sending text="教练思考中" />}
        {messageSendState === 'failed' && (
          <p className={css.failed}>
            <span className={css.state}>加载失败，请重试</span>
            <RetryButton onTap={onSendAgain} />
          </p>
        )}
        {messageSendState === 'normal' &&
          (mode === 'autoToWord' ? (
            <div className={css.bubble}>
              <button type="button" className={css.text} onClick={listen}>
                <HeardSentence text={text} state={voice} />
              </button>
              {tips}
              {isTranslated && <p className={css.translation}>{translation}</p>}
            </div>
          ) : (
            <>
              <AudioBubble seconds={audioDuration} onTap={listen}>
                <SoundIcon type="rightHorn" state={voice} />
              </AudioBubble>
              {isTranslated && <p className={css.alone}>{translation}</p>}
              <div className={css.pill}>{tips}</div>
            </>
          ))}
        {helpline && <HelplineButton number={helpline} />}
      </div>
    </div>
  );
});

/**
 * The student's side, with the avatar last. Taking back is possible on 'normal' and 'failed' but
 * not on 'loading', so a sentence can't be withdrawn from here while it is on its way.
 */
const ChatCellFromMyself = observer((props: Props) => {
  const { message, user, mode, abilities, onSendAgain, onRevert } = props;
  const { messageSendState, text, audioDuration } = message;
  // Follows the student's recording, while the tip under it follows the voice that reads the
  // sentence aloud. The two keys keep one icon from moving for the other's sound.
  const signal = <SoundIcon type="leftSignal" state={abilities.stateOf(message, 'record_url')} />;
  const listen = () => void abilities.playRecording(message);
  return (
    <div className={css.myself}>
      <div className={css.said}>
        {messageSendState === 'loading' && <Sending text="语音发送中" />}
        {messageSendState === 'failed' && (
          <p className={css.failed}>
            <RetryButton onTap={onSendAgain} />
            <span className={css.state}>发送失败，请重试</span>
          </p>
        )}
        {messageSendState === 'normal' &&
          (mode === 'autoToWord' ? (
            <div className={css.bubble}>
              <button type="button" className={css.text} onClick={listen}>
                {signal}
                <span className={css.words}>{text}</span>
              </button>
              <ChatCellFromMyselfTip message={message} abilities={abilities} />
            </div>
          ) : (
            <>
              <AudioBubble seconds={audioDuration} onTap={listen}>
                {signal}
              </AudioBubble>
              <div className={css.pill}>
                <ChatCellFromMyselfTip message={message} abilities={abilities} />
              </div>
            </>
          ))}
        {messageSendState !== 'loading' && onRevert && (
          <button type="button" className={css.revert} onClick={onRevert}>
            <Picture name="spoken/chat_revert" />
            撤销重录
          </button>
        )}
      </div>
      <ImageNormal name={user.avatar} className={css.avatar} fit="cover" />
    </div>
  );
});

/**
 * The score and the 'audio_url' state are read in an observer of their own, so a change to them
 * needs to redraw only this bar and not the whole row.
 */
const ChatCellFromMyselfTip = observer(
  ({ message, abilities }: Pick<Props, 'message' | 'abilities'>) => {
    // Cut, not rounded: 79.9 becomes 79, and a message without an analysis gets 0. The label, the
    // number and levelOf all use this value, so the level can't belong to another number than the
    // one shown.
    const score = Math.trunc(message.analysis?.score ?? 0);
    return (
      <ChatCellTip>
        <ReadAloudTip
          state={abilities.stateOf(message, 'audio_url')}
          onTap={() => void abilities.readAloud(message)}
        />
        <Tip label={`发音评分${score}，改进建议`} onTap={() => abilities.openSuggest(message)}>
          <b className={css.score}>
            发音评分:<span data-level={levelOf(score)}>{score}</span>
            <span className={css.suggest}>改进建议</span>
          </b>
          <Picture name="special/special_item_arrow" className={css.arrow} />
        </Tip>
      </ChatCellTip>
    );
  },
);

/**
 * The role lets a screen reader announce the wait, which the moving points alone wouldn't tell.
 */
const Sending = ({ text }: { text: string }) => (
  <p className={css.state} role="status">
    {text} <WaitingPoints />
  </p>
);

/**
 * The visible sign is only an exclamation mark, so the aria-label has to say what the button does.
 */
const RetryButton = ({ onTap }: { onTap?: () => void }) => (
  <button type="button" className={css.retry} aria-label="重试" onClick={onTap}>
    !
  </button>
);

interface AudioBubbleProps {
  /**
   * Gives both the figure and the width in pixels: 10 makes 75 + 21.6 = 96.6, and from a little
   * over 90 on the width stays at 270.
   */
  seconds: number;
  onTap: () => void;
  children: ReactNode;
}

/** The longer the sound, the wider the bubble. */
const AudioBubble = ({ seconds, onTap, children }: AudioBubbleProps) => (
  <button
    type="button"
    className={css.audio}
    style={{ width: Math.min(75 + 2.16 * seconds, 270) }}
    onClick={onTap}
  >
    {children}
    <span className={css.seconds}>{seconds}''</span>
  </button>
);
