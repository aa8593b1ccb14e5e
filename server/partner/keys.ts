/** Finds the key words of `talks/` in what a student said. */

import { type Reaction, type Talk, talks } from '../content/talks/index.ts';
import { baseOf } from '../language/forms.ts';
import { alike } from './alike.ts';

/** The first reaction with a key in the text. */
export function choose(reactions: Reaction[], text: string) {
  const said = toClauses(text);
  return find(reactions, (key) => (kinds[key] ? kinds[key](text, said) : has(said, key) && key));
}

/** The same for words that were misheard: those that sound like a key and stand in no talk. */
export function guess(reactions: Reaction[], text: string) {
  const strange = simplify(text)
    .split(' ')
    .filter((word) => word.length > 3 && !known.has(word));
  return find(
    reactions,
    (key) => key.length > 4 && strange.some((word) => alike(word, key)) && key,
  );
}

export const isYes = (text: string) => yes.test(toClauses(text));
export const isNo = (text: string) => no.test(toClauses(text));

function find(reactions: Reaction[], match: (key: string) => string | false | undefined) {
  for (const { keys, say } of reactions) {
    for (const key of keys) {
      const found = match(key);
      if (found) return { say, key, found };
    }
  }
  return undefined;
}

/** Words in their basic forms. A full stop stands between two clauses. */
const simplify = (text: string) =>
  (withoutFalseNo(text.toLowerCase()).match(/[a-z\d]+(?:['’][a-z]+)*|[^a-z\d'’ ]+/g) ?? [])
    .map((word) =>
      /^[a-z\d]/.test(word) ? toBase(word.replace('’', "'").replace(/'s$/, '')) : '.',
    )
    .join(' ');
/** Some say "no" and mean the opposite: "I can't live without music." */
const withoutFalseNo = (text: string) =>
  text
    .replace(/\b(?:can['’]t|cannot|can not|couldn['’]t) (?:live|do) without\b/g, 'love')
    .replace(/\bcan['’]t wait (?:to|for)\b/g, 'want')
    .replace(/\bnot only\b/g, '')
    .replace(/\bnot bad\b/g, 'good')
    .replace(/\bwhy not\b/g, 'yes');
const toClauses = (text: string) => ` . ${simplify(text)} . `.replace(/(?: \.)+ /g, ' . ');
const toBase = (word: string) =>
  baseOf.get(word)?.base ??
  word.replace(/ies$/, 'y').replace(/(?<=sh|ch|ss|x)es$|(?<=..[^s'])s$/, '');
const known = new Set(talks.flatMap((talk) => simplify(JSON.stringify(talk)).split(' ')));

/** The talk about what the text speaks of. */
export function findTalk(text: string): Talk | undefined {
  const said = toClauses(text);
  const matches = ({ about }: Talk) => about.filter((key) => has(said, key)).length;
  const [best] = talks.toSorted((one, other) => matches(other) - matches(one));
  return best && matches(best) ? best : undefined;
}

/** Whether two texts share a word that means something. */
export const shareWord = (one: string, other: string) => {
  const words = simplify(other).split(' ');
  return simplify(one)
    .split(' ')
    .some((word) => /\w/.test(word) && !small.test(word) && words.includes(word));
};
const small =
  /^(?:a|an|the|i|you|he|she|it|we|they|my|your|his|her|its|is|are|was|were|be|do|have|can|will|would|could|to|of|in|on|at|for|with|about|and|or|what|who|when|where|why|how|which|that|this|like|want)$/;

const negative = / (?:not|never|no|hate|without|cannot|[a-z]+n't)(?: [a-z']+){0,3} $/;
/** Whether the text has the key, and no "not" before it. */
function has(said: string, key: string) {
  const wanted = ` ${simplify(key)} `;
  const at = said.indexOf(wanted);
  return at >= 0 && (negative.test(wanted) || !negative.test(said.slice(0, at + 1)));
}

/** Keys in capitals stand for a kind of answer. */
const kinds: Record<string, (text: string, said: string) => string | undefined> = {
  '*': () => undefined,
  NAME: (text) => properName(text, "is|are|[Ii]t's|called|named|him|her|it"),
  PLACE: (text) => properName(text, '[Tt]o|[Ii]n|at|visit|visited|see'),
  YES: (_, said) => said.match(yes)?.[0],
  NO: (_, said) => said.match(no)?.[0],
};
const yes =
  /^ \. (?:yes|yeah|yep|sure|ok|okay|all right|no problem|of course(?! not)|certainly|definitely|i (?:do|have|can|am|would|will) \.)/;
const no = /^ \. (?:no|nope|nothing|nobody|[^.]*(?:n't|not|never| no| hate)) /;
const noName =
  /^(?:Yes|No|What|Who|Where|When|Why|How|I|The|A|Nobody|He|She|It|This|That|My|Chinese|English|Class|Grade|Mum|Dad)\b/;
function properName(text: string, before: string) {
  const name = '([A-Z][a-z]+(?: [A-Z][a-z]+)?)';
  const found = text.match(RegExp(`\\b(?:${before}) ${name}|^${name}(?=\\W*$| is\\b)`));
  const word = found?.[1] ?? found?.[2];
  return word && !noName.test(word) ? word : undefined;
}
