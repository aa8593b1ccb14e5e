/** Says back what the student said. */
import { baseOf } from '../language/forms.ts';
import { counts } from '../language/frequency.ts';

const opening = /^(?:(?:yes|no|well|oh|because|so|and|but|i think)\b[, ]*)+/i;
const subject =
  /^(?:(?:yesterday|last \w+|every \w+|sometimes|today),? )?(?:i|we|my|our|he|she|they|his|her)\b/i;
const auxiliary = /^(?:m|re|s|am|is|are|was|were|can|could|will|would|should)$/;
const turned: Record<string, string> = {
  i: 'you',
  me: 'you',
  my: 'your',
  mine: 'yours',
  we: 'you',
  us: 'you',
  our: 'your',
  ours: 'yours',
  am: 'are',
  myself: 'yourself',
  ourselves: 'yourselves',
};

/** "I play chess with my dad." becomes "So you play chess with your dad." Empty if that may go wrong. */
export function echo(text: string, turn: number) {
  // Nobody wants to hear again what is wrong with them.
  if (/\b(?:i['’]m|i am|i) (?:not|can['’]t|cannot|bad|never)\b/i.test(text)) return '';
  const sentence = text
    .split(/(?<=[.!?]) +/)
    .map((one) => one.replace(opening, ''))
    .find((one) => subject.test(one) && !/\byou|\?/i.test(one));
  const words = sentence?.toLowerCase().match(/[a-z]+/g) ?? [];
  const hasVerb = words.some((word) => baseOf.has(word) || auxiliary.test(word));
  if (!sentence || !hasVerb || words.length < 3 || words.length > 12) return '';
  // No such word was said. Names have a capital.
  if (sentence.match(/(?<!['’])\b[a-z]+/g)?.some((word) => !counts.has(word))) return '';
  const told = sentence
    .replace(/[.!]+$/, '')
    .replace(/^\w/, (letter) => letter.toLowerCase())
    .replace(/\bi was/gi, 'you were')
    .replace(/\bi['’]m\b/gi, "you're")
    .replace(/[a-z]+/gi, (word) => turned[word.toLowerCase()] ?? word);
  return `${turn % 2 ? 'Ah,' : 'So'} ${told}.`;
}
