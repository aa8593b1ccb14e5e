/** What a student could have said better. */
import type { Line } from '../content/talks/index.ts';
import { correct } from '../teacher/index.ts';

export interface Suggestion {
  /** Better sentences; none if there is nothing to improve. */
  sentences: { text: string; translation?: string }[];
  /** The reasons, in Chinese. */
  explain: string;
}

/** `hints` are those that the student had for this answer; `asked` is what the coach had said. */
export async function suggest(text: string, hints: Line[], asked: string): Promise<Suggestion> {
  const sentences = text.split(/(?<=[.!?]) +/);
  const [, ...corrected] = await correct([asked, ...sentences], { known: [asked], spoken: true });
  const faults = corrected.flatMap((sentence) => sentence.faults);
  const better = corrected.map((sentence) => sentence.text).join(' ');
  const reasons = faults.flatMap(({ to, why }) => (to === null ? [] : why));
  // A word or two are right, but there is more to say.
  const example = text.split(' ').length < 4 ? nearest(hints, text) : undefined;
  return {
    sentences: [
      ...(better === text ? [] : [{ text: better }]),
      ...(example ? [{ text: example[0], translation: example[1] }] : []),
    ],
    explain: [
      ...new Set(reasons),
      ...(example ? ['可以说得更完整。最后一句是例子，换成你自己的内容。'] : []),
    ].join('\n'),
  };
}

function nearest(hints: Line[], text: string): Line | undefined {
  const wordsOf = (text: string): string[] => text.toLowerCase().match(/[a-z]{4,}/g) ?? [];
  const words = wordsOf(text);
  const shared = ([hint]: Line) => wordsOf(hint).filter((word) => words.includes(word)).length;
  return hints.toSorted((one, other) => shared(other) - shared(one))[0];
}
