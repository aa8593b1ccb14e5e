/**
 * Tells bad news from everything else by example: `examples.txt` has sentences of each kind, and what
 * the talks say is harmless. From them the coach learns how much a word, or two that stand close, speak
 * for each kind.
 */
import { readFileSync } from 'node:fs';
import { groups, talks } from '../content/talks/index.ts';
import { simplify } from './keys.ts';

/** The sentences of a file by their kind. */
export const readSentences = (file: string): [kind: string, sentences: string[]][] =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .split('## ')
    .slice(1)
    .map((part) => {
      const [kind = '', ...rows] = part.trim().split('\n');
      return [kind, rows.flatMap(variantsOf)];
    });

/** "I (hit/kicked) the ball" stands for several sentences: some of them, as if by chance. */
const variantsOf = (row: string) =>
  Array.from({ length: 2 * row.split('/').length - 1 }, (_, turn) =>
    row.replace(/\(([^)]*)\)/g, (_, list: string, at: number) => {
      const choice = list.split('/');
      return choice[Math.floor(1000 * Math.abs(Math.sin(13 * turn + at))) % choice.length] ?? '';
    }),
  );

const groupOf = new Map(
  ['FAMILY', 'PET', 'OTHERS', 'HURT'].flatMap((name) =>
    (groups[name] ?? '').split('/').map((word) => [simplify(word).slice(3, -3), name] as const),
  ),
);

/** Each word with those that follow it closely. */
const pairsOf = (words: string[], reach: number) =>
  words.flatMap((word, at) => words.slice(at + 1, at + 1 + reach).map((next) => `${word} ${next}`));

/** The words and pairs of a text. The empty one stands in each: it tells how common a kind is. */
function featuresOf(text: string): string[] {
  const features = simplify(text)
    .split(' . ')
    .flatMap((clause) => {
      const words = clause.match(/\w+/g) ?? [];
      const names = words.map((word) => groupOf.get(word) ?? word);
      return [...words, ...names, ...pairsOf(words, 2), ...pairsOf(names, 5)];
    });
  return [...new Set(['', ...features])];
}

const examples = readSentences('examples.txt');
const kinds = examples.map(([kind]) => kind);
const weights = new Map<string, number[]>();

/** How likely each kind is. */
function likelihoodOf(features: string[]): number[] {
  const sums = kinds.map((_, at) =>
    features.reduce((sum, feature) => sum + (weights.get(feature)?.[at] ?? 0), 0),
  );
  const powers = sums.map((sum) => Math.exp(sum - Math.max(...sums)));
  const total = powers.reduce((sum, power) => sum + power);
  return powers.map((power) => power / total);
}

/** Goes through all examples some times, and corrects the weights where they guess wrong. */
function learn() {
  const said = JSON.stringify(talks).match(/[A-Z][a-zA-Z', ]+[.!?]/g) ?? [];
  const lessons = [...examples, ['harmless', [...new Set(said)]] as const]
    .flatMap(([kind, sentences]) =>
      sentences.map((text) => ({ kind: kinds.indexOf(kind), features: featuresOf(text) })),
    )
    .map((lesson, at) => ({ ...lesson, order: (at * 7919) % 10_007 }))
    .sort((one, other) => one.order - other.order);
  for (let round = 0; round < 6; round++) {
    for (const { kind, features } of lessons) {
      const likelihood = likelihoodOf(features);
      for (const feature of features) {
        const known = weights.get(feature) ?? kinds.map(() => 0);
        likelihood.forEach((likely, at) => {
          // What isn't confirmed again is slowly forgotten.
          known[at] = 0.9997 * (known[at] ?? 0) + 0.1 * (Number(at === kind) - likely);
        });
        weights.set(feature, known);
      }
    }
  }
}

/** The kind of the examples that a text resembles. In doubt it is harmless. */
export function resemble(text: string): string {
  if (!weights.size) learn();
  const likelihood = likelihoodOf(featuresOf(text));
  const harmless = likelihood[kinds.indexOf('harmless')] ?? 0;
  return harmless > 0.4 ? 'harmless' : (kinds[likelihood.indexOf(Math.max(...likelihood))] ?? '');
}
