/** A subject and its verb: the verb's person, and the verb "to be". */
import { verb } from '../forms.ts';
import {
  action,
  adverb,
  anyOf,
  bases,
  end,
  groups,
  manyThings,
  names,
  nouns,
  numbers,
  pattern,
  person,
  start,
  startAnd,
  thirds,
} from './patterns.ts';
import { endIn, firstWord, lastWord, likeCase, type Rule, rule } from './rule.ts';
import { isHabit, isPast } from './tense.ts';

const beOf = (who: string, isPast = false) => {
  if (/^(?:we|you|they)$/i.test(who)) return isPast ? 'were' : 'are';
  if (isPast) return 'was';
  return /^i$/i.test(who) ? 'am' : 'is';
};

const inThird: Rule['write'] = ([, base], { text }) => {
  const { past, third } = verb(base);
  // "He put": this may be the past.
  return past === base.toLowerCase() ? null : endIn(text, base, third);
};

/** "is" or "are" as what follows "there" asks for it; nothing when that isn't sure. */
function beBefore(amount: string, next: string, isPast: boolean): string | undefined {
  const isSome = /some|lots of|a lot of/i.test(amount);
  const isPlural = /\b(?:people|children|\w+[^su]s)\b/i.test(next);
  const isMass = /\bnews|\w+ness|\w+ous\b/i.test(next);
  const isMany = new RegExp(`^(?:many|${numbers})$`, 'i').test(amount);
  if (isMany || (isSome && isPlural && !isMass)) return isPast ? 'were' : 'are';
  if (/^an?$/i.test(amount)) return isPast ? 'was' : 'is';
  return undefined;
}

/** Verbs after which another verb has a subject of its own, or none: "He helps me cook and clean." */
const leading =
  '(?:let|make|help|see|hear|watch|have|do|say|know|think|hope|believe|feel|guess|wish|love|like)(?:s|es)?|has';
/** What may stand between two verbs of the same subject. */
const between = String.raw`(?: (?!(?:and|or|but|so|to(?! (?:the|a|my|his|her|our|bed|school|work)\b)|that|who|which|what|how|when|while|if|because|as|until|i|we|you|they|he|she|it|${groups})\b)\w+){0,6}`;
const doing = `${action}|do|play`;
const doings = anyOf(doing.split('|').map((base) => verb(base).third));

