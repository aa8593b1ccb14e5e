/** Between the recogniser's sounds and the phonetic symbols that pupils learn. */
import type { Symbol as ScoredSymbol } from '../EvaluateResult';
import { symbolCodes } from '../symbolCodes';
import type { SpokenWord } from './formulas';

type Phones = SpokenWord['phones'];

/** The sounds of a scored word as symbols. */
export function wordSymbols(word: string, phones: Phones): ScoredSymbol[] {
  const vowels = phones.filter(({ name }) => isVowel(name));
  return phones.map((phone) => {
    const isLast = vowels.length > 1 && phone === phones.at(-1);
    const code = vowelCode(phone.name, word, vowels.indexOf(phone), isLast);
    return scoredSymbol(code ?? phone.name.toLowerCase(), phone.score);
  });
}

/** The dictionary doesn't tell these vowels apart; the spelling does in most words. */
function vowelCode(name: string, word: string, at: number, isLast: boolean): string | undefined {
  if (name === 'ER') return isLast ? 'ax' : 'er';
  if (name === 'AA') return /o/i.test(word) ? 'oo' : 'aa';
  if (name === 'AH') return at === 0 && strongAh.test(word) ? 'ah' : 'ax';
  return undefined;
}

const strongAh = /^[^aeiou]*(u|o(?=the|ne|nk|nd|ve|me|ng|nt))/i;

const symbolOf = new Map([...symbolCodes].map(([symbol, code]) => [code, symbol]));

const scoredSymbol = (code: string, score: number): ScoredSymbol => ({
  score: Math.round(score),
  originalStr: code,
  text: symbolOf.get(code) ?? code,
});

/** A phonetic symbol of a text and how it may sound to the recogniser. */
export interface TextSymbol {
  codes: string[];
  pronunciations: string[];
}

/** Reads a text like "/i:/ /tr/". What the table lacks, a letter's name say, counts as one sound. */
export function readSymbols(text: string, lookUp: (word: string) => string | undefined) {
  const symbols = text
    .replace(/[/[\]ˈˌ,，]/g, ' ')
    .trim()
    .split(/\s+/)
    .filter(Boolean);
  return symbols.map((symbol): TextSymbol => {
    const plain = symbol.replaceAll('ː', ':').replaceAll('ɡ', 'g');
    const codes = symbolCodes.get(plain) ?? symbolCodes.get(`${plain}:`);
    return codes
      ? { codes: codes.split(' '), pronunciations: sounds[codes] ?? [codes.toUpperCase()] }
      : { codes: [symbol], pronunciations: [lookUp(plain.toLowerCase()) ?? 'AH'] };
  });
}

/** One `Symbol` for each code: that is how the analysis pages count them. */
export const codeSymbols = ({ codes }: TextSymbol, score: number): ScoredSymbol[] =>
  codes.map((code) => scoredSymbol(code, score));

export const isVowel = (phone: string) => /^[AEIOU]/.test(phone);

/** What the recogniser calls by another name, or has two of. */
const sounds: Record<string, string[]> = {
  ax: ['AH', 'ER'],
  axr: ['ER'],
  oo: ['AA', 'AO'],
  ir: ['IH R'],
  ar: ['EH R'],
  ur: ['UH R'],
  tr: ['T R'],
  dr: ['D R'],
  ts: ['T S'],
  dz: ['D Z'],
  'ax r': ['ER', 'AH'],
  'er r': ['ER'],
};
