/** Nouns: how many there are, whether they can be counted, and their articles. */
import { end, manyThings, nouns, numbers, pattern, plurals, startAnd } from './patterns.ts';
import { endIn, firstWord, lastWord, likeCase, type Rule, rule } from './rule.ts';

const pluralOf = (noun: string) => plurals[noun.toLowerCase()] ?? noun;
const singularOf = (noun: string) =>
  Object.keys(plurals).find((one) => plurals[one] === noun.toLowerCase()) ?? noun;

export const nounRules: Rule[] = [
  // I have two brother.
  rule(
    '名词单复数',
    pattern`\b(many|more and more|both|${numbers}|these|those|a few|lots of|a lot of|so many|too many) (${nouns})\b${end}`,
    ([before, noun]) => `${before} ${pluralOf(noun)}`,
    (from, to) => `${from.slice(0, from.lastIndexOf(' '))} 后面用复数 ${lastWord(to)}。`,
  ),
  // He is one of my friend.
  rule(
    '名词单复数',
    pattern`\bone of (?:my|his|her|our|their|the|your) (?:(?:best|most \w+|good|\w+est) )?(${nouns})\b${end}`,
    ([noun], { text }) => endIn(text, noun, pluralOf(noun)),
    (_from, to) => `one of 后面用复数 ${lastWord(to)}。`,
  ),
  // We are good friend.
  rule(
    '名词单复数',
    pattern`${startAnd}(we|they) (are|were|will be|can be|became)( (?:all|both|good|best|very good))? ?(?:a )?(student|friend|classmate|teacher|girl|boy|child)\b${end}`,
    ([who, be, how = '', noun]) => `${who} ${be}${how} ${pluralOf(noun)}`,
    '主语是复数，后面的名词也用复数。',
  ),
  // Every students is here.
  rule(
    '名词单复数',
    pattern`\b(every|each|another) (?!people)(${manyThings})\b`,
    ([before, noun]) => `${before} ${singularOf(noun)}`,
    (from) => `${firstWord(from)} 后面用单数。`,
  ),
  // I am thirteen year old.
  rule(
    '名词单复数',
    pattern`\b(two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|eighteen|[2-9]|\d\d) year old\b`,
    ([age]) => `${age} years old`,
    '说年龄用 years old。',
  ),
  // I have much friends.
  rule(
    '数量词',
    pattern`\b(much|too much|so much) (${manyThings})\b`,
    ([much, noun]) => `${much.replace(/much/i, 'many')} ${noun}`,
    '可数名词复数用 many。',
  ),
  // I have a lot of homeworks.
  rule(
    '不可数名词',
    pattern`\b(homework|information|advice|furniture|equipment|knowledge|housework|luggage|weather)s\b`,
    ([noun]) => noun,
    (_from, to) => `${to} 不可数，没有复数形式。`,
  ),
  // How many homework do you have?
  rule(
    '不可数名词',
    pattern`\bhow many (homework|information|advice|money|water|time|housework|milk|food|rain)\b`,
    ([noun], { text }) => `${likeCase(text, 'how much')} ${noun}`,
    (from) => `${lastWord(from)} 不可数，用 how much。`,
  ),
  // I have many homework.
  rule(
    '不可数名词',
    pattern`\bmany (homework|information|advice|money|water|time|housework|knowledge|fun|food|rain|snow|work|milk|traffic)\b(?! \w+s\b)${end}`,
    ([noun], { text }) => likeCase(text, `a lot of ${noun}`),
    (from) => `${lastWord(from)} 不可数，不能用 many 修饰。`,
  ),
  // It is a good news.
  rule(
    '不可数名词',
    pattern`\ban? ((?:good|bad|great|useful|important|interesting|nice|fine|beautiful|big) (?:news|advice|information|weather|homework|knowledge|music|fun|work))\b${end}`,
    ([noun]) => noun,
    (from) => `${lastWord(from)} 不可数，前面没有 a。`,
  ),
  // What a fine weather!
  rule(
    '感叹句',
    pattern`(?<=^|[.!?] )what an? (\w+ (?:${manyThings}|weather|news|music|fun))\b`,
    ([noun]) => `What ${noun}`,
    '复数和不可数名词前面没有 a。',
  ),
  // We play the football.
  rule(
    '冠词',
    pattern`\b(play|plays|played|playing) the (basketball|football|soccer|chess|table tennis|tennis|badminton|volleyball|computer games)\b`,
    ([play, game]) => `${play} ${game}`,
    '球类和棋类前面不加 the。',
  ),
  // She plays piano.
  rule(
    '冠词',
    pattern`\b(play|plays|played|playing) (piano|guitar|violin|drums)\b`,
    ([play, instrument]) => `${play} the ${instrument}`,
    '乐器前面要加 the。',
  ),
  // It is a best film in the world.
  rule(
    '冠词',
    pattern`\ba (best|happiest|biggest|tallest|most important|most beautiful|most interesting|worst|oldest|youngest)(?= \w+ (?:in|of|i|that)\b)`,
    ([most], { text }) => likeCase(text, `the ${most}`),
    '最高级前面用 the。',
  ),
];
