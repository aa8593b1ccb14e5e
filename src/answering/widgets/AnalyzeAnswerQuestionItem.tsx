import type { ReactNode } from 'react';
import css from './AnalyzeAnswerQuestionItem.module.css';
import { AudioPlayBlueRow } from './AudioPlayBlueRow';
import { RecordAnswerWidget, type RecordedAnswer } from './RecordAnswerWidget';
import { AnalyzeReferenceAnswer } from './textBoxes';

interface Props {
  answer: RecordedAnswer & { recordTextList: readonly string[] };
  /** The number and the text of the sub-question. */
  question?: ReactNode;
  questionAudio?: string;
  /** Stands before the answer when there is no question. */
  number?: string;
  /** What was wrong with the answer. */
  warning?: string;
  /** What else belongs to the sub-question. */
  children?: ReactNode;
}

/** One spoken sub-question: what was asked, the student's answer and score, and the model answers. */
export function AnalyzeAnswerQuestionItem(props: Props) {
  const { answer, question, questionAudio, number, warning, children } = props;
  return (
    <section className={css.item}>
      {(question || questionAudio) && (
        <div className={css.question}>
          <p>{question}</p>
          {questionAudio && <AudioPlayBlueRow audio={questionAudio} />}
        </div>
      )}
      <RecordAnswerWidget answer={answer} number={number} warning={warning} />
      {answer.recordTextList.length > 0 && (
        <AnalyzeReferenceAnswer answers={answer.recordTextList} />
      )}
      {children}
    </section>
  );
}
