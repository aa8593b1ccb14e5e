/*
 * Checks, without the teacher's corrections, which clause of a text is said back to the student
 * and when none is.
 */
import { expect, it } from 'vitest';
import { sayBack } from './echo.ts';

// "We played chess" is a word too short to return, and "It was too short" never gains a "you".
it.each([
  ['Today the weather was bad. My hat flew away.', 'Your hat flew away'],
  [
    'No, it ran away, so I gave him half of my egg pancake!',
    'You gave him half of your egg pancake',
  ],
  ['Mum is in the garden.', 'Your mum is in the garden'],
  ['We played chess. It was too short.', undefined],
  ['I was late because my brother lost his shoe. Do you have shoes?', 'Your brother lost his shoe'],
  ['Maths was okay, but in physics I forgot my pen.', 'In physics you forgot your pen'],
  ['You are a stupid robot.', undefined],
  ['I said “stinky egg”.', undefined],
  ['A panda, maybe.', undefined],
])('says “%s” back as “%s”', (text, echo) => {
  // The lookbehind keeps each mark on its sentence: sayBack drops questions by their final "?".
  expect(sayBack(text.split(/(?<=[.!?]) /))).toBe(echo);
});
