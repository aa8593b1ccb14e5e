import type { ReactNode } from 'react';
import { type HeardAnswer, isSpoken, type Scored } from '../slots';
import { AudioPlayBlueRow } from './AudioPlayBlueRow';
import css from './RecordAnswerWidget.module.css';

/** A spoken answer as the server judged it. */
export interface RecordedAnswer extends Scored {
  recordResult: HeardAnswer;
}

interface Props {
  answer: RecordedAnswer;
  /** Stands before the answer when no question does. */
  number?: string;
  /** What was wrong with it. */
  warning?: string;
  /** Further play rows beside the student's recording. */
  children?: ReactNode;
}

/** The student's own recording and its score, or that there is none. */
export function RecordAnswerWidget({ answer, number = '', warning, children }: Props) {
  const { audioUrl } = answer.recordResult;
  return (
    <div className={css.answer}>
      {(audioUrl || children) && (
        <div className={css.rows}>
          {audioUrl && <AudioPlayBlueRow title={`${number}我的录音:`} audio={audioUrl} />}
          {children}
        </div>
      )}
      <AnswerScore answer={answer} number={number} />
      {isSpoken(answer.recordResult) && warning && <p className={css.missing}>{warning}</p>}
    </div>
  );
}

export const AnswerScore = ({ answer, number }: Pick<Props, 'answer' | 'number'>) => {
  const { recordResult, scoreText = '0', fullScoreText = '0' } = answer;
  return isSpoken(recordResult) ? (
    <p className={css.score}>{`考生得分：${scoreText}分（满分${fullScoreText}分）`}</p>
  ) : (
    <p className={css.missing}>
      {number && <span>{number}</span>}
      考生未作答
    </p>
  );
};
