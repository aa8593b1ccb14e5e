/** Nouns: how many there are, and the articles before them. */
import { pluralOf, singularOf, verbsOf, wrongPlurals } from '../forms.ts';
import { after, mistake, telling } from './mistake.ts';

/**
 * Chooses the article by how the next text begins, so callers pass the whole phrase and an
 * adjective decides: "interesting book" gets "an", "good book" gets "a". A "u" counts as a vowel
 * unless "se", "ni" or "su" follows: "umbrella" gets "an", while "useful", "university" and
 * "usual" get "a". "hour" and "honest" are listed because their "h" is silent.
 */
const a = (next: string) => (/^(?:[aeio]|u(?!se|ni|su)|hour|honest)/i.test(next) ? 'an' : 'a');
/**
 * An empty list means there is nothing to offer, and `editsOf` then makes no edit. That is the
 * answer for uncountable words, for words that are plural already and for words the table doesn't
 * know. A table entry may be one form or several; wrapping it and calling `flat` makes a plain
 * list of either, and turns the `[]` of a missing word into an empty list.
 */
const toPlural = (found: string) =>
  isUncountable.test(found) || singularOf.has(found.toLowerCase())
    ? []
    : [pluralOf.get(found.toLowerCase()) ?? []].flat();
/**
 * The listed words end in "s" but must keep it, so they are refused before the table is asked. As
 * in `toPlural`, an unknown word gives an empty list, and so no edit.
 */
const toSingular = (found: string) =>
  /^(?:maths|news|physics|politics|clothes|glasses|sports|thanks|scissors|trousers)$/i.test(found)
    ? []
    : [singularOf.get(found.toLowerCase()) ?? []].flat();
/**
 * A loose test: a word passes if it has a known plural, or if it is at least not known as a verb.
 * Only a verb form without a plural is refused, and a word in neither table counts as a noun. The
 * two broad article rules at the end of the list rely on this, so their margins of 3 and 4.5 leave
 * the real decision to the language model.
 */
const isNoun = (found: string) =>
  pluralOf.has(found.toLowerCase()) || !verbsOf.has(found.toLowerCase());
/**
 * Serves rules in both directions, so it tells from the words which way the change went. `editsOf`
 * passes the correction first and the old word second. A longer correction is taken for a plural:
 * "book" to "books" is 5 letters against 4. The listed plurals are no longer than their singulars,
 * as "men" and "man" or "people" and "person", and so need naming. Everything else gets the reason
 * for a singular.
 */
const number = (to: string, from: string) =>
  to.length > from.length || /^(?:men|women|people|feet|teeth)$/.test(to)
    ? `这里说的不止一个，用复数 ${to}。`
    : `这里用单数 ${to}；不可数名词没有复数。`;
/** Words before a noun. */
const determiner =
  'an?|the|my|your|his|her|our|their|this|that|these|those|some|any|many|much|every|each|another|both|few|several|all|most|more|one|two|three|four|five|six|seven|eight|nine|ten|of|\\d+';
/**
 * Bare alternatives without a group of their own, so each pattern that takes them in must put
 * brackets around them. A word added here is no longer made plural by `toPlural`, is looked for
 * after "few" and "many", and is no longer offered "a" or "an" by the broad article rule. It may
 * still be offered "the". "time" is among them, so the rule for "three time" names "times" itself
 * instead of asking `toPlural`.
 */
export const uncountable =
  'advice|news|information|homework|housework|weather|music|work|knowledge|fun|furniture|luggage|progress|money|water|food|milk|bread|traffic|help|fruit|sport|hair|fish|time|rain|snow|rubbish|practice|love|happiness|pressure|pollution|energy|stress|trouble|electricity|salt|sugar|meat|rice|tea';

/** Won without an article. */
const prize = '(?:first|second|third) prize';

/**
 * Anchored at both ends, so that "time" matches but "timetable" doesn't. It has no `g` flag, which
 * matters for a shared pattern: with one, `test` would remember where it stopped and begin the
 * next word from there.
 */
export const isUncountable = new RegExp(`^(?:${uncountable})$`, 'i');

/**
 * Offers both articles and leaves the choice to the language model: "old car" gives "an old car"
 * and "the old car". Both come from one match, so `editsOf` gives them the same place and they are
 * rivals.
 */
