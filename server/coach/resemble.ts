/**
 * Tells bad news from everything else by example. `weights.txt` says how much a word, or two that stand
 * close, speak for each kind of news; `learn.ts` finds that out.
 */
import { readFileSync } from 'node:fs';
import { groups } from '../content/talks/index.ts';
import { simplify, small } from './keys.ts';

const groupOf = new Map(
  ['FAMILY', 'PET', 'OTHERS', 'HURT'].flatMap((name) =>
    (groups[name] ?? '').split('/').map((word) => [simplify(word).slice(3, -3), name] as const),
  ),
);

/** Each word with those that follow it closely. Two small ones say nothing. */
const pairsOf = (words: string[], reach: number) =>
  words.flatMap((word, at) =>
    words
      .slice(at + 1, at + 1 + reach)
      .flatMap((next) => (small.test(word) && small.test(next) ? [] : `${word} ${next}`)),
  );

/** The words and pairs of a text. The empty one stands in each: it tells how common a kind is. */
export function featuresOf(text: string): string[] {
  const features = simplify(text)
    .split(' . ')
    .flatMap((clause) => {
      const words = clause.match(/\w+/g) ?? [];
      const names = words.map((word) => groupOf.get(word) ?? word);
      return [...words, ...names, ...pairsOf(words, 2), ...pairsOf(names, 5)];
    });
  return [...new Set(['', ...features])];
}

export const weightsFile = new URL('weights.txt', import.meta.url);
const [head = '', ...rows] = readFileSync(weightsFile, 'utf8').trimEnd().split('\n');
/** What was learned from, and the kinds of bad news. */
export const [lessonsMark, ...kinds] = head.split(' ');
const weights = new Map(
  rows.map((row) => {
    const parts = row.split(' ');
    return [parts.slice(kinds.length).join(' '), parts.slice(0, kinds.length).map(Number)];
  }),
);

/** Kinds of bad news, the worst first. Who may be in danger is a worry. */
export const news = ['danger', 'sorrow', 'worry', 'sad', 'trouble'];

/** Where something new begins, also for who speaks without full stops. */
const starts = / (?=(?:I|we|he|she|they|my|and|but|so|then|because) )/;

/** The worst kind of news that a text or a part of it resembles: "I like tea and my dad hits me." */
export function resemble(text: string): string {
  const parts = [
    text,
    ...text.split(/[.!?]/),
    ...text.split(/[.!?]|\b(?:and|but|so|then|because)\b/),
  ];
  // A long breath has words for any kind of news.
  const found = parts
    .flatMap((part) => (part.split(' ').length > 14 ? part.split(starts) : part))
    .map(kindOf);
  return news.find((kind) => found.includes(kind)) ?? 'harmless';
}

/** In doubt it is harmless, or something smaller. */
function kindOf(text: string): string {
  const features = featuresOf(text);
  const sums = kinds.map((_, at) =>
    features.reduce((sum, feature) => sum + (weights.get(feature)?.[at] ?? 0), 0),
  );
  // The weights are ten times the logarithm of how much likelier a kind is than "harmless".
  const odds = sums.reduce((sum, weight) => sum + Math.exp(weight / 10), 0);
  const most = Math.max(...sums);
  const kind = odds < 2 ? 'harmless' : (kinds[sums.indexOf(most)] ?? '');
  if (kind === 'harmless' || most > 12) return kind;
  if (kind !== 'danger') return 'trouble';
  return odds < 4 ? 'harmless' : 'worry';
}
