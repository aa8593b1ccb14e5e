/** Says why something had to change, in Chinese: the first row that fits tells it. */
import { distance } from '../distance.ts';
import { baseOf, verbsOf, wrongPasts, wrongPlurals } from '../forms.ts';
import { counts } from '../frequency.ts';
import { changesOf } from './changes.ts';
import type { Difference } from './differences.ts';

/** Words in capitals stand for any of these. */
// biome-ignore format: a row for each list
const lists: Record<string, string> = {
  BE: "(?:is|are|was|were)n't|am|is|are|was|were|be|been|being|i'm|you're|he's|she's|it's|we're|they're",
  HAVE: "have|has|had|having|i've|you've|we've|they've|haven't|hasn't|hadn't",
  MODAL: "can|could|will|would|shall|should|must|may|might|cannot|let's|(?:ca|wo|do|does|did|could|would|should|must|need)n't",
  HELPER: 'am|is|are|was|were|be|been|do|does|did|has|have|had|can|could|will|would|should|must',
  ADVERB: 'also|always|never|often|usually|sometimes|still|already|just|only|really|ever|even|almost|hardly|easily|first|not|all|both|soon|now|finally|probably|very|so|too|quite|much|more',
  PERSON: 'i|you|he|she|it|we|they',
  WHOM: 'me|him|her|us|them|you|it',
  WHOSE: 'my|your|his|her|its|our|their',
  OWN: 'mine|yours|his|hers|ours|theirs',
  ARTICLE: 'an?|the',
  ASKING: 'where|when|why|who|whose|(?:which|what)(?: \\w+)?|how(?! to)(?: \\w+)?(?: \\w+)?',
  PREPOSITION: 'in|on|at|for|to|of|with|by|from|about|into|since|after|over|off|during|until|through|under|against|between|among|behind|near|as|like|without|before|than|besides',
  COUNT: 'two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\w+teen|\\w+ty(?:-\\w+)?|\\d{1,3}|several|many|few|fewer|both|these|those|hundred|thousand|different|some|other|one of (?:the|\\w+)',
  NOUNNEXT: 'BE|ARTICLE|WHOSE|PREPOSITION|COUNT|every|each|another|\\w+(?:ful|ous|ive)|old|new|good|bad|big|small|little|long|short|flat|full|quiet|red|blue|black|white|yellow|orange|green|grey|brown|wet|dry|sad|happy|strong|thin|bright|dead|gold|rubber|right|best|favourite|own|same|such|more|much|any|no|make|makes|tell|write|take|took|give|had|have|ask|need|draw|mend|buy|hold|change|changed|raise|use|not|enough|(?<!PREPOSITION )(?:me|us|him)',
  UNCOUNTABLE: 'advice|news|information|homework|housework|weather|music|knowledge|furniture|luggage|progress|money|traffic|equipment|rubbish|scenery|research|patience|bread|water|rice|fun|health|courage|luck|hair|food|work|milk|help|practice|air',
  MONTH: 'january|february|march|april|may|june|july|august|september|october|november|december',
  SOUND: 'past|passed|threw|through|to|too|two|by|buy|won|one|red|read|were|where|wear|write|right|no|know|aloud|allowed|weight|wait|ate|eight|our|are|here|hear|there|their|than|then',
};

/**
 * The patterns see the sentence in small letters, with the change in it and what became of the word:
 * `we enjoyed [ing: swim>swimming] here .` and, with base forms before, `we enjoy [ing: swim>swimming] here .`
 */
