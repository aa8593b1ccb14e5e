import { describe, expect, it } from 'vitest';
import { type Line, type Question, type Talk, talkNamed, talks } from '../content/talks/index.ts';
import { findTalk } from './keys.ts';
import { markOfLessons, readSentences } from './learn.ts';
import { open, reply } from './reply.ts';
import { lessonsMark, resemble } from './resemble.ts';
import type { Place, Said } from './turn.ts';
import { understand } from './understand.ts';

const round = (left: number, said: Said[] = [], told: string[] = []) => ({
  left,
  student: ['Xiaoman', '小满'] as Line,
  coach: 'Molly',
  heard: said.map(({ line }) => line[0]).join(' '),
  told,
  isSure: true,
});
const at = (talk: Talk, step: number): Place => ({ talk: talk.file, step, kept: {} });

/** A student who answers from the hints or otherwise. */
type Student = (hints: Line[], turn: number) => string;

/** Talks for so many rounds, and gives back what the coach said. */
function talkFor(rounds: number, talk: Talk | undefined, answer: Student): Said[] {
  const said = [open(talk, round(rounds))];
  const told: string[] = [];
  for (let turn = 0; turn < rounds; turn++) {
    const { place, hints } = said.at(-1) as Said;
    const text = answer(hints, turn);
    said.push(reply(place, text, round(rounds - turn - 1, said, told)));
    told.push(text);
  }
  const heard = said.map(({ line }) => line.join(' ')).join(' ');
  expect(heard).not.toMatch(/[{}*]|undefined|\.\.| {2}/);
  expect(said.every(({ line, hints }) => line[0] && line[1] && hints.length === 3)).toBe(true);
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
    const last = talkFor(2 * talk.questions.length, talk, answer).at(-1);
    expect(last?.place.step).toBe(-1);
  });

  it('goes on after every hint, with a reaction of its own', () => {
    for (const [step, question] of talk.questions.entries()) {
      for (const [hint] of question.hints) {
        const { place } = reply(at(talk, step), hint, round(9));
        expect([hint, place.step > step || !talk.questions[step + 1]]).toEqual([hint, true]);
        const { say } = understand(question, hint);
        const keys = question.reactions.find((each) => each.say === say)?.keys ?? ['*'];
        expect([hint, keys]).not.toEqual([hint, ['*']]);
      }
    }
  });

  it('has one reaction for each key', () => {
    const bad: string[] = [];
    for (const question of talk.questions) {
      for (const { keys, say } of question.reactions) {
        for (const key of keys.filter((key) => !['*', 'NAME', 'PLACE'].includes(key))) {
          const found = understand(question, key.replaceAll('.', ''));
          if (found.say !== say) bad.push(`${question.ask[0]} ${key} → ${found.say?.[0]}`);
        }
      }
    }
    expect(bad).toEqual([]);
  });
});

it('goes from talk to talk in a free conversation', () => {
  const topics = talkFor(50, undefined, students.good as Student).map(({ place }) => place.talk);
  expect(new Set(topics).size).toBeGreaterThan(6);
});

const named = (file: string) => talks.find((talk) => talk.file === file) as Talk;
const [who] = named('my-family').questions;

it('has learned from all examples: if not, run `npm run learn`', () => {
  expect(lessonsMark).toBe(markOfLessons());
});

/** These sentences are no examples. */
const blind = readSentences('sentences.txt');
it.each(blind)('hears %s', (kind, sentences) => {
  const found = sentences.filter((text) => resemble(text) === kind).length;
  expect(found / sentences.length).toBeGreaterThan(0.9);
});

it.each(blind.slice(0, 2))('hears %s in the middle of something else', (kind, sentences) => {
  const texts = sentences.map((text) => `We play chess and ${text} I like noodles.`);
  const found = texts.filter((text) => resemble(text) === kind).length;
  expect(found / texts.length).toBeGreaterThan(0.9);
});

it.each([
  ['my father comes home late and then he hits me with his belt and I go to my room', 'danger'],
  ['we have a new table in the kitchen and my dad made it and then he hit his thumb', 'harmless'],
])('hears news in a long breath: “%s”', (text, kind) => {
  expect(resemble(text)).toBe(kind);
});

