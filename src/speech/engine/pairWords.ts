/**
 * Pairs two lists of words in their order, as many as can be: for each of `words` the place of its
 * partner in `others`, if it has one.
 */
export function pairWords(words: string[], others: string[]): (number | undefined)[] {
  // pairs[i][j]: how many can be made of the words from i and the others from j on.
  const pairs = Array.from({ length: words.length + 1 }, () => new Uint16Array(others.length + 1));
  const count = (word: number, other: number) => pairs[word]?.[other] ?? 0;
  for (let i = words.length - 1; i >= 0; i--) {
    for (let j = others.length - 1; j >= 0; j--) {
      (pairs[i] as Uint16Array)[j] =
        words[i] === others[j]
          ? 1 + count(i + 1, j + 1)
          : Math.max(count(i + 1, j), count(i, j + 1));
    }
  }

  let next = 0;
  return words.map((word, i) => {
    const partner = others.indexOf(word, next);
    if (partner < 0 || 1 + count(i + 1, partner + 1) < count(i, next)) return undefined;
    next = partner + 1;
    return partner;
  });
}
