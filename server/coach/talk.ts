/** Leads a talk along its questions. */
import type { Line, Question } from '../content/talks/index.ts';
import { talkNamed } from '../content/talks/index.ts';
import { find, hasKey } from './keys.ts';
import { isCareful, type Place, type Said, splitOff, type Turn } from './turn.ts';

/** Says what was written for the answer, and asks the next question. */
export function takeAnswer(turn: Turn): Said {
  const { place, question, expected } = turn;
  if (!expected) return goOn(turn.nod());
  const { say, found } = expected;
  const kept = found && say[0].includes('{it}') ? { [question.keep]: found } : {};
  turn.place = { ...place, kept: { ...place.kept, ...kept } };
  Object.assign(turn.values, kept);
  const [comment, next] = splitOff(say);
  return goOn(turn.say(comment), next);
}

/** Asks the next question that is neither asked nor answered, in words of its own if there are any. */
export function goOn(turn: Turn, own?: Line, isBack = false): Said {
  const { talk, place, told, round } = turn;
  if (!round.left) return sayGoodbye(turn);
  const isOpen = (question: Question, at: number) =>
    at > place.step && !turn.isHeard(question.ask) && !told.some(isToldIn(question));
  const next = place.after === 0 ? -1 : talk.questions.findIndex(isOpen);
  if (next >= 0) {
    // The next question of a chosen talk has little to do with what hurt just now.
    if (isBack && turn.isSore) turn.say(turn.line('gently'));
    turn.say(next === place.step + 1 && own ? own : talk.questions[next]?.ask);
    return turn.end({ step: next, after: place.after && place.after - 1 });
  }
  // Who has never been on a trip has answered nearly all about it, and may still want to talk.
  const isEarly = told.length < 4 && place.talk !== 'anything';
  const back = place.back ?? (isEarly ? { talk: 'anything', step: -1 } : undefined);
  if (!back || place.talk === 'rest') return sayGoodbye(turn);
  turn.place = { ...back, kept: place.kept };
  return goOn(turn, undefined, true);
}

/** Asks the same in easier words, but only once. */
export function askAgain(turn: Turn, tip?: Line): Said {
  const { easier } = turn.question;
  return turn.isHeard(easier) || !turn.round.left ? goOn(turn) : turn.say(easier, tip).end();
}

/** Who tells more than was asked has answered a later question. */
export function skipWhatIsTold(place: Place, text: string): Place {
  const rest = talkNamed(place.talk).questions.slice(place.step + 1);
  const open = rest.findIndex((next) => !isToldIn(next)(text) || !find(next.reactions, text));
  return { ...place, step: place.step + (open < 0 ? rest.length : open) };
}

export const isToldIn = (question: Question) => (text: string) => !!hasKey(question.told, text);

export function sayGoodbye(turn: Turn): Said {
  const { told, place } = turn;
  const isQuiet = isCareful(place) || !!place.kept.lost || turn.isSore;
  const talk = isQuiet && !isCareful(place) ? talkNamed('comfort') : turn.talk;
  // What a free conversation has come to has no goodbye of its own.
  const { bye } = talk.bye[0] ? talk : talkNamed('anything');
  if (told.length > 3 && !isQuiet) turn.say(turn.line('thanks'));
  if (!turn.isHeard(bye)) turn.say(bye);
  else if (!isQuiet) turn.say(turn.line('over'));
  return turn.end({ step: -1 });
}
