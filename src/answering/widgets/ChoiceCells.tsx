import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { doubleTap } from '@/platform/nav';
import { inView } from '@/ui/inView';
import { MarkupText } from '@/ui/MarkupText';
import { Picture } from '@/ui/Picture';
import css from './ChoiceCells.module.css';
import { QuestionPicture } from './QuestionPicture';

/** A question with options. The options are named by letters; their other lists run beside those. */
export interface ChoiceQuestion {
  littleItemNum: string;
  showInAnswer: boolean;
  showInAnalyze: boolean;
  questionText: string;
  answerIndex: readonly string[];
  answerDetail: readonly string[];
  answerUrlDetail: readonly string[];
  trueIndex: readonly string[];
  selectedIndex: string[];
}

interface Props {
  question: ChoiceQuestion;
  layout?: 'list' | 'grid' | 'wrap';
  /** Marks the student's choice as right or wrong, and takes no more taps. */
  judged?: boolean;
  /** The question that is being asked stands out and comes into view. */
  isAsked?: boolean;
  /** Called after each choice, also when it is the same as before. */
  onSelect?: () => void;
  /** The student has looked for the question: it comes into view. */
  isSought?: boolean;
  /** The question is only heard: its number stands alone. */
  hidesText?: boolean;
  /** What stands behind the question, such as a play button. */
  children?: ReactNode;
}

/** A question and its options. A tap on one takes the place of the choice before. */
export const ChoiceCells = observer((props: Props) => {
  const { question, layout = 'list', judged = false, isAsked, onSelect, children } = props;
  const { answerIndex, answerDetail, answerUrlDetail, selectedIndex, trueIndex } = question;
  const [shownAt] = useState(() => performance.now());
  const isPictured = layout === 'list' && !answerDetail[0];
  const isNumbered = judged ? question.showInAnalyze : question.showInAnswer;

  const select = (letter: string) => {
    // What was meant for the question before is no answer to one that comes up by itself.
    if (performance.now() - shownAt < doubleTap) return;
    question.selectedIndex = [letter];
    onSelect?.();
  };
  const lookOf = (letter: string) => {
    if (!selectedIndex.includes(letter)) return '';
    if (!judged) return css.selected;
    return trueIndex.includes(letter) ? css.correct : css.incorrect;
  };
  return (
    <section
      ref={isAsked || props.isSought ? inView : undefined}
      className={css.item}
      aria-current={isAsked}
    >
      <div className={css.question}>
        {isAsked && <Picture name="answer/answer_current_tip" className={css.tip} />}
        <MarkupText
          text={
            (isNumbered ? question.littleItemNum : '') +
            (props.hidesText ? '' : question.questionText)
          }
        />{' '}
        {children}
      </div>
      <div className={css[isPictured ? 'pictures' : layout]}>
        {answerIndex.map((letter, at) => (
          <button
            key={letter}
            type="button"
            className={`${css.cell} ${lookOf(letter)}`}
            aria-pressed={selectedIndex.includes(letter)}
            disabled={judged}
            onClick={() => select(letter)}
          >
            <span className={css.letter}>{letter}</span>
            {isPictured && <QuestionPicture name={answerUrlDetail[at] ?? ''} />}
            {!isPictured && layout !== 'grid' && <MarkupText text={answerDetail[at] ?? ''} />}
          </button>
        ))}
      </div>
    </section>
  );
});
