import { wordJoiner } from '@/base/text';
import { levelOf } from '@/ui/levelOf';
import { MarkupRuns, MarkupText } from '@/ui/MarkupText';
import { markupWords } from '@/ui/markup';
import css from './ReadMarkParagraph.module.css';

export interface TextMarkModel {
  text: string;
  /** From 0 to 100; less than 0 for a piece that has no score. */
  score: number;
}

interface Props {
  words: readonly TextMarkModel[];
  /** The text as the student saw it. Its words are shown when they match the scored ones one by one. */
  text?: string;
  /** Puts the score behind each word, in tenths. */
  withTenths?: boolean;
  className?: string;
}

/** What the student read, each word in the colour of its score. */
export function ReadMarkParagraph({ words, text = '', withTenths, className = '' }: Props) {
  const printed = markupWords(text);
  const isPrinted = printed.length === words.length;
  return (
    <p className={`${css.paragraph} ${className}`}>
      {words.map((word, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: words repeat, and only their place tells them apart
        <span key={at} data-level={levelOf(word.score)}>
          {isPrinted ? <MarkupRuns runs={printed[at] ?? []} /> : <MarkupText text={word.text} />}
          {withTenths && (
            <sub>
              {wordJoiner}
              {Math.max(0, Math.trunc(word.score / 10))}
            </sub>
          )}{' '}
        </span>
      ))}
    </p>
  );
}