const withArticle = (found: string) => [`${a(found)} ${found}`, `the ${found}`];

/** Of these there is always one or more: without an article they can't stand alone. */
const thing =
  'doctor|teacher|driver|nurse|writer|singer|scientist|engineer|student|boy|girl|man|woman|person|child|friend|brother|sister|cousin|neighbour|dog|cat|bird|pet|rabbit|car|bike|house|room|box|bag|book|pen|letter|story|song|film|movie|photo|picture|present|gift|cake|apple|banana|egg|hobby|dream|idea|plan|question|problem|mistake|job|party|picnic|game|match|trip|computer|phone|camera|toy|kite|tree|flower|garden|school|city|town|village|country|factory|club|team|member|habit|cold|fever|headache|chance|reason|way|word|sentence|festival|umbrella|ticket|map|diary|notebook|hero|player|actor|policeman|farmer|worker|cook|leader|place|experience|lesson|activity|subject';
/**
 * Matches only plurals made by adding a bare "s", such as "books" or "plans"; "stories" and
 * "boxes" don't match. It heeds case, so the word must be in small letters already.
 */
const isThing = new RegExp(`^(?:${thing})s$`);

/**
 * Besides the listed words, whatever ends in "ful" or "ous" counts, such as "wonderful" or
 * "dangerous". The brackets hold the alternatives together when this is built into a longer
 * pattern. Where it is part of the match and not of what stands before, the article goes in front
 * of the adjective: "such good idea" becomes "such a good idea".
 */
const quality =
  '(?:good|best|new|old|big|small|little|great|nice|beautiful|lovely|interesting|important|happy|famous|close|bad|different|special|useful|popular|kind|clever|long|short|young|[a-z]+ful|[a-z]+ous)';
/** What may follow a noun that belongs to none after it. */
const next =
  '(?:and|but|because|when|in|on|at|to|of|who|which|that|so|called|named|for|from|like|with|near|every|last|yesterday|instead)\\b';
/** After "in" and "to" they need no article. */
const bare =
  '(?<=\\b(?:in|to|at|from|after|before|of) )(?:hospital|school|bed|class|home|town|work|church|prison|university|college|sea)\\b';

/**
 * People who may own what the next word names: "my father car" becomes "my father's car". Each
 * entry must be a single word, because the rule splits its match at the spaces and takes the first
 * two parts as owner and thing.
 */
const relative =
  'mother|father|brother|sister|uncle|aunt|cousin|grandmother|grandfather|grandma|grandpa|friend|teacher|deskmate';

/**
 * At most one adjective, with the space before it inside the optional group. `after` adds the
 * space that follows, so "many" with this matches before "books" both in "many books" and in "many
 * good books". With the space outside the group, the first would need two spaces. It stands in a
 * lookbehind, so only the noun is matched and changed.
 */
const adjective =
  '(?: (?:good|best|new|old|young|big|small|little|other|different|great|nice|long|short|[a-z]+(?:ful|ous|ive|ing|est|al|ic)))?';

