/** What the coach does about bad news. */
import { situations } from '../content/situations/index.ts';
import { findTalk } from './keys.ts';
import { follow, listen } from './story.ts';
import { askAgain, goOn } from './talk.ts';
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
  // It wasn't meant, or isn't so bad: the talk goes on where it was.
  joke: (turn) => {
    const { place } = turn;
    turn.say(turn.line(place.talk === 'rest' ? 'joke' : 'fine'));
    turn.place = { ...(place.back ?? place) };
    return isFree(turn.place) ? follow(turn) : askAgain(turn);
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
