import { observer } from 'mobx-react-lite';
import { ProgressBar } from '@/ui/ProgressBar';
import type { SpokenToolSpeech } from './SpokenToolSpeech';
import css from './UnderstandingNotice.module.css';

/** Says why the student isn't understood yet, as long as that is so. */
export const UnderstandingNotice = observer(({ speech }: { speech: SpokenToolSpeech }) => {
  const { understanding } = speech;
  if (understanding === 'ready') return null;
  if (understanding === 'failed') {
    return (
      <p className={css.notice}>
        语音识别没下载好，只听得懂提示里的句子
        <button type="button" onClick={() => void speech.learnToUnderstand()}>
          重新下载
        </button>
      </p>
    );
  }
  return (
    <p className={css.notice}>
      首次对话需下载语音识别，请稍候 {Math.trunc(understanding * 100)}%
      <ProgressBar done={understanding} total={1} height={4} />
    </p>
  );
});
