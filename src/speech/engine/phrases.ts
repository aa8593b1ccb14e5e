import type { Graph } from './graph';
import { numberWords } from './numbers';
import type { Heard } from './recogniser';

/** What may be said in several ways, each of several words: "8:15". In a graph it is one word. */
export type Phrases = Map<string, string[][]>;

/** Each word of a way has a name of its own, which tells whose it is. */
export const namesInPhrase = (phrase: string, way: string[]) =>
  way.map((word, at) => `${phrase}|${at + 1}|${way.length}|${word}`);
/** The name of a number that is said instead of the right one: it belongs to no phrase. */
export const nameOfOther = (word: string) => `?|0|1|${word}`;
const partsOfName = /^(.+)\|(\d+)\|(\d+)\|(.+)$/;

const others = numberWords.map(nameOfOther);
/** At a thousand times as much, numbers that pupils read well are taken for others. */
const otherNumber = 1e-7;

/** The graph with a path for every way to say a phrase, on which a reader may say other numbers. */
export function withPhrases(graph: Graph, phrases: Phrases): Graph {
  let { states } = graph;
  const words = graph.words.flatMap((edge) => {
    const ways = phrases.get(edge.word);
    if (!ways) return edge;
    // A single short word is easily taken for another one.
    const wrong = graph.isReading && ways.every((way) => way.length > 1) ? others : [];
    return ways.flatMap((way) =>
      namesInPhrase(edge.word, way).flatMap((word, at) => {
        const probability = at ? 1 : (edge.probability ?? 1);
        const step = {
          from: at ? states - 1 : edge.from,
          to: at + 1 < way.length ? states++ : edge.to,
        };
        return [
          { ...step, word, probability },
          ...wrong.map((word) => ({ ...step, word, probability: otherNumber * probability })),
        ];
      }),
    );
  });
  return { ...graph, states, words };
}

/** What was heard, with each phrase that was said to its end as one word. */
export function joinPhrases(heard: Heard[]): Heard[] {
  let words: Heard[] = [];
  return heard.flatMap((each) => {
    const [, phrase, at, length, word] = partsOfName.exec(each.word ?? '') ?? [];
    if (!phrase) return each;
    words = at === '0' ? [] : [...words.slice(0, Number(at) - 1), { ...each, word }];
    const [first = each] = words;
    if (words.length < Number(length) || at !== length) return [];
    return {
      word: phrase,
      start: first.start,
      length: each.start + each.length - first.start,
      phones: words.flatMap(({ phones }) => phones),
      words,
    };
  });
}
