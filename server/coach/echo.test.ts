import { expect, it } from 'vitest';
import { sayBack } from './echo.ts';

it.each([
  ['Today the weather was bad. My hat flew away.', 'your hat flew away'],
  [
    'No, it ran away, so I gave him half of my egg pancake!',
    'you gave him half of your egg pancake',
  ],
  ["I'm scared, and Mum is in the hospital.", 'your mum is in the hospital'],
  ['Now I eat lunch alone, but the food is okay.', 'you eat lunch alone'],
  ['I was late because my brother lost his shoe. Do you have shoes?', 'your brother lost his shoe'],
  ['You are a stupid robot.', undefined],
  ['I said “stinky egg”.', undefined],
  ['A panda, maybe.', undefined],
])('says “%s” back as “%s”', (text, echo) => {
  expect(sayBack(text.split(/(?<=[.!?]) /))).toBe(echo);
});
