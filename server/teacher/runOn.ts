/** Two whole sentences with only a comma between them: "My father is a doctor, he works hard." */
import { baseOf, pluralOf, singularOf } from '../language/forms.ts';

const owner = '(?:my|his|her|its|our|their|the|some|many)';
const person = '(?:I|he|she|it|we|they|you|there|everyone|everybody|nobody)';
const known = [...baseOf.keys()];
// After "the old", "house" is no verb.
const clear = known.filter((word) => !pluralOf.has(word) && !singularOf.has(word));
const adverb = '(?:(?:also|always|often|usually|never|really|just|still) )?';
const helper = "am|is|are|was|were|can|could|will|would|should|must|[a-z]+n['’]t";
const clause = `(?:${person} ${adverb}(?:${helper}|${known.join('|')})|${owner}(?: [a-z]+){1,2} ${adverb}(?:${helper}|${clear.join('|')}))`;
/** What may stand before the first subject. */
const opening = `(?:(?:first|second|then|but|and|so|yesterday|today|every day|last [a-z]+),? )?`;

const runOn = new RegExp(`^(${opening}${clause}\\b[^,;:"“]*), (${clause}\\b.*)$`, 'i');

/** Words that let a comma stand between two clauses. */
const joints =
  /\b(?:when|if|because|although|though|as|after|before|while|since|until|unless|what|who|which|where|how|whether|not only|the more)\b/i;
/** Remarks that stand between commas. */
const remark =
  /^(?:I|we|you|they|people) (?:think|hope|guess|believe|know|mean|suppose|say)\b|\b(?:said|says|asked|thought|cried|answered)\b/i;

/** The sentence cut in two; nothing if it is right as it is. */
export function cutRunOn(sentence: string): string | undefined {
  const [, first = '', second = ''] = runOn.exec(sentence) ?? [];
  if (!first || joints.test(first) || remark.test(second)) return undefined;
  return `${first}. ${second.charAt(0).toUpperCase()}${second.slice(1)}`;
}
