/** What a talk expects to hear: its questions have reactions to key words. */
import { groups, type Line, type Question } from '../content/talks/index.ts';
import { find, hasKey, meaningful, simplify, wordsOf } from './keys.ts';

export interface Expected {
  say: Line;
  key?: string;
  /** The word or name in the answer for which the key stands. */
  found?: string;
}

/** "I don't know, maybe noodles" is about noodles. */
const unsure = /^i (?:don['’]?t|do not) know(?:[.,!]+ +| (?=maybe\b))/i;

/** What was written for such an answer to the question, if nothing in it speaks against that. */
export function reactionTo(question: Question, answer: string): Expected | undefined {
  const text = answer.replace(unsure, '');
  // "The film because the book is long" is about the film. Who was asked why may have more to say.
  const [, main = text] = text.match(/^((?!(?:yes|no)\b)\w.*?)\bbecause\b(?! of)/i) ?? [];
  const whole = /\bwhy\b/i.test(question.ask[0]) ? text : main;
  const fitting = question.reactions.filter(
    ({ keys }) => keys.includes('NO') || !isCloudy(text, question, keys),
  );
  const reaction = find(fitting, main) ?? find(fitting, whole);
  if (reaction) return reaction;
  const say = question.reactions.find(({ keys }) => keys.includes('*'))?.say;
  return say && !isCloudy(text, question) && isAnswer(text, question) ? { say } : undefined;
}

/** Whether a question asks for somebody or for a name just told. */
export const isTold = (asked: string, text: string): boolean =>
  (/\bname\?$/.test(asked) && /\S[a-z,] [A-Z][a-z]/.test(text)) ||
  (/\bwho (?!else\b)/i.test(asked) && !!hasKey(['PERSON'], text));

const clouds = new Set(wordsOf((groups.CLOUD ?? '').replaceAll('/', ' ')));

/** Whether something in an answer speaks against a joke: neither question nor keys expected it. */
function isCloudy(answer: string, { ask, easier }: Question, keys: string[] = []): boolean {
  const asked = wordsOf(`${ask[0]} ${easier[0]}`).filter((word) => word !== 'not');
  const expected = [...asked, ...keys.flatMap(wordsOf)];
  return wordsOf(answer).some((word) => clouds.has(word) && !expected.includes(word));
}

/** Whether an answer names what was asked for, or has a word of the question or its hints. */
function isAnswer(text: string, { ask, easier, hints }: Question): boolean {
  if (hasKey(['NO'], text)) return false;
  const isSentence = / (?:i|you|he|she|it|we|they|everybody|everyone|people|be) /.test(
    simplify(text),
  );
  const wantsName = /\b(?:what|who|which)\b[^.!]*$/i.test(ask[0]);
  if (wantsName && !isSentence && !hasKey(['YES'], text)) return true;
  const words = meaningful([ask, easier, ...hints].map(([english]) => english).join(' '));
  return meaningful(text).some((word) => words.includes(word));
}
