/**
 * What the coach says. `hear.ts` decides how a text is meant, and the first that has something to say
 * to it answers. The same turn always gets the same answer.
 */
import { anytime, type Talk } from '../content/talks/index.ts';
import { care } from './care.ts';
import { echoOf } from './echo.ts';
import { hear, isBadNews } from './hear.ts';
import { countWords, find } from './keys.ts';
import { isQuestion } from './recognise.ts';
import { follow, hearOut } from './story.ts';
import { askAgain, goOn, skipWhatIsTold, takeAnswer } from './talk.ts';
import { isAlarmed, isFree, type Place, type Round, type Said, splitOff, Turn } from './turn.ts';
import { wishes } from './wishes.ts';

/** The coach opens the conversation; without a talk the student chooses what it is about. */
export function open(talk: Talk | undefined, round: Round): Said {
  // The teacher takes seconds to begin, as the student does.
  void echoOf('Hello.');
  const turn = new Turn({ talk: talk?.file ?? 'anything', step: 0, kept: {} }, round);
  return turn.say(turn.talk.hello, turn.question.ask).end();
}

export async function reply(place: Place, text: string, round: Round): Promise<Said> {
  const turn = new Turn(skipWhatIsTold(place, text), round, text);
  turn.heard = await hear(turn);
  if (!turn.fitting && countWords(text) > 2) turn.echo = await echoOf(text);
  const { kind } = turn.heard;
  if (place.step < 0 && !isBadNews(kind)) return turn.say(turn.line('over')).end();
  if (turn.hurts) turn.place = { ...turn.place, kept: { ...turn.place.kept, hurt: text } };
  return (
    care[kind]?.(turn) ??
    wishes[kind]?.(turn) ??
    answerBack(turn) ??
    hearOut(turn) ??
    takeAnswer(turn)
  );
}

/** "Do you know the anglerfish?" wants to tell of it. */
const news =
  /\b(?:did you know|do you know (?!wh|how|if|any|m[ey]\b)|have you (?:ever )?heard)\b[^.!?]*\?*$/i;

/** Answers what the coach is asked. */
function answerBack(turn: Turn): Said | undefined {
  const { place, question, text, heard, expected } = turn;
  const isReturned = heard.kind === 'asked';
  const isAsked = isReturned || turn.situation?.isQuestion || (!expected && isQuestion(text));
  if (!isAsked) return undefined;
  const isNews = news.test(text) && turn.situation?.isQuestion !== false;
  const line = turn.line(isNews ? 'news' : 'asked') ?? ['', ''];
  const [remark, own] = (!isNews && turn.fitting) || splitOff(line);
  // After an alarm, whoever asks what to do has to be told.
  const advice = isAlarmed(place) && find(anytime('advice').reactions, text)?.say;
  if (isReturned && place.talk !== 'yours')
    turn.say(expected && splitOff(expected.say)[0], question.me);
  else turn.say(advice || remark);
  if (isFree(place) || place.talk === 'yours') return follow(turn, isReturned ? undefined : own);
  // "I like pandas! Do you?" has an answer, too.
  return expected || /[.!] +\S/.test(text) ? goOn(turn) : askAgain(turn);
}
