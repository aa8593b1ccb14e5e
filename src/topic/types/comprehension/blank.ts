import { numberFor } from '@/answering/numbering';
import type { TopicSelect } from '../../model/records';

/** What stands in a blank, and how it looks. In the analysis, a blank that was left open is wrong. */
export function blankOf(question: TopicSelect, judged: boolean) {
  const number = numberFor(question, 'analysis');
  const { answerIndex, answerDetail, selectedIndex, trueIndex } = question;
  const [letter] = selectedIndex;
  if (letter === undefined) {
    return judged
      ? ({ text: `${number}未做`, look: 'wrong' } as const)
      : ({ text: `  ${number}  `, look: 'open' } as const);
  }
  const option = answerDetail[answerIndex.indexOf(letter)] ?? '';
  const look = trueIndex.includes(letter) ? 'right' : 'wrong';
  return { text: `${number}${letter} (${option})`, look: judged ? look : 'answered' } as const;
}