// biome-ignore format: a row for each kind of mistake, those that say more before those that fit more often
const rows: [kind: string, pattern: RegExp, why: string][] = [
  ['标点', /\[,>[.;:]\]/, '两个完整的句子不能只用逗号隔开。'],
  ['标点', /\[[^\w]+>[^\w]*\]|\[>[^\w]+\]/, '这里的标点要改。'],
  ['动词过去式', /\[odd: \w+ed>/, '没有 $from 这种写法，这个动词的变化不规则，应写作 $to。'],
  ['名词单复数', /\[odd: /, '没有 $from 这种写法，复数是 $to。'],
  ['名词单复数', /(?<!(MODAL|PERSON|who|to|and|also) )\[.*s\b.*>(\w+ )*(UNCOUNTABLE)\b/, '$3 在这里不可数，没有复数。'],
  ['词性', /\bto (WHOSE) \[(\w+: )?\w+>(surprise|joy|delight|disappointment)\]/, '“让人……的是”用 to $1 $to，后面是名词。'],
  ['there be', /\bthere( \w+){0,2} \[(have|has|had)>|\[(it )?(have|has|had)>there |\[(it)?>there\] (\w+ )?(is|are|was|were|be)\b/, '表示“有什么”用 there be，不用 have。'],
  ['there be', /\bthere( \w+)? \[((is|was)(n't)?>(are|were)|(are|were)(n't)?>(is|was))(n't)?\]/, '动词要和后面的名词一致，用 there $to。'],
  ['语序', /\w ASKING (\[HELPER>\]|\[(.+) (.+)>\3 \2\]|[^,]*\w \[>HELPER\])/, '从句里先说主语，再说动词。'],
  ['语序', /^(ASKING )?\[(.+) (HELPER)>\3 \2\].*\?/, '问句里 $3 放在主语前面。'],
  ['语序', /(^|, |\band )(not only|not until|not|only|never|hardly|seldom|little|no sooner|neither|nor)\b.*\[(>(do|does|did)|(?:, )?(.+) (HELPER)>\6 \5)\]/, '$2 放在前面时要倒装，助动词放到主语前面。'],
  ['语序', /\[enough (\w+)>\1 enough\]/, 'enough 放在形容词和副词后面。'],
  ['语序', /\[(\w+) (WHOM)>\2 \1\]/, '代词要放在动词和副词中间。'],
  ['语序', /\[i (and|with) .*>.* and i\]/, '说“我和别人”时，I 放在最后。'],
  ['助动词', /(^|ASKING )\[>(do|does|did|don't|doesn't|didn't)\]/, '问句里要有助动词 $to。'],
  ['连词', /\b(although|though|because) .*\[(but|so)>\]/, '$1 和 $2 不能一起用，留一个就够了。'],
  ['连词', /, \[\w*>(and|but|so|because)\]/, '两个句子不能只用逗号连接，要加连词 $to。'],
  ['连词', /\[(is|do|does|did|that|weather|are|can|should)>(if|whether)\]/, '“是否”用 $to 引出从句。'],
  ['连词', /\[that>\] (if|whether|ASKING)\b/, '从句只用一个连接词，这里不用 that。'],
  ['连词', /\breason\b.*\[because>that\]/, 'reason 已经是“原因”，后面用 that，不用 because。'],
  ['代词', /\b(that|which|who|whom) [^,]*\[(PERSON|WHOM)>\]/, '前面的 $1 已经指它了，后面不再用 $from。'],
  ['代词', /\[.*>whose\]/, '从句里说“谁的”用 whose。'],
  ['代词', /\[(what|how|where)>that\]/, '前面已经有名词，从句用 that 引出，不用 $from。'],
  ['代词', /\b(PREPOSITION) \[(them|that)>which\]/, '从句里，介词 $1 后面用 which。'],
  ['代词', /\[(which|what|who)>(who|which|that)\]/, '说人用 who，说事物用 which 或 that。'],
  ['代词', /, \[that>(who|which)\]/, '逗号后面的从句不用 that 开头，用 $to。'],
  ['代词', /\[(which|that)>(where|when)\]/, '从句里说“在那里、那时”用 $to。'],
  ['连词', /\[(PERSON)?>(who|which|that)\]/, '用 $to 引出从句。'],
  ['不定式', /(MODAL)( ADVERB)? \[(\w+: )?to \w+>\w+\]/, '$1 后面直接用动词原形，不加 to。'],
  ['不定式', /\b(make|let|help|see|hear|watch) (WHOM|(ARTICLE|WHOSE|all of|some of) \w+|\w+) \[(base: |to \w+>\w+\])/, '“$1 某人做”后面用动词原形，不加 to。'],
  ['不定式', /\[(do|does|did)n't>not to\]/, '“让人不做”“决定不做”都用 not to do。'],
  ['不定式', /\[base: to \w+>\w+\]/, '这里的动词前面不加 to。'],
  ['不定式', /\b(want|ask|tell|allow|invite|teach|encourage|advise|expect|order|warn|remind) (WHOM|(?:ARTICLE|WHOSE) (?:\w+ )?\w+|\w+) \[base: \w+>to \w+\]/, '“$1 某人做”是 $1 sb. to do。'],
  ['不定式', /\b(remember|forget) \[(ing: .*|base: \w+ing>to \w+\])/, '要去做的事用 $1 to do，做过的事用 $1 doing。'],
  ['不定式', /\b(want|hope|decide|need|try|plan|learn|refuse|promise|agree|manage|forget|remember|seem|pretend|offer|wish|have|afford|choose|fail|expect|would like|would love) \[base: \w+>to \w+\]/, '$1 后面的动词前面要加 to。'],
  ['不定式', /\[base: (for )?\w+>to \w+\]/, '这里的动词前面要用 to。'],
  ['不定式', /\bto \[base: /, 'to 后面用动词原形。'],
  ['时态', /\b(if|when|until|before|after|unless|as soon as) [^,]*\[(\w+: )?will \w+>\w+\]/, '时间和条件从句里，用现在时表示将来。'],
  ['动词', /\[(\w+: )?(am|is|are|was|were|be) (not )?(?!\w+ing|not>)\S+>(?!BE|to\b)\S+\]/, '这里已经有动词，不再加 be 动词。'],
  ['时态', /\[(\w+: )?(am|is|are|was|were) \w+ing>(?!\w+ing)\w+\]/, '这里不用进行时。'],
  ['动词', /\[done: (\w+)>BE \1\]/, '过去分词前面要有 be 动词。'],
  ['缺少动词', /\[>BE\]/, '句子要有动词，这里用 be 动词 $to。'],
  ['助动词', /\[(no|not)>(do|does|did)n't/, '动词的否定用 $to，不单用 no、not。'],
  ['情态动词', /\[(do|does|did)n't (MODAL|can)>/, '$2 后面直接加 not，不用 do、does、did。'],
  ['动词', /\[(no|not|(do|does|did|have|has|had)(n't)?)>(BE)( not)?\]/, '这里要用 be 动词 $to。'],
  ['助动词', /\[((am|is|are|was|were)(n't| not)?|not)>(do|does|did)(n't| not)?\]/, '一般动词的否定和问句用 do、does、did，不用 be。'],
  ['情态动词', /\[must>had( to)?\]/, 'must 没有过去式，过去“不得不”用 had to。'],
  ['完成时', /(MODAL)( ADVERB)? \[done: [^>]*>have \w/, '说过去的事用 $1 have done。'],
  ['完成时', /\[(do|does|did)>(have|has)\] PERSON|\[(am|is|are|was|were)>(have|has|had)\]/, '完成时用 have、has、had 加过去分词。'],
  ['完成时', /\[(done: [^>]*>(have|has)|[^>]*>(have|has)(n't)? been\b|done: didn't.*>ha(ve|s)n't)|\[>(have|has)\] ADVERB/, '说的是到现在为止的事，用 have done。'],
  ['完成时', /\[(done: [^>]*>had(n't)? \w|[^>]*>had(n't)? been\b)|\[>had\] ADVERB/, '比另一件过去的事更早，或者与过去的事实相反，用 had done。'],
  ['时态', /\[past: (have|has|had) \w+>\w+\]|\[(have|has|had) been>(was|were)\]/, '说的是过去的事，用过去式，不用完成时。'],
  ['时态', /\[[^>]*>would(n't)?\b/, '说的是假设，或者从过去看将来的事，用 would。'],
  ['时态', /\[\w*>will\]/, '说的是将来的事，用 will。'],
  ['缺少主语', /(^|(\b(and|but|so|because|that|if|when|then|as)|,) )\[>(PERSON)\]|\[>(i|he|she|we|they)\]|\[>it\] (HELPER|sounds|takes|looks|seems|makes)/, '句子要有主语，这里用 $to。'],
  ['代词', /\[>(WHOM)\]/, '动词和介词后面要有宾语 $to。'],
  ['代词', /\[(\w+'\w+>(WHOSE)|(WHOSE|OWN)>\w+'\w+)\]/, "it's、he's、they're 是缩写；“……的”是 its、his、their，没有撇号。"],
  ['代词', /\[\w+>\w+sel(f|ves)\]/, '说“自己”用 $to。'],
  ['代词', /\[(PERSON)>(PERSON)\]|\[(WHOM)>(WHOM)\]|\[(WHOSE)>(WHOSE)\]/, '代词要和它指的人或事物一致，这里用 $to。'],
  ['代词', /\[(WHOM|WHOSE|OWN)>(PERSON)\]/, '作主语用 $to。'],
  ['代词', /\[(PERSON|WHOM|OWN|ARTICLE)>(WHOSE)\] (?!PREPOSITION|ARTICLE|and|when|\w+ing\b)\w/, '后面有名词，说“谁的”用 $to。'],
  ['代词', /\[(PERSON|WHOSE|OWN)>(WHOM)\]/, '动词和介词后面用 $to。'],
  ['代词', /\[\w+>(OWN)\]/, '后面没有名词，说“谁的”用 $to。'],
  ['名词所有格', /\[(?!it|that|what|who|he|she|let)\w+>\w+('s|s')\]/, '“某人的”要加 ’s。'],
  ['数量词', /\[one: (hundred|thousand|million)s>\w+\]/, '前面有具体数字时，hundred、thousand 不加 s。'],
  ['混淆的词', /\[\S* ?besides?>besides?\]/, 'beside 是“在旁边”，besides 是“除了、此外”。'],
  ['情态动词', /(MODAL)( PERSON| ADVERB){0,2} \[(base: |\w+: \w+(s|ed)>\w+\])/, '$1 后面用动词原形。'],
  ['助动词', /(^|ASKING |then |moment |only |never )(do|does|did) (\w+ ){1,3}\[(base|one): /, '$2 后面用动词原形。'],
  ['名词单复数', /(COUNT) (most )?(\w+ )?\[many: /, '$1 后面用复数名词。'],
  ['名词单复数', /\b(an?|one|every|each|another|this|that|either|neither) (\w+ )?\[one: /, '$1 后面用单数名词。'],
  ['形容词', /((BE|ADVERB|ARTICLE|as|most|feel|look|get|become|something|little|how|\w+ly) \[[^>]*|\[(?=\w+(ed|ing)>))\b(relax|excit|interest|tir|worr[iy]|surpris|bor|pleas|satisf[iy]|disappoint|scar|frighten|embarrass|confus|amaz|annoy|shock|disgust|exhaust)\w*( \w+)?>\w+(ed|ing)\b|(so|very|deeply) \[(mov|touch)/, '说人的感受用 -ed 形式，说事物给人的感觉用 -ing 形式。'],
  ['动名词', /\b(enjoy|finish|mind|keep|practise|avoid|suggest|imagine|consider|dislike|can't help|couldn't help|give up|feel like|worth|busy|no use|no good|can't stand|go|trouble|difficulty|fun) (on )?\[ing: /, '$1 后面的动词用 -ing 形式。'],
  ['动名词', /\bstop \[ing: /, '“不再做某事”用 stop doing；stop to do 是“停下来去做”。'],
  ['动名词', /\b(look forward|get use|be use|attention) to \[ing: /, '这里的 to 是介词，后面的动词用 -ing 形式。'],
  ['动名词', /\b(spend) .*\[ing: /, 'spend 时间后面的动词用 -ing 形式。'],
  ['动名词', /\b(like|love|hate|start|begin|prefer) \[ing: \w+>/, '$1 后面的动词用 -ing 形式，也可以用 to do。'],
  ['动名词', /\b(hobby|hobbies|job|interest|habit) be \[ing: /, '说 $1 是做什么，动词用 -ing 形式。'],
  ['动词', /BE( ADVERB)? \[ing: |\[ing: [^>]+>BE \w+ing\]/, '正在做的事用 be 动词加 -ing 形式。'],
  ['动名词', /(PREPOSITION|instead of) \[ing: /, '介词 $1 后面的动词用 -ing 形式。'],
  ['非谓语动词', /\[ing: /, '这里不是句子的谓语，用 -ing 形式。'],
  ['动词', /(MODAL|to) [^,]*\band (\w+ )?\[base: /, 'and 连接的两个动词用一样的形式。'],
  ['完成时', /HAVE( PERSON| ADVERB){0,2} \[done: /, 'have、has、had 后面用过去分词。'],
  ['被动语态', /(BE( ADVERB){0,2}|^BE( \w+){1,2}) \[done: |\[done: [^>]*>(BE|have been|has been|had been) \w+\]/, '“被……”用 be 动词加过去分词。'],
  ['被动语态', /\w \[done: \w+>((called|named)\] (?!WHOM|WHOSE|ARTICLE|for|in)\w|(made|built|written|filled|covered)\] (of|by|with)\b)/, '过去分词放在名词后面，意思是“被……的”。'],
  ['时态', /\b(wish|if only) .*\[(past: |\w+>were)/, 'wish 后面说的是没有实现的愿望，动词用过去式。'],
  ['时态', /\bif [^,]*\[(past: |\w+>were).*(would|could|might)\b/, '说的是假设，不是事实，if 后面用过去式。'],
  ['时态', /\[past: /, '说的是过去的事，动词用过去式。'],
  ['时态', /\[now: \w+>(will )?\S+\]/, '这里说的不是过去的事，用 $to。'],
  ['主谓一致', /(?<!NOUNNEXT )\[third: (?!.*\] (are|were|have|do|MODAL)\b)|\[(do|have)(n't)?>(does|has)|(PERSON|who|that|nobody|everybody) \[many: |\[many: (matter|own)>/, '主语是第三人称单数，动词用单数形式。'],
  ['主谓一致', /(?<!NOUNNEXT )\[base: \w+s>(?!BE)|(PERSON)( ADVERB)? \[one: \w+>\w+\]|\[doesn't>don't|\[hasn't>haven't/, '主语不是第三人称单数，动词不加 -s。'],
  ['名词单复数', /\[many: (?!new>)/, '这里说的不止一个，用复数 $to。'],
  ['名词单复数', /\[one: \w+>\w+\]/, '这里用单数 $to。'],
  ['动词', /\[base: [^>]+>(?!BE)/, '这里用动词原形。'],
  ['主谓一致', /\[BE>BE\]/, '这里的主语要用 $to。'],
  ['冠词', /\[(a>an|an>a)\]/, '元音音素前用 an，其他音前用 a。'],
  ['冠词', /\[>a\] (few|little UNCOUNTABLE)|\[(few|little)>a \w+\]/, '“有一些”是 a few、a little，没有 a 是“几乎没有”。'],
  ['冠词', /\[>an?\]/, '单数的可数名词前面要有 a、an 或 the。'],
  ['冠词', /\[>the\] (most \w+|best|worst|first|second|third|fourth|fifth|same|only|(?!for|inter|hon|harv)\w{3,}est)\b/, '最高级、序数词和 same、only 前面用 the。'],
  ['冠词', /\[>the\] (sun|moon|sky|earth|world|sea|internet|environment|countryside|morning|afternoon|evening|piano|violin|guitar|flute|drums?)\b/, '$1 前面习惯用 the。'],
  ['冠词', /\[\w*>the\]/, '说的是特定的，用 the。'],
  ['冠词', /\[ARTICLE>\] (WHOSE)|(WHOSE) \[ARTICLE>\]/, 'my、his 这类词已经说明是谁的，不再用冠词。'],
  ['冠词', /\[an?>\] (\w+ )?(UNCOUNTABLE)\b/, '$2 在这里不可数，前面不用 a、an。'],
  ['冠词', /\[an?>\]/, '后面不是单数的可数名词，不用 a、an。'],
  ['冠词', /\[the>\] (mr|mrs|miss|ms|breakfast|lunch|dinner|supper|football|basketball|chess|tennis|bus|bike|train|car|boat|plane)\b/, '人名、三餐、球类和“by + 交通工具”不用 the。'],
  ['冠词', /\[the>\] (\w+ )?(\w+[^s]s|people|children|UNCOUNTABLE)\b(?!')/, '泛指一类事物时不用 the。'],
  ['冠词', /\[the>\]/, '这里不用 the。'],
  ['冠词', /\[an?>some\]/, '后面是复数或不可数名词，用 some，不用 a。'],
  ['冠词', /\[the>an?\]/, '说的是随便哪一个，不是特定的，用 $to。'],
  ['数量词', /\[many>[^\]]+\] (\w+ )?(UNCOUNTABLE)\b/, '$2 不可数，不用 many，用 $to。'],
  ['数量词', /\[\w+>(many|few|fewer)\]|\[(many|few|fewer)>(much|little|less)\]/, '可数的用 many、few，不可数的用 much、little。'],
  ['数量词', /\[(many|much)>a lot( of)?\]/, '名词前的“很多”用 a lot of，修饰动词用 a lot。'],
  ['数量词', /\[(some\w*|no\w*|an?)>any\w*\]/, '否定句和疑问句里用 $to。'],
  ['混淆的词', /\[so>such\]|\[such>so\]/, '后面有名词用 such，没有名词用 so；many、much 前面也用 so。'],
  ['混淆的词', /\[\w+>(too\] [^,]*\bto\b|so\] .*\bthat\b)|\bso \w+ \[\w+>that\]/, '“太……不能……”用 too … to，“如此……以至于……”用 so … that。'],
  ['混淆的词', /\[(too|so|very)( much)?>(too|so|very)\]/, 'too 是“太……，过了头”，very、so 是“非常”。'],
  ['副词', /\[(too|also|either)>(too|also|either)\]/, '“也”在否定句里用 either，在别的句子里用 too、also。'],
  ['副词', /\[very>much\]/, '比较级和 too 前面用 much，不用 very。'],
  ['副词', /\bvery \[>much\]|\[>very much\]|\[very>really\]|\[very>\] (like|love|want|enjoy|hope|miss|thank|agree|need)/, 'very 不能修饰动词，用 really 或者 very much。'],
  ['副词', /\b(too|so|very) \[much>\]/, '形容词前面用 $1，不用 $1 much。'],
  ['介词', /\[\w*>on\] (\w+ ){0,3}(\w*day|(mon|tues|wednes|thurs|fri|satur|sun|week)days|eve|\w+ MONTH|MONTH \d+)\b/, '具体到某一天用 on。'],
  ['介词', /\[\w*>in\] (the )?(\w+ )?(morning|afternoon|evening|spring|summer|autumn|winter|MONTH|\d{4})\b/, '年、月、季节和早上、下午、晚上前面用 in。'],
  ['介词', /\[\w*>at\] (\w+ )?(\w+ o'clock|noon|midnight|\d+|half past)/, '几点钟前面用 at。'],
  ['介词', /\[\w+>since\]|\[\w+>for\] (?!the first)(\w+ ){0,3}(second|minute|hour|day|night|week|month|year|while|time|summer|winter)s?\b/, '一段时间前面用 for，since 后面是开始的时间。'],
  ['介词', /\b(afraid|proud|full|tired|fond|because|instead|dream|remind \w+|smell|accuse \w+|take care|a lot|think|a photo) \[\w*>of\]/, '$1 后面的介词用 of。'],
  ['介词', /\b(interested|believe|succeed|take part|weak) \[\w*>in\]/, '$1 后面的介词用 in。'],
  ['介词', /\b(laugh|shout|smile|stare|point|surprised) \[\w*>at\]/, '$1 后面的介词用 at。'],
  ['介词', /\b(wait|pay|thank \w+|thank you very much|thanks|late|ready|famous|responsible|search|prepare|reason|apologise|blame \w+) \[\w*>for\]/, '$1 后面的介词用 for。'],
  ['介词', /\b(listen|belong|happen|attention|reply|explain|look forward|invite \w+|talk|speak|write|go|come|say sorry) \[\w*>to\]/, '$1 后面的介词用 to。'],
  ['介词', /\b(agree|angry|strict|busy|popular|satisfied|pleased|covered|filled|help \w+|deal) \[\w*>with\]/, '$1 后面的介词用 with。'],
  ['介词', /\b(worry|worried|excited|care|complain|tell \w+|talk|think) \[\w*>about\]/, '$1 后面的介词用 about。'],
  ['介词', /\b(depend|congratulate \w+|insist) \[\w*>on\]/, '$1 后面的介词用 on。'],
  ['介词', /\blook \[\w*>(at|for|after)\]/, '“看着”是 look at，“寻找”是 look for，“照顾”是 look after。'],
  ['介词', /\b(good|bad|better) \[\w*>(at|for)\]/, '“擅长”是 good at，“对……有好处”是 good for。'],
  ['介词', /\[\w*>(PREPOSITION)\] (my opinion|front|the (end|middle|beginning|same time|way|phone|internet|world|sky|other hand|weekend)|first|least|last|home|foot|once|time|television|tv|bed|fact|danger|school|work|night|weekends)\b/, '固定说法是 $1 $2。'],
  ['介词', /\b(discuss|marry|visit|reach|enter|answer|join|describe|protect|thank|contact|tell|ask|surprise|help|give) \[PREPOSITION>\]/, '$1 后面直接接宾语，不加 $from。'],
  ['介词', /\[PREPOSITION>\] (home|here|there|abroad|everywhere|yesterday|today|tomorrow|every|last|next|this|that|all)\b/, '$1 前面不用介词。'],
  ['介词', /\[(?!to|like)PREPOSITION>\]/, '这里不用介词 $from。'],
  ['介词', /\[>(?!to|like)PREPOSITION\]/, '这里要有介词 $to。'],
  ['介词', /\[PREPOSITION>PREPOSITION\]/, '这里的介词用 $to，不用 $from。'],
  ['比较级', /\[(\w+: )?(more|most) \w+>\w+\]|\[\w+>(more|most) \w+\]/, '短的词变词尾（-er、-est），长的词前面加 more、most。'],
  ['比较级', /\[(more|most)>\] (\w+)/, '$2 已经变了词尾，前面不再加 $1。'],
  ['比较级', /\[(good|bad)\w+>(better|best|worse|worst)\]/, '不规则变化：good、better、best，bad、worse、worst。'],
  ['混淆的词', /(second|minute|hour|day|week|month|year)s? \[(er: )?late>later\]/, 'late 是“晚的”，“过了多久以后”用 later。'],
  ['比较级', /\[er: |\[little>less\]/, '这里在比较，用 $to。'],
  ['比较级', /\[est: |\[\w+er>\w+est\]|\[worse>worst\]|\[better>best\]/, '说的是“最……”，用最高级 $to。'],
  ['比较级', /\[(as|then|that|from|to)>than\]/, '比较级后面用 than。'],
  ['比较级', /\[\w+>as\]|\bas \[\w+: \w+er>/, '“和……一样”用 as … as，中间用原级。'],
  ['副词', /\[good>well\]/, '说动作做得“好”用副词 well。'],
  ['副词', /\[(fast|hard|late)ly>/, 'fast、hard、late 不加 -ly，形容词和副词一样。'],
  ['副词', /\[\S+ \w+>\w+ly\]/, '修饰动词、形容词或整句话，用副词 $to。'],
  ['形容词', /\b(look|feel|taste|smell|sound|seem|become|get|turn)( ADVERB)? \[\S* ?(\w+ly|well)>/, '$1 后面用形容词。'],
  ['词性', /\[-\S* \w+>\w+(ness|ment|ion|nce|ship|lth|ngth)\]/, '这里要用名词 $to。'],
  ['形容词', /(?<!\b(on|in) )\[\S* ?\w+ly>\w+\]|\[-\S* \w+>\w+(ful|ous|ive|nt)\]|\[\w+: (anger|hunger|sleep|shame|wood|skill)>/, '说人或事物怎么样，用形容词 $to。'],
  ['词性', /\[-\S* \w+>/, '这里要用 $to 这个词形。'],
  ['混淆的词', /\[(how>what|what>how)\] [^?]*!/, '感叹句里，what 后面是名词，how 后面是形容词或副词。'],
  ['混淆的词', /\[suggest\w*>advise\w*\]/, '“建议某人做”用 advise sb. to do，suggest 后面不这样用。'],
  ['动词', /appreciate it\]/, '“如果……，我会很感激”是 I would appreciate it if。'],
  ['混淆的词', /\[everyday>every day\]/, 'everyday 是“日常的”，“每天”要分开写。'],
  ['混淆的词', /\[another>the other\]/, 'another 是“又一个”，剩下的那一个用 the other。'],
  ['混淆的词', /\[(gone>been|been>gone)\]/, 'have been to 是“去过”，have gone to 是“去了，还没回来”。'],
  ['混淆的词', /\[lied>lay\]/, '“躺”lie 的过去式是 lay，lied 是“说了谎”。'],
  ['混淆的词', /\[wish>(i )?hope\]/, '能实现的愿望用 hope。'],
  ['混淆的词', /\[(before)?>ago\]/, '从现在往前算用 ago，放在时间后面。'],
  ['混淆的词', /\[(use|have|has)>with\]/, '“用”什么、“带着”什么，用介词 with。'],
  ['混淆的词', /\[(spen\w+|need\w*|costs?|takes?|took)>(spen\w+|costs?|takes?|took)\]/, 'spend 的主语是人；事情花时间用 take，东西花钱用 cost。'],
  ['混淆的词', /\[(bring\w*|brought)>(tak\w+|took)\]|\[(tak\w+|took)>(bring\w*|brought)\]/, 'bring 是“带来”，take 是“带走”。'],
  ['混淆的词', /\[lets?>ma(ke|kes|de)\]/, '“使人怎么样”用 make，let 是“允许”。'],
  ['混淆的词', /\[(listen\w*|look\w*)>(hear\w*|see|sees|saw)\]/, 'listen、look 是动作，“听见”“看见”用 hear、see。'],
  ['混淆的词', /\[(wins?|won)>beat\w*\]|\[beat\w*>(wins?|won)\]/, '赢比赛用 win，打败对手用 beat。'],
  ['混淆的词', /\[high>tall\]/, '说人的身高用 tall。'],
  ['混淆的词', /\[(open|close)\w*>(turn|switch)\w*( on| off)?\]/, '开关灯和电器用 turn on、turn off，open、close 是开关门、书。'],
  ['混淆的词', /\[(say|says|said|speak\w*|spoke|tells?|told)>(tell|tells|told|say|says|said)\]/, '“告诉某人”用 tell，say 后面接说的话。'],
  ['混淆的词', /\[learn\w*>(teach\w*|taught)\]/, '“教”是 teach，learn 是“学”。'],
  ['混淆的词', /\[(borrow\w*|lend|lent)>(borrow\w*|lend\w*|lent)\]/, 'borrow 是“借来”，lend 是“借给别人”。'],
  ['混淆的词', /\[(eat\w*|ate)>(take\w*|took|taking)\]/, '“吃药”是 take medicine。'],
  ['混淆的词', /\[(see\w*|saw|look\w*)>read\w*\]/, '“看书、看报”用 read。'],
  ['混淆的词', /\[learn\w*>gain\w*\]|\blearn \[.*knowledge>/, '“获得知识”是 gain knowledge，或者说 learn a lot。'],
  ['混淆的词', /\[(do|does|did|make|makes|made|play|played)>(do|does|did|make|makes|made|take|took|have|had)\]/, '和后面的名词搭配，这里用 $to。'],
  ['混淆的词', /\[(big|strong|hard)>heav\w*\]|\[(expensive|cheap)>(high|low)\]/, '雨、雪、交通“大”用 heavy，价格高低用 high、low。'],
  ['混淆的词', /\[(SOUND)>(SOUND)\]/, '$from 和 $to 读音相近，这里用 $to。'],
  ['拼写', /\[misspelt: \w+(?<!er)>\w+\]/, '$from 拼错了，应写作 $to。'],
  ['混淆的词', /\[alike: \w+>\w+\]/, '$from 和 $to 容易混，这里用 $to。'],
  ['语序', /\[(.+) (.+)>\2 \1\]/, '这几个词的顺序是 $to。'],
  ['语序', /\[(\w[\w ]{2,})>\].*\b\1\b/, '$from 不放在这里。'],
  ['多余的词', /\b(opinion|view|concerned) , \[i think( that)?>\]/, '前面已经说了“我认为”，不再说 I think。'],
  ['多余的词', /\[.+>\]/, '这里不用 $from。'],
  ['缺少的词', /\[>/, '这里要有 $to。'],
];
/**
 * Turns a row or a list into a working pattern: each run of two or more capitals is looked up in
 * `lists` and put in as a group between word boundaries. "ARTICLE" becomes `\b(?:an?|the)\b`, so
 * "then" doesn't count as "the". Lists may name other lists, as NOUNNEXT does, and are unfolded
 * the same way; a list that named itself, directly or through another, would never come to an end.
 * The groups put in here and those within the lists don't capture, so `\1` in a row and `$1` in
 * its reason keep counting only the row's own brackets.
 */
const patternOf = (source: string): RegExp =>
  new RegExp(
    source.replace(/[A-Z]{2,}/g, (name) => `\\b(?:${patternOf(lists[name] ?? '').source})\\b`),
  );
/**
 * Built once, when the module loads, so `lists`, `rows` and `patternOf` have to stand above this
 * line. Each pattern has the same place as its row, and `reasonFor` finds it by that place. Only
 * the source of a row is taken over: a flag written on it would be lost, and capital letters in it
 * could match nothing but a list, as the readings are in small letters.
 */
const patterns = rows.map(([, { source }]) => patternOf(source));

/** Why something had to change, in Chinese, and what kind of mistake it is. */
export function reasonFor(difference: Difference): { kind: string; why: string } {
  // One change gives several texts, since some rows want the bare words, some the name of the form
  // and some the base forms before it.
  const texts = readingsOf(difference);
  // These keep the capitals that the student wrote, unlike the groups of a pattern, which come
  // from a reading in small letters. Either may be empty when words were only added or removed.
  const words: Record<string, string> = { from: difference.from, to: difference.to };
  // The rows are the outer loop, so an early row that fits the last reading still wins over a
  // later row that fits the first. In "[>the] sun" the row about sun, moon and sky is reached
  // before the one that takes any added "the". A new row therefore changes the reasons of all
  // changes that it fits and that rows below it used to explain.
  for (const [at, [kind, , why]] of rows.entries()) {
    // The first reading that fits also supplies the groups. For "enjoyed swim" the row with
    // "enjoy" fits only the reading with base forms, "we enjoy [ing: swim>swimming] here .", so
    // `$1` is "enjoy" and not "enjoyed".
    const found = texts.map((text) => patterns[at]?.exec(text)).find(Boolean);
    // `$from` and `$to` come from the difference, a number from the group of that number. A group
    // that took no part in the match gives an empty text instead of "undefined".
    const word = (_: string, name: string) => words[name] ?? found?.[Number(name)] ?? '';
    // `\w` covers no Chinese characters, so a name ends where the Chinese text goes on, even
    // without a space. As the replacement is a function, a "$" in the student's own words is put
    // in as it is and not read as a sign for a group.
    if (found) return { kind, why: why.replace(/\$(\w+)/g, word) };
  }
  // The last rows take whatever was only removed or only added, so what arrives here is words
  // replaced by others for which no row has an explanation.
  return { kind: '用词', why: `这里用 ${difference.to} 更准确。` };
}

/** The sentence around a change, in all the ways in which a row may look at it. */
function readingsOf({ from, to, before, after }: Difference): string[] {
  // A text without stops is one sentence, and the patterns would take minutes for it.
  const near = before.split(' ').slice(-40).join(' ');
  // Only the sentence in which the change stands counts. If `before` ends in "home. ", the last
  // part is empty and so is the head; the change then opens the text, and rows that begin with `^`
  // can fit it.
  const head = sentencesOf(near).at(-1)?.trim() ?? '';
  // The text gets its closing bracket here and its opening one only at the end, when a name may
  // have to go between bracket and word. A sentence isn't split while a closing bracket is still
  // to come, so a change that contains a full stop itself stays whole; what follows the first stop
  // after the change is dropped.
  const [change = ''] = sentencesOf(`${from}>${to}]${after.split(' ', 40).join(' ')}`);
  // "[Boy>A boy]" is "[>a] boy", and "[>to] go" is also "[go>to go]".
  const least = change.replace(/^(|.*? )(\S.*)>(|.* )\2\]/, '$1>$3] $2');
  // This widens a small change by the word after it, because rows about verbs want to see the verb
  // on both sides: "to>] go" becomes "to go>go]", and "for>to] go" becomes "for go>to go]". If
  // `small` doesn't fit, this is the same text as `least`, and the readings merely come twice.
  const most = least.replace(small, '$1$3 $4>$2 $4]');
  // The two replacements above can leave spaces at the start, before ">" or "]" and after ">", as
  // in ">a ] boy"; the rows expect none there, so they go first, before the words are compared.
  // Then each text is taken without a name and once with each of its names, and each of those
  // after the head as written and after the head in base forms. Two names thus make 2 × 3 × 2 = 12
  // readings. What stands after the change is never put into base forms.
  return [least, most]
    .map((text) => text.replace(/^ | (?=[>\]])|(?<=>) /g, ''))
    .flatMap((text) => ['', ...namesOf(text)].map((name) => `[${name}${text}`))
    .flatMap((text) =>
      [head, head.replace(/[\w']+/g, baseFor)].map((start) => `${start} ${text}`.trim()),
    );
}
/**
 * The groups are "for", the word added, the word removed and the word that follows, in the order
 * in which `most` uses them. The space before the bracket is optional because `least` may leave
 * one. A change with other words on both sides doesn't fit and stays as it is.
 */
const small = patternOf("^(?:(for)?>(to|HELPER)|(to|HELPER)>) ?\\] ([\\w']+)");
/** In small letters, with a space before each mark. */
const sentencesOf = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/["“”]/g, '')
    .replace(/(?=[,;:.!?](?:\s|$))/g, ' ')
    .split(/(?<=[.!?])\s(?!.*\])/);
/**
 * All forms of "be" become "be", which a row such as the one with "hobby be [ing: " counts on. A
 * word without a known base stays unchanged, so the head keeps its number of words.
 */
const baseFor = (word: string) => (isBe.test(word) ? 'be' : (baseOf.get(word)?.base ?? word));

/** What has become of the words that changed: "third: " if "like" is now "likes". */
function namesOf(text: string): string[] {
  // The text has no opening bracket yet: "go>to go] home ." gives "go" and "to go", and what comes
  // after the bracket is ignored.
  const [old = [], meant = []] = text.split(/[>\]]/).map((part) => part.split(' '));
  // Only the first words of both sides and the last words are compared. In "more big>bigger" the
  // last pair, "big" and "bigger", gives the name; in "go>to go" the last pair is "go" twice,
  // which gives "base". With one word on each side both pairs are the same and the names come
  // twice, which only repeats a reading.
  const names = [0, -1].flatMap((at) => nameOf(old.at(at) ?? '', meant.at(at) ?? ''));
  return names.map((name) => `${name}: `);
}

/**
 * Names what leads from one word to the other, both in small letters. The surest knowledge is
 * asked first: known wrong forms, then the known forms of the word, then its ending, and at last
 * the likeness of the spelling. Several names are possible, and the order of the rows decides
 * between them; an empty list means that the rows see only the bare words.
 */
function nameOf(old: string, meant: string): string[] {
  // A word that is in neither table gives `undefined`, which equals no text. This returns at once,
  // so that "odd" stands alone and no ending or likeness is named beside it. The rows tell the two
  // tables apart by the ending: "-ed" before the ">" means a verb, anything else a plural.
  if ([wrongPasts.get(old), wrongPlurals.get(old)].includes(meant)) return ['odd'];
  // "be" has a table of its own, used for any of its forms, so "are" to "is" is found as "third".
  const verbs = isBe.test(old) ? [be] : (verbsOf.get(old) ?? []);
  // The forms of the verbs are added although `changesOf` has them too, because it leaves out a
  // form that equals the word itself and keeps only the first result for each name. Without them
  // "go" to "go" would have no name, and rows with "[base: go>to go]" could never fit.
  const forms = [...changesOf(old), ...verbs.flatMap((verb) => Object.entries(verb))];
  // All names that lead to the word are kept: where past and participle are alike, both "past" and
  // "done" come out, and the words around decide which row fits.
  const names = forms.flatMap(([name, form]) => (form === meant ? name : []));
  // The time is compared only where a verb is certain: the result is a base or third form, or both
  // words are helpers. Otherwise a noun could be said to have a tense.
  const isVerb =
    names.some((name) => /base|third/.test(name)) || (isHelper.test(old) && isHelper.test(meant));
  // "went" to "go" is "base" and also "now", and "is" to "was" becomes "past" here, since the
  // table of "be" has no past. After "can", the row about modal verbs takes "[base: went>go]"
  // before the row for "now" is reached.
  if (isVerb && isPast(old) !== isPast(meant)) names.push(isPast(old) ? 'now' : 'past');
  // A word that was removed turned into nothing, so neither its ending nor its spelling is looked
  // at.
  if (names.length || !meant) return names;
  // For words that the tables don't know, both are written as one text and must share a stem. A
  // last "e" or "y" may drop out and one letter may come in before the ending: "bake>baking" has
  // the stem "bak", "stop>stopped" a second "p", and "carry>carried" an "i" for the "y".
  const ending = /^(\w+?)[ey]?>\1\w?(s|ed|ing|er|est)$/.exec(`${old}>${meant}`)?.[2];
  // From the ending alone, "-s" may be a plural or a verb and "-ed" a past or a participle, so
  // both names are given. The other endings are names themselves.
  if (ending) return { s: ['many', 'third'], ed: ['past', 'done'] }[ending] ?? [ending];
  // Among words of up to three letters nearly any two are close, so "in" and "on" get no name here
  // and are left to rows such as those about prepositions. Only the length of the old word counts.
  if (old.length < 4 || distance(old, meant) > 2) return [];
  // A word said fewer than 5 times in the films, or not at all, counts as a mistake in spelling;
  // from 5 on it is a real word mistaken for another. These are counts and not ranks. The Chinese
  // words were given 1000 in `counts`, so "beijing" is never called misspelt.
  return [(counts.get(old) ?? 0) < 5 ? 'misspelt' : 'alike'];
}
/**
 * The keys are the names that `verbForms` uses. There is no `past`, as "was" and "were" would both
 * claim it; `isPast` settles that.
 */
const be = { base: 'be', third: 'is', done: 'been', ing: 'being' };
/**
 * Only whole words fit, and short forms such as "isn't" or "i'm" don't, though the list BE in the
 * rows has them.
 */
const isBe = /^(?:am|is|are|was|were|be|been|being)$/;
/**
 * "can?" and "wo" are there for "can't" and "won't", which are "ca" and "wo" before their "n't".
 */
const isHelper =
  /^(?:am|is|are|was|were|do|does|did|have|has|had|can?|could|will|wo|would)(?:n't)?$/;
/**
 * Helpers are listed because their short forms belong here too. Any other word is past only if
 * that holds for every verb it may belong to: one that is also the base of another verb doesn't
 * count, nor does one like "put", whose past is the same as its base. An unknown word isn't past.
 */
const isPast = (word: string) =>
  /^(?:was|were|did|had|could|would)(?:n't)?$/.test(word) ||
  Boolean(verbsOf.get(word)?.every(({ past, base }) => past === word && base !== word));
