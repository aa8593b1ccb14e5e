/** Whether a verb fits its subject, where there is no doubt which of the words that is. */
import { pluralOf, singularOf, verbsOf } from '../forms.ts';
import { mistake, often, telling } from './mistake.ts';
import { isUncountable } from './nouns.ts';

/** Here a clause begins, so its subject comes next. */
const clause =
  '(?<=(?:^|[.!?,;:]["”]? |\\b(?:and|but|so|because|that|if|when|while|thinks?|thought|believe|know|knew|hope|say|said) ))';
const owner = '(?:the|my|your|his|her|our|their)';

const helpers: [many: string, one: string][] = [
  ['are', 'is'],
  ['were', 'was'],
  ['have', 'has'],
  ['do', 'does'],
  ["don't", "doesn't"],
  ["aren't", "isn't"],
  ["weren't", "wasn't"],
  ["haven't", "hasn't"],
];
const manyOf = new Map(helpers.map(([many, one]) => [one, many]));
/** Not "was" for "were": "If he were here" is right. */
const oneOf = new Map(helpers.filter(([many]) => !many.startsWith('were')));

/** "are" for "is", "work" for "works". */
const toMany = (verb: string): (string | never[])[] => [
  manyOf.get(verb) ?? verbsOf.get(verb)?.find(({ third }) => third === verb)?.base ?? [],
];
/** "is" for "are", "works" for "work". */
const toOne = (verb: string): (string | never[])[] => [
  oneOf.get(verb) ??
    verbsOf.get(verb)?.find(({ base, past }) => base === verb && past !== verb)?.third ??
    [],
];

/** What may be meant where a verb doesn't fit the subject right before it. */
const suited =
  (isSubject: (noun: string) => boolean, meant: typeof toMany) =>
  (found: string): string[] => {
    const words = found.split(' ');
    // In "watch films is", the films are no subject.
    if (isSubject === isMany && words.length > 2 && isBase(words[0])) return [];
    return words.flatMap((verb, at) => {
      const noun = words.slice(0, at).findLast((word) => !adverb.test(word));
      if (!noun || !isSubject(noun.toLowerCase())) return [];
      return meant(verb.toLowerCase())
        .flat()
        .map((other) => words.with(at, other).join(' '));
    });
  };
const isBase = (word = '') => verbsOf.get(word.toLowerCase())?.[0]?.base === word.toLowerCase();
const adverb = /^(?:still|always|often|usually|never|sometimes|also|only|really)$/i;

/** What is counted as one: "two hours is enough". */
const amounts =
  /^(?:hours|minutes|days|weeks|months|years|yuan|dollars|metres|kilometres|times|maths|news|physics|politics|sports)$/;
const isMany = (noun: string) => singularOf.has(noun) && !amounts.test(noun);
const isOne = (noun: string) =>
  !singularOf.has(noun) &&
  !severalPeople.test(noun) &&
  (pluralOf.has(noun) || isUncountable.test(noun));
const severalPeople =
  /^(?:people|police|old|young|poor|rich|rest|other|family|class|team|like|fish|sheep|deer)$/;

/** Two to four words that hang together. */
const phrase =
  "(?:(?!(?:and|or|of|in|on|at|to|for|with|from|by|about|what|who|which|that|how|where|when|one|each|none|not|[a-z]+ing) )[a-z]+ ){1,3}[a-z]+(?:n't)?\\b(?!')";

/** Here a clause begins, so the next words are its subject. After "and" another one may stand before. */
const start = '(?:^|[.!?,;:]["”]? |\\b(?:but|so|because|when|if|while|then|now) )';
const he = `${start}(?:he|she|it) ${often}`;
const mother = `${start}(?:my|his|her|our|every) [a-z]+(?<!s|people|children|family|class|team|hair|men|day|morning|evening|night|week|month|year|time) ${often}`;
const we = `${start}(?:i|we|you|they) ${often}`;
const verb = "(?:[a-z]+n't|[a-z]+)\\b(?!')";
/** After "my mother" a "work" may belong to her. */
const isNoun = (word: string) => pluralOf.has(word) || singularOf.has(word);
const [afterHe, afterMother] = [he, mother].map((subject) => new RegExp(`${subject}$`, 'i'));
/** Whether a verb without -s is wrong after these words: "He often go". */
export const lacksS = (head: string, verb: string) =>
  toOne(verb).flat().length > 0 &&
  Boolean(afterHe?.test(head) || (afterMother?.test(head) && !isNoun(verb)));

