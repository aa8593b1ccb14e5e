/**
 * What the coach says. It follows from the talk's file, from what was said before and from where the
 * talk stands: the same turn always gets the same answer.
 */
import type { Talk } from '../content/talks/index.ts';
import { findTalk } from './keys.ts';
import { isRare, telling, topicOf } from './telling.ts';
import { isCareful, type Place, type Round, type Said, splitOff, Turn } from './turn.ts';
import { type Meaning, understand } from './understand.ts';

/** The coach opens the conversation; without a talk the student chooses what it is about. */
export function open(talk: Talk | undefined, round: Round): Said {
  const turn = new Turn({ talk: talk?.file ?? 'anything', step: 0, kept: {} }, round);
  return turn.say(turn.talk.hello, turn.question.ask).end();
}

export function reply(place: Place, text: string, round: Round): Said {
  const { isSure } = round;
  // What was hardly understood counts as bad news only.
  const turn = new Turn(place, round, isSure ? text : '').skipWhatIsTold();
  const meaning = understand(turn.question, text, { talk: place.talk, isSure });
  const { kind } = meaning;
  const isSerious = ['danger', 'sorrow', 'sad'].includes(kind);
  if (place.step < 0 && !isSerious) return turn.say(turn.line('over')).end();
  const isChoosing = place.talk === 'anything' && choices.includes(kind);
  return (isChoosing ? choose : (answers[kind] ?? react))(turn, meaning);
}

/** What the coach does with each kind of answer. */
const answers: Record<string, (turn: Turn, meaning: Meaning) => Said> = {
  danger: (turn, { say }) => {
    const { place, round } = turn;
    turn.say(turn.line('danger', say), turn.line('help'));
    // Who tells more is listened to.
    const isTelling = place.talk === 'rest' && place.step >= 0 && round.left;
    const said = isTelling ? turn.end() : closeSubject(turn).turnTo('rest', place).goOn();
    return { ...said, helpline: '12355' };
  },
  joke: takeBack,
  fine: takeBack,
  sorrow: comfort,
  sad: comfort,
  worry: comfort,
  trouble: listen,
  again: (turn, { say }) =>
    turn.round.left ? turn.say(say, turn.question.ask).end() : turn.sayGoodbye(),
  wish: choose,
  pass: moveOn,
  complaint: moveOn,
  joy: listen,
  play: listen,
  listening: listen,
  answer: takeUp,
  // Who was asked “Can you …?” has answered.
  yes: (turn, meaning) => (turn.isHeard(turn.question.easier) ? takeUp : react)(turn, meaning),
  // Who says it first of all was misheard, or came by mistake.
  leave: (turn, { kind, say }) =>
    turn.round.told.length ? turn.say(say).sayGoodbye() : turn.say(turn.line(kind)).askAgain(),
};
/** In a free conversation, all these tell what the student wants to talk about. */
const choices = ['answer', 'complaint', 'stuck', 'unclear', 'yes', 'silent', 'chinese'];

