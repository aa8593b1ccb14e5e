/** What the coach does about bad news. */
import { situations } from '../content/situations/index.ts';
import { anytime } from '../content/talks/index.ts';
import { countWords, find, findTalk } from './keys.ts';
import { follow, stay } from './story.ts';
import { goOn } from './talk.ts';
import {
  type Answers,
  isAlarmed,
  isFree,
  isStory,
  type Said,
  splitOff,
  type Turn,
} from './turn.ts';

export const care: Answers = {
  danger: help,
  worry: (turn) =>
    isAlarmed(turn.place)
      ? help(turn)
      : goOn(turn.say(turn.line('worry')).turnTo('worry', turn.place, 1)),
  sorrow: comfort,
  sad: comfort,
  trouble: (turn) =>
    turn.fitting || (turn.expected && !isStory(turn.text))
      ? undefined
      : follow(turn.say(turn.line('trouble')), turn.line('stay')),
  lost: (turn) => {
    const [remark, question] = splitOff(turn.line('counsel') ?? ['', '']);
    return follow(turn.say(remark), question);
  },
  joke: relieve,
  fine: (turn) => {
    const { place, expected, text, round } = turn;
    // Who is beaten can be safe for the moment, and still needs somebody.
    const isPlain = find(anytime('danger').reactions, round.told.at(-1) ?? '');
    const isFirst = place.talk === 'rest' && !place.step;
    if (!isFirst || (isTelling(text) && !isPlain)) return relieve(turn);
    return goOn(turn.say(expected?.say ?? turn.line('worry')));
  },
};

/** Where to find help, and the question whether the student is safe. */
function help(turn: Turn): Said {
  const { place, round } = turn;
  turn.say(turn.line('danger'), turn.line('help'));
  // Who tells more is asked once who could help, and then listened to.
  const isInRest = place.talk === 'rest' && place.step >= 0 && round.left;
  if (!isInRest) closeSubject(turn).turnTo('rest', { ...place, subject: undefined });
  const said = isInRest && place.step ? turn.end() : goOn(turn);
  return { ...said, helpline: '12355' };
}

/** Whether there is more than "I was joking" or "I'm fine". */
const isTelling = (text: string) => countWords(text) > 7;

/** All is well: the talk goes on with what the student has just told, or where it was. */
function relieve(turn: Turn): Said {
  const { place, expected, text } = turn;
  const [remark, own] = (isTelling(text) && turn.fitting) || [];
  if (expected?.found) turn.say(expected.say);
  else if (isAlarmed(place)) turn.say(turn.line(place.talk === 'rest' ? 'joke' : 'fine'));
  else if (!remark) turn.nod();
  turn.place = { ...(place.back ?? place) };
  if (isTelling(text)) return follow(turn.say(remark), own);
  return goOn(isFree(turn.place) ? turn.turnTo('anything') : turn);
}

/** Kind words and some quiet questions. From there on, the conversation follows the student. */
function comfort(turn: Turn): Said {
  const { kind, situation } = turn.heard;
  const [remark, own] = turn.fitting ?? [];
  const isKnown = kind === 'sad' && !!remark;
  if (!isKnown) turn.say(turn.line(kind) ?? turn.line('sorry'));
  if (isKnown || situations.get(situation)?.isQuestion) turn.say(remark);
  if (turn.place.talk === 'rest') return goOn(turn);
  if (turn.place.talk !== 'comfort') closeSubject(turn).turnTo('anything');
  return stay(turn, isKnown ? own : undefined);
}

/** The conversation doesn't come back to what hurts. */
function closeSubject(turn: Turn): Turn {
  const { place, text } = turn;
  const lost = findTalk(text)?.file ?? place.kept.lost ?? (place.back ?? place).talk;
  turn.place = { ...place, kept: { lost, hurt: text } };
  return turn;
}
