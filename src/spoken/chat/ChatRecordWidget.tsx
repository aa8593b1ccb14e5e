import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { coverLastTap, useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { Picture } from '@/ui/Picture';
import { ChatPageController } from './ChatPageController';
import css from './ChatRecordWidget.module.css';

/** Where the student speaks: begins, ends and cancels a recording. */
export const ChatRecordWidget = observer(() => {
  const controller = useController(ChatPageController);
  const { speech } = controller;
  const { recordStatus, recordDuration } = speech;
  // Who doesn't want to wait for a slow microphone can turn back.
  const [isImpatient, setImpatient] = useState(false);
  // Every look has its buttons where the last one had others.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are what changes the look
  useLayoutEffect(coverLastTap, [recordStatus, isImpatient]);

  if (recordStatus === 'idle') {
    return (
      <footer className={css.bar}>
        <Button
          className={css.start}
          // Somebody else can help now.
          look={controller.messages[0]?.helpline ? 'outline' : 'main'}
          onClick={() => {
            setImpatient(false);
            void controller.startRecord();
          }}
        >
          <Picture name="spoken/chat_microphone" />
          点击录音
        </Button>
      </footer>
    );
  }
  if (recordStatus === 'prepare' && !isImpatient) {
    return (
      <footer className={css.bar}>
        <button type="button" className={css.prepare} onClick={() => setImpatient(true)}>
          准备中...
        </button>
      </footer>
    );
  }
  return (
    <footer className={css.recording}>
      <button
        type="button"
        className={css.cancel}
        aria-label="取消"
        onClick={() => speech.cancelRecord()}
      >
        <Picture name="spoken/chat_cancel_record" />
      </button>
      <div className={css.meter}>
        <ColumnBarWidget />
        <time>00:{String(recordDuration).padStart(2, '0')}</time>
      </div>
      <button
        type="button"
        className={css.send}
        aria-label="发送"
        onClick={() => speech.endRecord()}
      >
        <Picture name="spoken/chat_send_record" />
      </button>
    </footer>
  );
});

const rest = Array<number>(8).fill(6.8);

const heightOf = (loudness = 0) => 6 + 19 * loudness;

/** The last eight loudnesses of the voice, the newest on the left. */
const ColumnBarWidget = () => {
  const { speech } = useController(ChatPageController);
  const [bars, setBars] = useState(rest);

  useEffect(() => {
    const clock = setInterval(() => {
      setBars((bars) => [heightOf(speech.recording?.loudness), ...bars.slice(0, -1)]);
    }, 100);
    return () => clearInterval(clock);
  }, [speech]);

  return (
    <span className={css.bars} aria-hidden>
      {bars.map((height, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
        <span key={at} style={{ height }} />
      ))}
    </span>
  );
};

/** Asks whether a conversation goes on that was begun before. */
export const ChatContinueWidget = () => {
  const controller = useController(ChatPageController);
  return (
    <footer className={css.choice}>
      <Button look="outline" onClick={() => void controller.handleRestartChat()}>
        重新开启对话
      </Button>
      <Button onClick={() => void controller.handleContinueChat()}>继续上次练习</Button>
    </footer>
  );
};
