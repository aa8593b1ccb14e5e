/** Better words for common ones, only where the swap is right. */
interface Upgrade {
  /** What is replaced. */
  from: RegExp;
  /**
   * A function gets the whole match first and then its groups, as `replace` passes them.
   */
  to: string | ((found: string, ...groups: string[]) => string);
  /**
   * It is also the key under which `upgrade` remembers a rule, so two rules with the same text
   * would block each other.
   */
  why: string;
}

/**
 * The keys become part of the first pattern below, so a new pair works without further change.
 */
const stronger: Record<string, string> = {
  happy: 'delighted',
  tired: 'exhausted',
  hungry: 'starving',
  angry: 'furious',
  interesting: 'fascinating',
  important: 'essential',
  difficult: 'challenging',
  crowded: 'packed with people',
  funny: 'hilarious',
};

/**
 * The first rule that fits wins. None has the g flag: only the first place in a sentence changes,
 * and `test` keeps no position between calls.
 */
const upgrades: Upgrade[] = [
  {
    from: new RegExp(
      String.raw`(?<=\b(?:is|are|was|were|am) )very (${Object.keys(stronger).join('|')})(?=[.,!;]| (?:and|but|because|when)\b)`,
    ),
    // "He is very happy." becomes "He is delighted."; the "very" goes with the match.
    to: (_, word = '') => stronger[word] ?? word,
    why: 'very 加常用形容词可以换成一个更准确的词。',
  },
  {
    from: /^But (?=(?:I|he|she|it|we|they|the|my) )/,
    to: 'However, ',
    why: '句首的 But 在作文里换成 However 更正式。',
  },
  {
    from: /^I think (?=(?:it is|it's|the|we|my|a|this|English|school)\b)/,
    to: 'In my opinion, ',
    why: 'I think 可以换成 In my opinion。',
  },
  {
    from: /\b([Mm])ore and more (?=(?:students|people|children|teenagers)\b)/,
    to: (_, letter) => (letter === 'M' ? 'An increasing number of ' : 'an increasing number of '),
    why: 'more and more 可以换成 an increasing number of。',
  },
  {
    from: /\bI want to (?=[a-z])/,
    to: 'I would like to ',
    why: 'want to 换成 would like to 更有礼貌。',
  },
  {
    from: /\bI like (?!spring|(?:every|some|any)thing)(?=[a-z]+ing\b(?!.* (?:best|better|more)\b))/,
    to: 'I enjoy ',
    why: 'like doing 可以换成 enjoy doing。',
  },
  {
    from: /\bgood friends(?=[.!])/,
    to: 'close friends',
    why: 'good friends 可以换成 close friends。',
  },
];

/** The sentence with a better wording that isn't among the `used` ones yet, and why. */
export function upgrade(sentence: string, used: Set<string>) {
  const found = upgrades.find(({ from, why }) => !used.has(why) && from.test(sentence));
  if (!found) return undefined;
  // Callers that pass the same set for a whole essay get each rule once at most.
  used.add(found.why);
  return { text: sentence.replace(found.from, found.to as string), why: found.why };
}
