/** The ways in which a text may be spoken: a graph whose edges are words and skips. */
export interface Graph {
  states: number;
  words: { from: number; to: number; word: string }[];
  skips: { from: number; to: number; probability: number }[];
}

/** All words in their order, none left out. */
export function strictGraph(words: string[]): Graph {
  return {
    states: words.length + 1,
    words: words.map((word, at) => ({ from: at, to: at + 1, word })),
    skips: [],
  };
}

const skipWord = 0.05;
const stopEarly = 0.001;

/** The words in their order; the speaker may skip some, or stop before the end. */
export function readingGraph(words: string[]): Graph {
  const end = words.length;
  const skips: Graph['skips'] = [];
  for (let at = 0; at < end; at++) {
    for (let count = 1; count <= 3 && at + count <= end; count++) {
      skips.push({ from: at, to: at + count, probability: skipWord ** count });
    }
    if (at > 0 && at < end - 3) skips.push({ from: at, to: end, probability: stopEarly });
  }
  return { ...strictGraph(words), skips };
}
