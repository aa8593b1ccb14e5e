/** What a student means: bad news is told by example, everything else by key words. */
import { anytime, groups, type Line, occasions, type Question } from '../content/talks/index.ts';
import { find, hasKey, meaningful, simplify } from './keys.ts';
import { news, resemble } from './resemble.ts';

export interface Meaning {
  /** One of the occasions in `talks/anytime.txt`. The keys of an `answer` stand with the question. */
  kind: string;
  /** What the coach says to it. */
  say?: Line;
  /** The key word or name in an answer. */
  found?: string;
  /** An answer of a word or two. */
  isShort?: boolean;
  /** What can be said to any such answer. */
  plain?: Line;
  /** Whether nothing in it is safe to take up. */
  isPlain?: boolean;
  /** The coach's answer to "What about you?" and other questions. */
  back?: Line;
}

/** "I cry" answers "How do you feel when you lose?", and "Kill a dragon." what a hero does. */
const expected: Record<string, string[]> = {
  danger: ['kill', 'beat', 'fight'],
  sorrow: ['die'],
  trouble: ['FEELING', 'lose', 'fall', 'hurt', 'forget', 'sick', 'stomach', 'rain', 'wrong'],
};
/** What only counts after bad news, and what doesn't count then. */
const quiet = ['advice', 'joke', 'fine'];
const light = ['trouble', 'rude', 'misheard', 'stuck', 'chat', 'complaint'];
const unheard: Record<string, string[]> = {
  comfort: light,
  worry: light,
  rest: [...light, 'worry', 'aside', 'fine'],
};

/** Who says more has something to tell. */
const longest: Record<string, number> = { stuck: 9, chat: 6, joke: 8 };

export function understand(
  question: Question,
  text: string,
  { talk = '', isSure = true } = {},
): Meaning {
  const isSerious = talk in unheard;
  const { answer, asked } = separate(text, question.hints);
  const back = asked ? answerTo(asked, question) : undefined;
  // "The film because the book is long" is about the film. Who was asked why may have more to say.
  const [, main = answer] = answer.match(/^((?!(?:yes|no)\b)\w.*?)\bbecause\b(?! of)/i) ?? [];
  const whole = /\bwhy\b/i.test(question.ask[0]) ? answer : main;
  const isSafe = ({ keys }: { keys: string[] }) =>
    isSerious || keys.includes('NO') || !isCloudy(answer, question, keys);
  const safe = question.reactions.filter(isSafe);
  const reaction = find(safe, main) ?? find(safe, whole);
  const isShort = countWords(text) < 3 && reaction?.key !== 'YES' && reaction?.key !== 'NO';
  // A long answer tells more than any key word.
  const isStory = countWords(main.replace(/^yes\b/i, '')) > 8;
  const bad = resemble(text);
  const isExpected = reaction && hasKey(expected[bad] ?? ['FEELING'], reaction.key);
  // The first occasion that fits counts.
  for (const { ask, reactions } of occasions) {
    const [kind] = ask;
    if (kind === 'asked') break;
    const isNews = news.includes(kind);
    if ((unheard[talk] ?? quiet).includes(kind)) continue;
    if (countWords(answer) > (longest[kind] ?? 99)) continue;
    if (isNews ? kind !== bad || isExpected : !isSure) continue;
    if (kind === 'answer' && reaction && !isStory) return { kind, ...reaction, isShort, back };
    const found = find(reactions, /^(?:chat|complaint)$/.test(kind) ? answer : text);
    if (found || isNews) return { kind, ...found };
  }
  const star = question.reactions.find(({ keys }) => keys.includes('*'))?.say;
  if (!isSure) return isSerious ? { kind: 'answer', say: star } : { kind: 'unclear' };
  if (!countWords(text)) return { kind: /\p{Script=Han}/u.test(text) ? 'chinese' : 'silent' };
  // Whoever talks on after bad news, or after none at all, is listened to.
  if (isSerious && bad === 'harmless' && countWords(answer) > 2) return { kind: 'listening' };
  if (isSerious)
    return answer ? { kind: 'answer', say: star } : { kind: 'asked', say: question.me };
  if (!answer) return { kind: 'asked', say: back };
  const wantsMore = /^(?:and )?(?:what|who|where|when|why|how|which)\b/i.test(question.ask[0]);
  if (isShort && wantsMore && hasKey(['YES', 'NO'], answer)) return { kind: 'yes', isShort };
  const isPlain = isCloudy(answer, question);
  return {
    kind: 'answer',
    say: !isStory && !isPlain && isFitting(answer, question) ? star : undefined,
    plain: find(anytime('listening').reactions.filter(isSafe), answer)?.say,
    isShort,
    isPlain,
    back,
  };
}

