/** Speaks of what a student has told of: "my tiny sofa" is "your tiny sofa" for the coach. */
import { degreesOf, pluralOf, singularOf } from '../language/forms.ts';
import { hasKey } from './keys.ts';

const family = /^(?:mum|mom|mummy|mommy|dad|daddy|papa|mama|grandma|grandpa|granny|aunt|uncle)\b/i;

/** Who "my best" is, only the next word would have told. */
const noThing =
  /\b(?:i|me|you|it|ones?|another|many|much|more)\b|\b(?:best|first|last|own|new|old|our|his|her|other|two|three|four|five|six|seven|eight|nine|ten|very \w+)$|'s$/i;

const isAdjective = (word: string) => !!degreesOf(word.toLowerCase()).est;

/** Nothing for what can't be asked about in good English. */
export function speakOf(thing: string): string | undefined {
  const said = thing
    .replace(/^\W+|\W+$/g, '')
    .replace(/^(?:The|A|An|My|Our|His|Her|Their|This|Some)\b/, (word) => word.toLowerCase())
    .replace(/^[A-Z]\w+(?= )/, (word) => (isAdjective(word) ? word.toLowerCase() : word));
  const [first = '', ...others] = said.split(' ');
  const last = others.at(-1) ?? first;
  const isMany = singularOf.has(last);
  // "Beetle" begins a sentence, it is no name.
  const isNoun = !others.length && pluralOf.has(last.toLowerCase());
  const isName = (/^[A-Z]/.test(last) && !isNoun) || /ing$/.test(last);
  if (!(isMany || isName || pluralOf.has(last)) || noThing.test(said) || isAdjective(last)) return;
  const rest = others.join(' ');
  if (/^(?:my|our)$/i.test(first)) return `your ${rest}`;
  if (/^(?:an?|some)$/i.test(first)) return `the ${rest}`;
  if (family.test(said)) return `your ${said}`;
  if (/^(?:two|three|four|five|six|seven|eight|nine|ten|\d+)\b/i.test(first)) return `the ${said}`;
  const isDefinite = /^(?:his|her|their|its|the|this|that|these|those)$|'s$/i.test(first);
  if (isDefinite || isMany || isName) return said;
  // A single word such as "favourite" may be no noun.
  return rest ? `the ${said}` : undefined;
}

/** What follows without a comma. */
export const wordAfter = (thing: string, text: string): string =>
  text.slice(text.indexOf(thing) + thing.length).match(/^ (\w+)/)?.[1] ?? '';

/** The network often misses the last word of "a noodle shop" or "Captain Salt". */
export function wholeOf(thing: string, text: string): string {
  const next = wordAfter(thing, text);
  const isPerson = hasKey(['PERSON'], thing);
  const isName = /^[A-Z]./.test(next) && (isPerson || /^[A-Z]\w+$/.test(thing));
  const nouns = isPerson ? ['FAMILY'] : ['PERSON', 'PLACE.', 'THING', 'DISH'];
  return thing && (isName || hasKey(nouns, next)) ? `${thing} ${next}` : thing;
}

/** What a thing is, without whose, where and what it is called: "boat" in "my uncle's boat with two sails". */
export const headOf = (thing: string): string =>
  thing
    .replace(/(?<=\w )(?:of|with|from|in|on|at|for|that|who|which)\b.*$/, '')
    .replace(/(?<=\b[a-z]+ )[A-Z]\w*\s*$/, '')
    .trim()
    .replace(/^.* /, '');
