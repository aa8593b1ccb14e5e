/*
 * Checks that a saved choice follows what its option says, not its letter. Each row gives today's
 * question and the letter that the saved B, "blue", must become.
 */
import { expect, it } from 'vitest';
import { takeUp } from './takeUp';

const question = (...answerDetail: string[]) => ({
  selectId: '1',
  answerIndex: ['A', 'B', 'C'].slice(0, answerDetail.length),
  answerDetail,
  answerUrlDetail: answerDetail.map(() => ''),
  selectedIndex: [] as string[],
});

// "light blue" and the empty texts match no saved option, so the old letter B stays.
it.each([
  ['as they were', question('red', 'blue', 'black'), 'B'],
  ['in another order', question('blue', 'black', 'red'), 'A'],
  ['with one less', question('blue', 'black'), 'A'],
  ['with another wording', question('red', 'light blue', 'black'), 'B'],
  ['without texts', question('', '', ''), 'B'],
])(
  'a choice stands for what the student has chosen, when the options are %s',
  (_, today, letter) => {
    const saved = { ...question('red', 'blue', 'black'), selectedIndex: ['B'] };
    expect(takeUp(today, saved)).toEqual({ ...today, selectedIndex: [letter] });
  },
);
