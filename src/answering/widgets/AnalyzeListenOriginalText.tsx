import css from './AnalyzeListenOriginalText.module.css';
import { AnalyzeOriginalText } from './AnalyzeOriginalText';
import { AudioPlayBlueRow } from './AudioPlayBlueRow';

interface Props {
  title?: string;
  text: string;
  audio: string;
}

/** Something that was heard: its sound, and what it says. */
export const AnalyzeListenOriginalText = ({ title = '录音原文', text, audio }: Props) => (
  <div className={css.block}>
    <AudioPlayBlueRow title={title} audio={audio} />
    {text && <AnalyzeOriginalText text={text} />}
  </div>
);
