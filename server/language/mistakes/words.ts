/** The right word, and its place. */
import { degreesOf, familyOf, isDegree, verbsOf } from '../forms.ts';
import { after, confused, mistake, mixed, telling } from './mistake.ts';

/**
 * Written as one spaced string, so a new preposition is one more word with no punctuation. "in"
 * stands ahead of "into", which does no harm as long as a pattern built from the list ends in \b:
 * on "into" the short "in" fails at that boundary and the regex goes on to try "into". Without the
 * boundary, "in" would match the first half of "into" and leave "to" behind in the sentence.
 */
const prepositions = 'in on at for to of with by from about into'.split(' ');
/**
 * A bare alternation with no group of its own, so whoever inserts it must wrap it in (?:…). The
 * rules made from companions do so and put (?!own\b) in front, which keeps the right word from
 * being reported. For "of", "proud with" is caught and gets "of", while "proud of" stops at the
 * lookahead. For "in", the \b in that lookahead matters: "interested into" is still caught,
 * because "into" is not the whole word "in".
 */
const preposition = prepositions.join('|');
/** What goes with the words after which it stands. */
const companions = {
  of: 'proud|afraid|full|tired|fond|instead|because|take care|took care|kinds?',
  in: 'interested',
  at: 'bad',
  for: 'late|famous|ready|sorry|thank you|thanks',
  from: 'different',
  with: 'strict|busy|popular|angry|agree|agreed|agrees|filled',
  about: 'worried|excited|worry',
};
/**
 * Verbs that lack their preposition altogether, where companions deals with a wrong one; that is
 * why "agree" stands under "with" in both. The key is put before the matched object: "listen"
 * followed by "me" gives "to me". The message then takes the first word of that text as the
 * preposition, so a key must stay a single word. Each value is spliced into a regex, so |
 * separates the verbs. Adverbs such as "here" or "again" are shut out in the rule itself, since
 * "wait here" needs no "for".
 */
const partners = {
  to: 'listen|listens|listened|listening|belong|belongs|belonged|talk|talked|write',
  for: 'wait|waits|waited|waiting|looking',
  at: 'arrive|arrived|arrives|laugh|laughed',
  with: 'agree|agreed',
  on: 'depend|depends|depended',
};
/**
 * Capitalised on purpose for the rules that use it: both compile with the flag "g" alone, so "may"
 * the verb and "march" the action don't count as months. The two rules divide the work by what
 * follows the name. "on July" becomes "in July", but a digit after the month blocks that rule, and
 * "in July 4th" becomes "on July 4th". "in July 2020" is left alone, as one or two digits must end
 * at a word boundary. Keep the list inside a group wherever it is inserted.
 */
const months =
  'January|February|March|April|May|June|July|August|September|October|November|December';
/**
 * Lower case is enough here, unlike for the months, because the rule that uses it has the flag
 * "gi" and these words have no everyday second meaning. The rule adds s? and \b after the group,
 * so "in Sundays" is found as well as "at monday". The day sits in a lookahead: just the
 * preposition and its space are replaced, and the writer's own spelling of the day stays as it
 * was.
 */
const days = 'monday|tuesday|wednesday|thursday|friday|saturday|sunday';
/**
 * Time phrases that stand without a preposition: "on every day" loses its "on " and becomes "every
 * day". [a-z]+day takes in the weekdays, so "next Friday" needs no list of its own. The outer
 * group is needed because the rule puts \b straight after this text; without it the boundary would
 * bind to the last alternative alone, and "tomorrow" or "yesterday" would stand as separate
 * branches, free of the preposition that has to come before them.
 */
const day =
  '(?:(?:every|last|next|this) (?:day|week|weekend|month|year|morning|afternoon|evening|night|summer|winter|spring|autumn|[a-z]+day)|tomorrow|yesterday|today|tonight)';

const wonder =
  "(?:knows?|knew|tells? (?:me|us|you|him|her|them)|told (?:me|us|him|her|them)|ask(?:s|ed)?(?: me| him| her| us| them)?|wonder(?:s|ed)?|see|understand|remember|forgot|(?:not|n't) sure)";
const asking =
  '(?:what|where|when|why|how|who|which|how old|how much|how many [a-z]+|how long|how often|what time)';
/**
 * The order of the branches decides the result. "this [a-z]+" must come before the bare "this",
 * because after "is" the rule asks for nothing but a word boundary behind the subject. With "is
 * this book", the longer branch gives "this book is"; if the bare word came first, the match would
 * stop at "is this" and the text would read "this is book". The bare form is still needed: in
 * "does this work" the regex falls back to it, so that "work" is left over as the verb.
 */
const subject =
  '(?:i|you|he|she|it|we|they|people|students|(?:the|my|his|her|your|our|their|this|that) [a-z]+|this|that)';
/** What somebody does can be done so, what somebody is can't. */
const manner =
  'good|bad|quick|slow|careful|careless|loud|quiet|happy|sad|polite|serious|brave|beautiful|correct|clear|easy|angry|nice|wonderful|perfect|excited|nervous|patient|successful|fluent|regular|heavy|proud|kind|wise|safe|honest|warm|sudden|free|strong|deep|sweet';
/**
 * After these words an adjective is right, so the adverb rule stays silent when one stands earlier
 * in the same clause; a stop, a comma, or "that", "because", "but" or "when" ends the clause. "He
 * drives careful." becomes "carefully", "He is careful." is left. The lookaheads take back cases
 * where the word doesn't link: "is" before an -ing form, so "She is singing beautiful." is
 * corrected, and "look at", so "She looked at me angry." gives "angrily". "make", "keep" and
 * "find" are here for "make me happy".
 */
