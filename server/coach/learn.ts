/** Learns from the sentences in `examples.txt` what bad news sounds like: `npm run learn`. */
import { readFileSync } from 'node:fs';
import { talks } from '../content/talks/index.ts';
import { md5 } from '../md5.ts';
import { featuresOf } from './resemble.ts';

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
  Array.from({ length: 3 * row.split('/').length - 2 }, (_, turn) =>
    row.replace(/\(([^)]*)\)/g, (_, list: string, at: number) => {
      const choice = list.split('/');
      return choice[Math.floor(1000 * Math.abs(Math.sin(13 * turn + at))) % choice.length] ?? '';
    }),
  );

/** What the talks say and listen for is harmless. */
const said = [
  ...(JSON.stringify(talks).match(/[A-Z][a-zA-Z', ]+[.!?]/g) ?? []),
  ...talks.flatMap(({ questions }) =>
    questions.flatMap(({ reactions }) => reactions.flatMap(({ keys }) => keys)),
  ),
];

/** Changes with what is learned from. */
export function markOfLessons(): string {
  const rows = readFileSync(new URL('examples.txt', import.meta.url), 'utf8').split('\n');
  return md5([...rows, ...said].flatMap(featuresOf).join());
}

/** Goes through all examples some times, and corrects the weights where they guess wrong. */
export function learn(): string {
  const weights = new Map<string, number[]>();
  const sentences = readSentences('examples.txt');
  const kinds = sentences.map(([kind]) => kind);
  const lessons = [...sentences, ['harmless', [...new Set(said)]] as const]
    .flatMap(([kind, texts]) =>
      texts.map((text) => ({ kind: kinds.indexOf(kind), features: featuresOf(text) })),
    )
    .map((lesson, at) => ({ ...lesson, order: (at * 7919) % 10_007 }))
    .sort((one, other) => one.order - other.order);
  for (let round = 0; round < 10; round++) {
    const step = 0.1 - round / 100;
    for (const { kind, features } of lessons) {
      const powers = kinds.map((_, at) =>
        Math.exp(features.reduce((sum, feature) => sum + (weights.get(feature)?.[at] ?? 0), 0)),
      );
      const total = powers.reduce((sum, power) => sum + power);
      const faults = powers.map((power, at) => Number(at === kind) - power / total);
      for (const feature of features) {
        const known = weights.get(feature) ?? kinds.map(() => 0);
        // What isn't confirmed again is slowly forgotten.
        const next = known.map((weight, at) => weight + step * ((faults[at] ?? 0) - weight / 200));
        weights.set(feature, next);
      }
    }
  }
  const harmless = kinds.indexOf('harmless');
  const rows = [...weights].flatMap(([feature, weight]) => {
    const more = weight.map((each) => Math.round(10 * (each - (weight[harmless] ?? 0))));
    more.splice(harmless, 1);
    // Thousands of words hardly say anything.
    return more.some((each) => Math.abs(each) > 2) ? `${more.join(' ')} ${feature}` : [];
  });
  const news = kinds.filter((kind) => kind !== 'harmless');
  return [`${markOfLessons()} ${news.join(' ')}`, ...rows, ''].join('\n');
}
