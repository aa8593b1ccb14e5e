/** Stays with what a student tells, and asks on about it. */
import { situations } from '../content/situations/index.ts';
import type { Line } from '../content/talks/index.ts';
import { singularOf, verbsOf } from '../language/forms.ts';
import { countWords, hasKey } from './keys.ts';
import { goOn, isToldIn, sayGoodbye } from './talk.ts';
import { headOf, speakOf, wholeOf, wordAfter } from './thing.ts';
import {
  isAlarmed,
  isBare,
  isCareful,
  isFree,
  isSad,
  isStory,
  type Said,
  splitOff,
  type Turn,
} from './turn.ts';

/** Says what fits the story, unless it is just the answer to a question. */
export function hearOut(turn: Turn): Said | undefined {
  const { place, question, text, expected } = turn;
  const isTelling = isCareful(place)
    ? !expected?.found || (isStory(text) && !isAlarmed(place))
    : !question.reactions.length || isStory(text);
  // "No, I am afraid of dogs" is more than a "no".
  const isAnswer = expected && (isBare(text) || !/^(?:YES|NO)$/.test(expected.key ?? ''));
  const isFirst = isTelling || !isAnswer || (isFree(place) && !isCareful(place));
  const [remark, own] = (isFirst && turn.fitting) || [];
  if (!remark && !isTelling) return undefined;
  if (remark) turn.say(remark);
  else turn.nod();
  // Who has no more to say is asked about something else.
  return isFree(place) && !own && isDone(turn) && !askOn(turn)
    ? goOn(turn.turnTo('anything'))
    : follow(turn, own);
}

/** "Reading" can be asked about, but not "Okay". */
const isDone = ({ text }: Turn): boolean =>
  /^(?:ok(?:ay)?|fine|good|not much)\W*$/i.test(text) || (isBare(text) && !/^y/i.test(text));

/**
 * Asks more about what was told. A chosen talk is taken up again once the story has ended, but not at
 * once after what hurts.
 */
export function follow(
  turn: Turn,
  own = hasKey(['CLOUD'], turn.text) ? undefined : turn.line('wishes'),
): Said {
  const { hurts, text } = turn;
  // An alarm or kind words only came in between.
  const { back, kept } = turn.place;
  if (isCareful(turn.place) && back) turn.place = { ...back, kept };
  const { place } = turn;
  const isFollowing = place.talk === 'yours';
  const isStaying = isFollowing && (isFree(place) || place.after);
  if (isFollowing && !isStaying && !hurts && !isStory(text)) return goOn(turn);
  const home = ((isFollowing || isFree(place)) && place.back) || place;
  if (!isStaying) turn.turnTo('yours', home, isFree(place) ? undefined : hurts ? 2 : 1);
  return listen(turn, own);
}

/** Lets the student tell more: asks what fits, or what can always be asked. */
export function listen(turn: Turn, own = askOn(turn)): Said {
  const { talk, place, round } = turn;
  if (!round.left) return sayGoodbye(turn);
  const open = talk.questions.findIndex(
    (question) => !turn.isHeard(question.ask) && !isToldIn(question)(turn.text),
  );
  if (!own && open < 0) return goOn(turn);
  const step = own ? round.left % talk.questions.length : open;
  turn.say(own ?? talk.questions[step]?.ask);
  return turn.end({ step, after: place.after && place.after - 1, subject: subjectOf(turn) });
}

/** "It rained" doesn't change what a story is about. */
function subjectOf({ heard, place, text, round }: Turn): string | undefined {
  const isWhole = countWords(text) > 2 || !round.told.length;
  const isNew = isWhole && situations.get(heard.situation)?.isSubject;
  return isNew ? heard.situation : place.subject;
}

/** What the coach hasn't asked yet about the subject. */
function openAbout(turn: Turn): Line | undefined {
  const lines = situations.get(subjectOf(turn) ?? '')?.lines ?? [];
  return lines.map((line) => splitOff(line)[1]).find((asked) => asked && !turn.isHeard(asked));
}

/** Stays with what hurts. Who else tells a lot has come to something new. */
function askOn(turn: Turn): Line | undefined {
  if (turn.hurts || isSad(turn.text)) return turn.line('stay');
  return (!isStory(turn.text) && openAbout(turn)) || curious(turn);
}

/** Asks more about something that the student has told of, or what suits a wish, a habit or a story. */
function curious(turn: Turn): Line | undefined {
  const { text } = turn;
  const said = wholeOf(turn.heard.thing, text);
  const thing = speakOf(said);
  const head = headOf(thing ?? '');
  // "My father got the ladder" tells little about him, and "my dog bit the postman" about the dog.
  const isActor = hasKey(['PERSON', 'ANIMAL'], head) && verbsOf.has(wordAfter(said, text));
  const isMany = singularOf.has(head);
  // Everybody knows "plants", and who had a bad day doesn't want to say what the cake tastes like.
  const isDull = isActor || (isMany && thing === head);
  if (!thing || isDull || hasKey(['CLOUD'], text)) return turn.line('further');
  const [is, does] = isMany ? ['are', 'do'] : ['is', 'does'];
  Object.assign(turn.values, { thing, is, does });
  return turn.line('more', head);
}