const linking =
  "(?:am|is|are|was|were|i'm|it's|he's|she's|[a-z]+'re)(?! [a-z]+ing\\b)|be|been|being|look(?:s|ed|ing)?(?! at)|(?:feel|taste|smell|sound|seem|get|become|turn|stay|keep|make|find|grow|think|call|leave|go|come)(?:e?s|d|ed|ing)?|felt|got|became|kept|made|found|grew|thought|left|went|came|what|how(?! to)";
// biome-ignore format: a row for each kind of mistake
export const wordMistakes = [
  mistake('形容词', /(?<=\b(?:i|we|he|she|they) (?:am|is|are|was|were|feel|felt) (?:so |very |really |too )?)scary\b/gi, 'scared', '说人害怕用 scared，scary 是“吓人的”。', -2),
  mistake('介词', /(?<=\b(?:glad|happy|pleased|forward) to hear(?:ing)? )(?:of|about)(?= (?:you|him|her|them)[.,!?])/gi, 'from', '“收到某人的来信”是 hear from。', 0),
  mistake('介词', /(?<=\bsp(?:end|ends|ent|ending)\b[^.,!?]* (?:money|yuan|time|hours) )(?:in|for) (?=[a-z]+)/gi, 'on ', '“在某方面花费”用 spend … on。', 2),
  mistake('介词', /\bin (?=(?:my|our|his|her|the|their) way (?:to|home|back)\b)/gi, 'on ', '“在路上”是 on the way。', -3),
  mistake('比较级', /(?<!\b(?:more|less|as|so|too|very|much|no|the|any) )\b[a-z]+(?= than\b)/gi, (found) => { const { er } = degreesOf(found); return er ? [er] : /(?:ful|ous|ive|ant|ent|ing|ed|able|cult)$/.test(found) ? [`more ${found}`] : []; }, 'than 前面用比较级。', 0),
  mistake('比较级', /(?<=\bthe )more(?= [a-z]+ (?:[a-z]+ )?(?:in|of) (?:the|my|our|all|china)\b)/gi, 'most', '三者以上比较用最高级。', 0),
  mistake('代词', /\b(?:my|your|him|her|it|our|them) (?:self|selves)\b(?!-)/gi, (found) => [found.replace(' ', '')], (to) => `${to} 是一个词。`, -6),
  mistake('混淆的词', /\bborrow(?:s|ed|ing)?(?= (?:me|us|him|her|them|you)\b)/gi, (found) => [{ borrow: 'lend', borrows: 'lends', borrowed: 'lent' }[found.toLowerCase()] ?? 'lending'], '“借给某人”用 lend，borrow 是“借来”。', -4),
  mistake('混淆的词', /\bspent(?= (?:me|us|him|her) )/gi, 'took|cost', '物作主语时，花时间用 take，花钱用 cost。', -3),
  mistake('混淆的词', /(?<=\b(?:i|you|we|they|he|she|to|not|[a-z]+n't|can|will|often|always|sometimes|never) )(?:do|does|did)(?= (?:an? |some |any |many |more |great )*(?:mistakes?|progress|decisions?)\b)/gi, (found) => [{ do: 'make', does: 'makes' }[found] ?? 'made'], '“犯错、取得进步、做决定”用 make。', -3),
  mistake('混淆的词', /(?<=^|[.!?] )Other(?= [a-z]+ (?:is|was|has)\b)/g, 'Another', '“另一个”用 another。', -2),
  mistake('介词', /(?<=\blook(?:s|ed|ing)? )(?=(?:the (?!same|other|part)|my |his |our |their |me |him |them |us |it )(?!best|age))/gi, 'at ', '“看着”是 look at。', 0),
  mistake('介词', /(?<=\blook(?:s|ed|ing)? forward )(?=(?!to\b)[a-z]+)/gi, 'to ', '“盼望”是 look forward to。', -6),
  mistake('介词', /(?<=\bpa(?:y|ys|id|ying) (?:more |much |no |good )?attention )(?:on|at)\b/gi, 'to', '“注意”是 pay attention to。', -3),
  mistake('介词', /\bin (?=home(?:[.,!?]| (?:and|but|because|when|with)\b))/gi, 'at ', '“在家”是 at home。', -1),
  mistake('连词', /\bbecause of (?=(?:my|his|her|our|their|the) (?:[a-z]+ ){1,2}(?:is|was|were|are|didn't|don't)\b)/gi, 'because ', '后面是一个句子时用 because。', -2),
  mistake('混淆的词', /\bother(?= (?:don't|like|think|say|believe|prefer|want|have|are)\b)/gi, 'others', 'other 后面没有名词时用 others。', -3),
  mistake('介词', /(?<=\ba lot )(?=(?:[a-z]+ )?(?:[a-z]+s|people|money|time|homework|knowledge|fun|food|water|children)\b)(?!(?:is|was|has|as|this|always|sometimes|of|more|less|better)\b)/gi, 'of ', 'a lot 后面接名词时用 a lot of。', 0.5),
  mistake('介词', /\b(?:in |at )?the same [a-z]+ with\b/gi, (found) => [found.replace(/^(?:in|at) /i, '').replace(/with$/, 'as')], '“和……一样”是 the same … as。', -4),
  mistake('混淆的词', /(?<=\b(?:talk|eat|ate|sleep|slept|rain|help|know|learn|speak|spoke)(?:s|ed)? (?:so |very |too )?)many(?=[.!?])/gi, 'much', '修饰动词用 much。', -4),
  mistake('冠词', /(?<=\b(?:to|on|from) )other (?=side\b)/gi, 'the other ', '两边中的另一边是 the other side。', -3),
  mistake('介词', /\bin (?=the (?:table|blackboard|playground|farm|internet|radio|floor|bus|train|plane)\b)/gi, 'on ', (to) => `这里用介词 ${to}。`, -0.5),
  mistake('连词', /\bbecause of (?=(?:i|he|she|we|they|there|it is|it was|it's) )/gi, 'because ', '后面是一个句子时用 because。', -6),
  mistake('代词', /(?<=\b(?:i|we|he|she|they|you)(?:'ve|'d| have| has| had) (?:ever|never) )[a-z]+ it(?=[.!?])/gi, (found) => [found.replace(/ it$/, '')], '前面的 that 已经是宾语，后面不再用 it。', -1),
  mistake('混淆的词', /\bhope(?:s|d)?(?= (?:me|him|her|us|them|people|everyone|my [a-z]+) to\b)/gi, (found) => [{ hope: 'want', hopes: 'wants' }[found.toLowerCase()] ?? 'wanted'], 'hope 后面不接 sb. to do，“希望某人做”用 want sb. to do。', -9),
  mistake('冠词', /(?<=\bplay(?:s|ed|ing)? )the (?=(?:computer|video|mobile) games\b)/gi, '', '泛指电脑游戏时不用 the。', -1),
  mistake('词性', /(?<=\b(?:kind|honest|friendly|clever|polite|brave|smart|patient|careful|strong|happy) and )(?:help|care|use|health|success|beauty|luck)(?=[.!?])/gi, (found) => familyOf(found), (to) => `这里要用形容词 ${to}。`, -1),
  mistake('介词', /(?<=\bagree(?:s|d)? )(?:to|about|on|for)(?= (?:you|him|her|me|them|my|your|his|their)\b(?! [a-z]+ing\b))/gi, 'with', '“同意某人”用 agree with。', -2),
  mistake('介词', /\bin (?=an? (?:cold|hot|sunny|rainy|snowy|dark|windy|warm|beautiful|winter|summer|spring|autumn|fine|cool|saturday|sunday)(?: [a-z]+)? (?:day|morning|night|afternoon|evening)\b)/gi, 'on ', '具体到某一天用 on。', -3),
  mistake('连词', /(?<=\b(?:ask|asked|asks|wonder|wondered|know|knew)(?: me| us| him| her| them)? )that (?=(?:where|what|why|how|who|if|whether) )/gi, '', '疑问词前面不再用 that。', -4),
  mistake('语序', /(?<=\b(?:parents|we|they|you|students|friends|brothers|sisters) )(?:both|all) (?:are|were)\b/gi, (found) => [found.split(' ').reverse().join(' ')], 'both、all 放在 be 动词后面。', 0),
  mistake('语序', /(?<=\b(?:ask|asked|tell|told|encouraged?|advised?|decided?|tried|try)(?: me| us| him| her| them| you)? )to not (?=[a-z])/gi, 'not to ', '“不做”是 not to do。', -1),
  mistake('介词', /\b(?:on|in) (?=(?:the|my|his|her|your|a) (?:birthday )?(?:party|meeting|concert|wedding)\b)/gi, 'at ', '“在聚会上”用 at。', -1.5),
  mistake('介词', /(?<=\b(?:angry|strict|pleased|satisfied) )(?:to|for|on|in|of)(?= (?:me|him|her|us|them|you|my|his|our)\b)/gi, 'with', (to) => `这里的固定搭配用 ${to}。`, -3),
  mistake('词性', /(?<=\b(?:your|his|her|their) )(?:helping|replying)(?=[.,!?])/gi, (found) => [found.replace(/ing$/, '')], '这里要用名词。', -3),
  mistake('介词', /(?<=\b(?:kind|nice|clever|silly|brave|polite|careless|friendly) )for (?=(?:you|him|her|them) to )/gi, 'of ', '说某人怎么样用 of sb. to do。', -2),
  mistake('混淆的词', /\bwish(?= (?:you|he|she|they|we) (?:have|can|will|are|is)\b)/gi, 'hope', '可能实现的愿望用 hope。', -2),
  mistake('混淆的词', /\b(?:one|two) times?(?= (?:an?|every) (?:day|week|month|year)\b)/gi, (found) => [/^o/i.test(found) ? 'once' : 'twice'], (to) => `“一次、两次”用 once、twice，这里用 ${to}。`, -4),
  mistake('代词', /(?<=\btake (?:good )?care of )you(?=[.,!?])/gi, 'yourself', '说“自己”用 yourself。', -3),
  mistake('代词', /(?<=\b(?:cook|do|did|finish|finished|go|went|live|study|learn|clean|travel|stay|home|it|dinner|homework|housework) )by (?:me|us|him|them)(?=[.,!?])/gi, (found) => [{ me: 'by myself', us: 'by ourselves', him: 'by himself' }[found.slice(3)] ?? 'by themselves'], '“独自”是 by oneself。', -2),
  mistake('介词', /(?<=\bweak )at\b/gi, 'in', '“不擅长”是 be weak in。', -4),
  mistake('连词', /(?<=\bnot only\b[^.!?]*[ ,])and (?=also\b)/gi, 'but ', '“不但……而且……”是 not only … but also。', -9),
  mistake('介词', /\bsince (?=(?:[a-z]+|\d+) (?:years|months|weeks|days|hours|minutes)\b(?! ago))/gi, 'for ', '一段时间前面用 for，since 后面是开始的时间。', -6),
  mistake('代词', /\b(?:ourself|yourselfs|theirselves|themself|hisself|theirself|ourselfs)\b/gi, (found) => [/^o/i.test(found) ? 'ourselves' : /^y/i.test(found) ? 'yourselves' : /^h/i.test(found) ? 'himself' : 'themselves'], (to) => `这里写作 ${to}。`, -9),
  mistake('介词', /(?<=\b(?:good|bad|harmful) )to (?=(?:us|me|you|them|people|everyone|children|students|the environment|the earth|our (?:life|lives))\b(?! to))/gi, 'for ', '对……有好处、有坏处用 good for、bad for。', -1),
  mistake('介词', /\bin (?=(?:(?:the (?:last|first|second|same|next) |that |this )day|(?:sunny|rainy|cold|hot|cool|snowy) (?:day|morning|night)s?|(?:children|teachers|mother|father|women)'s day|my birthday)\b)/gi, 'on ', '具体到某一天用 on。', -3),
  mistake('词性', new RegExp(`(?<=\\b(?:very|so|too|quite|really|more|most) )${telling}(?=[.,!?]| (?:and|but|that|to|because|when|in|for)\\b)`, 'gi'), (found) => (/ly$/.test(found) ? [] : familyOf(found.toLowerCase())), (to) => `这里要用 ${to} 这个词形。`, 1),
  mistake('词性', new RegExp(`(?<=\\b(?:to|can|could|will|would|should|must) )${telling}(?= (?:an?|the|my|your|his|her|our|their|me|us|him|them|it|people|you)\\b)`, 'gi'), (found) => (verbsOf.has(found) ? [] : familyOf(found.toLowerCase()).filter((each) => verbsOf.get(each)?.some(({ base }) => base === each))), (to) => `这里要用动词 ${to}。`, 3.5),
  mistake('介词', /(?<=\bknock(?:s|ed|ing)? )(?=(?:the|my|his|her|our|their) door\b)/gi, 'at |on ', '“敲门”是 knock at the door。', -9),
  mistake('比较级', /\bmore and more (?:better|worse|[a-z]+er)\b/gi, (found) => { const word = found.split(' ').at(-1) ?? ''; return isDegree(word) ? [`${word} and ${word}`] : []; }, '“越来越……”重复比较级：better and better。', -6),
  mistake('副词', /(?<=\b(?:like|love|miss|enjoy|thank|want)(?:s|d|ed)? [a-z ]+)\bvery(?=[.!?])/gi, 'very much', 'very 不能修饰动词，用 very much。', -6),
  mistake('代词', /(?<=\b(?:hurt|broke|lost|and|with|of|to|for|in) )he's\b/gi, 'his', "he's 是 he is，“他的”是 his。", -1),
  mistake('介词', /(?<=\b(?:buy|bought|make|made|cook|cooked|get|got) (?:an?|some|the|many|two) (?:[a-z]+ ){1,2})to (?=(?:me|him|her|us|them|you|my|his|our)\b(?! [a-z]+ing\b))/gi, 'for ', '“为某人买、做”用 for。', 0),
  mistake('词性', /(?<=\b(?:an?|very|is|are|was|so|more|most) )(?:meaning|care|wonder|success|beauty|health|danger|use|help)(?= (?:thing|day|life|person|experience|activity|way|man|woman|girl|boy|city|place|book|lesson|job|food|trip|student)s?\b)/gi, (found) => familyOf(found), (to) => `说“怎么样的”用形容词 ${to}。`, -1),
  mistake('介词', /\b(?:in|on) (?=(?:\d{1,2}:\d\d|(?:about )?(?:\d{1,2}|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve) o'clock|half past|a quarter (?:past|to)|noon|midnight)\b)/gi, 'at ', '几点钟前面用 at。', -4),
  mistake('介词', /\b(?:by|until) (?=(?:\d{1,2}:\d\d|(?:\d{1,2}|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve) o'clock|half past [a-z]+)[^.!?]* (?:go|goes|went|get up|gets up|got up|have|has|had|begins?|began|starts?|started|leaves?|left|came|comes?|met|meet|arrived?)\b)/gi, 'at ', '“在几点”用 at；by 是“不晚于”，until 是“直到”。', -0.5),
  mistake('介词', /(?<=\b(?:get up|gets up|got up|go|goes|went|begins?|began|starts?|started|leaves?|left|came|met|meet|arrived?)(?: [a-z]+){0,3} )(?:by|until) (?=(?:\d{1,2}:\d\d|(?:\d{1,2}|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve) o'clock|half past [a-z]+)\b)/gi, 'at ', '“在几点”用 at；by 是“不晚于”，until 是“直到”。', -0.5),
  mistake('介词', /\b(?:in|at) (?=the (?:first|second|third|fourth|fifth|sixth|top) floor\b)/gi, 'on ', '“在几楼”用 on。', -5),
  mistake('介词', /\b(?:at|on) (?=the (?:morning|afternoon|evening|(?:summer|winter) (?:holidays?|vacation))\b(?! (?:of|before|after|when|that)\b))/gi, 'in ', '“在早上、下午、晚上”用 in。', -4),
  mistake('介词', new RegExp(`\\b(?:on|at) (?=(?:(?:${months}|spring|summer|autumn|winter)\\b(?! \\d|'s| [a-z]+s\\b)|(?:19|20)\\d\\d\\b))`, 'g'), 'in ', '年、月和季节前面用 in。', -3),
  mistake('介词', /\bin (?=(?:this|that) time\b)/gi, 'at ', '“这时、那时”用 at。', -4),
  mistake('介词', /\bin (?=the age of\b)/gi, 'at ', '“在几岁时”用 at the age of。', -9),
  mistake('介词', /(?<=\b(?:important|necessary|easy|hard|difficult|good|possible|useful|helpful|time) )(?:to|of) (?=(?:me|us|you|them|him|her|everyone|students|people|children) to [a-z]+)/gi, 'for ', '“对某人来说做什么怎样”用 for sb. to do。', -4),
  mistake('介词', /(?<=\b(?:help|helps|helped|helping) (?:me|you|him|her|us|them) )(?=(?:my|your|his|her|our|their) (?:[a-z]+)(?:[.,!?]| (?:and|when|after|every)\b))/gi, 'with ', '“在某方面帮助某人”用 help sb. with。', -3),
  mistake('介词', /(?<=\b(?:reply|replies|replied) )(?=(?:me|us|him|her|them|my|your|this)\b)/gi, 'to ', 'reply 后面要加 to。', -6),
  mistake('代词', /(?<=\b(?:appreciate|would appreciate|make|hate) )(?=if you\b)/gi, 'it ', 'appreciate 后面要有 it：I would appreciate it if …', -9),
  mistake('代词', /(?<=\bi (?:am|was|feel|felt) (?:very |so |really )?(?:proud|ashamed|sure) of )me\b/gi, 'myself', '说“自己”用 myself。', -9),
  mistake('语序', /\b(?:turn|turns|turned) (?:on|off|up|down) (?:it|them)\b|\b(?:put|puts|try|tried|take|took|pick|picked|throw|threw|give|gave|write|wrote|wake|woke|cheer|cheered|cut|clean|cleaned|set|work|worked|look|looked) (?:on|off|up|down|away|out) (?:it|them|me|him|us)\b/gi, (found) => { const [verb, particle, object] = found.split(' '); return [`${verb} ${object} ${particle}`]; }, '代词要放在动词和副词中间。', -3),
  mistake('比较级', /(?<=\bthe more [^.!?,]*, the )[a-z]+\b/gi, (found) => { const { er } = degreesOf(found); return er ? [er] : []; }, '“越……越……”两边都用比较级。', -3),
  mistake('词性', /(?<=\b(?:to|will|can|could|should|would|must|i|we) )advices?(?= (?:you|me|him|her|us|them|every[a-z]+|people|my|the|students|all)\b)/gi, 'advise', 'advice 是名词，动词是 advise。', -9),
  mistake('词性', /\b(?:advices|advises)\b(?= (?:and|about|on|to (?:me|you|us|them))\b|[.,!?])/gi, 'advice', 'advice 不可数，没有复数。', -6),
  mistake('词性', /(?<!\b(?:an?|the|some|any|no|bad|good|great|big|side|special|harmful|these|those|its|their|has|have|had|take|of) )\beffects?(?= (?:our|my|your|his|her|their|us|me|you|them|people|the|students|everyone)\b)/gi, (found) => [found.replace(/^e/i, 'a'), 'affect'], 'effect 是名词，动词“影响”是 affect。', -6),
  mistake('词性', /(?<=\b(?:an?|the|bad|good|great|big|some|no) )affects?\b/gi, (found) => [found.replace(/^a/i, 'e')], 'affect 是动词，名词“影响”是 effect。', -6),
  mistake('词性', /(?<=\b(?:will|can|to|could|would|may|must|surely|finally) )success\b(?! (?:in|of) the)/gi, 'succeed', 'success 是名词，动词是 succeed。', -4),
  mistake('词性', /(?<=\b(?:feel|feels|felt|get|got) (?:very |so |really )?)(?:sleep|stress|thirst|health|luck)\b/gi, (found) => [found === 'stress' ? 'stressed' : `${found}y`.replace('healthy', 'healthy')], '说“怎么样”用形容词。', -4),
  mistake('词性', /(?<=\b(?:am|is|are|was|were|be|feel|feels|felt|become|became|stay|keep) (?:very |so |too |more |really )?)(?:happily|beautifully|healthily|strongly|carefully|quietly|sadly|angrily|politely|easily|cleanly|safely|luckily|badly|helpfully|successfully|hungrily)(?=[.,!?]| (?:and|but|because|when|that|to|every)\b)/gi, (found) => [found.replace(/ily$/, 'y').replace(/ly$/, '')], 'be 动词、feel 这类词后面用形容词。', -3),
  mistake('副词', /(?<=\b(?:sleep|slept|learn|study|do|did|know|play|speak|sing|dance|swim|run|draw|cook|write|use|used|work|finish|teach|teaches|taught|eat|treat|read|drive)(?:s|es|ed|ing)? (?:(?:the |my |your |our |very |so |really |[a-z]+ly )?(?![a-z]+s? (?:is|was) )(?:it|them|english|chinese|[a-z]+) )?)(?<!\b(?:an?|the|very|so|something|anything|feel|look|is|are|was|were) )good(?=[.,!?]| (?:and|but|at night|in|every|because|when)\b)/gi, 'well', '修饰动作用副词 well。', -2),
  mistake('副词', /(?<=\b(?:work|study|try|practise|practice|learn|train|worked|studied|tried|practised|learned|trained|working|studying|works|studies)(?: (?:very|so|really|too|english|maths))? )hardly(?=[.,!?]| (?:to|every|and|at|in|for|so|because|this|when|from)\b)/gi, 'hard', '“努力”是 hard，hardly 是“几乎不”。', -9),
  mistake('连词', /\bbecause (?=(?:me|you|him|us|them)[.,!?]|(?:his|her|my|your|their|the|our) (?:[a-z]+ )?(?:help|hard work|mistake|illness|rain|snow|weather|traffic|kindness|support|advice|love|accident)(?:[.,!?]| (?:i|we|he|she|they|the|of)\b))/gi, 'because of ', '后面只有名词时用 because of。', -3),
  mistake('语序', /(?<=(?:^|[.!?] )(?:What|Where|When|Why|How|Which [a-z]+|How long|How often) )(?:i|you|he|she|we|they|(?:your|my|his|her|our|their|the) [a-z]+) (?:should|could|would|must|can|will|is|are|was|were)\b(?=.*\?)/gi, (found) => [found.replace(/(.*) (.*)/, '$2 $1')], '问句里助动词放在主语前面。', -3),
  mistake('代词', /(?<=\b(?:brother|sister|friend|mother|father|teacher|cousin|uncle|aunt|girl|boy|classmate|grandmother|grandfather)s?, )which\b/gi, 'who', '说人用 who，不用 which。', -3),
  mistake('冠词', /(?<=\b(?:play|plays|played|playing|learn|learns|learned|learnt|learning|practise[sd]?) )(?=(?:piano|violin|guitar|drums|flute|cello|erhu|guzheng|pipa)\b)/gi, 'the ', '演奏乐器时，乐器前面加 the。', -9),
  mistake('介词', /(?<=(?:^|[.!?] |\b(?:please|can|could|will|would|should|must|may|to|you|i|we|they|or|and) ))contact with\b/gi, (found) => [found.split(' ')[0] ?? ''], 'contact 作动词时直接接宾语，不加 with。', -9),
  mistake('介词', /\b(?:(?:in|on) last|at last(?= night)|(?:in|on|at) (?:next|this))(?= (?:week|weekend|month|year|term|morning|afternoon|evening|night|summer|winter|spring|autumn|(?:mon|tues|wednes|thurs|fri|satur|sun)day)\b(?!'))/gi, (found) => [found.split(' ')[1] ?? ''], 'last、next、this 加时间，前面不用介词。', 3),
  mistake('语序', /(?<=^|[.!?] )How to (?=[^.!?]*\?)/g, 'How do you |How can I |How can we ', '问句要有助动词和主语，不能只说 how to do。', -9),
  mistake('副词', new RegExp(`(?<=[a-z] )(?<!\\b(?:${linking})\\b(?:(?! (?:that|because|but|when) )[^.!?,])*)(?<!\\b(?:an?|the|my|his|her|our|their|some|more|most|as|than|and|or|not|of|with) )(?:${manner})(?=[.,!?]| (?:and|but|because|when|in|on|at|to|every|that)\\b)`, 'gi'), (found) => [/good/i.test(found) ? 'well' : `${found.replace(/y$/, 'i')}ly`], '修饰动词用副词。', -1),
  mistake('形容词', /(?<=\b(?:(?:taste|smell|sound)(?:s|d|ed)?|(?<!\b(?:i|you|he|she|we|they|my [a-z]+) )look(?:s|ed)?)(?: very| so| really)? )well(?=[.,!?]| (?:and|but)\b)/gi, 'good', 'look、taste、sound 这类词后面用形容词。', -1),
  mistake('比较级', /\belder (?=than\b)/gi, 'older ', '比较年龄用 older than。', -9),
  mistake('混淆的词', /(?<=\b(?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\d+) )clock\b/gi, "o'clock", "“几点钟”用 o'clock。", -9),
  mistake('混淆的词', /(?<=\bso [a-z]+ )what\b/gi, 'that', '“如此……以至于……”用 so … that。', -4),
  mistake('代词', /(?<=\benjoy(?:ed|s)? )(?:me|us|him|her|them)(?=[.,!?]| (?:at|in|very|so|there)\b)/gi, (found) => [{ me: 'myself', us: 'ourselves', him: 'himself', her: 'herself' }[found] ?? 'themselves'], '“玩得开心”是 enjoy oneself。', -4),
  mistake('形容词', /(?<=\b(?:tast|smell|look|sound|feel|seem)(?:e|s|es|ed)?(?: very| so)? )[a-z]+ly\b(?! (?:at|for|into|around|after|out|up)\b)/gi, (found) => [found.replace(/ily$/, 'y').replace(/ly$/, '')], 'look、taste、feel 这类词后面用形容词。', -1),
  mistake('代词', /\bit's (?=[a-z]+ (?:is|are|was|were)\b)/gi, 'its ', "it's 是 it is，its 是“它的”。", -3),
  mistake('词性', /(?<=\b(?:am|is|are|was|were|feel|feels|felt|look|looks|looked|very|so|more) )(?:health|danger|luck|beauty|please|surprise|excite|interest|success|harm|anger|hunger|confidence|difference|importance|noise|bore|worry|tire)\b/gi, (found) => [...familyOf(found), ...(verbsOf.get(found) ?? []).map(({ done }) => done)], (to) => `说“怎么样”用形容词 ${to}。`, -1),
  mistake('介词', /\b(?:in|on|at) (?=(?:yesterday|tomorrow|today|tonight)\b)/gi, '', 'yesterday、tomorrow 这类词前面不用介词。', -5),
  mistake('混淆的词', /(?<!\b(?:each|the|every) )\bother(?=[.,!?])/gi, 'others', 'other 后面没有名词时用 others。', -4),
  mistake('介词', /\b(?:good|bad) to (?=(?:my|your|our|their|his|her|the) (?:health|eyes|body|study|studies)\b)/gi, (found) => [found.replace(/to $/, 'for ')], '对……有好处、有坏处用 good for、bad for。', -3),
  mistake('介词', /\bin (?=weekends?\b)/gi, 'on ', '“在周末”用 on weekends 或 at the weekend。', -5),
  mistake('介词', /\bin (?=the weekends?\b)/gi, 'at ', '“在周末”用 on weekends 或 at the weekend。', -5),
  mistake('介词', /(?<=\blate )(?:of|to)(?= (?:school|class|work)\b)/gi, 'for', '“迟到”用 be late for。', -4),
  mistake('冠词', /(?<=\b(?:am|is|are|was|were) )an? (?=good (?:at|in|with)\b)/gi, '', 'good at 前面不用 a。', -4),
  mistake('混淆的词', /\btoo (?=[a-z]+ that\b)/gi, 'so ', '“如此……以至于……”用 so … that。', -4),
  mistake('介词', /(?<=\ba lot )of (?=(?:in|from|at|on|to|when|and|about|every)\b)/gi, '', 'a lot of 后面要有名词。', -2),
  mistake('代词', /(?<=(?:^|[.!?] )(?:[Mm]y [a-z]+|[A-Z][a-z]+) and )me(?= [a-z]+)/g, 'I', '作主语用 I，不用 me。', -3),
  mistake('介词', /(?<=\b(?:good|bad|better) )in(?= (?:[a-z]+ing|maths?|english|chinese|science|history|art|music|sports?|geography|biology|physics|basketball|football)\b)/gi, 'at', '“擅长”用 be good at。', -2),
  mistake('介词', new RegExp(`\\b(?:in|at) (?=(?:${days})s?\\b)`, 'gi'), 'on ', '星期几前面用 on。', -4),
  mistake('介词', /\bby (?:foot|walk)\b/gi, 'on foot', '“步行”是 on foot。', -4),
  ...Object.entries(companions).map(([own, words]) => mistake('介词', after(words, `(?!${own}\\b)(?:${preposition})\\b`), own, (to) => `这里的固定搭配用 ${to}。`, 4)),
  ...Object.entries(partners).map(([own, words]) =>
    mistake(
      '介词',
      after(words, `(?!(?:home|here|there|early|late|safely|once|out|down|again|first|last|just|late|when|as|back|always|only)\\b)(?:(?:the|an?|my|his|her|our) )?${telling}|(?:me|him|her|us|them|you|it)\\b`),
      (found) => [`${own} ${found}`],
      (to) => `这个动词后面要加 ${to.split(' ')[0]}。`,
      0.8,
    ),
  ),
  mistake('介词', after('[a-z]+', `(?:in|at) (?=abroad\\b)|to (?=(?:home|here|there|abroad|shopping|swimming|fishing|skating|hiking)\\b)|(?:in|at|on) (?=${day}\\b)`), '', 'home、here、there、every day 这类词前面不用介词。', 3),
  mistake('介词', after('discuss(?:ed)?|visit(?:ed)?|reach(?:ed)?|marry|married|enter(?:ed)?|answer(?:ed)?|join(?:ed)?|told|tell|ask(?:ed)?', '(?:about|to|with|in|into) (?=[a-z])'), '', (_to, from) => `这个动词直接接宾语，不加 ${from.trim()}。`, 4.5),
  mistake('代词', ...confused('i me my,me i my,he him his,him he his,she her,her she,we us our,us we our,they them their,them they their,my me mine i,your you yours,our us we ours,their them they theirs,his him he,you your,its it,mine my'), (to) => `这里的代词用 ${to}。`, 4.5),
  mistake('代词', after('boy|girl|man|woman|person|people|friend|friends|teacher|students?|boys|girls|children|mother|father|brother|sister', 'which'), 'who', '说人用 who，不用 which。', 0),
  mistake('重复的主语', /(?<=(?:^|[.!?] )(?:my|his|her|our|the|their) [a-z]+ )(?:he|she|it|they) (?=(?:am|is|are|was|were|has|have|can|will|likes?)\b)/gi, '', '主语已经有了，不再用代词重复。', 2),
  mistake(
    '比较级',
    /\b(?:more|most) [a-z]+\b/gi,
    (found) => {
      // The pattern demands two words with one space between them, so split always fills both
      // names and the empty defaults don't come into play. Lower-casing has to come first: the
      // test below compares with "more" exactly, and a sentence that opens with "More" would
      // otherwise be treated as "most" and be offered the est form.
      const [more = '', what = ''] = found.toLowerCase().split(' ');
      // Only the second word is looked up, since "more" or "most" is what the correction drops.
      // Either form may be missing for a word that has no short comparison; other rules in this
      // list test er before they use it for the same reason.
      const { er, est } = degreesOf(what);
      // Two candidates for two different slips. If the word is already a degree, as in "more
      // taller", it is kept and just loses its "more". If it is a plain word, as in "more tall" or
      // "most tall", the first slot is empty and the second carries er or est, chosen by the word
      // that stood in front. Slots without a form are passed on as '' or undefined and not
      // filtered here, so mistake has to go on accepting such entries.
      return [isDegree(what) ? what : '', more === 'more' ? er : est];
    },
    (to) => `短的形容词直接变词尾：${to}，不再加 more、most。`,
    -1.5,
  ),
  mistake(
    '比较级',
    new RegExp(`\\b${telling}`, 'gi'),
    (found) => {
      // The pattern looks at a single word and asks for no "than", "the" or "more" around it, so
      // this is the broad counterpart of the narrower comparison rules above. The flag "gi" lets
      // capitalised words through, and lower-casing gives degreesOf the same key for "Tall" as for
      // "tall".
      const { er, est } = degreesOf(found.toLowerCase());
      // Both forms are offered because nothing in the match shows whether two things or more are
      // being compared; the message then names the one that was taken. As in the rule above, er
      // and est go out untested, so for a word without short forms the list may hold undefined
      // instead of being empty.
      return [er, est];
    },
    (to) => `这里在比较，用 ${to}。`,
    7,
  ),
  mistake('比较级', /\b(?:better|worse|[a-z]+er)(?= as\b)/gi, (found) => ({ better: ['good', 'well'], worse: ['bad'] })[found] ?? [found.replace(/ier$/, 'y').replace(/er$/, '')], 'as … as 中间用原级。', 6),
  mistake('词性', new RegExp(`\\b(?!(?:[a-z]+(?:ty|teen)|well)\\b)${telling}`, 'gi'), (found) => (isDegree(found) ? [] : familyOf(found.toLowerCase())), (to) => `这里要用 ${to} 这个词形。`, 5),
  mistake('副词', after('i|you|he|she|we|they|[a-z]+s', 'very (?:like|love|want|enjoy|hope|miss|thank|agree|need)(?:s|d|ed)?'), (found) => [found.replace(/^very/i, 'really')], 'very 不能修饰动词，可以用 really。', -2),
  mistake('副词', /(?: am| is| are|'m) very (?=(?:like|love|want|hope|agree) )/gi, ' really ', 'like 这类词已经是动词，前面不加 be，也不用 very。', -6),
  mistake('副词', /(?<=\b(?:play|sing|speak|dance|swim|run|draw|cook|write|study|work)(?:s|es|ed|ing)?(?: (?:the )?(?![a-z]+s )[a-z]+)?(?: very| so| really)? )good(?=[.,!?]| (?:and|but)\b)/gi, 'well', '说动作做得“好”用副词 well。', -4),
  mistake('语序', /(?<=^|[.!?] )I and my [a-z]+/g, (found) => [`My ${found.split(' ').at(-1)} and I`], '说“我和别人”时，I 放在后面。', -4),
  mistake('介词', new RegExp(`\\b(?:in|at) (?=(?:${months}) \\d{1,2}(?:st|nd|rd|th)?\\b|(?:the )?\\d{1,2}(?:st|nd|rd|th)? (?:of )?(?:${months})\\b|the (?:morning|afternoon|evening) of (?:${months}|\\d))`, 'g'), 'on ', '具体到某一天用 on。', -9),
  mistake('连词', /(?<=(?:^|[.!?] )(?:although|though)\b[^.!?]*, ?)but (?=[a-z])/gi, '', 'although 和 but 不能一起用，留一个就够了。', -6),
  mistake('连词', /(?<=(?:^|[.!?] )because\b[^.!?]*, ?)so (?=[a-z])/gi, '', 'because 和 so 不能一起用，留一个就够了。', -6),
  mistake(
    '语序',
    after(`${wonder}(?: ${asking} [^.!?]* and)? ${asking}`, `(?:is|are|was|were|can|will|should) ${subject}\\b|(?:do|does|did) ${subject} [a-z]+\\b`),
    (found) => {
      // The helping verb is cut off from what follows it. "is the station" gives first "is" and
      // rest ["the", "station"]; "does he live" gives first "does" and rest ["he", "live"]. So
      // rest is the subject alone in the one case, and the subject plus its main verb in the
      // other. The pattern ensures at least two words, hence rest is not empty.
      const [first = '', ...rest] = found.split(' ');
      // This is a verb only after do, does or did, where the pattern ends with exactly one word
      // behind the subject. After "is" or "can" it is the last word of the subject, "station" in
      // the example, but that case returns on the next line before the value is used.
      const verb = rest.at(-1) ?? '';
      // One letter is enough to tell the two cases apart, since do, does and did are the only
      // helping verbs in the pattern that begin with d; a new one with that letter would end up in
      // the wrong branch. The others just move behind the subject: "is the station" becomes "the
      // station is". With "how can you swim" the match is "can you", which turns into "you can",
      // and "swim" stays where it is.
      if (!/^d/i.test(first)) return [`${rest.join(' ')} ${first}`];
      // When do, does or did is dropped, the person and tense it carried must pass to the main
      // verb, and this picks the matching field of a verbsOf entry: "does" asks for third, "did"
      // for past, "do" for base. The keys are lower case, so first is lowered before the lookup; a
      // miss would leave form undefined.
      const form = ({ do: 'base', does: 'third', did: 'past' } as const)[first.toLowerCase()];
      // Every entry found for the verb gives one suggestion, made of the subject and the chosen
      // form: "does he live" becomes "he lives", "did she buy" becomes "she bought". A verb that
      // verbsOf doesn't know yields an empty list, so no rewrite is proposed rather than a guessed
      // ending. slice(0, -1) keeps a subject of two words whole, as in "does my friend live". If
      // form were undefined, the verb would stay as written.
      return (verbsOf.get(verb) ?? []).map((each) => [...rest.slice(0, -1), form ? each[form] : verb].join(' '));
    },
    '从句里先说主语，再说动词。',
    -1,
  ),
  mistake('语序', /\benough (?:old|tall|good|big|strong|young|rich|clever|brave|careful|fast|well|early|long|high|warm|easy)\b/gi, (found) => [`${found.split(' ')[1]} enough`], 'enough 放在形容词和副词后面。', 0),
  mistake('混淆的词', after("(?:don't|doesn't|didn't|not|haven't|hasn't) [a-z]+", 'some\\b'), 'any', '否定句里用 any。', -1.5),
  mistake('混淆的词',...mixed("too to,then than,other another others,quite quiet,lose loose,ago before,say tell speak talk,said told,says tells,look see,listen hear,fun funny,borrow lend,spend take,spent took,spends takes,their there they're,your you're,its it's,where were,been gone,since for,how what,join take_part_in,hard hardly,form from,think thing,quick quickly,every_day everyday,as than,life live,am I'm"), (to, from) => `${from} 和 ${to} 容易混，这里用 ${to}。`, 8.5),
];
