import { distance } from '../language/distance.ts';
/** How a word sounds, roughly: what pupils and recognisers mix up falls together. */
export function sound(word: string) {
  return word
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
}
const stem = (w: string) => w.replace(/(ies|ied)$/, 'y').replace(/(ing|ed|es|s)$/, '');
/** Whether `word` was said, allowing for a mishearing. Short words must fit exactly. */
export function alike(said: string, word: string) {
  if (said === word || stem(said) === stem(word)) return true;
  if (word.length < 4 || said.length < 3) return false;
  if (distance(said, word) <= (word.length > 7 ? 2 : 1) && (word.length > 4 || said[0] === word[0]))
    return true;
  const a = sound(said),
    b = sound(word);
  return b.length > 1 && a === b && Math.abs(said.length - word.length) <= 2;
}
