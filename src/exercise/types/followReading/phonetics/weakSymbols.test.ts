/*
 * Checks which sounds weakSymbols picks, for words with several sounds and for a sound said alone.
 */
import { expect, it } from 'vitest';
import { evaluateResult } from '@/speech';
import { exerciseRecord } from '../../../model/records';
import { weakSymbols } from './weakSymbols';

/**
 * The text of a symbol is its score, so an expected list such as ['45', '59'] shows which scores
 * were picked.
 */
const symbols = (...scores: number[]) =>
  scores.map((score) => ({ score, text: String(score), originalStr: '' }));
const word = (...scores: number[]) => ({
  fragment: { start: 0, end: 0 },
  score: 0,
  stress: 0,
  stressRef: 0,
  text: '',
  tone: 0,
  toneRef: 0,
  symbols: symbols(...scores),
});

// In the first case 75 is left out although it is below 80, because 45 and 59 are below 60. In the
// second none is below 60, so 70 and 65 are named and 85 isn't.
it.each([
  ['the wrong sounds alone', { words: [word(45, 90), word(75, 59)] }, ['45', '59']],
  ['what can be better when none is wrong', { words: [word(70, 85, 65)] }, ['70', '65']],
  ['nothing of a good word', { words: [word(80, 100)] }, []],
  ['nothing without a score', {}, []],
])('names %s', (_, result, expected) => {
  const unit = exerciseRecord.create({
    recordType: 'word',
    recordResult: evaluateResult.create(result),
  });
  expect(weakSymbols(unit).map(({ text }) => text)).toEqual(expected);
});

// Here the score of the whole decides: 79 names the first symbol only, 80 names none, though both
// symbols are low.
it.each([
  [79, ['50']],
  [80, []],
])('names a sound that was said alone for %i points: %j', (score, expected) => {
  const recordResult = evaluateResult.create({ score, symbols: symbols(50, 60) });
  const unit = exerciseRecord.create({ recordType: 'alpha', recordResult });
  expect(weakSymbols(unit).map(({ text }) => text)).toEqual(expected);
});
