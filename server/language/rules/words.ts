/** The right word: pronouns, prepositions, adjectives and adverbs, spelling and capitals. */
import { bases, days, end, pasts, pattern, startAnd } from './patterns.ts';
import { lastWord, likeCase, type Rule, rule } from './rule.ts';

const objects: Record<string, string> = { i: 'me', he: 'him', she: 'her', we: 'us', they: 'them' };
const asObject: Rule['write'] = ([before, who]) => `${before} ${objects[who.toLowerCase()]}`;

const months =
  'january|february|march|april|may|june|july|august|september|october|november|december';
/** What shows that the words before it are a subject. */
const predicate = `(?= (?:${bases}|${pasts}|are|were|often|always|will)\\b)`;

export const wordRules: Rule[] = [
  // I am interesting in music.
  rule(
    '形容词',
    pattern`\b(am|is|are|was|were|be|become|became|get|got|feel|felt)((?: very| so| really| not)?) interesting in\b`,
    ([be, how]) => `${be}${how} interested in`,
    '人“对……感兴趣”用 interested in。',
  ),
  // I am very exciting.
  rule(
    '形容词',
    pattern`${startAnd}(i|we) (am|was|are|were|feel|felt)((?: very| so| really| too)?) (exciting|boring|surprising|tiring|worrying|relaxing|disappointing|amazing)\b${end}`,
    ([who, be, how, state]) =>
      // "I am amazing" may be meant.
      !how && /^(?:boring|amazing)$/i.test(state)
        ? null
        : `${who} ${be}${how} ${state.replace(/ing$/i, 'ed')}`,
    (_from, to) => `说人的感受用 ${lastWord(to)}；-ing 形式说的是事物。`,
  ),
  // He is more taller than me.
  rule(
    '比较级',
    pattern`\bmore (better|taller|bigger|easier|faster|stronger|happier|healthier|cheaper|older|younger|higher|longer)\b`,
    ([word], { text }) => likeCase(text, word),
    (_from, to) => `${to} 已经是比较级，不再加 more。`,
  ),
  // with the develop of China
  rule(
    '词性',
    pattern`\bwith the develop of\b`,
    (_groups, { text }) => likeCase(text, 'with the development of'),
    'the 后面用名词 development。',
  ),
  // I am very like it.
  rule(
    '副词',
    pattern`\bi(?: am|['’]m) very (like|love|want|hope|agree)\b`,
    ([word]) => `I really ${word}`,
    'like 这类词已经是动词，前面不加 am，也不用 very。',
  ),
  // I very like it.
  rule(
    '副词',
    pattern`\b(i|we|they|you|he|she) very (like|likes|liked|love|loves|loved|want|wants|enjoy|enjoys|enjoyed|hope|miss|thank|agree|need)\b`,
    ([who, word]) => `${who} really ${word}`,
    'very 不能直接修饰动词，可以用 really。',
  ),
  // She sings very good.
  rule(
    '副词',
    pattern`\b(?:plays?|played|sings?|sang|dances?|danced|speaks?|spoke|swims?|swam|draws?|drew|cooks?|cooked|runs?)(?: (?:english|chinese|basketball|football|the piano|the guitar|it|songs|pictures))? (?:very |so |really )?good\b${end}`,
    (_groups, { text }) => text.replace(/good$/i, 'well'),
    '说动作做得“好”用副词 well。',
  ),
  // He works hardly.
  rule(
    '副词',
    pattern`\b(?:study|studies|studied|work|works|worked|practise|train) (?:very )?hardly\b`,
    (_groups, { text }) => text.replace(/hardly$/i, 'hard'),
    '“努力”是 hard，hardly 是“几乎不”。',
  ),
  // He helps we.
  rule(
    '代词',
    pattern`\b(with|to|about|like|likes|love|loves|help|helps|helped|ask|asked|told|tell|thank|miss|from|at|gave|give|of) (he|she|we|they|i)\b(?=[.,!?;]|$| (?:very much|a lot|every|when|and|yesterday|with|to|because|so much)\b)(?! and i\b)`,
    asObject,
    (_from, to) => `动词和介词后面用宾格 ${lastWord(to)}。`,
  ),
  // It makes we happy.
  rule(
    '代词',
    pattern`\b(help|helps|let|lets|make|makes|want|wants) (we|they)(?= (?:to )?(?:${bases})\b)`,
    asObject,
    (_from, to) => `动词后面用宾格 ${lastWord(to)}。`,
  ),
  // She gave I a book.
  rule(
    '代词',
    pattern`\b(give|gives|gave|tell|told|send|sent|teach|taught|buy|bought|show|showed|ask|asked|help|helped) (i|he|we|they)(?= (?:a|an|the|some|many|lots|with)\b)`,
    asObject,
    (_from, to) => `动词后面用宾格 ${lastWord(to)}。`,
  ),
  // He name is Tom.
  rule(
    '代词',
    pattern`\b(he|she)(?= (?:name|hair|eyes|mother|father|family|parents|favourite|favorite|hobby|birthday|job)\b)`,
    ([who], { text }) => likeCase(text, who.toLowerCase() === 'he' ? 'his' : 'her'),
    (_from, to) => `表示“他的、她的”用 ${to.toLowerCase()}。`,
  ),
  // He is my a good friend.
  rule(
    '代词',
    pattern`\b(is|was|are) (my|his|her) a (good|best|great) friend\b`,
    ([be, whose, how]) => {
      const mine = { my: 'mine', his: 'his', her: 'hers' }[whose.toLowerCase()];
      return `${be} a ${how.toLowerCase() === 'best' ? 'good' : how} friend of ${mine}`;
    },
    '“我的一个好朋友”是 a good friend of mine。',
  ),
  // I and my brother went home.
  rule(
    '代词',
    pattern`(?<=^|[.!?] )(?:i|me) and (my \w+)${predicate}`,
    ([other]) => `${likeCase('My', other)} and I`,
    '说“我和别人”时，I 放在后面。',
  ),
  // My brother and me went home.
  rule(
    '代词',
    pattern`(?<=^|[.!?] )(my \w+|\w+) and me${predicate}`,
    ([other]) => `${other} and I`,
    '作主语用 I，不用 me。',
  ),
  // the boy which is tall
  rule(
    '代词',
    pattern`\b(boy|girl|man|woman|person|people|friend|friends|teacher|student|students|boys|girls) which(?= (?:is|are|was|were|has|have|had|can|will|likes?|helps?|helped|loves?|lives?|comes?|came|wears?|gave|wants?)\b)`,
    ([who]) => `${who} who`,
    '说人用 who。',
  ),
  // I went to home.
  rule(
    '介词',
    pattern`\b(go|goes|went|going|come|came|get|got|been) to (home|there|here|abroad)\b`,
    ([go, where]) => `${go} ${where}`,
    (from) => `${lastWord(from)} 是副词，前面不加 to。`,
  ),
  // I go to school by foot.
  rule('介词', pattern`\bby foot\b`, () => 'on foot', '“步行”是 on foot。'),
  // in Sunday
  rule(
    '介词',
    pattern`\b(in|at) (${days})(?=s?\b)`,
    ([before, day]) => `${likeCase(before, 'on')} ${day}`,
    '星期几前面用 on。',
  ),
  // in May 1st
  rule(
    '介词',
    pattern`\b(in|at) ((?:${months}) \d{1,2}(?:st|nd|rd|th)?)\b(?!\d)`,
    ([before, date]) => `${likeCase(before, 'on')} ${date}`,
    '具体到某一天用 on。',
  ),
  // in every day
  rule(
    '介词',
    pattern`\b(?:in|on|at) ((?:every|this|last|next) (?:morning|afternoon|evening|day|week|month|year|weekend|summer|winter|${days}))\b(?! life)`,
    ([time]) => time,
    (_from, to) => `${to.split(' ')[0]} 开头的时间前面不加介词。`,
  ),
  // in the weekend
  rule(
    '介词',
    pattern`\b(in) (the weekends?|weekends)\b`,
    ([before, time]) => `${likeCase(before, /^the/i.test(time) ? 'at' : 'on')} ${time}`,
    '“在周末”用 at the weekend 或 on weekends。',
  ),
  // I listen music.
  rule(
    '介词',
    pattern`\b(listen|listens|listened|listening) (music|the teacher|me|songs|english|the music|my teacher|him|her|them|the radio)\b`,
    ([listen, what]) => `${listen} to ${what}`,
    'listen 后面接宾语要加 to。',
  ),
  // We discussed about it.
  rule(
    '介词',
    pattern`\b(discuss|discussed|discussing) about\b`,
    ([discuss]) => discuss,
    'discuss 直接接宾语，不加 about。',
  ),
  // He is good in maths.
  rule(
    '介词',
    pattern`\b(?:am|is|are|was|were|be) (?:not |very |really )?good in (?:english|maths|math|chinese|sports|science|basketball|football|singing|dancing|drawing|swimming|history|music|art)\b`,
    (_groups, { text }) => text.replace(/good in/i, 'good at'),
    '“擅长”用 be good at。',
  ),
  // It is good to my health.
  rule(
    '介词',
    pattern`\b(good|bad) to ((?:my|your|our|their|his|her|the) (?:health|eyes|body|study|studies))\b`,
    ([how, what]) => `${how} for ${what}`,
    '“对……有好处、有坏处”用 good for、bad for。',
  ),
  // Although it rained, but we went out.
  rule(
    '连词',
    pattern`(?<=^|[.!?] )((?:although|though) [^.!?]{5,80}?), ?but\b`,
    ([clause]) => `${clause},`,
    'although 和 but 不能一起用，留一个就够了。',
  ),
  // Because it rained, so we stayed at home.
  rule(
    '连词',
    pattern`(?<=^|[.!?] )(because [^.!?]{5,80}?), ?so\b`,
    ([clause]) => `${clause},`,
    'because 和 so 不能一起用，留一个就够了。',
  ),
  // I havent seen it.
  rule(
    '拼写',
    pattern`\b(?:havent|arent|werent|wont|cant|ive|youve|weve|theyve|whats)\b`,
    (_groups, { text }) => text.replace(/(?=(?:t|ve|s)$)/i, "'"),
    (from, to) => `${from} 是缩写，应写作 ${to}。`,
  ),
  // She speaks english.
  rule(
    '大小写',
    new RegExp(
      `\\b(?:english|chinese|china|beijing|shanghai|america|american|england|british|japan|japanese|${days}|${months.replace('|march', '').replace('|may', '')}|christmas)\\b`,
      'g',
    ),
    (_groups, { text }) => text.charAt(0).toUpperCase() + text.slice(1),
    (_from, to) => `${to} 的第一个字母永远大写。`,
  ),
  // it is late.
  rule('大小写', /^[a-z]/g, (_groups, { text }) => text.toUpperCase(), '句子开头的字母要大写。'),
];
