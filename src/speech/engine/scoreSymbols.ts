import { soundScore } from './formulas';
import { readingGraph, strictGraph } from './graph';
import { listen } from './listen';
import { pairWords } from './pairWords';
import { asScores, type Scores } from './Reading';
import type { Recogniser } from './recogniser';
import { codeSymbols, isVowel, readSymbols, type TextSymbol } from './symbols';

/**
 * Phonetic symbols, each spoken for itself. That tells silence and gross errors; a vowel that is a
 * little off still passes.
 */
export function scoreSymbols(recogniser: Recogniser, samples: Float32Array, text: string): Scores {
  const symbols = readSymbols(text, (word) => recogniser.pronunciation(word));
  const names = symbols.map((symbol) => soundName(symbol, recogniser));
  const graph = names.length === 1 ? strictGraph(names) : readingGraph(names);
  const heard = pairWords(names, listen(recogniser, samples, graph));
  const scored = symbols.flatMap((symbol, at) => {
    const phones = heard[at]?.phones.slice(0, soundCount(symbol)) ?? [];
    return codeSymbols(
      symbol,
      phones.map((phone) => ({ name: phone.name, score: soundScore(phone) })),
    );
  });

  const total = scored.reduce((sum, { score }) => sum + score, 0) / Math.max(1, scored.length);
  const integrity = (100 * heard.filter(Boolean).length) / Math.max(1, names.length);
  return {
    refText: [text],
    ...asScores({ total, pronunciation: total, fluency: total, integrity }),
    symbols: scored,
  };
}

const soundCount = ({ pronunciations }: TextSymbol) => pronunciations[0]?.split(' ').length ?? 0;

/** The invented word that stands for a symbol in the recogniser's dictionary. */
function soundName({ pronunciations }: TextSymbol, recogniser: Recogniser): string {
  const name = `/${pronunciations.join('/').replaceAll(' ', '-')}/`;
  if (recogniser.pronunciation(name)) return name;
  // A consonant is hardly spoken without a short vowel after it.
  const ways = pronunciations.flatMap((phones) =>
    isVowel(phones.slice(phones.lastIndexOf(' ') + 1)) ? phones : [`${phones} AH`, phones],
  );
  recogniser.addWords(ways.map((phones, at) => [at ? `${name}(${at + 1})` : name, phones]));
  return name;
}
