/*
 * Checks the conversation files twice over: as the talks that `./index.ts` has parsed on import,
 * and as raw rows, where wording and translation are compared.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { books } from '../books/index.ts';
import { subjects, talks } from './index.ts';

it('has a talk for every unit', () => {
  const units = books.flatMap((book) => book.units);
  const talked = talks.filter(({ kind }) => kind === 'unit');
  // The order counts too: talks are sorted by id, so the units must rise by id as well. A missing,
  // doubled or surplus talk fails.
  expect(talked.map(({ id }) => id)).toEqual(units.map(({ id }) => id));
});

it.each(talks.map((talk) => [talk.name[0], talk] as const))('%s can be chosen', (_, talk) => {
  const { kind, id, group, picture, hello, bye } = talk;
  expect(id && hello[0] && bye[0]).toBeTruthy();
  // A unit shows its textbook's picture, so only a topic needs its own drawing and a group in both
  // languages.
  expect(kind === 'unit' || (group.every(Boolean) && picture)).toBeTruthy();
});

it.each(subjects.map((talk) => [talk.name[0], talk] as const))('%s is complete', (_, talk) => {
  for (const { hints, reactions } of talk.questions) {
    // Equal hints collapse in the set, so three hints with one repeated count as two and fail.
    expect(new Set(hints.map(([hint]) => hint)).size).toBe(3);
    // What stands behind it would never be said.
    expect(reactions.slice(0, -1).flatMap(({ keys }) => keys)).not.toContain('*');
  }
  // A question at a reaction's end stands for the next one.
  const last = talk.questions.at(-1)?.reactions ?? [];
  expect(last.filter(({ say }) => say[0].endsWith('?'))).toEqual([]);
});

it('speaks short English and has its Chinese', () => {
  const folder = new URL('.', import.meta.url);
  const bad: string[] = [];
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  for (const file of files.filter((name) => name.endsWith('.txt'))) {
    for (const row of readFileSync(new URL(file, folder), 'utf8').split('\n')) {
      const [start = '', chinese] = row.split(' | ');
      if (!chinese) continue;
      // Takes off the row's mark, be it keys, a field's name or a heading's signs, so that only
      // spoken words are counted.
      const english = start.replace(/^(?:- [^:]*: |\w+: |[#>]+ )/, '');
      // Slots count as what is said: one with a slash leaves the words behind it, and a name
      // becomes one word. That last step matches `{echo}` too, so it must come last.
      const text = english
        .replace(/\{\w+\/([^}]*)\}/g, '$1')
        .replace(/\{(?:echo|hint)\} ?/g, '')
        .replace(/\{\w+\}/g, 'Lily');
      const isTranslated = /\p{Script=Han}/u.test(chinese);
      const asksInBoth = english.endsWith('?') === chinese.endsWith('？');
      // At most 25 words.
      const isShort = text.split(' ').length < 26;
      if (!isTranslated || !asksInBoth || !isShort) bad.push(row);
    }
  }
  // Comparing the list, not its length, prints each bad row.
  expect(bad).toEqual([]);
});
