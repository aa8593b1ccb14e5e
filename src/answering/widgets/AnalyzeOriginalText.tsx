/*
 * Shows a text cut to a number of lines, with a button to unfold it only when it is longer than
 * that. The height of the paragraph is measured against the folded height, and the result decides
 * whether the button is drawn.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Picture } from '@/ui/Picture';
import css from './AnalyzeOriginalText.module.css';

interface Props {
  text: string;
  /** How many lines show before the student unfolds the text. */
  maxLines?: number;
  fontSize?: number;
}

const lineHeight = 1.5;

/** A text that folds when it is long. */
export function AnalyzeOriginalText({ text, maxLines = 5, fontSize = 16 }: Props) {
  const [isExpand, setExpand] = useState(false);
  const [isLong, setLong] = useState(false);
  const content = useRef<HTMLParagraphElement>(null);
  // In pixels: 5 lines of 16 at 1.5 make 120.
  const foldedHeight = maxLines * fontSize * lineHeight;

  // A layout effect measures before the first paint, so the button doesn't pop in afterwards.
  useLayoutEffect(() => {
    const paragraph = content.current;
    if (!paragraph) return;
    // `offsetHeight` is rounded to whole pixels, hence the spare one: 121 still counts as short,
    // 122 as long.
    const measure = () => setLong(paragraph.offsetHeight > foldedHeight + 1);
    const watch = new ResizeObserver(measure);
    measure();
    watch.observe(paragraph);
    return () => watch.disconnect();
  }, [foldedHeight]);

  return (
    <div>
      <div className={css.text} style={{ maxHeight: isExpand ? undefined : foldedHeight }}>
        <p ref={content} style={{ fontSize, lineHeight }}>
          {text}
        </p>
      </div>
      {isLong && (
        <button
          type="button"
          className={css.toggle}
          aria-expanded={isExpand}
          onClick={() => setExpand(!isExpand)}
        >
          {isExpand ? '收起全部' : '展开全部'}
          <Picture name={`answer/arrow_${isExpand ? 'top' : 'down'}`} className={css.arrow} />
        </button>
      )}
    </div>
  );
}
