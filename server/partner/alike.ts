import { distance } from '../language/distance.ts';

/** Whether `word` was said, allowing for a mishearing. Short words must fit exactly. */
export function alike(said: string, word: string): boolean {
  if (said === word || stem(said) === stem(word)) return true;
  if (word.length < 4 || said.length < 3) return false;
  const slips = word.length > 7 ? 2 : 1;
  const beginsAlike = word.length > 4 || said[0] === word[0];
  if (beginsAlike && distance(said, word) <= slips) return true;
  const sound = soundOf(word);
  return sound.length > 1 && soundOf(said) === sound && Math.abs(said.length - word.length) <= 2;
}

const stem = (word: string) => word.replace(/(ies|ied)$/, 'y').replace(/(ing|ed|es|s)$/, '');

/** How a word sounds, roughly: what pupils and recognisers mix up falls together. */
const soundOf = (word: string) =>
  word
    .toLowerCase()
    .replace(/^kn/, 'n')
    .replace(/^wr/, 'r')
    .replace(/ph/g, 'f')
    .replace(/gh/g, '')
    .replace(/c(?=[eiy])/g, 's')
    .replace(/ck|c|q/g, 'k')
    .replace(/x/g, 'ks')
    .replace(/tion/g, 'sn')
    .replace(/th|sh|ch|z|j/g, 's')
    .replace(/v/g, 'f')
    .replace(/b/g, 'p')
    .replace(/d/g, 't')
    .replace(/g/g, 'k')
    .replace(/r/g, 'l')
    .replace(/m/g, 'n')
    .replace(/(.)[aeiouyhw]+/g, '$1')
    .replace(/(.)\1+/g, '$1');
