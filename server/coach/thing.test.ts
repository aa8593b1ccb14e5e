import { expect, it } from 'vitest';
import { speakOf } from './thing.ts';

it.each([
  ['my little cousin', 'your little cousin'],
  ['a tiny sofa', 'the tiny sofa'],
  ['new tooth', 'the new tooth'],
  ['old stamps', 'old stamps'],
  ['grandma', 'your grandma'],
  ['Haoran', 'Haoran'],
  ['The red lorry', 'the red lorry'],
  ['the', undefined],
  ['The new one', undefined],
  ['favorite', undefined],
  ['my best', undefined],
  ['our', undefined],
  ['Beetle', undefined],
  ["Zhou's", undefined],
])('speaks of “%s” as “%s”', (said, spoken) => {
  expect(speakOf(said)).toBe(spoken);
});
