/*
 * Turns spoken words into entries that the recogniser can look up, and teaches it those it lacks.
 * Numbers become phrases with all their readings, unknown capitals are spelled, and the other
 * words are lowercased. What is still missing gets its sounds from a known stem, from two known
 * words or, last of all, from its letters. The recogniser is changed on the way, so the returned
 * words fit the one that was passed in.
 */
import { soundOut } from './letterSounds';
import { waysToSay } from './numbers';
import type { Recogniser } from './recogniser';

/**
 * The dictionary's words for what is said, for each entry of a list. Words that it lacks are added,
 * with guessed sounds.
 */
export function dictionaryWords(spoken: string[][], recogniser: Recogniser): string[][] {
  const lookUp = (word: string) => recogniser.pronunciation(word);
  const words = spoken.map((entry) =>
    entry.flatMap((word) => {
      const plain = word.toLowerCase();
      if (/\d/.test(plain)) {
        if (!lookUp(plain)) recogniser.addPhrase(plain, waysToSay(plain));
        return plain;
      }
      // An unknown "BBC" becomes "b", "b", "c", while capitals that the dictionary knows in lower
      // case stay one word.
      const spelled = /^[A-Z]{2,5}$/.test(word) && !lookUp(plain);
      return spelled ? [...plain] : plain;
    }),
  );
  // The set keeps a word that occurs in several entries from being added twice.
  const missing = [...new Set(words.flat())].filter((word) => !lookUp(word));
  recogniser.addWords(missing.map((word) => [word, pronounce(word, lookUp)]));
  return words;
}

type LookUp = (word: string) => string | undefined;

/**
 * From the surest way to the roughest: letters are sounded out only when no known word helps.
 */
function pronounce(word: string, lookUp: LookUp): string {
  return withEnding(word, lookUp) ?? joined(word, lookUp) ?? soundOut(word.replaceAll("'", ''));
}

/** A known word with an ending: "selfies", "googled", "vlogging". */
function withEnding(word: string, lookUp: LookUp): string | undefined {
  for (const [ending, sounds] of endings) {
    if (!word.endsWith(ending)) continue;
    const stem = word.slice(0, -ending.length);
    if (stem.length < 2) continue;
    // The stem as it is, with a lost "e" ("googl", "google"), without a doubled letter ("vlogg",
    // "vlog"), or with "y" for "i" ("studi", "study").
    const found = [stem, `${stem}e`, stem.replace(/(.)\1$/, '$1'), stem.replace(/i$/, 'y')]
      .map(lookUp)
      .find(Boolean);
    if (found) return `${found} ${sounds(found.slice(found.lastIndexOf(' ') + 1))}`;
  }
  return undefined;
}

/**
 * The order counts: "boxes" is tried as "box" before "boxe". An ending whose stem is unknown gives
 * way to the next that fits.
 */
const endings: [letters: string, sounds: (last: string) => string][] = [
  ["'s", (last) => plural(last)],
  ['es', (last) => plural(last)],
  ['s', (last) => plural(last)],
  ['ed', (last) => (/^[TD]$/.test(last) ? 'IH D' : voiceless.test(last) ? 'T' : 'D')],
  ['ing', () => 'IH NG'],
  ['ly', () => 'L IY'],
  ['er', () => 'ER'],
];

/**
 * The hissing sounds come first, since S, SH and CH are voiceless too and would otherwise get a
 * bare S.
 */
const plural = (last: string) =>
  /^(S|Z|SH|ZH|CH|JH)$/.test(last) ? 'IH Z' : voiceless.test(last) ? 'S' : 'Z';
const voiceless = /^(P|T|K|F|TH|S|SH|CH)$/;

/** Two known words in one: "wechat". */
function joined(word: string, lookUp: LookUp): string | undefined {
  // The longest first part is tried first; it keeps at least two letters and the second at least
  // three. "wechat" fails as "wec" and "hat", then splits into "we" and "chat".
  for (let at = word.length - 3; at >= 2; at--) {
    const [first, second] = [lookUp(word.slice(0, at)), lookUp(word.slice(at))];
    if (first && second) return `${first} ${second}`;
  }
  return undefined;
}
