/*
 * Renders the text of a comprehension item and, in the `wrap` layout, puts a button into each
 * blank that has a question. A tap hands the place of the question to the caller, which then
 * passes a new `current` back down. The blank that becomes current scrolls itself into view, so
 * text and questions stay together.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { QuestionHtml } from '@/answering/widgets/QuestionHtml';
import { wordJoiner } from '@/base/text';
import type { TopicSelect } from '../../model/records';
import { blankOf } from './blank';
import { type Comprehension, layoutOf } from './item';
import css from './Passage.module.css';

interface Props {
  item: Comprehension;
  /** The place of the question on the page. */
  current: number;
  /** Marks the blanks as right or wrong. */
  judged?: boolean;
  onBlank: (place: number) => void;
}

/** The text that the questions are about. Each blank of a dialogue leads to its question. */
export function Passage({ item, current, judged = false, onBlank }: Props) {
  const layout = layoutOf(item);
  const blankAt = (place: number) => {
    const question = item.selectList[place];
    // A text may have more blanks than questions: with two questions, place 2 finds none and stays
    // a plain underlined gap that cannot be tapped.
    if (!question) return <u>{' '.repeat(6)}</u>;
    const isCurrent = place === current;
    const onTap = () => onBlank(place);
    return (
      <span className={css.joined}>
        <Blank question={question} isCurrent={isCurrent} judged={judged} onTap={onTap} />
        {wordJoiner}
      </span>
    );
  };
  return (
    <div className={css.passage}>
      {layout === 'grid' && item.centerTitle && <h3 className={css.title}>{item.centerTitle}</h3>}
      <QuestionHtml html={item.originalText} blankAt={layout === 'wrap' ? blankAt : undefined} />
    </div>
  );
}

interface BlankProps {
  question: TopicSelect;
  isCurrent: boolean;
  judged: boolean;
  onTap: () => void;
}

/**
 * Must be an observer itself, since `blankOf` reads the selected letters here and `Passage` does
 * not observe them.
 */
const Blank = observer(({ question, isCurrent, judged, onTap }: BlankProps) => {
  const { text, look } = blankOf(question, judged);
  const chip = useRef<HTMLButtonElement>(null);
  // Also runs when the blank first appears, so a page opened at a later question shows its blank.
  // With `nearest`, a blank already in view does not move the text.
  useEffect(() => {
    if (isCurrent) chip.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [isCurrent]);
  return (
    <button
      ref={chip}
      type="button"
      className={`${css.blank} ${css[look]}`}
      aria-current={isCurrent}
      onClick={onTap}
    >
      {text}
    </button>
  );
});
