import { everydayWords } from './everydayWords';
import { numberWords } from './numbers';
import { countSaid } from './pairWords';
import type { Recogniser } from './recogniser';

const words = [...new Set([...everydayWords, ...numberWords])];
const isNumber = (word: string) => numberWords.includes(word);

/**
 * What may have been said instead of a word. One that differs by a single sound may be an accent, unless
 * both are numbers; and of a word such as "the", hardly anything can be heard.
 */
export function rivalsOf(word: string, recogniser: Recogniser): string[] {
  const soundsOf = (each: string) => recogniser.pronunciation(each)?.split(' ') ?? [];
  const sounds = soundsOf(word);
  if (sounds.length < 3 && !isNumber(word)) return [];
  return words.filter((rival) => {
    const others = soundsOf(rival).map((word) => ({ word }));
    const differing = Math.max(sounds.length, others.length) - countSaid(sounds, others);
    return differing > (isNumber(word) && isNumber(rival) ? 0 : 1);
  });
}
