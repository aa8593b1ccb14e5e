import type { ReactNode, Ref } from 'react';
import { Picture } from '@/ui/Picture';
import css from './MainText.module.css';

interface Props {
  text: string;
  /** The text as it is shown, where that differs. */
  children?: ReactNode;
  ref?: Ref<HTMLParagraphElement>;
}

/** How wide a text is in Latin letters. A Chinese one takes the room of two. */
const widthOf = (text: string) => text.length + (text.match(/[\u2e80-\uffef]/g)?.length ?? 0);

/** What the student is to do, to say or to answer. A short text is large, and the bird says it. */
export function MainText({ text, children = text, ref }: Props) {
  const width = widthOf(text);
  if (width > 140) {
    return (
      <p ref={ref} className={css.text}>
        {children}
      </p>
    );
  }
  return (
    <div className={css.said}>
      <p ref={ref} className={css.bubble} style={{ fontSize: Math.max(18, 28 - width / 8) }}>
        {children}
      </p>
      <Picture name="learn/home_logo_jixiang" className={css.bird} />
    </div>
  );
}
