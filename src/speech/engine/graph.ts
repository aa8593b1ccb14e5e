/** The ways in which a text may be spoken: a graph whose edges are words and skips. */
export interface Graph {
  states: number;
  words: { from: number; to: number; word: string; probability?: number }[];
  skips: { from: number; to: number; probability: number }[];
  /** Whoever reads a number wrong says another one; in an answer, that might be any word. */
  isReading?: boolean;
}

/** All words in their order, none left out. */
export function strictGraph(words: string[]): Graph {
  return {
    states: words.length + 1,
    words: words.map((word, at) => ({ from: at, to: at + 1, word })),
    skips: [],
    isReading: true,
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

/**
 * A text of which a line is read next, and then the following ones; the speaker may leave some out,
 * read one again, or begin it anew after any word. Each word has its price: otherwise a long one would be
 * taken for three short ones.
 */
export function followingGraph(lines: string[][], next: number): Graph {
  const text = lines.flat();
  const end = text.length + 1;
  const begins = lines.map((_, at) => 1 + lines.slice(0, at).flat().length);
  const skips: Graph['skips'] = [];
  const goOn = (from: number, due: number) => {
    for (const [line, to] of begins.entries()) {
      if (line !== due) skips.push({ from, to, probability: otherLine });
    }
  };
  const skipWords = (from: number, at: number) => {
    for (let count = 1; count <= 3 && at + count <= end; count++) {
      skips.push({ from, to: at + count, probability: (skipWord * followingWord) ** count });
    }
  };

  const start = begins[next] ?? end;
  skips.push({ from: 0, to: start, probability: 1 });
  skipWords(0, start);
  goOn(0, next);
  for (const [line, begin] of begins.entries()) {
    const over = begins[line + 1] ?? end;
    goOn(over, line + 1);
    for (let at = begin + 1; at < over; at++) {
      skips.push({ from: at, to: begin, probability: otherLine });
    }
  }
  const words = text.map((word, at) => {
    skipWords(at + 1, at + 1);
    return { from: at + 1, to: at + 2, word, probability: followingWord };
  });
  return { states: end + 1, words, skips };
}

const followingWord = 0.03;
const otherLine = 1e-6;

/**
 * Sentences in any order, each of them whole or in part; the speaker may leave for another one, or
 * begin the same anew, after any word. Every way is a single skip: the recogniser doesn't follow one
 * skip with another.
 */
export function answerGraph(sentences: string[][]): Graph {
  const words: Graph['words'] = [];
  const skips: Graph['skips'] = [];
  let next = 1;
  const chains = sentences.map((sentence) => {
    const chain = { sentence, first: next, last: next + sentence.length };
    next = chain.last + 1;
    return chain;
  });
  const end = next;

  const enter = (from: number, chain: { first: number; last: number }, cost: number) => {
    for (let skipped = 0; skipped < 3 && chain.first + skipped < chain.last; skipped++) {
      const probability = cost * skipWord ** skipped;
      skips.push({ from, to: chain.first + skipped, probability });
    }
  };
  for (const chain of chains) {
    enter(0, chain, 1);
    chain.sentence.forEach((word, at) => {
      const from = chain.first + at;
      words.push({ from, to: from + 1, word });
      for (let count = 1; count <= 3 && from + count <= chain.last; count++) {
        skips.push({ from, to: from + count, probability: skipWord ** count });
      }
      const isLast = from + 1 === chain.last;
      skips.push({ from: from + 1, to: end, probability: isLast ? 0.5 : 0.01 });
      for (const any of chains) enter(from + 1, any, isLast ? 1e-6 : 1e-7);
    });
  }
  return { states: end + 1, words, skips };
}

const otherSound = 0.005;
const changeOver = 1e-4;

/** The same sentences for a speaker who may say anything else before, between and after their words. */
export function openGraph({ states, words, skips }: Graph, sounds: string[]): Graph {
  // The last state has to be the end.
  const [free, end] = [states - 1, states];
  const toEnd = <Edge extends { to: number }>(edge: Edge) =>
    edge.to === free ? { ...edge, to: end } : edge;
  const leaving = [0, ...new Set(words.map(({ to }) => to))];
  return {
    states: states + 1,
    words: [
      ...words.map(toEnd),
      ...sounds.map((word) => ({ from: free, to: free, word, probability: otherSound })),
    ],
    skips: [
      ...skips.map(toEnd),
      ...leaving.map((from) => ({ from, to: free, probability: changeOver })),
      ...skips
        .filter(({ from }) => from === 0)
        .map(({ to, probability }) => ({ from: free, to, probability: changeOver * probability })),
      { from: free, to: end, probability: 1 },
    ],
  };
}

const rivalWord = 1e-7;
const soundAround = 0.001;

/** A word, or a rival of it, with any sounds around it. */
export function doubtGraph(word: string, rivals: string[], sounds: string[]): Graph {
  const { words, ...graph } = strictGraph([word]);
  const others = rivals.map((word) => ({ from: 0, to: 1, word, probability: rivalWord }));
  const around = [0, 1].flatMap((at) =>
    sounds.map((word) => ({ from: at, to: at, word, probability: soundAround })),
  );
  return { ...graph, words: [...words, ...others, ...around] };
}