// biome-ignore format: a row for each kind of mistake
export const nounMistakes = [
  mistake('冠词', /(?<=\b(?:at|in|on|is|are|was|were|have|has|had|like) )same (?=[a-z]+)/gi, 'the same ', 'same 前面要有 the。', -2),
  mistake('名词单复数', after('some|any|hundred|[a-z]{3,}ty', telling), toPlural, number, 1.5),
  mistake('冠词', new RegExp(`(?<=(?:^|[.!?] )What )${telling} ${telling}(?=!| (?:he|she|it|we|they|i|you)\\b)`, 'g'), (found) => { const noun = found.split(' ').at(-1) ?? ''; return pluralOf.has(noun) && !isUncountable.test(noun) ? [`${a(found)} ${found}`] : []; }, '感叹一个人或一件事，用 What a …!', 0),
  mistake('数量词', new RegExp(`\\bfew(?:er)?(?= (?:${uncountable})\\b(?! [a-z]+s\\b))`, 'gi'), (found) => [/r$/i.test(found) ? 'less' : 'little'], (to) => `后面的名词不可数，用 ${to}。`, -3),
  mistake('冠词', /(?<=\b(?:is|are|was|were) )(?=(?:most [a-z]+|best|worst|[a-z]{3,}est) [a-z]+ (?:[a-z]+ )?(?:in|of)\b)/gi, 'the ', '最高级前面用 the。', -4),
  mistake('名词单复数', after('(?:them|us|they|these [a-z]+) as(?: (?:our|my|your|their))?(?: (?:good|best))?', telling), toPlural, '说的不止一个，用复数。', -0.5),
  mistake('冠词', new RegExp(`(?<=\\bsuch )${quality} (?:${thing})(?=[.,!?]| (?:that|in|as|for|to)\\b)`, 'gi'), (found) => [`${a(found)} ${found}`], 'such 后面的单数名词前面要有 a、an。', -3),
  mistake('数量词', /(?<=\b(?:an?|one|two|three|four|five|six|seven|eight|nine|ten|several|\d+) )(?:hundred|thousand|million)s\b(?: of)?/gi, (found) => [found.replace(/s(?: of)?$/, '')], '前面有具体数字时，hundred、thousand 不加 s。', -4),
  mistake('数量词', /(?<=\b(?:i|he|she|who) (?:am|is|was) (?:only )?(?:\d+|[a-z]+) )years?(?=[.,!?]| (?:and|but)\b)/gi, 'years old', '说年龄用 … years old。', -2),
  mistake('名词所有格', new RegExp(`(?<=\\b(?:my|his|her|our|their|your) )(?:${relative}) [a-z]+\\b`, 'gi'), (found) => { const [who = '', what = ''] = found.split(' '); return (pluralOf.has(what) || singularOf.has(what)) && !/^(?:can|will|like|used|and|or|in)$/.test(what) ? [`${who}'s ${what}`] : []; }, '“某人的”要加 ’s。', 2),
  mistake('名词单复数', /\bpeoples\b/gi, 'people', 'people 已经是复数。', -4),
  mistake('名词单复数', /(?<=\ball (?:of )?(?:the|my|our|his|her|their) )(?:student|teacher|friend|classmate|child|book|boy|girl|parent|kid|player|thing|dish|animal|subject|visitor|neighbour|cousin|relative)\b/gi, toPlural, number, -4),
  mistake('名词单复数', /(?<!\b(?:an?|one|the|each|every|this|that|my|his|her|your|[a-z]*(?:rice|beef|egg|tomato)) )\b(?:noodle|dumpling|vegetable|shoe|sock|chopstick|glove)(?=[.,!?]| (?:and|but|is|are|because|with|for|in)\b)/gi, toPlural, '这类东西一般用复数。', 0.5),
  mistake('名词单复数', after('a lot of|lots of|plenty of', telling), toPlural, number, 1.5),
  mistake('数量词', /\ban? (?:[a-z]+|\d+)[ -](?:year|month|week|day)s?[ -]old(?= [a-z]+)/gi, (found) => [found.replace(/(\S+)[ -]([a-z]+?)s?[ -]old/i, '$1-$2-old')], '作定语时写成 …-year-old，year 不加 s。', -9),
  mistake('冠词', /(?<=\b(?:am|is|are|was|were) )an? (?=(?:very|so|really) [a-z]+(?:[.,!?]| and (?:he|she|i|they|never|always|[a-z]+[.!?])))/gi, '', '后面没有名词，不用 a、an。', -2),
  mistake('名词单复数', /(?<=\b(?:two|three|four|five|six|seven|eight|nine|ten|many|several|\d+) )time(?=[.,!?]| (?:an?|and|in|every|last|before)\b)/gi, 'times', '说次数时 time 有复数。', -4),
  mistake('名词单复数', new RegExp(`(?<=(?<!\\b(?:an?|the|any|every|no|some) )\\bdifferent )${telling}`, 'gi'), toPlural, 'different 后面一般用复数名词。', 2.5),
  mistake('名词单复数', /(?<=\b(?:plant|grow|pick|eat|like|love|buy|sell|raise|draw|read|collect|play|sing|tell|told|watch|have|make|made)(?:s|es|ed|ing)?(?: (?:funny|interesting|good|new|beautiful))? )(?:game|song|lesson|film|joke|mistake|friend|tomato|potato|apple|banana|orange|pear|flower|tree|vegetable|dog|cat|animal|book|egg|bird|stamp|noodle|dumpling|sweet|hamburger|sandwich|story|novel|picture)(?=[.,!?]| (?:and|but|because|in|on|at|very|every|with)\b)/gi, toPlural, '泛指一类事物用复数。', 2.5),
  mistake('冠词', new RegExp(`(?<=\\b(?:have|has|had|am|is|are|was|be|become|became|buy|buys|bought|want|wants|need|needs|saw|make|makes|made|draw|drew|wrote|write|ride|rides|rode|like|as|got|keep|kept|find|found|with|without) (?:(?:very )?${quality} )?)(?:${thing})(?=[.,!?]| ${next})`, 'gi'), withArticle, '单数的可数名词前面要有 a、an 或 the。', 1.5),
  mistake('冠词', new RegExp(`(?<=\\b(?:have|has|had|am|is|was|be|become|became|buy|bought|want|need|saw|make|made|wrote|write|got|with) )(?:very )?${quality} (?:${thing})(?=[.,!?]| ${next})`, 'gi'), withArticle, '单数的可数名词前面要有 a、an 或 the。', -1),
  mistake('冠词', /(?<=(?:^|[,.] |\b(?:use|uses|used|using|on|surf|surfing|from|has|have|about|for|at) ))internet\b/gi, (found) => [`the ${found}`], '“互联网”前面要加 the。', -4),
  mistake('冠词', /(?<=\bplay(?:s|ed|ing)? )(?=(?:important|big|key|great) (?:part|role)\b)/gi, 'an |a ', '“起作用”是 play a part。', -4),
  mistake('冠词', /(?<=\b(?:for|after|in|take|takes|took|spend|spent|with|has|have) )(?=(?:long|short) (?:time|history)\b)/gi, 'a ', 'time 前面有 long、short 时要加 a。', -4),
  mistake('名词单复数', after('every|each|another', telling), toSingular, '后面用单数名词。', -1.5),
  mistake('名词单复数', new RegExp(`\\b(?:${[...wrongPlurals.keys()].join('|')})\\b(?!')`, 'gi'), (found) => [wrongPlurals.get(found.toLowerCase()) ?? ''], (to, from) => `没有 ${from} 这种写法，复数是 ${to}。`, -6),
  mistake('数量词', /(?<=\b(?:two|three|four|five|six|seven|eight|nine|ten|several) )(?:bread|advice|news|information|homework|housework|furniture|luggage|music|paper|meat|water|milk|juice|rice)\b(?! (?!this)[a-z]+s\b)/gi, (found) => [`${/water|milk|juice/i.test(found) ? 'glasses' : /rice/i.test(found) ? 'bowls' : 'pieces'} of ${found}`], (to) => `后面的名词不可数，数量要这样说：${to}。`, -7),
  mistake('数量词', new RegExp(`\\bmany (?=(?:${uncountable})\\b(?! [a-z]+s\\b))`, 'gi'), 'a lot of |much ', '后面的名词不可数，不用 many。', -1),
  mistake('冠词', /\ban? (?=(?:countryside|environment|internet)\b)/gi, 'the ', '独一无二的事物前面用 the。', -1),
  mistake('冠词', /(?<=\b(?:go|goes|went|going) to )the (?=bed\b)/gi, '', '“上床睡觉”是 go to bed。', -4),
  mistake(
    '冠词',
    /\ban? (?!(?:few|half|lot|hundred|thousand|dozen|couple|number) )(?:[a-z]+ )?[a-z]+\b/gi,
    (found) => {
      // Drops the article and keeps the one or two words after it: "a good books" leaves "good"
      // and "books". Small letters are needed for the tables. `editsOf` gives back a capital at
      // the start of the sentence; further on, `isPossible` refuses a change that would lose the
      // capital of a name.
      const [, ...rest] = found.toLowerCase().split(' ');
      // The last word is taken as the noun, as an adjective may stand before it. The pattern asks
      // for at least one word after the article, so the empty default only satisfies the types.
      const noun = rest.at(-1) ?? '';
      // The noun must be a known plural. If it can be a verb form as well, it must also be the
      // plural of a listed thing, since the "s" alone then proves little. The correction is what
      // remains without the article: "good books".
      return singularOf.has(noun) && (!verbsOf.has(noun) || isThing.test(noun))  ? [rest.join(' ')] : [];
    },
    '复数名词前面不用 a、an。',
    -1.5,
  ),
  mistake(
    '数量词',
    /\b(?:this|less|much|(?<=\b(?:in|on|at|of|for|with|like|likes|liked|all) )that) [a-z]+\b/gi,
    (found) => {
      const [which = '', noun = ''] = found.toLowerCase().split(' ');
      // The pattern lets in just these four words, so the lookup finds one each time. A word added
      // to the pattern needs its partner here too, or the text "undefined" would end up in the
      // sentence.
      const many = { this: 'these', that: 'those', less: 'fewer', much: 'many' }[which];
      // Words that can be verb forms are left alone, for "this" may be the subject before them, as
      // in "this helps". Otherwise both words are offered together, "much friends" becoming "many
      // friends". As the first word differs, it stays in the change, and the reason below can read
      // it from there.
      return singularOf.has(noun) && !verbsOf.has(noun) ? [`${many} ${noun}`] : [];
    },
    (to) => `后面的名词是复数，用 ${to.split(' ')[0]}。`,
    -2,
  ),
  mistake('冠词', after('my|his|our|their|your', 'an? (?=[a-z])'), '', 'my、his 这类词后面不再用 a。', -4),
  mistake('名词单复数', after(`(?:many|two|three|four|five|six|seven|eight|nine|ten|several|these|those|both|few)${adjective}|one of (?:my|his|her|our|their|the)(?: (?:most )?[a-z]+)?`, telling), toPlural, number, 1),
  mistake('名词单复数', after('(?:we|they) (?:are|were|will be|became|can be)(?: all| both)?(?: our| my| your| their)?(?: good| best| very good)?', telling), toPlural, '主语是复数，后面的名词也用复数。', -1),
  mistake('名词单复数', after(`(?:${determiner})${adjective}`, telling), toPlural, number, 5),
  mistake('名词单复数', new RegExp(`(?<![-'])\\b(?!(?:its|his|new|news|ones?|others?|times?|all|as)\\b)${telling}`, 'gi'), toPlural, number, 4.5),
  mistake('名词单复数', new RegExp(`\\b(?!(?:maths|news|others|times|clothes)\\b)${telling}`, 'gi'), toSingular, number, 8),
  mistake('数量词', /\b(?:these|those)(?= [a-z]+\b)/gi, (found) => [found.toLowerCase() === 'these' ? 'this' : 'that'], (to) => `后面的名词要和 ${to} 搭配。`, 6.5),
  mistake('冠词', /\ban? (?!(?:little|bit|lot|piece|cup|glass|bottle|great) )(?=(?:[a-z]+ ){0,2}(?:advice|news|information|homework|housework|weather|music|knowledge(?! of)|furniture|luggage|progress|money|traffic|hair)\b)/gi, '', '复数和不可数名词前面不用 a、an。', 3.5),
  mistake('冠词', /(?<=\b(?:by|to|play|plays|played|playing|have|has|had|eat|ate|for|after|before|learn|study) )(?:the|an?) (?=(?:basketball|football|soccer|chess|tennis|badminton|volleyball|breakfast|lunch|dinner|supper|bus|bike|train|plane|car|english|chinese|maths?)(?:[.,!?]| (?:with|and|or|at|in|on|every|after|before|by|to|together)\b))/gi, '', '球类、三餐、学科和“by + 交通工具”不用冠词。', -1),
  mistake('冠词', new RegExp(`(?<=[a-z] )(?!(?:${determiner}|${uncountable}|${prize})\\b|${bare})${telling}`, 'gi'), (found) => (isNoun(found) ? [`${a(found)} ${found}`] : []), (to) => `单数的可数名词前面要有 ${to.split(' ')[0]}。`, 3),
  mistake('冠词', new RegExp(`(?<=[a-z] )(?!(?:${determiner}|${prize})\\b|${bare})${telling}`, 'gi'), (found) => (isNoun(found) ? [`the ${found}`] : []), '说的是特定的，前面加 the。', 4.5),
];
