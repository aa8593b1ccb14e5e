/** Two whole sentences with only a comma between them: "My father is a doctor, he works hard." */
import { baseOf, pluralOf, singularOf } from '../language/forms.ts';

const person = /^(?:i|he|she|it|we|they|you|there|everyone|everybody|nobody)$/;
const owner = /^(?:my|his|her|its|our|their|the|some|many)$/;
const adverb = /^(?:also|always|often|usually|never|really|just|still)$/;
const helper = /^(?:am|is|are|was|were|can|could|will|would|should|must|[a-z]+n['’]t)$/;
/** What may stand before the first subject. */
const opening = /^(?:first|second|then|but|and|so|yesterday|today|every day|last [a-z]+),? /i;

/** Words that let a comma stand between two clauses. */
const joints =
  /\b(?:when|if|because|although|though|as|after|before|while|since|until|unless|what|who|which|where|how|whether|not only|moment|time)\b|^the (?:more|less|\w+er) (?:I|he|she|it|we|they|you)\b/i;
/** Remarks that stand between commas, what only tells more about a noun, and the rest of a list. */
const addition =
  /^(?:I|we|you|they|people) (?:think|hope|guess|believe|know|mean|suppose|say|promise)\b|\b(?:said|says|asked|thought|cried|answered|explained)\b|^\w+ \w+,? (?:who|which|that)\b|, (?:and|but) /i;

/** The sentence cut in two; nothing if it is right as it is. */
export function cutRunOn(sentence: string): string | undefined {
  const [start = ''] = opening.exec(sentence) ?? [];
  const [, first = '', second = ''] =
    /^([^,;:"“]*), ([A-Za-z].*)$/.exec(sentence.slice(start.length)) ?? [];
  const isRunOn = isClause(first) && isClause(second) && !joints.test(start + first);
  if (!isRunOn || addition.test(second)) return undefined;
  return `${start}${first}. ${second.charAt(0).toUpperCase()}${second.slice(1)}`;
}

/** Whether it begins with a subject and its verb. */
function isClause(text: string): boolean {
  const [subject = '', ...rest] = text.toLowerCase().match(/[a-z'’]+/g) ?? [];
  const verbAt = (place: number) => rest[adverb.test(rest[place] ?? '') ? place + 1 : place] ?? '';
  // "Her hands shaking" is no sentence.
  const isForm = (word: string) => baseOf.has(word) && baseOf.get(word)?.ing !== word;
  const isVerb = (word: string) => helper.test(word) || isForm(word);
  // After "the old", "house" is no verb.
  const isClear = (word: string) =>
    helper.test(word) || (isForm(word) && !pluralOf.has(word) && !singularOf.has(word));
  return person.test(subject)
    ? isVerb(verbAt(0))
    : owner.test(subject) && [1, 2].some((place) => isClear(verbAt(place)));
}
