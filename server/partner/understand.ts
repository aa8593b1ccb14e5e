/** What a student means, as far as key words can tell. */
import { anytime, type Line, lineFor, type Question } from '../content/talks/index.ts';
import { choose, guess, isNo, isYes, shareWord } from './keys.ts';

export interface Meaning {
  /**
   * `aside`: something else than an answer. `sad`: something that needs a kind word first. `pass`: the
   * student doesn't want this question. `again`: the student wants to hear it once more.
   */
  kind: 'answer' | 'aside' | 'sad' | 'stuck' | 'pass' | 'again' | 'leave' | 'serious';
  /** What the coach says to it. */
  line: Line;
  /** The key word or name in an answer. */
  found?: string;
  /** An answer of a word or two. */
  isShort?: boolean;
  /** The coach's answer to "What about you?" and other questions. */
  back?: Line;
}

/** What can be said instead of an answer. In a long sentence "goodbye" is part of a story. */
const urgent = ['serious', 'leave', 'again', 'pass', 'rude'] as const;

export function understand(question: Question, turn: number, text: string): Meaning {
  const stuck = (occasion: string): Meaning => ({ kind: 'stuck', line: lineFor(occasion, turn) });
  const length = countWords(text);
  if (!length) return stuck(/\p{Script=Han}/u.test(text) ? 'chinese' : 'silent');
  for (const name of length < 12 ? urgent : (['serious', 'rude'] as const)) {
    const found = choose(anytime(name).reactions, text);
    if (found) return { kind: name === 'rude' ? 'aside' : name, line: found.say };
  }

  const { answer, asked } = separate(text, question.hints);
  const back = asked ? answerTo(asked, question, turn) : undefined;
  const isShort = countWords(answer) < 3;
  const toAnswer = (line: Line, found?: string): Meaning => ({
    kind: 'answer',
    line,
    found,
    isShort,
    back,
  });
  const doubt = choose(anytime('stuck').reactions, text);
  const sad = choose(anytime('sad').reactions, answer);
  if (sad) return { kind: 'sad', line: sad.say };
  const reaction = choose(question.reactions, answer);
  // "I don't know" is no "no".
  if (reaction && !(doubt && reaction.key === 'NO')) {
    const isComplete = ['YES', 'NO'].includes(reaction.key);
    return { ...toAnswer(reaction.say, reaction.found), isShort: isShort && !isComplete };
  }
  const chat = choose(anytime('chat').reactions, answer);
  if (chat) return { kind: 'aside', line: chat.say };
  if (doubt) return { kind: 'stuck', line: doubt.say };
  if (!answer && back) return { kind: 'aside', line: back };

  const misheard = guess(question.reactions, answer);
  if (misheard) return toAnswer(misheard.say, misheard.found);
  const wantsMore = /^(?:what|who|where|when|why|how|which)\b/i.test(question.ask[0]);
  if (isShort && wantsMore && (isYes(answer) || isNo(answer))) return stuck('yes');
  if (isShort) return toAnswer(lineFor('short', turn));
  if (isOff(answer, question)) return stuck('off');
  if (subject(answer) === 'i' && isNo(answer)) return toAnswer(lineFor('honest', turn));
  const [english, chinese] = question.reactions.at(-1)?.say ?? [];
  return toAnswer([`{echo} ${english}`, `{echo}${chinese}`]);
}

const countWords = (text: string) => text.match(/[a-z\d]+(?:['’][a-z]+)*/gi)?.length ?? 0;

const aboutYou = /\b(?:and )?(?:what|how) about you\b|\band you\b/i;

/** Parts the answer from what the student asks the coach. */
function separate(text: string, hints: Line[]) {
  const isQuestion =
    /\byou(?:r|rself)?\b.*\?$|^(?:so |but |and )?(?:what|who|where|when|why|how|which|is|are|do|does|did|can|could|will)\b.*\?$/i;
  // Sometimes the answer is a question: "Can you wait, Mum?"
  const mayAsk = hints.some(([hint]) => hint.endsWith('?'));
  const isAsked = (sentence: string) =>
    aboutYou.test(sentence) || (!mayAsk && isQuestion.test(sentence));
  const sentences = text
    .replace(RegExp(`,? *(${aboutYou.source})`, 'gi'), '. $1')
    .split(/(?<=[.!?]) +/)
    .filter((sentence) => /\w/.test(sentence));
  return {
    answer: sentences.filter((sentence) => !isAsked(sentence)).join(' '),
    asked: sentences.filter(isAsked).join(' '),
  };
}

function answerTo(asked: string, { ask, me }: Question, turn: number): Line {
  const chat = choose(anytime('chat').reactions, asked);
  if (chat) return chat.say;
  if (aboutYou.test(asked) || shareWord(asked, ask[0])) return me;
  return choose(anytime('asked').reactions, asked)?.say ?? lineFor('unknown', turn);
}

/** Of whom a text speaks first; "we" counts as "I". */
const subject = (text: string) =>
  text
    .match(/\b(?:i|we|my|our|you|he|she|his|her|they|it|there)\b/i)?.[0]
    .toLowerCase()
    .replace('we', 'i');

/** Whether the answer speaks of the student, or of a thing, where no hint does so. */
function isOff(answer: string, { ask, hints }: Question) {
  const [first = ''] = answer.split(/[.!?]/);
  const own = subject(first);
  return (
    !shareWord(answer, ask[0]) &&
    !hints.some(([hint]) => subject(hint) === own) &&
    (own === 'i' || (!own && /^(?:\w+ ){1,4}(?:is|are|was|were)\b/.test(first)))
  );
}
