import { numberPattern } from './numbers';

/** A word as it stands in the text, with the punctuation around it. */
export interface TextWord {
  text: string;
  /** Where the word itself, without its punctuation, lies in the text. */
  start: number;
  end: number;
  /** What is said for it: "well-known" are two words. A number in digits stays one. */
  spoken: string[];
}

/**
 * The speakable words of a text, by sentences. Words are what stands between blanks, so that they
 * pair with a text that is split there; signs and Chinese characters on their own are left out.
 */
export function readSentences(text: string): TextWord[][] {
  const sentences: TextWord[][] = [];
  let open = false;
  for (const word of readWords(text)) {
    if (!open) sentences.push([]);
    sentences.at(-1)?.push(word);
    open = !sentenceEnd.test(word.text) || abbreviation.test(word.text);
  }
  return sentences;
}

function readWords(text: string): TextWord[] {
  return [...text.matchAll(chunk)].flatMap(({ 0: found, index }) => {
    let at = index;
    return found.split(missingBlank).flatMap((word) => {
      const start = at;
      at += word.length;
      const spoken = speak(word);
      const inner = word.match(inside);
      if (!spoken.length || inner?.index === undefined) return [];
      return {
        text: word,
        start: start + inner.index,
        end: start + inner.index + inner[0].length,
        spoken,
      };
    });
  });
}

/** Up to a blank, or past Chinese punctuation, which needs none. */
const chunk = /[（“《]*[^\s（“《，。！？：；、）”》]+[，。！？：；、）”》]*/g;
/** Sentences may be joined like "It is.He was". */
const missingBlank = /(?<=[a-z][.,:;!?])(?=[A-Z])/;
const inside = /[\p{L}\p{N}$£€¥&](?:.*[\p{L}\p{N}%&])?/u;
const sentenceEnd = /[.!?。！？]["'”’)）]*$/;
const abbreviation = /^\W*(mr|mrs|ms|dr|st|prof|[a-z]|e\.g|i\.e)\.$/i;

const speakable = new RegExp(`${numberPattern.source}|[a-z]+(?:'[a-z]+)*|&`, 'gi');

function speak(word: string): string[] {
  const plain = word
    .normalize('NFKD')
    .replace(/[’‘´`]/g, "'")
    .replace(/\p{M}/gu, '');
  return [...plain.matchAll(speakable)].flatMap(([part]) => {
    if (part === '&') return 'and';
    if (/^dr$/i.test(part)) return 'doctor';
    return part;
  });
}