export const agreementRules: Rule[] = [
  // He work in a hospital.
  rule(
    '主谓一致',
    pattern`${startAnd}(he|she|it) ${adverb}(${bases})\b`,
    inThird,
    '主语是第三人称单数，动词要加 -s（have 变 has）。',
  ),
  // My father work in a hospital.
  rule(
    '主谓一致',
    pattern`${start}((?:my|his|her|our) (?:best |good )?(?:${person}|school|family|class|city|hometown|bike|phone)|${names}) ${adverb}(${bases})\b`,
    inThird,
    '主语是一个人，动词要加 -s（have 变 has）。',
  ),
  // He gets up early and make breakfast.
  rule(
    '主谓一致',
    pattern`(?<=${startAnd}(?:he|she|my (?:${person})|${names}) ${adverb}(?!(?:${leading})\b)${thirds}${between} and )(${doing})(?= \w)`,
    ([base]) => (verb(base).past === base ? null : verb(base).third),
    (from) => `and 连接的两个动词是同一个主语，${from} 也要加 -s。`,
  ),
  // We run to the playground and plays games.
  rule(
    '主谓一致',
    pattern`(?<=${startAnd}(?:i|we|you|they) ${adverb}(?!(?:${leading})\b)${bases}${between} and )(${doings})(?= (?!about|by|of|in|at|for|from|that|are|were)\w)`,
    ([third]) => verb(third).base,
    (from) => `and 连接的两个动词是同一个主语，${from} 也不加 -s。`,
  ),
  // We is friends.
  rule(
    '主谓一致',
    pattern`${startAnd}(we|they|you|i(?= does)) (is|was|has|does)(?=\b|n['’]t)`,
    ([who, word]) =>
      `${who} ${{ is: 'are', was: 'were', has: 'have', does: 'do' }[word.toLowerCase()]}`,
    (from, to) => `${firstWord(from)} 后面要用 ${lastWord(to)}。`,
  ),
  // I is a student.
  rule(
    '主谓一致',
    pattern`${start}i (is|are|has|were(?= (?:very|so|at|in|a|an)\b))\b`,
    ([word]) => `I ${{ is: 'am', are: 'am', has: 'have', were: 'was' }[word.toLowerCase()]}`,
    (_from, to) => `I 后面要用 ${lastWord(to)}。`,
  ),
  // They plays football.
  rule(
    '主谓一致',
    pattern`${startAnd}(i|we|they|you) ${adverb}(${thirds})\b`,
    ([, word], { text }) => endIn(text, word, verb(word).base),
    '主语不是第三人称单数，动词不加 -s。',
  ),
  // She don't like it.
  rule(
    '主谓一致',
    pattern`${startAnd}(he|she|it|my (?:${person})|${names}) (don['’]t|do not|haven['’]t)\b`,
    ([who, word]) => {
      if (/^h/i.test(word)) return `${who} hasn't`;
      return `${who} ${word.includes(' ') ? 'does not' : "doesn't"}`;
    },
    (_from, to) => `第三人称单数的否定式用 ${to.slice(to.search(/does|has/))}。`,
  ),
  // This book are good.
  rule(
    '主谓一致',
    pattern`${start}((?:this|that) (?:${nouns})) (are|were|have)\b`,
    ([who, word]) => `${who} ${{ are: 'is', were: 'was', have: 'has' }[word.toLowerCase()]}`,
    '主语是单数，动词也用单数。',
  ),
  // These books is good.
  rule(
    '主谓一致',
    pattern`${start}((?:these|those) (?:${manyThings})) (is|was|has)\b`,
    ([who, word]) => `${who} ${{ is: 'are', was: 'were', has: 'have' }[word.toLowerCase()]}`,
    '主语是复数，动词也用复数。',
  ),
  // Everyone are happy.
  rule(
    '主谓一致',
    pattern`${startAnd}(everyone|everybody|someone|somebody|nobody|everything) (are|have|were)\b`,
    ([who, word]) => `${who} ${{ are: 'is', have: 'has', were: 'was' }[word.toLowerCase()]}`,
    (from) => `${firstWord(from)} 按单数看待。`,
  ),
  // There have many flowers. There is two books.
  rule(
    '主谓一致',
    pattern`\bthere (is|was|are|were|has|have|had)(?= (?:(?:also|so) )?(many|some|${numbers}|lots of|a lot of|an?(?! (?:number|lot|few|couple|group|variety|range|series|great|little) )|no)\b( \w+)?( \w+)?)`,
    ([word, amount, next = '', second = ''], { text }) => {
      const be = beBefore(amount, next + second, /^(?:was|were|had)$/i.test(word));
      return be && be !== word.toLowerCase() ? likeCase(text, `there ${be}`) : null;
    },
    (from, to) =>
      /ha[sdv]/i.test(from)
        ? `表示“有什么”用 there ${lastWord(to)}，不用 ${lastWord(from)}。`
        : `后面的名词是复数，用 there ${lastWord(to)}。`,
  ),
  // My friends likes it.
  rule(
    '主谓一致',
    pattern`${startAnd}((?:my|his|her|our|their|the|many|some|most|all)(?: good| best| old)? (?:${groups})) ${adverb}(${thirds}|is|was)\b`,
    ([, word], { text }) => {
      const be: Record<string, string> = { is: 'are', was: 'were' };
      return endIn(text, word, be[word.toLowerCase()] ?? verb(word).base);
    },
    (_from, to) => `主语是复数，动词用 ${lastWord(to)}。`,
  ),
  // I am agree with you.
  rule(
    '动词',
    pattern`${startAnd}(i|we|you|they) (?:am|are) (agree|like|love|want|think|hope|have|know|need|go|play|enjoy)\b(?! (?:to be)\b)`,
    ([who, word]) => `${who} ${word}`,
    (from) => `${lastWord(from)} 已经是动词，前面不加 be 动词。`,
  ),
  // The book is belong to me.
  rule(
    '动词',
    pattern`\b(is|are|was|were) belongs? to\b`,
    ([be]) =>
      ({ is: 'belongs to', are: 'belong to', was: 'belonged to', were: 'belonged to' })[
        be.toLowerCase()
      ],
    'belong 是动词，前面不加 be。',
  ),
  // She is read a book.
  rule(
    '动词',
    pattern`${startAnd}(i|he|she|we|they|my (?:${person})|${names}) (am|is|are) (${action})\b(?! (?:to be)\b)`,
    ([who, be, word], { sentence }) => {
      const { base, third, ing } = verb(word);
      if (isHabit(sentence)) return `${who} ${be.toLowerCase() === 'is' ? third : base}`;
      return /^(?:know|forget|finish|become)$/.test(base) ? null : `${who} ${be} ${ing}`;
    },
    'be 动词后面不能直接接动词原形。',
  ),
  // It very beautiful.
  rule(
    '缺少动词',
    pattern`${start}(it|he|she|i|we|they) (very|so) (good|happy|beautiful|nice|interesting|important|kind|sad|tired|delicious|big|funny|fun|cool|friendly|cute|tall|hot|cold|excited|busy)\b`,
    ([who, how, state], { sentence }) => `${who} ${beOf(who, isPast(sentence))} ${how} ${state}`,
    (_from, to) => `形容词前面少了 be 动词 ${to.split(' ')[1]}。`,
  ),
  // He always late.
  rule(
    '缺少动词',
    pattern`${start}(i|he|she|it|we|they) (always|often|usually|never) (late|happy|busy|kind|tired|friendly|ready|sad|hungry|ill)\b`,
    ([who, how, state]) => `${who} ${beOf(who)} ${how} ${state}`,
    (_from, to) => `形容词前面少了 be 动词 ${to.split(' ')[1]}。`,
  ),
  // It will good for us.
  rule(
    '缺少动词',
    pattern`\b(will|can|must|should|may) (bad|good|happy|better|sad|tired|ill|late|healthy|careful|useful|angry|important)\b${end}`,
    ([modal, state]) => `${modal} be ${state}`,
    '情态动词和形容词之间少了 be。',
  ),
];
