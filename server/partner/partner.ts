/**
 * The coach as a partner in conversation. What it says follows from the talk's file, from what the
 * student said and from where the talk stands: the same turn always gets the same answer.
 */
import { freeTalk, type Line, lineFor, type Talk, talks } from '../content/talks/index.ts';
import { apply, check } from '../language/rules.ts';
import { echo } from './echo.ts';
import { findTalk, isYes } from './keys.ts';
import { type Place, type Round, type Said, Turn } from './turn.ts';
import { understand } from './understand.ts';

/** The coach opens the conversation; without a talk the student chooses what it is about. */
export function open(talk: Talk | undefined, round: Round): Said {
  const { file, hello, questions } = talk ?? freeTalk;
  const turn = new Turn({ talk: file, step: 0, kept: {}, past: talk ? undefined : [] }, round);
  turn.say(hello, questions[0]?.ask);
  return turn.end();
}

export function reply(place: Place, text: string, round: Round): Said {
  const { left } = round;
  const turn = new Turn(place, round);
  const question = turn.talk.questions.at(place.step);
  if (!question) return turn.sayGoodbye();
  const said = mend(withoutNoises(text));
  const { kind, line, found, isShort, back } = understand(question, left, said);
  Object.assign(turn.values, {
    echo: echo(said, left),
    said: said.replace(/[.!?]+$/, ''),
    hint: question.hints[left % question.hints.length],
    it: found,
  });

  const isOver = place.step < 0 || place.hasLeft;
  if (kind === 'serious') {
    turn.say(line);
    return turn.end();
  }
  if (isOver && (kind === 'leave' || left <= 0)) {
    turn.say(lineFor('gone', left));
    return turn.end();
  }
  if (place.step < 0) {
    turn.say(back ?? (kind === 'aside' ? line : lineFor('over', left)));
    return turn.end();
  }
  if (kind === 'leave') {
    turn.say(line);
    return turn.sayGoodbye({ hasLeft: true });
  }
  if (left <= 0) {
    if (kind === 'answer' || kind === 'aside') turn.say(splitOff(line)[0], back);
    return turn.sayGoodbye();
  }
  if (place.hasLeft) {
    turn.say(lineFor('return', left), question.ask);
    return turn.end({ hasLeft: false });
  }
  if (kind === 'again') {
    turn.say(line, question.ask);
    return turn.end();
  }
  if (kind === 'aside') {
    turn.say(line, left % 2 ? question.easier : question.ask);
    return turn.end();
  }
  if (turn.talk === freeTalk) return choose(turn, place, said);
  if (kind === 'pass' || (kind === 'stuck' && place.wasStuck)) {
    turn.say(kind === 'pass' ? line : lineFor('skip', left));
    return turn.goOn();
  }
  if (kind === 'stuck') {
    turn.say(line, question.easier, lineFor('tip', left));
    return turn.end({ wasStuck: true });
  }

  const { longer = -3, step, kept } = place;
  const wasShort = longer === step;
  const [comment, own] = splitOff(wasShort ? lineFor(isShort ? 'fine' : 'whole', left) : line);
  turn.say(comment, back);
  // A word or two are an answer, but no practice. Nobody likes to hear that each time.
  if (isShort && !own && longer < step - 2) {
    turn.say(lineFor('longer', left));
    return turn.end({ longer: step });
  }
  const isKept = found && question.keep && line[0].includes('{it}');
  return turn.goOn(own, isKept ? { ...kept, [question.keep]: found } : kept);
}

/** A free conversation takes up the talk that fits, or offers two. */
function choose(turn: Turn, { past = [], wasStuck }: Place, said: string): Said {
  const open = talks.filter(({ kind, file }) => kind === 'topic' && !past.includes(file));
  const [first, second] = open;
  const found = findTalk(said);
  const wanted = found && !past.includes(found.file) ? found : undefined;
  const talk = wanted ?? (wasStuck || isYes(said) ? first : undefined);
  Object.assign(turn.values, { first: first?.name, second: second?.name, it: talk?.name });
  if (!talk) {
    turn.say(lineFor('offer', past.length));
    return turn.end({ wasStuck: true });
  }
  turn.say(lineFor(wanted ? 'gladly' : 'decide', past.length), talk.questions[0]?.ask);
  return turn.begin(talk);
}

/** The text without its mistakes, as the coach takes it up. */
const mend = (text: string) =>
  text
    .split(/(?<=[.!?]) +/)
    .map((sentence) =>
      apply(
        sentence,
        check(sentence).filter(({ kind }) => kind !== '大小写'),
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
