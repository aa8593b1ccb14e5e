/** Finds the keys of `talks/` in what a student said. The README there tells how keys are written. */
import { groups, type Reaction, subjects, type Talk } from '../content/talks/index.ts';
import { baseOf } from '../language/forms.ts';
import { counts, rankOf } from '../language/frequency.ts';

/** The first reaction with a key in the text. Names must be known. */
export function find(reactions: Reaction[], text: string) {
  const said = simplify(text);
  for (const { keys, say } of reactions) {
    for (const key of keys.filter((each) => !each.startsWith('*'))) {
      const name = kinds[key]?.(text, said);
      if (name && isKnown(name)) return { say, key, found: name };
      if (!kinds[key] && matchesOf(said, key).length) return { say, key, found: key };
    }
  }
  return undefined;
}

export const hasKey = (keys: string[], text: string) => find([{ keys, say: ['', ''] }], text);

/** The talk about what the text speaks of: what comes after "about" counts, then what comes first. */
export function findTalk(text: string): Talk | undefined {
  const said = simplify(text);
  const from = Math.max(0, said.indexOf(' about '));
  const matches = subjects.flatMap((talk) =>
    talk.about.flatMap((key) =>
      matchesOf(said.slice(from), key)
        .slice(0, 1)
        .map(({ index, 0: found }) => ({ talk, at: index, length: found.length })),
    ),
  );
  return matches.sort((one, other) => one.at - other.at || other.length - one.length)[0]?.talk;
}

/** The words that mean something. */
export const meaningful = (text: string) =>
  simplify(text)
    .split(' ')
    .filter((word) => /\w/.test(word) && !small.test(word));

/** The words that could stand anywhere. */
const small =
  /^(?:i|you|he|she|it|we|they|me|my|your|his|her|its|be|do|have|can|will|would|could|of|in|on|at|for|with|by|up|about|and|or|because|too|many|much|some|all|one|ok|what|who|when|where|why|how|which|that|this|like|want|not|favourite|best|ever)$/;

/** Words in their basic forms, without the smallest. A full stop stands between two clauses. */
export function simplify(text: string): string {
  const plain = replaced.reduce(
    (rest, [from, to]) => rest.replace(from, to),
    text.toLowerCase().replaceAll('’', "'"),
  );
  const words = plain.match(/[a-z\d]+|[^a-z\d\s]+/g) ?? [];
  return ` . ${words.map((word) => (/\w/.test(word) ? toBase(word) : '.')).join(' ')} . `.replace(
    /(?: \.)+ /g,
    ' . ',
  );
}

export const wordsOf = (text: string): string[] => simplify(text).match(/\w+/g) ?? [];
export const countWords = (text: string): number => wordsOf(text).length;

