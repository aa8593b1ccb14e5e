/**
 * Finds the words of a text among those that were said, in the same order and as many as can be:
 * for each word what was said for it, if anything was.
 */
export function pairWords<Said extends { word?: string }>(
  words: readonly string[],
  said: readonly Said[],
): (Said | undefined)[] {
  // pairs[i][j]: how many can be made of the words from i on with what was said from j on.
  const pairs = Array.from({ length: words.length + 1 }, () => new Uint16Array(said.length + 1));
  const count = (i: number, j: number) => pairs[i]?.[j] ?? 0;
  for (let i = words.length - 1; i >= 0; i--) {
    for (let j = said.length - 1; j >= 0; j--) {
      const most =
        words[i] === said[j]?.word
          ? 1 + count(i + 1, j + 1)
          : Math.max(count(i + 1, j), count(i, j + 1));
      pairs[i]?.fill(most, j, j + 1);
    }
  }

  let next = 0;
  return words.map((word, i) => {
    const partner = said.findIndex((each, j) => j >= next && each.word === word);
    if (partner < 0 || 1 + count(i + 1, partner + 1) < count(i, next)) return undefined;
    next = partner + 1;
    return said[partner];
  });
}

/** How many of the words were said, in their order. */
export const countSaid = (words: readonly string[], said: readonly { word?: string }[]) =>
  pairWords(words, said).filter(Boolean).length;
