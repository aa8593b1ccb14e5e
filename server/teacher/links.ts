/** The words that connect sentences and thoughts, by what they express. */
import type { Sentence } from './essay.ts';

const kinds = {
  顺序: /\b(?:(?:first|second|third|next)(?:ly)?(?=,)|first of all|then|after that|finally|at first|in the end|at last|to begin with|last but not least)\b/gi,
  转折: /\b(?:but|however|although|though|while|instead|on the other hand)\b/gi,
  原因: /\b(?:because|since|so that|(?<=, |[.!?] )so|therefore|as a result|that is why|thanks to)\b/gi,
  补充: /\b(?:also|besides|what is more|what's more|in addition|moreover|not only|for example|for instance|such as|too(?=[.!,]))\b/gi,
  条件和时间: /\b(?:if|when|as long as|as soon as|before|after|until|unless)\b/gi,
  从句: /\b(?:who|which|whose|what \w+ \w+ (?:is|was)|how to)\b/gi,
  总结: /\b(?:in a word|to sum up|as far as i(?: a|')m concerned|in conclusion|in short|all in all|from that day on|in my (?:view|opinion)|i (?:firmly )?believe)\b/gi,
};
export type Link = keyof typeof kinds;

/** Each word once, in small letters. */
export function linksIn(sentences: Sentence[]): Map<Link, readonly string[]> {
  // The space between sentences lets "so" at the start of one see the stop of the one before.
  const text = sentences.map(({ corrected }) => corrected.toLowerCase()).join(' ');
  // Where nothing matches, `match` gives null, and a set made of null is empty.
  const found = Object.entries(kinds).map(
    ([kind, words]) => [kind as Link, [...new Set(text.match(words))]] as const,
  );
  // Kinds without a word are dropped, so `size` and `has` speak only of what was used.
  return new Map(found.filter(([, words]) => words.length));
}
