/*
 * Checks with tables of phrases how a student's noun phrase is completed from its sentence, put
 * into the coach's words, and cut down to its main noun.
 */
import { expect, it } from 'vitest';
import { headOf, speakOf, wholeOf } from './thing.ts';

// Numbers are handled before plurals, so "two men" gains "the" while "old stamps" stays bare.
it.each([
  ['my little cousin', 'your little cousin'],
  ['a tiny sofa', 'the tiny sofa'],
  ['new tooth', 'the new tooth'],
  ['old stamps', 'old stamps'],
  ['grandma', 'your grandma'],
  ['Haoran', 'Haoran'],
  ['The red lorry', 'the red lorry'],
  ['two men', 'the two men'],
  ['the', undefined],
  ['The new one', undefined],
  ['favorite', undefined],
  ['my best', undefined],
  ['A small', undefined],
  ['many flowers', undefined],
  ['Old songs', 'old songs'],
  ['our', undefined],
  ['Beetle', undefined],
  ["Zhou's", undefined],
])('speaks of “%s” as “%s”', (said, spoken) => {
  expect(speakOf(said)).toBe(spoken);
});

// What follows "of" or "with" goes before the last word is taken, or "birds" would win over
// "list".
it.each([
  ["my uncle's boat with two sails", 'boat'],
  ['the list of birds', 'list'],
  ['your friend Jun', 'friend'],
])('knows that “%s” is a %s', (thing, head) => {
  expect(headOf(thing)).toBe(head);
});

// The last two rows must stay unchanged: "cooks" and "on" neither name nor complete the thing.
it.each([
  ['a noodle', 'My aunt has a noodle shop.', 'a noodle shop'],
  ['Captain', 'We call him Captain Salt.', 'Captain Salt'],
  ['my friend', 'I saw my friend Haoran.', 'my friend Haoran'],
  ['my brother', 'Now my brother cooks.', 'my brother'],
  ['a lamp', 'It has a lamp on its head.', 'a lamp'],
])('finds the end of “%s” in “%s”', (thing, text, whole) => {
  expect(wholeOf(thing, text)).toBe(whole);
});