/** Who tells a lot, or what happened, wants to be heard, not to be asked about something like it. */
const story =
  /(?:\S+ ){6}|\b(?:is|are|was|were|has|had|got|went|won|lost|let|found|saw|took|came|made|fell|\w+n['’]t|\w{3,}ed)\b/i;

/** "Something else", "another topic". */
const vague = /^(?:something|anything|an)?\s*(?:other|else|different)\b/i;

/** Takes up what the student wishes to talk about. */
function choose(turn: Turn, meaning: Meaning): Said {
  const { kind, say } = meaning;
  const { place, question, values, text } = turn;
  const isFree = place.talk === 'anything';
  const back = isFree ? place : place.back;
  const [, named = ''] = text.match(/\b(?:about|(?:talk|discuss)(?! about)) (.*)/i) ?? [];
  const wish = kind === 'answer' ? text : named;
  const topic = topicOf(wish) || telling(text);
  // "He is angry and called my mother" isn't about her.
  const [start = ''] = text.split(/\b(?:and|but|because|so)\b/);
  const wanted = findTalk(start, !!topic);
  const isStory = kind === 'answer' && story.test(text);
  const fitting = isStory ? turn.fitting : undefined;
  if (fitting) return turn.say(fitting[0]).turnTo('yours', back).goOn(fitting[1]);
  if (wanted && wanted.file !== place.kept.lost) {
    turn.turnTo(wanted.file, back).skipWhatIsTold();
    const said = text.replace(/^.*\babout /i, '');
    const answer = turn.place.step >= 0 && understand(turn.question, said);
    if (answer && answer.kind === 'answer' && answer.found) return takeUp(turn, answer);
    if (!isStory) return turn.say(turn.line('gladly')).goOn();
  }
  values.topic = topic;
  const isTold = (named || wish.split(' ').length > 2) && !vague.test(wish);
  const comment = meaning.back ? turn.line('asked', meaning.back) : turn.line('new');
  if (topic || isTold) return turn.say(comment).turnTo('yours', back).goOn();
  if (!isFree) return turn.say(say).turnTo('anything').goOn();
  // Who can't decide gets what the first hint speaks of.
  const mayDecide = turn.isHeard(question.easier) || /\byou (?:choose|decide)\b/i.test(text);
  const talk = mayDecide && findTalk(question.hints[0]?.[0] ?? '');
  if (!talk) return react(turn, kind === 'answer' ? { kind: 'listening' } : meaning);
  values.topic = talk.name;
  return turn.say(turn.line('decide')).turnTo(talk.file, back).goOn();
}

/** Kind words and some quiet questions, before the talk goes on. */
function comfort(turn: Turn, { kind, say }: Meaning): Said {
  const { place } = turn;
  turn.say(turn.line(kind, say));
  if (place.talk === 'rest') return turn.goOn();
  const back = isCareful(place) ? (place.back ?? place) : place;
  if (kind === 'worry') return turn.turnTo(kind, back, 1).goOn();
  return closeSubject(turn).turnTo('comfort', start, 3).goOn();
}

/** The conversation doesn't come back to what hurts: the student chooses how it goes on. */
function closeSubject(turn: Turn): Turn {
  const { place, text } = turn;
  const lost = findTalk(text)?.file ?? place.kept.lost ?? (place.back ?? place).talk;
  turn.place = { ...place, kept: { lost } };
  return turn;
}
const start: Place = { talk: 'anything', step: 0, kept: {} };

/** Lets the student talk on. A chosen talk is taken up again after that. */
function listen(turn: Turn, { kind, say }: Meaning): Said {
  const { place } = turn;
  const here = isCareful(place) ? (place.back ?? place) : place;
  const isFree = (each?: Place) => each?.talk === 'anything';
  const free = place.kept.lost ? start : [here, here.back].find(isFree);
  const [remark, question] = turn.fitting ?? [turn.line(kind, say)];
  return turn
    .say(remark)
    .turnTo('yours', free ?? here, free ? undefined : 1)
    .goOn(question);
}

/** It wasn't meant, or isn't so bad: the talk goes on where it was. */
function takeBack(turn: Turn, { say }: Meaning): Said {
  turn.place = { ...(turn.place.back ?? turn.place) };
  return turn.say(say).askAgain();
}

function moveOn(turn: Turn, { kind, say }: Meaning): Said {
  return turn.say(turn.line(kind, say)).goOn();
}

/** Says something to what is no answer, and comes back to the question. */
function react(turn: Turn, { kind, say }: Meaning): Said {
  const isStuck = ['stuck', 'silent', 'chinese', 'yes'].includes(kind);
  turn.values.hint = turn.question.hints[turn.round.left % 3];
  return turn.say(turn.line(kind, say)).askAgain(isStuck ? turn.line('tip') : undefined);
}

/** Says something to an answer, and goes on. */
function takeUp(turn: Turn, { say, found, plain, isShort, isPlain, back }: Meaning): Said {
  const { place, question, text } = turn;
  turn.values.it = found;
  // In a free conversation the student's own story counts more than what the talk expected.
  const isFree = place.talk === 'yours' || place.back?.talk === 'anything';
  const fitting = isCareful(place) || (say && !isFree) ? undefined : turn.fitting;
  const [comment, own] =
    fitting ??
    splitOff(say ?? turn.line('listening', place.kept.lost ? undefined : plain) ?? ['', '']);
  if (isCareful(place)) return turn.say(comment).goOn(own);
  const thing = fitting || found || isPlain || place.kept.lost ? '' : telling(text);
  const isNew = !turn.isHeard([thing.split(' ').at(-1) ?? '', '']);
  if (isNew && isRare(thing)) turn.say([`${thing}!`, '']);
  turn.say(comment, back && turn.line('asked', back));
  const kept = { ...place.kept };
  if (found && say?.[0].includes('{it}')) kept[question.keep] = found;
  turn.place = { ...place, kept };
  // Who tells something else in a free conversation is followed there.
  const mayFollow = place.back?.talk === 'anything' && place.talk !== 'yours';
  if (mayFollow && (fitting || (!say && !isShort))) turn.turnTo('yours', place.back);
  Object.assign(turn.values, kept);
  // A chosen talk has questions of its own.
  return turn.goOn((say && !fitting) || turn.place.talk === 'yours' ? own : undefined);
}
