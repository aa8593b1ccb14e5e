/** When something happens. */
import { baseOf, verb, wrongPast } from '../forms.ts';
import {
  action,
  adverb,
  anyOf,
  bases,
  groups,
  names,
  numbers,
  pattern,
  person,
  startAnd,
  thirds,
} from './patterns.ts';
import { endIn, type Match, type Rule, rule } from './rule.ts';

const pastTime =
  /\b(?:yesterday|last (?:night|week|weekend|month|year|term|summer|winter|spring|autumn|sunday|monday|tuesday|wednesday|thursday|friday|saturday)|\w+ (?:days?|weeks?|months?|years?) ago)\b/i;
const habit = /\b(?:every|usually|often|always|sometimes|now|will|tomorrow|next)\b/i;
export const isHabit = (sentence: string) => habit.test(sentence);

/** Whether a sentence says that it is about the past. Such a one opens a story, too. */
export const isPast = (sentence: string) => pastTime.test(sentence) && !isHabit(sentence);

const events = new Set(
  'go come make buy eat sing dance play say give see take arrive begin bring catch cook drink fall find get hear jump laugh leave lose meet open pick put run send sit swim talk tell throw visit walk wash watch win write cry start'.split(
    ' ',
  ),
);

/** Whether something happens in a sentence that is written in the present. */
export const isEvent = (sentence: string) =>
  !isHabit(sentence) &&
  [...sentence.matchAll(/\b[a-z]+\b/g)].some(([word]) => {
    const forms = baseOf.get(word);
    return forms && events.has(forms.base) && forms.past !== word;
  });

const feeling =
  /\b(?:am|are) (?:very |so |really )?(?:happy|excited|exciting|sad|tired|hungry|surprised|angry|afraid|late|interested|bored|scared|worried)\b/i;

/** In a story only events and feelings surely belong to the past; the rest may still be so. */
function isMeantAsPast(who: string, word: string, { sentence, isStory }: Match): boolean {
  if (isPast(sentence)) return true;
  if (!isStory || isHabit(sentence)) return false;
  const isFeeling = /^(?:i|we|they)$/i.test(who) && /^a/i.test(word) && feeling.test(sentence);
  return isFeeling || events.has(baseOf.get(word.toLowerCase())?.base ?? '');
}

const many = new RegExp(`^(?:we|you|they)$|\\b(?:${groups})$`, 'i');
const pastOf = (who: string, word: string) => {
  if (!/^(?:am|is|are)$/i.test(word)) return verb(word).past;
  return many.test(who) ? 'were' : 'was';
};

export const tenseRules: Rule[] = [
  // I buyed a book.
  rule(
    '动词过去式',
    pattern`\b(${anyOf(wrongPast.keys())})\b`,
    ([word]) => wrongPast.get(word.toLowerCase()),
    (from) => `${from} 的过去式不规则，应写作 ${wrongPast.get(from.toLowerCase())}。`,
  ),
  // Yesterday I go to the park.
  rule(
    '时态',
    pattern`${startAnd}(i|he|she|we|they|you|my (?:${person})|${names}|(?:my|our|many|some) (?:${groups})) ${adverb}(${bases}|${thirds}|am|is|are)\b(?! (?:to )?been)`,
    ([who, word], match) =>
      isMeantAsPast(who, word, match) ? endIn(match.text, word, pastOf(who, word)) : null,
    '句子说的是过去的事，动词要用过去式。',
  ),
  // Yesterday is my birthday.
  rule(
    '时态',
    pattern`(?<=^|[.!?] )(yesterday|last \w+day) is\b`,
    ([time]) => `${time} was`,
    '昨天的事用 was。',
  ),
  // We went home and cook dinner.
  rule(
    '时态',
    pattern`\band (${action}|visit|play|have|watch|help|dance|cook|swim|wash|laugh|catch|climb|ride|fly)\b(?= (?:an?|the|my|our|some|many|${numbers}|his|her|to|it|football|basketball|lunch|dinner|home|back)\b|[.,!?]|$)`,
    ([word], { sentence, isStory }) => {
      const { past } = verb(word);
      const isEvent = isStory && events.has(word.toLowerCase()) && !isHabit(sentence);
      const isLeft = past === word.toLowerCase() || goesOnInBase.test(sentence);
      return (isPast(sentence) || isEvent) && !isLeft ? `and ${past}` : null;
    },
    '两个动作都是过去的事，and 后面也用过去式。',
  ),
];

/** "wanted to go and see", "let us sit and talk" */
const goesOnInBase =
  /\b(?:to|can|could|let|will|would|did|didn't|should|make|made|help|helped|and \w+ and) \w+[^.]*\band\b/i;
