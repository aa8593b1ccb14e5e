/** What the patterns of several rules are made of. */
import { verbs } from '../forms.ts';

/** A pattern without regard to capitals. */
export const pattern = (parts: TemplateStringsArray, ...values: string[]) =>
  new RegExp(String.raw(parts, ...values), 'gi');

export const anyOf = (words: Iterable<string>) =>
  `(?:${[...words].sort((one, other) => other.length - one.length).join('|')})`;

const forms = [...verbs.values()];
export const bases = anyOf(verbs.keys());
export const pasts = anyOf(forms.flatMap(({ base, past }) => (past === base ? [] : [past])));
export const thirds = anyOf(forms.map(({ third }) => third));
export const ings = anyOf(forms.map(({ ing }) => ing));
export const inflected = anyOf(
  forms.flatMap(({ past, third }) => [past, third]).filter((form) => !verbs.has(form)),
);

/** Verbs that are no nouns, so that nothing else can be meant. */
export const action =
  'go|eat|learn|listen|buy|write|read|make|take|get|become|speak|meet|see|sing|bring|choose|draw|tell|teach|know|give|find|send|grow|build|finish|arrive|wear|forget|study|swim';

export const person =
  'mother|father|mum|dad|mom|brother|sister|friend|teacher|grandmother|grandfather|grandma|grandpa|cousin|uncle|aunt|classmate|deskmate|dog|cat';
export const groups =
  'friends|parents|classmates|teachers|students|children|people|brothers|sisters|grandparents|eyes|books|flowers|trees|animals';
export const names =
  '(?:Tom|Jack|Peter|Lucy|Lily|Mike|Mary|Jim|Kate|Bob|Sam|Ben|Amy|Anna|Emma|David|John|Jane|Linda|Alice|Tony|Daming|Lingling|(?:Li|Wang|Zhang|Liu|Chen|Han|Xiao) [A-Z][a-z]+)';

const withOwnPlural = { people: 'people', child: 'children' };
const regularNouns =
  'friend book student thing problem subject game movie film photo picture place school teacher classmate lesson question word way reason song tree flower apple year month week day hour minute animal dog cat gift present festival advantage car idea mistake skill job sister brother cousin uncle aunt pet room floor club girl boy parent meter kilometer'.split(
    ' ',
  );
const nounsInEs = 'city country story hobby activity family class'.split(' ');
/** Nouns that can be counted, with their plurals. */
export const plurals: Record<string, string> = {
  ...withOwnPlural,
  ...Object.fromEntries(regularNouns.map((noun) => [noun, `${noun}s`])),
  ...Object.fromEntries(nounsInEs.map((noun) => [noun, `${noun.replace(/y$/, 'i')}es`])),
};
export const nouns = anyOf(Object.keys(plurals).filter((noun) => noun !== 'people'));
export const manyThings = anyOf(Object.values(plurals));

export const numbers = 'two|three|four|five|six|seven|eight|nine|ten|several';
export const days = 'monday|tuesday|wednesday|thursday|friday|saturday|sunday';

const time = String.raw`\b(?:yesterday|today|last \w+|ago|every \w+|this morning|sometimes|usually|often|then|in the (?:morning|afternoon|evening)|at night|after \w+ing) `;
/** "She suggested that he go home." */
const wish = String.raw`\b(?:suggest|recommend|advise|insist|demand|propose|ask|important|necessary)\w* `;
const opening = String.raw`[.,;:!?"] ?|\b(?:because|when|if|although|though|(?<!${wish})that|while|where|what|but|so|think|hope|know|say|said) `;
/** Where a clause begins: before it no verb can reach over to the subject. */
export const start = `(?<=^|${opening})`;
/** As in "After school he goes home". */
const scene = String.raw`^(?:in|on|at|after|before|during) (?:(?:the|my|our|this|that) )?(?:free )?\w+ `;
/** The same, or after "and", a time or a scene. */
export const startAnd = String.raw`(?<=^|\band |${time}|${scene}|${opening})`;
/** What may follow a noun phrase: so the noun is not the first half of a compound. */
export const end = String.raw`(?=[.,!?;:]|$| (?:and|or|but|so|because|in|on|at|for|with|to|from|of|about|is|are|was|were|when|who|that|which|there|here|have|has|had|can|will|after|before|every|very|by|came|come|like|liked|i|we|they|you|he|she|too|now|forever|today|yesterday|tomorrow)\b)`;
export const adverb = '(?:(?:also|often|always|usually|never|sometimes|really|just|still|only) )?';
