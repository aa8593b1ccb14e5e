/*
 * Turns the dictator's state into a line of text: nothing when all is ready, a plain statement
 * when the device is too small, progress while it is a number, and otherwise a button that starts
 * the load. As an observer it redraws whenever that state changes.
 */
import { observer } from 'mobx-react-lite';
import { useRoute } from '@/platform/nav';
import { dictator } from '@/speech/dictation/Dictator';
import { modelSize } from '@/speech/dictation/modelFiles';
import { ProgressBar } from '@/ui/ProgressBar';
import css from './UnderstandingNotice.module.css';

/** Says why the student isn't understood in all they say, as long as that is so. */
export const UnderstandingNotice = observer(() => {
  const { signal } = useRoute();
  const { state } = dictator;
  if (state === 'ready') return null;
  if (state === 'tooLarge') {
    return <p className={css.notice}>这台设备内存较小，教练只听得懂提示里的句子</p>;
  }
  // A number is the share done: 0.5 shows half of `modelSize`, cut to whole MB. From 1 on the
  // words change to preparing, under a full bar.
  if (typeof state === 'number') {
    return (
      <p className={css.notice}>
        {state < 1
          ? `首次对话需下载语音识别 ${Math.trunc(state * modelSize)}/${modelSize} MB`
          : '首次对话正在准备语音识别'}
        <ProgressBar done={state} total={1} height={4} />
      </p>
    );
  }
  // Only 'metered' and the failed states get this far, and the student's own tap is what sets
  // `isAllowed`.
  const download = () => void dictator.load(signal, { isAllowed: true });
  return (
    <p className={css.notice}>
      <span>
        {state === 'metered'
          ? `下载语音识别（${modelSize} MB）后，说什么教练都听得懂`
          : '语音识别没下载好，教练只听得懂提示里的句子'}
      </span>
      <button type="button" onClick={download}>
        {state === 'metered' ? '用流量下载' : '重新下载'}
      </button>
    </p>
  );
});