const replaced: [RegExp, string][] = [
  // As some write it, and some dictations.
  [/\b(do|does|did|is|are|was|were|have|has|would|could|should|ca|wo)nt\b/g, "$1n't"],
  [/\bim\b/g, "i'm"],
  [/\bp\. ?e\b/g, 'pe'],
  [/\blet's\b/g, 'let us'],
  [/\ba bit\b/g, 'a little'],
  // Some say "no" and mean the opposite.
  [/\b(?:can't|cannot|can not|couldn't) (?:live|do) without\b/g, 'love'],
  [/\bcan't wait (?:to|for)\b/g, 'want'],
  [/\bnot only\b/g, ''],
  [/\bnot bad\b/g, 'good'],
  [/\bwhy not\b/g, 'yes'],
  [/\bcan(?:'t|not)\b/g, 'can not'],
  [/n't\b/g, ' not'],
  [/'(?:m|re)\b/g, ' are'],
  [/'ve\b/g, ' have'],
  [/'ll\b/g, ' will'],
  [/'d\b/g, ' would'],
  [/\b(it|that|what|who|where|he|she|there)'s\b/g, '$1 is'],
  [/'s?\b/g, ''],
  [/\bno one\b/g, 'nobody'],
  [/\b(?:a|an|the|to|very|so|really|just|u+m+|u+h+|e+r+m?|e+m+|h+m+)\b/g, ''],
  // Who only laughs has said something.
  [/\bha(?:ha)+\b(?=\W*\w)|(?<=\w\W*)\bha(?:ha)+\b/g, ''],
];

function toBase(word: string): string {
  if (/^(?:am|is|are|was|were|been|being)$/.test(word)) return 'be';
  const verb = baseOf.get(word)?.base;
  if (verb || word === 'evening') return verb ?? word;
  if (/...ie[sd]$/.test(word)) return word.replace(/ie.$/, 'y');
  const stem = word.match(/^(.*[aeiouy].*[^aeiou]|.{3,})(?:ing|ed)$/)?.[1] ?? '';
  const [base = ''] = [stem, `${stem}e`, stem.replace(/(.)\1$/, '$1')].sort(
    (one, other) => (counts.get(other) ?? 0) - (counts.get(one) ?? 0),
  );
  if (base.length > 2 && counts.has(base)) return base;
  return word.replace(/(?<=sh|ch|ss|x)es$|(?<=..[^s'])s$/, '');
}

const patterns = new Map<string, RegExp>();
/** "hit/beat … me" is one of the two words, up to five others, and "me". */
function patternOf(key: string): RegExp {
  const known = patterns.get(key);
  if (known) return known;
  const words = key.replaceAll('.', ' . ').split(' ');
  const parts = words.map((part) => {
    if (part === '…') return '(?:(?!not |never )[a-z\\d]+ ){0,5}';
    if (part === '.') return '\\. ';
    const names = part.replace(/[A-Z]{3,}/g, (name) => groups[name] ?? name);
    const choice = names.split('/').map((word) => simplify(word).slice(3, -3));
    return choice[0] && `(?:${choice.join('|')}) `;
  });
  const pattern = RegExp(`(?<= )${parts.join('')}`, 'g');
  patterns.set(key, pattern);
  return pattern;
}

const negative = /\b(?:not|never|no|hate|without)\b/;
/** "Not" counts until the next clause begins, and so does "is boring" back to its start. */
const clause = '(?:(?!(?:because|and|but|so|when|if|that|who|he|she|they) )[a-z\\d]+ ){0,3}';
const negated = RegExp(`${negative.source} ${clause}$`);
const bad = simplify(groups.BAD ?? '')
  .match(/\w+/g)
  ?.join('|');
const disliked = RegExp(`^${clause}be (?:too|${bad}) `);

/** Where the text has the key, and says nothing against it. */
const matchesOf = (said: string, key: string) =>
  [...said.matchAll(patternOf(key))].filter(({ index, 0: found }) => {
    if (negative.test(simplify(key))) return true;
    const isNegated = !found.startsWith('.') && negated.test(said.slice(0, index));
    return !isNegated && !disliked.test(said.slice(index + found.length));
  });

/** Keys in capitals stand for a kind of answer. */
const kinds: Record<string, (text: string, said: string) => string | undefined> = {
  NAME: (text) => properName(text, "is|are|[Ii]t's|called|named|call|him|her|it|[Ww]ith"),
  PLACE: (text) => properName(text, '[Tt]o|[Ii]n|at|visit|visited|see', 2000),
  PAST: (text) => pastVerb(text.toLowerCase()),
  YES: (_, said) => said.match(yes)?.[0],
  NO: (_, said) => said.match(no)?.[0],
};
const yes =
  /^ \. (?:yes|yeah|yep|sure|ok|okay|all right|no problem|of course(?! not)|certainly|definitely|i (?:do|have|can|be|would|will) \.)/;
const no =
  /^ \. (?:no|nope|nothing|nobody|(?![^.]*not (?:know|understand|remember))(?=(?:i|we|there|my|our|it) )(?:(?!(?:because|and|but|so|when|if|that|with) )[a-z\d]+ )+(?:not|never|hate|(?<=(?:have|be|get) )no)|not|never) /;

/** What somebody did: "bought", but not "tired" in "I'm tired". */
const pastVerb = (text: string) =>
  [
    ...text.matchAll(
      /(?<=\b(?:i|you|he|she|it|we|they|who|and|then|(?:an?|the|my|our|his|her|their) \w+) )[a-z]+/g,
    ),
  ]
    .map(([word]) => word)
    .find((word) => {
      const verb = baseOf.get(word);
      return verb?.past === word && !['be', 'have', word].includes(verb.base);
    });

/** A name has a capital, and isn't a common word; what is said alone always has one. */
function properName(text: string, before: string, rarity = 390) {
  const name = "([A-Z][a-z]+(?:'[a-z]+)?(?: [A-Z][a-z]+)?)";
  const [, told, alone] =
    text.match(RegExp(`\\b(?:${before}) ${name}|^${name}(?=\\W*$| (?:is|because|or)\\b)`)) ?? [];
  const isName = (word: string) =>
    rankOf(word.toLowerCase()) > (told ? 390 : rarity) &&
    !/^(?:Chinese|English|Class|Grade|Mum|Boring|Funny|Bye|Goodbye|Hello)$/.test(word);
  const words = told ?? alone;
  return words?.split(' ').every(isName) ? words : undefined;
}

/** Whether these are words, or a Chinese name: what was misheard often is neither. */
const isKnown = (text: string) =>
  (text.toLowerCase().match(/[a-z]+(?:['’][a-z]+)?/g) ?? []).every(
    (word) => counts.has(word.replace(/['’].*/, '')) || pinyin.test(word),
  );
const pinyin =
  /^(?:(?:[zcs]h|[bpmfdtnlgkhjqxrzcsyw])?(?:i?ang|i?ong|uang|uai|i?ao|i?an|uan|eng|ing|ai|ei|ou|en|er|ia|ie|iu|in|ua|uo|ui|un|ue|a|o|e|i|u))+$/;