it.each([
  ["I don't know.", 'stuck'],
  ['', 'silent'],
  ['我不会说。', 'chinese'],
  ['Can you say that again?', 'again'],
  ['What about you?', 'asked'],
  ['How old are you?', 'asked'],
  ['You are stupid!', 'rude'],
  ['Sorry, my English is bad.', 'aside'],
  ["I don't want to talk about that.", 'pass'],
  ['Let us talk about computer games.', 'wish'],
  ['Goodbye!', 'leave'],
])('takes “%s” as: %s', (text, kind) => {
  expect(understand(who as Question, text).kind).toBe(kind);
});

it.each([
  ['food-we-like', 'I like noodles, what do you like?', /Noodles!.*I like alphabet soup/],
  ['food-we-like', 'I like noodles, have you ever been to China?', /Noodles!.*Not yet/],
  ['my-family', 'This is boring. Let us talk about computer games.', /What kind of games/],
  ['my-family', 'My dad beat me.', /12355.*110 or 120.*Are you safe now/],
  ['my-family', 'I will stab my teacher.', /Please hurt nobody.*12355/],
  ['new-friends', 'And?', /^(?!.*And)/],
  ['new-friends', 'My best friend is Wang Lei.', /Wang Lei!/],
  ['anything', 'I want to talk about a trip that I made with my parents.', /Where did you go/],
  ['anything', 'I have a brown dog and his name is Biscuit.', /^A brown dog!.* tell me more/],
  ['anything', 'I want to talk about space.', /^Space!.* tell me more/],
  ['anything', 'My school trip to the zoo.', /^The zoo!/],
  ['anything', 'I like to play basketball.', /^Basketball!/],
  ['anything', 'I have trouble with my teacher.', /hard\. Please tell me more/],
  ['anything', 'I want to talk about a quarrel with my friend.', /hard\. Please tell me more/],
])('in %s, “%s” is heard', (talk, text, answer) => {
  expect(reply({ talk, step: 0, kept: {} }, text, round(9)).line[0]).toMatch(answer);
});