const many = '主语是复数，动词不加 -s。';
const one = '主语是第三人称单数，动词用单数形式。';

// biome-ignore format: a row for each kind of mistake
export const subjectMistakes = [
  mistake('主谓一致', new RegExp(`(?<=${he})${verb}`, 'gi'), (found) => toOne(found.toLowerCase()).flat(), one, -4),
  mistake('主谓一致', new RegExp(`(?<=${mother})${verb}`, 'gi'), (found) => (isNoun(found) ? [] : toOne(found.toLowerCase()).flat()), one, -4),
  mistake('主谓一致', new RegExp(`(?<=${we})${verb}`, 'gi'), (found) => (/^(?:is|was)(?:n't)?$/i.test(found) ? [] : toMany(found.toLowerCase()).flat()), '主语不是第三人称单数，动词不加 -s。', -4),
  mistake('主谓一致', /(?<=(?:^|[.!?,] |\bthat )(?!(?:during|according|including|following|nothing|something|everything|anything|morning|evening|spring|king|being) )[a-z]+ing (?:(?!(?:and|who|that|which|what|i|you|we|they) )[a-z]+ ){1,4})(?:are|were|have|don't|aren't)\b/gi, (found) => toOne(found.toLowerCase()).flat(), '动词 -ing 短语作主语，动词用第三人称单数。', 0.5),
  mistake('主谓一致', new RegExp(`${clause}(?:(?:(?:some|many|most|all|both) of|${owner}|these|those|many|some|most|all|other|more and more|a lot of|lots of) )*${phrase}`, 'gi'), suited(isMany, toMany), many, -1),
  mistake('主谓一致', new RegExp(`${clause}(?:${owner}|this|that|every|each|another|an?) ${phrase}`, 'gi'), suited(isOne, toOne), one, 1),
  mistake('主谓一致', new RegExp(`\\b(?:people|children|students|friends|teachers|parents|boys|girls|things|those) (?:who|that|which) ${often}(?:[a-z]+n't|[a-z]+)\\b(?!')`, 'gi'), suited(() => true, toMany), many, -0.5),
  mistake('主谓一致', new RegExp(`(?<=\\b(?:${owner}|an?) (?:[a-z]+ )?)(?:teacher|friend|mother|father|brother|sister|uncle|aunt|cousin|boy|girl|man|woman|person|student|doctor|grandmother|grandfather|neighbour),? who ${often}(?:[a-z]+n't|[a-z]+)\\b(?!')`, 'gi'), suited(() => true, toOne), one, -0.5),
  mistake('主谓一致', /(?<=\b(?:every|some|any|no)(?:one|body|thing) )(?:are|were|have|do|don't|aren't|weren't|haven't)\b/gi, suited(() => true, toOne), one, -3),
  mistake('主谓一致', new RegExp(`${clause}(?:we|they) ${often}(?:is|was|has|does|doesn't|isn't|wasn't|hasn't)\\b`, 'gi'), suited(() => true, toMany), many, -3),
  mistake('主谓一致', new RegExp(`(?<=^|[.!?,] )(?!(?:during|according|including|following|nothing|something|everything|anything|morning|evening|spring|king|being|having|feeling|building) )[a-z]+ing (?:(?!(?:and|who|that|which|what|i|you|we|they|he|she|are|can|will) )[a-z]+ ){0,5}${often}${telling}(?= (?:me|us|you|people|our|my|your|a lot)\\b)`, 'gi'), suited(() => true, toOne), '动词 -ing 短语作主语，动词用第三人称单数。', 0),
];
