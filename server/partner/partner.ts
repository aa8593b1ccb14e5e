/**
 * The coach as a partner in conversation. What it says follows from the talk's file, from what the
 * student said and from where the talk stands: the same turn always gets the same answer.
 */
import {
  freeTalk,
  type Line,
  lineFor,
  type Question,
  type Talk,
  talks,
} from '../content/talks/index.ts';
import { apply, check } from '../language/rules/index.ts';
import { echo } from './echo.ts';
import { findTalk, isYes } from './keys.ts';
import { type Place, type Round, type Said, Turn } from './turn.ts';
import { type Meaning, understand } from './understand.ts';

/** The coach opens the conversation; without a talk the student chooses what it is about. */
export function open(talk: Talk | undefined, round: Round): Said {
  const { file, hello, questions } = talk ?? freeTalk;
  const turn = new Turn({ talk: file, step: 0, kept: {}, past: talk ? undefined : [] }, round);
  return turn.say(hello, questions[0]?.ask).end();
}

export function reply(place: Place, text: string, round: Round): Said {
  const { left } = round;
  const turn = new Turn(place, round);
  const question = turn.talk.questions.at(place.step);
  if (!question) return turn.sayGoodbye();
  const said = mend(withoutNoises(text), asksForPast(question.ask[0]));
  const meaning = understand(question, left, said);
  Object.assign(turn.values, {
    echo: echo(said, left),
    said: said.replace(/[.!?]+$/, ''),
    hint: question.hints[left % question.hints.length],
    it: meaning.found,
  });

  const { kind, line, back } = meaning;
  if (kind === 'serious') return turn.say(line).end();
  if (place.step < 0 || place.hasLeft) return replyAfterwards(turn, place, question, left, meaning);
  if (kind === 'leave') return turn.say(line).sayGoodbye({ hasLeft: true });
  if (left <= 0) {
    const isHeard = ['answer', 'aside', 'sad'].includes(kind);
    return turn.say(isHeard ? splitOff(line)[0] : undefined, back).sayGoodbye();
  }
  if (kind === 'sad') return turn.say(line).goOn();
  if (kind === 'again') return turn.say(line, question.ask).end();
  const isChoosing = turn.talk === freeTalk && kind !== 'aside';
  if (isChoosing || (place.past && /\btalk about\b/i.test(said))) return choose(turn, place, said);
  if (kind === 'aside') return turn.say(line, left % 2 ? question.easier : question.ask).end();
  if (kind === 'pass') return turn.say(line).goOn();
  if (kind === 'stuck') {
    if (place.wasStuck) return turn.say(lineFor('skip', left)).goOn();
    return turn.say(line, question.easier, lineFor('tip', left)).end({ wasStuck: true });
  }
  return takeUp(turn, place, question, left, meaning);
}

/** The student speaks on after a goodbye. */
function replyAfterwards(
  turn: Turn,
  place: Place,
  question: Question,
  left: number,
  { kind, line, back }: Meaning,
): Said {
  if (kind === 'leave' || left <= 0) return turn.say(lineFor('gone', left)).end();
  const own = back ?? (kind === 'aside' || kind === 'sad' ? line : undefined);
  if (place.step < 0) return turn.say(own ?? lineFor('over', left)).end();
  return turn.say(lineFor('return', left), own, question.ask).end({ hasLeft: false });
}

/** Says something to an answer, and goes on. */
function takeUp(
  turn: Turn,
  { longer = -3, step, kept }: Place,
  { keep }: Question,
  left: number,
  { line, found, isShort, back }: Meaning,
): Said {
  const wasShort = longer === step;
  const [comment, own] = splitOff(wasShort ? lineFor(isShort ? 'fine' : 'whole', left) : line);
  turn.say(comment, back);
  // A word or two are an answer, but no practice. Nobody likes to hear that each time.
  if (isShort && !own && longer < step - 2) {
    return turn.say(lineFor('longer', left)).end({ longer: step });
  }
  const isKept = found && keep && line[0].includes('{it}');
  return turn.goOn(own, isKept ? { ...kept, [keep]: found } : kept);
}

/** A free conversation takes up the talk that fits, or offers two. */
function choose(turn: Turn, { past = [], wasStuck }: Place, said: string): Said {
  const isNew = turn.talk === freeTalk;
  const done = isNew ? past : [...past, turn.talk.file];
  const open = talks.filter(({ kind, file }) => kind === 'topic' && !done.includes(file));
  const [first, second] = open;
  const found = findTalk(said);
  const wanted = found && !done.includes(found.file) ? found : undefined;
  const offered = /\bsecond\b/i.test(said) ? second : first;
  const talk = wanted ?? ((isNew && wasStuck) || isYes(said) ? offered : undefined);
  Object.assign(turn.values, { first: first?.name, second: second?.name, it: talk?.name });
  if (!talk) {
    turn.say(lineFor('offer', past.length));
    return turn.end({ talk: freeTalk.file, step: 1, past: done, wasStuck: true });
  }
  turn.say(lineFor(wanted ? 'gladly' : 'decide', past.length), talk.questions[0]?.ask);
  return turn.begin(talk, 0, done);
}

/** Whether an answer tells what has happened. */
export const asksForPast = (text: string) => /\b(?:did|was|were)\b[^.!?]*\?$/i.test(text);

/** The text without its mistakes, as the coach takes it up. */
const mend = (text: string, isStory: boolean) =>
  text
    .split(/(?<=[.!?]) +/)
    .map((sentence) =>
      apply(
        sentence,
        check(sentence, isStory).filter(({ kind }) => kind !== '大小写'),
      ),
    )
    .join(' ');

const withoutNoises = (text: string) =>
  text
    .replace(/,? *\b(?:u+m+|u+h+|e+r+m?|h+m+|(?:ha){2,})\b,?/gi, ' ')
    .replace(/ +(?=[ .!?]|$)/g, '')
    .trim();

/** Parts a reaction from the question at its end. */
function splitOff([english, chinese]: Line): [Line, Line?] {
  const asked = english.match(/[^.!?]+\?$/)?.[0];
  const translated = chinese.match(/[^。！？]+？$/)?.[0] ?? '';
  if (!asked) return [[english, chinese]];
  return [
    [english.slice(0, -asked.length), chinese.slice(0, chinese.length - translated.length)],
    [asked, translated],
  ];
}
