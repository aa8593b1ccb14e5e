/** Decides how a text is meant at this point of a conversation. */
import { situations } from '../content/situations/index.ts';
import { anytime } from '../content/talks/index.ts';
import { countWords, find, findTalk, hasKey } from './keys.ts';
import { badNews, type Heard, isQuestion, recognise } from './recognise.ts';
import { isAlarmed, isBare, isCareful, isFree, isMerry, isStory, type Turn } from './turn.ts';

export async function hear(turn: Turn): Promise<Heard> {
  const { text, place, round } = turn;
  // The bad news before would be heard again in every answer.
  const before = isCareful(place) ? '' : round.told.at(-1);
  const heard = await recognise(text, round.asked[0], before);
  return { ...heard, kind: kindOf(turn, heard) };
}

export const isBadNews = (kind: string) => badNews.includes(kind);

/** The first rule that knows the text decides. What the network has recognised comes last. */
function kindOf(turn: Turn, { kind, situation }: Heard): string {
  const { text, place, round, question, expected } = turn;
  const count = countWords(text);
  const isLed = place.talk !== 'yours' && !isCareful(place);
  const isGrave = ['danger', 'worry', 'sorrow'].includes(kind);
  if (!/[a-z\d]/i.test(text)) return /\p{Script=Han}/u.test(text) ? 'chinese' : 'silent';
  // What was hardly understood counts as bad news only.
  if (!round.isSure) return isGrave ? kind : 'unclear';
  // Who is well is believed. Before bad news, nothing can be taken back.
  const isWell = hasKey(isAlarmed(place) && !place.step ? [...well, 'YES'] : well, text);
  const hurts = isBadNews(kind) || situations.get(situation)?.hurts;
  if (isWell && isCareful(place) && !hurts) return 'fine';
  if (['sad', 'trouble'].includes(kind) && isMerry(text)) return '';
  // "I like P.E. because we play football" asks nothing.
  if (kind === 'asked' && !/\byou/i.test(text)) return '';
  if (kind === 'joke') return isCareful(place) ? kind : '';
  // The same words again would help as little.
  if (kind === 'again' && hasKey(['not understand'], text)) return 'stuck';
  if (isLed && question.reactions.length && greeting.test(text)) return 'hello';
  // Few words that the question expects are its answer, whatever else they could mean.
  if (expected?.found && (count < 4 || isBare(text)) && !isGrave) return '';
  // What everybody says in the same few words. A mere "Goodbye!" after bad news says nothing bad.
  const plain = ['again', 'stuck', 'pass', 'leave'].find(
    (each) => count < 8 && find(anytime(each).reactions, text),
  );
  if (plain && count < 4) return plain;
  if (isLed && returned.test(text)) return 'asked';
  if (isLed && isBare(text)) return 'stuck';
  if (isBadNews(kind)) return kind;
  if (isFree(place) && isDislike(text, place.talk)) return 'bored';
  const isNamed = count > 6 && situations.get(situation)?.isQuestion;
  if (lost.test(text) && !isAlarmed(place) && !isNamed) return 'lost';
  if (plain) return plain;
  // "I'd like to see snow" and "I like trains" are no wishes for the talk.
  if (kind === 'wish' && (outside.test(text) || /^i (?:like|love) (?!to )/i.test(text))) return '';
  // "Mum, when are you coming home?" is what a child would like to say to its family.
  const isForOthers = /\bsay to\b/.test(question.ask[0]) && !situations.get(situation)?.hurts;
  if (isForOthers && (!kind || kind === 'asked')) return 'words';
  return !kind && place.talk === 'anything' && isTopic(text) ? 'topic' : kind;
}

/** How one says that there is nothing to worry about, or wants to speak of other things. */
const well = [
  'i be safe/fine/ok/okay/happy/good/well',
  'it/that/everything be fine/ok/okay/good',
  'all right',
  'not sad/hurt/afraid/scared/lonely/alone',
  'nothing be wrong',
  'nobody hurt',
  'something else',
];

/** The coach's own question, asked back. */
const returned =
  /^(?:and )?(?:you|(?:what|how) about you|what do you think|what(?:['’]s| is| was) your(?:s| favou?rite(?: \w+)?))\W*$/i;

const greeting = /^(?:hello|hi|hey|good (?:morning|evening))(?:,? \w+)?\W*$/i;

/** Whether it says "no" to what a free conversation has come to. */
const isDislike = (text: string, talk: string) =>
  dislike.test(text) && findTalk(text.replace(dislike, 'like'))?.file === talk;
const dislike = /\b(?:(?:don['’]?t|do not) (?:really )?(?:like|enjoy)|hate)\b/i;

/** Who asks this needs somebody, no explanation. */
const lost = /\bwhat (?:should|can|could|shall|do) i do\b[^.]*$/i;

/** What a child would like to do outside of the conversation. */
const outside =
  /\b(?:want|wish|hope|like|love) to (?!talk|tell|speak|discuss|chat|hear|say|ask|change|choose|know|practi|do|go on|continue|start|stop|try)/i;

/** Whether it names something to talk about: "My aunt opened a shop" already tells of it. */
const isTopic = (text: string) =>
  findTalk(text) &&
  !(isStory(text) || isQuestion(text) || outside.test(text) || hasKey(['PAST', 'SORE'], text));
