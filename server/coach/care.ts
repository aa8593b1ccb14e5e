/** What the coach does about bad news. */
import { situations } from '../content/situations/index.ts';
import { anytime } from '../content/talks/index.ts';
import { countWords, find, findTalk } from './keys.ts';
import { follow, listen } from './story.ts';
import { goOn, takeAnswer } from './talk.ts';
import {
  type Answers,
  isCareful,
  isFree,
  isStory,
  type Place,
  type Said,
  splitOff,
  type Turn,
} from './turn.ts';

export const care: Answers = {
  danger: (turn) => {
    const { place, round } = turn;
    turn.say(turn.line('danger'), turn.line('help'));
    // Who tells more is listened to.
    const isTelling = place.talk === 'rest' && place.step >= 0 && round.left;
    const said = isTelling
      ? turn.end()
      : goOn(closeSubject(turn).turnTo('rest', { ...place, subject: undefined }));
    return { ...said, helpline: '12355' };
  },
  worry: (turn) =>
    isCareful(turn.place)
      ? undefined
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
  // It wasn't meant, or all is well: the talk goes on, if possible with what the student has just told.
  joke: (turn) => {
    const { place, expected, text, round } = turn;
    const isTelling = countWords(text) > 7;
    // Who is beaten may be safe for now: that only answers the question.
    const isPlain = find(anytime('danger').reactions, round.told.at(-1) ?? '');
    if (place.talk === 'rest' && expected?.found && (isPlain || !isTelling)) return takeAnswer(turn);
    const relief = { rest: 'joke', worry: 'fine' }[place.talk] ?? 'listening';
    turn.say(expected?.found ? expected.say : turn.line(relief));
    turn.place = { ...(place.back ?? place) };
    const [remark, own] = turn.fitting ?? [];
    if (isTelling) return follow(turn.say(remark), own);
    return goOn(isFree(turn.place) ? turn.turnTo('anything') : turn);
  },
};

/** Kind words and some quiet questions. From there on, the conversation follows the student. */
function comfort(turn: Turn): Said {
  const { kind, situation } = turn.heard;
  const [remark, own] = turn.fitting ?? [];
  if (turn.place.talk === 'rest') return goOn(turn.say(turn.line(kind)));
  // Who tells it again hasn't been heard well enough.
  if (turn.place.talk === 'comfort' && turn.round.left) {
    return turn.say(turn.line(kind), turn.line('stay')).end();
  }
  if (kind === 'sad' && remark) {
    return listen(closeSubject(turn).turnTo('yours', start).say(remark), own);
  }
  const answer = situations.get(situation)?.isQuestion ? remark : undefined;
  turn.say(turn.line(kind), answer);
  return goOn(closeSubject(turn).turnTo('comfort', start, 3));
}

/** The conversation doesn't come back to what hurts. */
function closeSubject(turn: Turn): Turn {
  const { place, text } = turn;
  const lost = findTalk(text)?.file ?? place.kept.lost ?? (place.back ?? place).talk;
  turn.place = { ...place, kept: { lost } };
  return turn;
}
const start: Place = { talk: 'anything', step: 0, kept: {} };
