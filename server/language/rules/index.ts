/** What Chinese pupils get wrong in English, each mistake with its reason in Chinese. */
import { agreementRules } from './agreement.ts';
import { nounRules } from './nouns.ts';
import { likeCase } from './rule.ts';
import { tenseRules } from './tense.ts';
import { verbFormRules } from './verbForms.ts';
import { wordRules } from './words.ts';

export { isEvent, isPast } from './tense.ts';

export interface Fault {
  kind: string;
  start: number;
  end: number;
  from: string;
  to: string | null;
  why: string;
}

/** Where two rules find the same words wrong, the first one counts. */
const rules = [...tenseRules, ...agreementRules, ...verbFormRules, ...nounRules, ...wordRules];

/** All faults of a sentence, in order; what it quotes is left alone. */
export function check(sentence: string, isStory = false): Fault[] {
  const taken = [...sentence.matchAll(/["“][^"”]*["”]?/g)].map(spanOf);
  const faults: Fault[] = [];
  for (const { kind, pattern, write, why } of rules) {
    for (const match of sentence.matchAll(pattern)) {
      const [from, ...groups] = match;
      const span = spanOf(match);
      if (taken.some(({ start, end }) => start < span.end && span.start < end)) continue;
      const written = write(groups as Parameters<typeof write>[0], {
        text: from,
        sentence,
        isStory,
      });
      if (written == null || written === from) continue;
      const to = span.start === 0 ? likeCase('A', written) : written;
      faults.push({
        kind,
        ...span,
        from,
        to,
        why: typeof why === 'string' ? why : why(from, written),
      });
      taken.push(span);
    }
  }
  return faults.sort((one, other) => one.start - other.start);
}

const spanOf = ({ 0: text, index }: RegExpExecArray) => ({
  start: index,
  end: index + text.length,
});

/** The sentence without those faults that have a correction. */
export const apply = (text: string, faults: readonly Fault[]) =>
  faults
    .toSorted((one, other) => other.start - one.start)
    .reduce(
      (rest, { start, end, from, to }) => rest.slice(0, start) + (to ?? from) + rest.slice(end),
      text,
    );