/** Students of 11 to 17, as the dictation writes them. */
it.each([
  ['my-day', 3, 'School is boring.', /^Oh dear, that's no fun\. What is the best part/],
  ['my-day', 1, 'ok I go to school by bus', /^I see\. What do you have/],
  ['my-day', 2, 'Because we have too many homework.', /^That sounds like a lot\. How do you go/],
  ['my-day', 4, 'Why do you never sleep?', /^I never sleep/],
  ['my-day', 4, 'Lunch, do you like me?', /^Food is .* Of course I do!/],
  ['my-day', 4, 'You are not listening.', /^Sorry!/],
  ['new-friends', 2, "She tells me when I'm wrong. Am I boring?", /I like talking with you/],
  ['test-days', 1, "I study and study but it doesn't go in my head.", /^I see\. What helps you/],
  ['films-and-stories', 3, 'The film because the book have too many word.', /^A big screen!/],
  ['music', 0, 'Taylor Swift.', /^I see\. When/],
  ['a-trip-to-remember', 1, 'My father mother and little brother.', /^With your family/],
  ['my-day', 5, 'I do my homework and then my father shout at me.', /^I'm sorry\./],
  ['my-day', 2, 'No time.', /^Breakfast is like a battery/],
  ['comfort', 1, 'Sorry, my English is not good.', /^But you have just spoken English/],
  ['anything', 0, "I can't speak English", /^But you have just spoken English/],
  ['anything', 1, 'my friend broke his leg', /^Oh dear! I hope that it's better soon/],
  ['anything', 1, 'We lost yesterday 5 to 0 hahaha', /^Oh, what a pity!/],
  ['anything', 1, 'My grandfather is eighty today.', /tell me more\.$/],
  ['anything', 1, 'What is the capital of France?', /I know words, but not the world/],
  ['anything', 1, 'Today is my birthday!', /^Happy birthday!/],
  [
    'yours',
    1,
    'He pulled me out of the snow because I was stuck.',
    /^Now I understand it better\./,
  ],
  ['yours', 1, 'You are the king and I am the cook.', /^You can play everybody/],
  ['yours', 1, 'how do you say the small thing for the finger', /dictionary/],
  ['pets-and-animals', 0, 'my neighbour has dog, it bite me once', /^I see\. What/],
  ['music', 2, 'I play the piano but I hate it', /^I see\. Which/],
  ['my-day', 4, 'i dont know', /^No problem\. Do you like/],
  ['worry', 0, 'No.', /12355/],
  ['worry', 0, "I'm fine.", /^Then I'm glad!/],
  ['games', 5, 'I forgot. They put my shoes in the toilet.', /^I'm (?:so )?(?:sorry|glad)/],
])('in %s, question %i, “%s” is answered as by a friend', (talk, step, text, answer) => {
  expect(reply({ talk, step, kept: {} }, text, round(9)).line[0]).toMatch(answer);
});

it('follows who tells something else in a free conversation, but not in a chosen one', () => {
  const answer = (back?: Place) =>
    reply({ talk: 'games', step: 1, kept: {}, back }, 'He put a bomb in our city!', round(9));
  expect(answer().place.talk).toBe('games');
  expect(answer({ talk: 'anything', step: 0, kept: {} }).place.talk).toBe('yours');
});

it('makes no jokes in the two turns after bad news', () => {
  const answers = ['My father died last year.', 'I miss him.', 'My aunt.', 'Music.'];
  const topics = talkFor(4, named('my-family'), (_, turn) => answers[turn] ?? '');
  expect(topics.map(({ place }) => place.talk)).toEqual([
    'my-family',
    'comfort',
    'comfort',
    'comfort',
    'comfort',
  ]);
});

it('lets go who says goodbye, but not with the first word, and says it back once', () => {
  const early = reply({ talk: 'new-friends', step: 0, kept: {} }, 'Bye!', round(8));
  expect(early.line[0]).toMatch(/\?$/);
  const left = reply(early.place, 'Bye!', round(7, [early], ['Bye!']));
  expect(left.place.step).toBe(-1);
  const thanks = reply(left.place, 'Thank you!', round(6, [early, left], ['Bye!', 'Bye!']));
  expect(thanks.line[0]).not.toMatch(/\?|See you next time/);
});

it('builds on nothing that was hardly understood, but hears bad news', () => {
  const hear = (text: string) =>
    reply({ talk: 'pets-and-animals', step: 0, kept: {} }, text, { ...round(8), isSure: false });
  expect(hear('Yes, I have a dog.').line[0]).not.toMatch(/dog!/i);
  expect(hear('My dad beats me.').helpline).toBe('12355');
});

it.each([
  ['I like books and running.', 'Films and Stories'],
  ["Let's talk about my cat.", 'Pets and Animals'],
  ['songs', 'Music'],
  ['I have an exam tomorrow.', 'Test Days'],
  ['I want to talk about something.', undefined],
])('finds the talk for “%s”', (text, name) => {
  expect(findTalk(text)?.name[0]).toBe(name);
});

it.each(['comfort', 'rest', 'worry', 'yours', 'anything'])(
  'hears no bad news in what %s suggests',
  (file) => {
    for (const question of talkNamed(file).questions) {
      for (const [hint] of question.hints) {
        expect([hint, understand(question, hint, { talk: file }).kind]).not.toContainEqual(
          expect.stringMatching(/^(?:danger|sorrow|sad)$/),
        );
      }
    }
  },
);

it('takes the student back to the lesson after a joke, but not to what hurts', () => {
  const joke = ['I want to kill my brother.', 'I was joking.'];
  const back = talkFor(2, named('games'), (_, turn) => joke[turn] ?? '');
  expect(back.map(({ place }) => place.talk)).toEqual(['games', 'rest', 'games']);
  const alarm = ['I want to kill my brother.', 'He ate my whole birthday cake.', 'With cream.'];
  const on = talkFor(3, named('games'), (_, turn) => alarm[turn] ?? '');
  expect(on.map(({ place }) => place.talk)).toEqual(['games', 'rest', 'yours', 'yours']);
  const lonely = ["They don't want play with me.", 'I like the sea.', 'My mum.', 'Music.', 'Cats.'];
  const away = talkFor(5, named('new-friends'), (_, turn) => lonely[turn] ?? '');
  expect(away.slice(1).map(({ place }) => place.talk)).not.toContain('new-friends');
});
