/**
 * How many points an essay gets for its language, its content and its structure, each measured by what
 * is expected of the student. Ideas aren't judged, only how much is said, and how.
 */
import { rankOf } from '../language/frequency.ts';
import type { Sentence } from './essay.ts';
import type { Expected } from './expected.ts';
import { linksIn } from './links.ts';
import { cutRunOn } from './runOn.ts';
import { isEnglish, small } from './words.ts';

export interface Marks {
  language: number;
  content: number;
  structure: number;
}

/** What each side of an essay is worth. */
export function marksFor(total: number): Marks {
  const share = inHalves(0.4 * total);
  return { language: share, content: share, structure: total - 2 * share };
}

/** The points for the student's own sentences. */
export function grade(own: Sentence[], { goal, rare, length }: Expected, marks: Marks): Marks {
  const words = own.flatMap((sentence) => sentence.words.map((word) => word.toLowerCase()));
  const telling = [...new Set(words)].filter((word) => !small.has(word));
  const chosen = telling.filter((word) => rankOf(word) > 1500 && isEnglish(word));
  const accuracy = Math.exp((-9 * weightOf(own)) / words.length);

  const usual = words.length / own.length;
  const spread = Math.sqrt(mean(own.map((each) => (each.words.length - usual) ** 2)));
  const variety = soft((0.6 * usual) / length + 0.08 * spread);
  const richness = soft(chosen.length / (telling.length || 1) / rare);

  const beginnings = new Set(own.map((each) => each.words[0]?.toLowerCase())).size / own.length;
  const endless = own.filter((each) => each.words.length > 40 || cutRunOn(each.corrected));

  const reached = {
    language: (0.15 + 0.85 * accuracy) * (0.7 + 0.2 * richness + 0.1 * variety),
    content:
      0.35 * Math.min(1, words.length / (0.9 * goal)) +
      0.4 * soft(telling.length / (0.4 * goal)) +
      0.25 * accuracy,
    structure:
      0.2 * soft(paragraphsIn(own)) +
      0.45 * soft(linksIn(own).size / 2) +
      0.2 * Math.min(1, beginnings / 0.5) +
      0.15 * Math.max(0, 1 - endless.length / 3),
  };
  // A few good sentences aren't an essay yet.
  const size = Math.min(1, words.length / (0.8 * goal));
  const pointsFor = (side: keyof Marks) => inHalves(size * reached[side] * marks[side]);
  return {
    language: pointsFor('language'),
    content: pointsFor('content'),
    structure: pointsFor('structure'),
  };
}

/** Those of ten words and more. */
export function paragraphsIn(sentences: Sentence[]): number {
  const lengths = new Map<number, number>();
  for (const { paragraph, words } of sentences) {
    lengths.set(paragraph, (lengths.get(paragraph) ?? 0) + words.length);
  }
  return [...lengths.values()].filter((length) => length >= 10).length;
}

/** How much the faults weigh; a missing capital isn't a wrong verb. */
function weightOf(sentences: Sentence[]): number {
  const weights: Record<string, number> = { 大小写: 0.3, 标点: 0.3, 拼写: 0.7 };
  return sentences
    .flatMap(({ faults }) => faults)
    .reduce((sum, { kind }) => sum + (weights[kind] ?? 1), 0);
}

const inHalves = (points: number) => Math.round(2 * points) / 2;

/** Rises fast and flattens out: 1 gives 0.86, 2 gives 0.98. */
const soft = (value: number) => 1 - Math.exp(-2 * value);

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
