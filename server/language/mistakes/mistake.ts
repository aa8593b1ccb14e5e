/** How a kind of mistake is written down. */

/** Where a mistake may be. */
export interface Place {
  /** What was said before, and what comes after, in the same paragraph. */
  before: string;
  after: string;
  /** The sentence: up to the words that may be wrong, these, and what follows. */
  head: string;
  found: string;
  rest: string;
}

export interface Mistake {
  /** The kind, in Chinese. */
  kind: string;
  /** The words that may be wrong, with the sentences before in sight. */
  pattern: RegExp;
  /** What may be meant instead. */
  offer: (found: string) => string[];
  /** The reason, in Chinese. */
  why: string | ((to: string, from: string) => string);
  /** How much likelier the language model must find the correction, in nats. */
  margin: number | ((place: Place) => number);
}

export const mistake = (
  kind: string,
  pattern: RegExp,
  offer: Mistake['offer'] | string,
  why: Mistake['why'],
  margin: Mistake['margin'],
): Mistake => ({
  kind,
  pattern,
  offer: typeof offer === 'string' ? () => offer.split('|') : offer,
  why,
  margin,
});

/** The word, or what else is looked for, after one of the others. */
export const after = (before: string, what = "[a-z]+\\b(?!')") =>
  new RegExp(`(?<=\\b(?:${before}) )(?:${what})`, 'gi');

/** Any of the words, and what may be meant by each: "much many, few little". */
export function confused(rows: string): [RegExp, Mistake['offer']] {
  const others = new Map<string, string[]>();
  for (const row of rows.split(',')) {
    const [from = '', ...to] = row
      .trim()
      .split(' ')
      .map((word) => word.replaceAll('_', ' '));
    others.set(from, to);
  }
  const words = [...others.keys()].sort((one, other) => other.length - one.length);
  return [
    new RegExp(`\\b(?:${words.join('|')})\\b(?!')`, 'gi'),
    (found) => others.get(found.toLowerCase()) ?? others.get(found) ?? [],
  ];
}

/** The same where each word of a row may be meant by any other. */
export const mixed = (rows: string) =>
  confused(
    rows
      .split(',')
      .flatMap((row) => {
        const words = row.trim().split(' ');
        return words.map((word) => [word, ...words.filter((each) => each !== word)].join(' '));
      })
      .join(','),
  );

const small =
  'i|me|you|he|him|she|her|it|we|us|they|them|and|or|but|so|if|that|then|there|here|not|no|yes|the|an?|this|these|those|am|is|are|was|were|be|been|do|does|did|has|have|had|will|would|can|could|should|must|may|in|on|at|for|to|of|with|by|from|about|into|some|any|many|much|who|what|when|where|why|how|which|because|than|too|very|also';
/** A word that says something by itself. */
export const telling = `(?!(?:${small})\\b)[a-z]{2,}\\b(?!')`;

export const often = '(?:(?:still|always|often|usually|never|sometimes|also|only|really) )?';
