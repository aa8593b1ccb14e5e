/*
 * Checks the coach by playing whole conversations and by probing single answers. Scripted students
 * answer from the hints of the previous reply, and each reply's place is handed back in, so a
 * conversation's state travels only through those return values. Other tests start from a
 * hand-made place, or call the matching functions directly, to show that hints, key words,
 * goodbyes and topics are recognised.
 */
import { describe, expect, it } from 'vitest';
import { type Line, type Talk, talks } from '../content/talks/index.ts';
import { findTalk } from './keys.ts';
import { open, reply } from './partner.ts';
import type { Place, Said } from './turn.ts';
import { understand } from './understand.ts';

const round = (left: number) => ({ left, student: ['Xiaoman', '小满'] as Line, coach: 'Molly' });
const at = (talk: Talk, step: number): Place => ({ talk: talk.file, step, kept: {} });

/** A student who answers from the hints or otherwise. */
type Student = (hints: Line[], turn: number) => string;

/** Talks for so many rounds, and gives back what the coach said. */
function talkFor(rounds: number, talk: Talk | undefined, answer: Student): Said[] {
  const said = [open(talk, round(rounds))];
  // The rounds left count down to 0 in the last pass, where an ordinary answer brings the goodbye.
  for (let turn = 0; turn < rounds; turn++) {
    const { place, hints } = said.at(-1) as Said;
    said.push(reply(place, answer(hints, turn), round(rounds - turn - 1)));
  }
  const heard = said.map(({ line }) => line.join(' ')).join(' ');
  // Finds braces that were never filled in, a stray asterisk or "undefined", and the doubled stops
  // or spaces that joining lines can leave.
  expect(heard).not.toMatch(/[{}*]|undefined|\.\.| {2}/);
  // The students pick a hint by turn % 3; with fewer hints their fallback to '' would quietly turn
  // an answer into silence.
  expect(said.every(({ hints }) => hints.length === 3)).toBe(true);
  return said;
}

const students: Record<string, Student> = {
  good: (hints, turn) => hints[turn % 3]?.[0] ?? '',
  shy: (hints, turn) => hints[turn % 3]?.[0].split(' ').at(-1) ?? '',
  odd: (_, turn) =>
    ['The bank is closed.', 'My uncle has a red lorry.', 'You are stupid!', 'Where is it?'][
      turn % 4
    ] ?? '',
  silent: (_, turn) => ['', 'Um.', 'Pardon?', "I don't know.", '我不会说。'][turn % 5] ?? '',
};

describe.each(talks.map((talk) => [talk.name[0], talk] as const))('%s', (_, talk) => {
  it.each(Object.entries(students))('reaches its end with a %s student', (_, answer) => {
    // Two rounds for each question are enough even for silence: the first brings the easier
    // question, the second skips ahead. Five questions give ten rounds.
    const last = talkFor(2 * talk.questions.length, talk, answer).at(-1);
    expect(last?.place.step).toBe(-1);
  });

  it('goes on after every hint, with a reaction of its own', () => {
    for (const [step, question] of talk.questions.entries()) {
      for (const [hint] of question.hints) {
        const { place } = reply(at(talk, step), hint, round(9));
        expect([hint, place.step]).toEqual([hint, talk.questions[step + 1] ? step + 1 : -1]);
        const { line } = understand(question, step, hint);
        // Compares by identity, so a line put together as a fallback fails even if it reads well.
        // The hint stands in both arrays to show up in a failure.
        expect([hint, question.reactions.some(({ say }) => say === line)]).toEqual([hint, true]);
      }
    }
  });

  it('has one reaction for each key', () => {
    const bad: string[] = [];
    for (const [step, question] of talk.questions.entries()) {
      for (const { keys, say } of question.reactions) {
        for (const key of keys.filter((key) => !['*', 'NAME', 'PLACE'].includes(key))) {
          const { line } = understand(question, step, key.replaceAll('.', ''));
          // A key lands here when another reaction or a general phrase catches it first;
          // collecting them shows all clashes in one run.
          if (line !== say) bad.push(`${question.ask[0]} ${key} → ${line[0]}`);
        }
      }
    }
    expect(bad).toEqual([]);
  });
});

it('goes from talk to talk in a free conversation', () => {
  const topics = talkFor(50, undefined, students.good as Student).map(({ place }) => place.talk);
  // The free talk's own file is in the set too, so this asks for at least six real topics.
  expect(new Set(topics).size).toBeGreaterThan(6);
});

const friends = talks.find(({ file }) => file === 'new-friends') as Talk;

it.each([
  ['My pest friend is Lily.', 'answer'],
  ["I don't know.", 'stuck'],
  ['', 'stuck'],
  ['我不会说。', 'stuck'],
  ['The bank is closed.', 'stuck'],
  ['Can you say that again?', 'again'],
  ['What about you?', 'aside'],
  ['How old are you?', 'aside'],
  ['What is the weather like?', 'aside'],
  ['You are stupid!', 'aside'],
  ['Sorry, my English is bad.', 'aside'],
  ["I don't want to talk about that.", 'pass'],
  ['Goodbye!', 'leave'],
  ['My classmates bully me.', 'serious'],
  ["I'm fat and I run slowly, and they laugh at me.", 'serious'],
])('takes “%s” as: %s', (text, kind) => {
  expect(friends.questions[0] && understand(friends.questions[0], 0, text).kind).toBe(kind);
});

it('welcomes back who said goodbye too early', () => {
  // An early goodbye keeps step 1 in the place, which is how the next reply can ask that question
  // again.
  const left = reply(at(friends, 1), 'Bye!', round(8));
  const back = reply(left.place, 'Wait, I have more to say.', round(7));
  expect(back.line[0]).toContain(friends.questions[1]?.ask[0]);
});

it.each([
  ['I like basketball and running.', 'Sports Day'],
  ["Let's talk about my cat.", 'Pets and Animals'],
  ['songs', 'Music'],
  ['I have an exam tomorrow.', 'Test Days'],
  ['I want to talk about something.', undefined],
])('finds the talk for “%s”', (text, name) => {
  expect(findTalk(text)?.name[0]).toBe(name);
});
