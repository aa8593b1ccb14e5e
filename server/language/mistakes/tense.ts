/** Verbs in the present that should tell what happened: no single word decides, all signs are added up. */
import { onlyPasts, pasts, verbsOf } from '../forms.ts';
import { mistake, type Place } from './mistake.ts';
import { lacksS } from './subjects.ts';

/** What says that something is past. */
export const time = `yesterday|this morning|last (?:mother's day|father's day|spring festival|children's day|mid-autumn festival|night|week|weekend|month|year|term|summer|winter|spring|autumn|[a-z]+day)|ago|when (?:i|he|she|we|they) (?:was|were|${onlyPasts.join('|')})|in the past|at that (?:time|moment)`;
/** Whether a sentence says that it is about the past. */
export const saysWhen = new RegExp(`\\b(?:${time})\\b`, 'i');

const helpers = new Map(
  "am was,is was,are were,has had,have had,do did,does did,don't didn't,doesn't didn't,isn't wasn't,aren't weren't,can could,can't couldn't,will would,won't wouldn't"
    .split(',')
    .map((pair) => pair.split(' ') as [string, string]),
);
/** What a verb in the present is in the past. */
export function toPast(found: string): string[] {
  const verb = found.toLowerCase();
  const helper = helpers.get(verb);
  const forms = verbsOf.get(verb)?.filter(({ base, third }) => [base, third].includes(verb));
  return helper ? [helper] : (forms?.flatMap(({ past }) => past) ?? []);
}

/** "Last week our class" leads to what happened then. */
const opening = new RegExp(
  `^(?:${time}),? (?:i|we|you|they|he|she|it|(?:my|our|the|his|her) (?:[a-z]+ )?[a-z]+)(?: and i)? $`,
  'i',
);

/** Whether it speaks about now: "Now I still think …". */
const saysNow =
  /\b(?:now|nowadays|these days|still|tomorrow|in the future|grow up|(?:i|we) (?:really )?(?:think|know|hope|believe|wish))\b/i;

const told = new RegExp(
  `\\b(?:was|were|did|had|could|(?:was|were|did|had|could)n't|${onlyPasts.join('|')}|(?<!\\b(?:am|is|are|be|been|have|has)(?: [a-z]+)? )(?!(?:called|named|interested)\\b)(?:${pasts.join('|')}|[a-z]{2,}(?<!e)ed))\\b`,
  'i',
);
const isTold = (sentence: string) => told.test(sentence);
const sentencesOf = (text: string) => text.split(/(?<=[.!?]["”]?)\s+/).filter(Boolean);

/** By how much a past form must be likelier. The weights are those that tell right from wrong best in essays. */
function margin({ before, after, head, found, rest }: Place): number {
  const earlier = sentencesOf(before);
  const toldBefore = earlier.filter(isTold).length;
  const toldAfter = sentencesOf(after).filter(isTold).length;
  const sentence = head + found + rest;
  const saysPast = saysWhen.test(sentence);
  if (!saysPast && !toldBefore && !toldAfter && !isTold(`${head}| ${rest}`)) return Infinity;
  const isHelper = helpers.has(found.toLowerCase());
  return (
    3.4 -
    (saysPast ? 3.1 : 0) -
    (opening.test(head) ? 2 : 0) -
    (isTold(earlier.at(-1) ?? '') ? 1.5 : 0) -
    0.8 * Math.log((toldBefore + toldAfter + 1) / (earlier.length - toldBefore + 1)) +
    // Who writes "he goes" rather means it than who writes "he go".
    (!isHelper && /s$/.test(found) ? 2.6 : 0) +
    (isHelper && !/n't$/.test(found) ? 1.2 : 0) +
    (saysNow.test(sentence) ? 1.8 : 0) +
    // A new paragraph may leave the story, and at the end many say what they think now.
    (before.endsWith('\n') ? 1.1 : 0) +
    (before && !after ? 1.8 : 0) -
    // "He go" is wrong anyway: it is either "goes" or "went".
    (lacksS(head, found) ? 5 : 0)
  );
}

export const tenseMistake = mistake(
  '时态',
  // "Roast" isn't told in "we ate roast duck".
  new RegExp(
    `(?<![\\w'-])(?<!\\b(?:an?|the|my|your|his|its|our|their|to|can|could|will|would|should|must|may|might|${onlyPasts.join('|')}|[a-z]+n't) )[a-z]+(?:n't)?(?![\\w'-])`,
    'gi',
  ),
  toPast,
  '说的是过去的事，动词用过去式。',
  margin,
);
