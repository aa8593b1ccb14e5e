/** What is worth to be taken up in an answer. */

import { groups } from '../content/talks/index.ts';
import { baseOf } from '../language/forms.ts';
import { rankOf } from '../language/frequency.ts';
import { ends, isKnown } from './keys.ts';

/** "a geography teacher", "spicy noodles" after "I like". */
const things = RegExp(
  `\\b(?:(?<!\\b(?:as|like) )(an?|some) |(?<=\\b(?:about|(?<!(?:is|are|was|were|looks?) )like|love|had|eat|ate|buy|bought|see|saw|collect|draw|make|made|play|read|watch|watched|wear) ))((?:[a-z]+ ){0,2}?[a-z]+)(?=[.,!?]|$| (?:${ends})\\b)`,
  'gi',
);
const noThing = RegExp(
  `\\b(?:${ends}|[a-z]*(?:thing|ly|body)|few|hundred|thousand|million|minute|hour|day|week|month|year|time|mistake|secret|favourite|opinion|everyone|people|why|how|what|if|whether|ha(?:ha)+|whatever|yes|yeah|no|nope|ok|okay|sure|maybe|please|thanks|hello|idea|fact|name|talk|let|fine|good|bad|butt|bum|ass|up|else|lot|bit|little|kind|pair|one|much|my|our|the|a|an|some|your|his|her|not|${groups.FAMILY?.replaceAll('/', '|')})\\b`,
  'i',
);

const hasVerb = (words: string) =>
  words.split(' ').some((word) => baseOf.has(word) && !word.endsWith('ing'));

const isLast = (text: string, words: string) => text.replace(/\W+$/, '').endsWith(words);

/** "My grandfather was a geography teacher." becomes "a geography teacher". Empty if nothing stands out. */
export function telling(text: string): string {
  const found = [...text.matchAll(things)].flatMap(({ index, 1: article = '', 2: words = '' }) => {
    // An answer is about what comes first, or very last; and "a chips" is a mistake.
    const isThing =
      (text.slice(0, index).split(' ').length < 5 || (article && isLast(text, words))) &&
      !(/^an?$/i.test(article) && /[^s]s$/.test(words)) &&
      !noThing.test(words) &&
      !hasVerb(words);
    const start = article.toLowerCase().replace(/^an?$/, /^[aeiou]/i.test(words) ? 'an' : 'a');
    return isThing && isKnown(words) ? `${start} ${words}`.trim() : [];
  });
  return found[0] ?? '';
}

const word = `(?!(?:${ends})\\b)[a-z'’]+`;
const subject = RegExp(
  `^(?:(?:the|an?|my|our|some) )?(?:${word} ){0,2}?${word}(?=[.,!?]|$| (?:${ends})\\b)`,
  'i',
);

const noTopic =
  /^(?:[eu]+[hmr]+|oh|ok|okay|hello|hi|hey|good|now|next|maybe|one more|let|something|yesterday|today|last|first|well|so)\b/i;

/** What somebody wants to talk about: "Ice cream!", "about my sister's phone", "We went to the sea." */
export function topicOf(text: string): string {
  const start =
    /^.*?\babout |^maybe |^(?:whether|if|how|why) |^(?:\w+ ){0,3}play(?:ing|ed)? |^(?:\w+ ){0,4}to (?=the )/i;
  const [topic = ''] = text.replace(start, '').match(subject) ?? [];
  const isTopic =
    !noTopic.test(topic) && !noThing.test(headOf(topic)) && !hasVerb(topic) && isKnown(topic);
  return isTopic ? topic.replace(/^(?:my|our)\b/i, 'your') : '';
}

/** Whether it is no everyday thing: a bee, or a green dog. */
export const isRare = (words: string) =>
  rankOf(headOf(words)) > 1500 || words.split(' ').length > 2;

const headOf = (words: string) => words.split(' ').at(-1) ?? '';
