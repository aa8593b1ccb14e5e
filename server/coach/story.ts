/** Stays with what a student tells, and asks on about it. */
import { situations } from '../content/situations/index.ts';
import type { Line } from '../content/talks/index.ts';
import { singularOf, verbsOf } from '../language/forms.ts';
import { countWords, findTalk, hasKey } from './keys.ts';
import { goOn, sayGoodbye, skipWhatIsTold } from './talk.ts';
import { headOf, speakOf, wholeOf, wordAfter } from './thing.ts';
import {
  isAlarmed,
  isBare,
  isCareful,
  isFree,
  isMerry,
  isSad,
  isStory,
  type Place,
  type Said,
  splitOff,
  type Turn,
} from './turn.ts';

/** Says what fits the story, unless it is just the answer to a question. */
export function hearOut(turn: Turn): Said | undefined {
  const { place, question, text, expected, situation } = turn;
  const isTelling = isCareful(place)
    ? !expected?.found || (isStory(text) && !isAlarmed(place))
    : !question.reactions.length || isStory(text);
  // "No, I am afraid of dogs" is more than a "no".
  const isAnswer = expected && (isBare(text) || !/^(?:YES|NO)$/.test(expected.key ?? ''));
  // "I play cards with my grandma, but now she can't" is no cheerful story.
  const isDark = place.talk === 'comfort' && !situation?.hurts && hasKey(['CLOUD'], text);
  const [remark, own] = ((isTelling || !isAnswer) && !isDark && turn.fitting) || [];
  const isUnfit = turn.isSore && !isCareful(place);
  if (!remark && (expected?.found ? !isUnfit : !isTelling)) return undefined;
  if (remark) turn.say(remark);
  else turn.nod();
  // A talk has better questions for what can be a part of any story.
  const isStray = !turn.hurts && situation?.isAnswer && homeOf(turn).talk !== 'anything';
  return follow(turn, isStray ? undefined : own);
}

/**
 * Asks on about a story. Then the conversation goes on where it was: a chosen talk waits for one
 * question only.
 */
export function follow(turn: Turn, own?: Line): Said {
  // An alarm only came in between.
  if (isAlarmed(turn.place)) turn.leave();
  if (needsCare(turn)) return stay(turn, own);
  if (isCareful(turn.place)) turn.leave();
  const { place } = turn;
  const home = homeOf(turn);
  const isOpen = home.talk === 'anything';
  const asked =
    (own && (isFree(home) || place.talk !== 'yours') ? own : undefined) ??
    (isOpen || turn.isSore ? openAbout(turn) : undefined) ??
    (isOpen ? curious(turn) : undefined);
  if (asked) return ask(turn, asked, home);
  turn.place = { ...home, kept: place.kept };
  return goOn(turn);
}

/** Whether the coach stays with what hurts. Wet shoes are soon dry again. */
function needsCare({ heard, text, hurts, place, situation }: Turn): boolean {
  const isGrave = ['sorrow', 'sad'].includes(heard.kind) || isSad(text);
  const isNew = situation?.isSubject || hasKey(['i like/love/enjoy'], text);
  const isLight = isMerry(text) || (isNew && !hasKey(['CLOUD'], text));
  return (hurts && isGrave) || (place.talk === 'comfort' && !isLight);
}

/** Asks what is no part of a talk, before the conversation goes back to it. */
export function ask(turn: Turn, question: Line, home: Place): Said {
  if (!turn.round.left) return sayGoodbye(turn);
  const subject = storyOf(turn);
  turn.turnTo('yours', home, 0).say(question);
  return turn.end({ step: 0, subject });
}

/**
 * Stays with what hurts: asks what belongs to it, or one of the quiet questions. A chosen talk waits for
 * three of them.
 */
export function stay(turn: Turn, own = openAbout(turn)): Said {
  const subject = storyOf(turn);
  if (turn.place.talk !== 'comfort') {
    const home = homeOf(turn);
    turn.turnTo('comfort', home, isFree(home) ? undefined : 3);
  }
  const { after, step } = turn.place;
  turn.place = { ...turn.place, subject };
  if (!own || after === 0 || !turn.round.left) return goOn(turn);
  return turn.say(own).end({ step: Math.max(step, 0), after: after && after - 1 });
}

/** Where the conversation goes on after a story: in a free one, the student chooses by telling of it. */
function homeOf(turn: Turn): Place {
  const { heard, text, place } = turn;
  const home = (place.talk === 'yours' && place.back) || place;
  // Who had a quarrel doesn't want to say what friends are good for.
  if (!isFree(home) || turn.isSore) return home;
  const isOpen = home.talk === 'anything';
  const subject = situations.get(heard.situation)?.isSubject ? heard.situation : '';
  // "My aunt opened a shop" isn't about shopping.
  const found =
    findTalk(subject) ?? (isOpen && !hasKey(['PAST'], text) ? findTalk(text) : undefined);
  if (!found || [home.talk, place.kept.lost].includes(found.file)) return home;
  const back = isOpen ? home : home.back;
  return skipWhatIsTold({ talk: found.file, step: -1, back, kept: place.kept }, text);
}

/** The situation that the student tells of: "It rained" doesn't change it. */
function storyOf({ heard, place, text, round }: Turn): string | undefined {
  const isWhole = countWords(text) > 2 || !round.told.length;
  const { isSubject, hurts } = situations.get(heard.situation) ?? {};
  // While the coach comforts, only what hurts can be a new story.
  const isNew = isWhole && isSubject && (hurts || place.talk !== 'comfort');
  return isNew ? heard.situation : place.subject;
}

/** What the coach hasn't asked yet about the story. */
function openAbout(turn: Turn): Line | undefined {
  const lines = situations.get(storyOf(turn) ?? '')?.lines ?? [];
  return lines.map((line) => splitOff(line)[1]).find((asked) => asked && !turn.isHeard(asked));
}

/** Asks about a thing that the student has told of, or what suits a wish or a story. */
function curious(turn: Turn): Line | undefined {
  const { text } = turn;
  const head = takeUpThing(turn);
  // "My father got the ladder" tells little about him, and "my dog bit the postman" about the dog.
  const isActor =
    hasKey(['PERSON', 'ANIMAL'], head) &&
    verbsOf.has(wordAfter(wholeOf(turn.heard.thing, text), text));
  // Everybody knows "plants", and who had a bad day doesn't want to say what the cake tastes like.
  const isDull = !head || isActor || turn.values.thing === head || hasKey(['CLOUD'], text);
  return (
    (isDull ? undefined : turn.line('more', head)) ?? turn.line('wishes') ?? turn.line('further')
  );
}

/** Lets the coach's lines speak of what the student has named, and gives its last noun. */
export function takeUpThing({ heard, text, values }: Turn): string {
  const thing = speakOf(wholeOf(heard.thing, text)) ?? '';
  const head = headOf(thing);
  const [is, does] = singularOf.has(head) ? ['are', 'do'] : ['is', 'does'];
  Object.assign(values, { thing, is, does });
  return head;
}
