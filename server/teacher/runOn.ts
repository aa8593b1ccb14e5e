/** Two whole sentences with only a comma between them: "My father is a doctor, he works hard." */
import { baseOf } from '../language/forms.ts';

const subject =
  '(?:I|he|she|it|we|they|you|there|this|that|(?:my|his|her|our|their|the|some|many)(?: [a-z]+){1,2})';
const verb = `(?:(?:also|always|often|usually|never|really|just|still) )?(?:am|is|are|was|were|can|could|will|would|should|must|have|has|had|[a-z]+n['’]t|${[...baseOf.keys()].join('|')})`;

const runOn = new RegExp(
  `^((?:${subject}) ${verb}\\b[^,;:"“]*), ((?:I|he|she|it|we|they|you|there|my [a-z]+|his [a-z]+|her [a-z]+) ${verb}\\b.*)$`,
  'i',
);

/** Words that let a comma stand between two clauses. */
const joins =
  /\b(?:when|if|because|although|though|as|after|before|while|since|until|unless|that|what|who|which|where|how|whether|not only)\b/i;
/** Remarks that stand between commas. */
const remark =
  /^(?:I|we|you) (?:think|hope|guess|believe|know|mean|suppose|say)\b|\b(?:said|says|asked|thought)\b/i;

/** The sentence cut in two; nothing if it is right as it is. */
export function cutRunOn(sentence: string): string | undefined {
  const [, first = '', second = ''] = runOn.exec(sentence) ?? [];
  if (!first || joins.test(first) || remark.test(second)) return undefined;
  return `${first}. ${second.charAt(0).toUpperCase()}${second.slice(1)}`;
}
