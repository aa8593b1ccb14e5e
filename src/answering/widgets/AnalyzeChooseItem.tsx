import css from './AnalyzeChooseItem.module.css';
import { AudioPlayBlueRow } from './AudioPlayBlueRow';
import { ChoiceCells, type ChoiceQuestion } from './ChoiceCells';
import { AnalyzeAnswer } from './textBoxes';

interface Props {
  question: ChoiceQuestion & { questionAudioUrl?: string; analyze: string };
  layout?: 'list' | 'grid' | 'wrap';
}

/** One choice question: what the student chose, what is right, and why. */
export function AnalyzeChooseItem({ question, layout }: Props) {
  const { questionAudioUrl, selectedIndex, trueIndex, analyze } = question;
  const isRight = trueIndex.includes(selectedIndex[0] ?? '');
  return (
    <section className={css.item}>
      <ChoiceCells question={question} layout={layout} judged>
        {questionAudioUrl && <AudioPlayBlueRow audio={questionAudioUrl} />}
      </ChoiceCells>
      <p className={css.own}>
        我的答案：<b data-right={isRight}>{selectedIndex.join('，') || '未做'}</b>
      </p>
      <p>正确答案：{trueIndex.join('，')}</p>
      {analyze && <AnalyzeAnswer analyze={analyze} />}
    </section>
  );
}