const wordsOf = (text: string): string[] => simplify(text).match(/\w+/g) ?? [];
const countWords = (text: string) => wordsOf(text).length;

const aboutYou = '(?:and )?(?:what|how) about you|and you(?=[,.!?]|$)';
const toCoach = `${aboutYou}|(?:(?:and|but|so) )?(?:(?:(?:what|who|where|when|why|how|which)(?: [a-z]+){0,2} )?(?:do|does|did|is|are|were|have|has|can|could|will|would) your?|(?:what|who|how)['’]s your)`;
const isQuestion =
  /\byou(?:r|rself)?\b.*\?$|^(?:(?:so|but|and) )?(?:what|who|where|when|why|how|which|am|is|are|do|does|did|can|could|will)\b.*\?$|^(?:(?:so|but|and) )?(?:why|how many|how much|what['’]s|what is|where is) \w+ \w/i;

/** Parts the answer from what the student asks the coach: "I like tea, what do you like?" */
function separate(text: string, hints: Line[]) {
  // Sometimes the answer is a question: "Can you wait, Mum?"
  const mayAsk = hints.some(([hint]) => hint.endsWith('?'));
  const opening = mayAsk ? aboutYou : toCoach;
  // "She always asks, did you eat and did you sleep well" asks nothing of the coach.
  const isAsked = (part: string, at: number) =>
    (!at || part.endsWith('?') || countWords(part) < 10) &&
    (RegExp(`^(?:${opening})\\b`, 'i').test(part) || (!mayAsk && isQuestion.test(part)));
  const parts = text
    .replace(
      RegExp(`(^|[.!?] +|(?<!\\b(?:says?|said|asks?|asked)),? +)((?:${opening})\\b)`, 'gi'),
      (_, before: string, asked) => (/^$|^[.!?]/.test(before) ? before + asked : `. ${asked}`),
    )
    .split(/(?<=[.!?]) +/);
  return {
    answer: parts.filter((part, at) => !isAsked(part, at)).join(' '),
    asked: parts.filter(isAsked).join(' '),
  };
}

/** What isn't asked of anything new is the coach's own question. */
function answerTo(asked: string, { ask, me }: Question): Line | undefined {
  const isSame = meaningful(asked).every((word) => meaningful(ask[0]).includes(word));
  const known = find(anytime('chat').reactions, asked);
  // An empty line stands for any that is left.
  return known?.say ?? (isSame ? me : (find(anytime('asked').reactions, asked)?.say ?? ['', '']));
}

const clouds = new Set(wordsOf((groups.CLOUD ?? '').replaceAll('/', ' ')));

/** Whether something in an answer speaks against a joke: neither question nor keys expected it. */
function isCloudy(answer: string, { ask, easier }: Question, keys: string[] = []): boolean {
  const asked = wordsOf(`${ask[0]} ${easier[0]}`).filter((word) => word !== 'not');
  const expected = [...asked, ...keys.flatMap(wordsOf)];
  return wordsOf(answer).some((word) => clouds.has(word) && !expected.includes(word));
}

/** Whether an answer names what was asked for, or has a word of the question or its hints. */
function isFitting(answer: string, { ask, easier, hints }: Question) {
  if (hasKey(['NO'], answer)) return false;
  const isSentence = / (?:i|you|he|she|it|we|they|everybody|everyone|people|be) /.test(
    simplify(answer),
  );
  const wantsName = /\b(?:what|who|which)\b[^.!]*$/i.test(ask[0]);
  if (wantsName && !isSentence && !hasKey(['YES'], answer)) return true;
  const words = meaningful([ask, easier, ...hints].map(([english]) => english).join(' '));
  return meaningful(answer).some((word) => words.includes(word));
}
