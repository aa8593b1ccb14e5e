/** What Chinese pupils get wrong in English, as patterns, each with its reason in Chinese. */
import { baseOf, verb, verbs, wrongPast } from './forms.ts';

/**
 * Builds one bracketed choice for a pattern. Alternatives are tried from left to right, so the
 * longest words come first: children is tried before child. The brackets don't capture, which
 * matters because the rules count their groups, and a list put into a pattern must not shift those
 * numbers. Words go in unescaped, so an entry must hold nothing that means something else in a
 * pattern.
 */
const any = (list: Iterable<string>) =>
  `(?:${[...list].sort((a, b) => b.length - a.length).join('|')})`;
/**
 * The keys of verbs serve as the base forms. A verb that isn't in that table is invisible to the
 * rules built from these lists, so adding one there widens many patterns at once.
 */
const bases = any(verbs.keys());
/**
 * Leaves out verbs whose past looks like the base. The two rules that use this list name the bases
 * beside it, so such verbs still match there. The rules he-base and noun-base treat them with the
 * same care: "he put" may be past already, so it stays as it is.
 */
const pasts = any([...verbs.values()].flatMap((v) => (v.past === v.b ? [] : [v.past])));
/**
 * Forms with -s, each of which leads back to its base through verb: that is how we-third turns
 * "they plays" into "they play".
 */
const thirds = any([...verbs.values()].map((v) => v.s));
/**
 * Kept apart from the inflected forms, because modal-form and to-form correct an -ing form too
 * ("can going", "to going"), while do-form looks for past and -s forms alone.
 */
const ings = any([...verbs.values()].map((v) => v.ing));
/**
 * Past and -s forms that can't be read as a base. A past spelled like some verb's base is dropped,
 * or a correct "can" or "to" with that base would be taken for a mistake.
 */
const inflected = any(
  [...verbs.values()].flatMap((v) => [v.past, v.s]).filter((f) => !verbs.has(f)),
);
/**
 * Bare alternatives without brackets of their own, like the other lists written as one string. A
 * pattern has to put them in (?:…) or in a group, otherwise the first | would split the whole
 * pattern in two.
 */
const person =
  'mother|father|mum|dad|mom|brother|sister|friend|teacher|grandmother|grandfather|grandma|grandpa|cousin|uncle|aunt|classmate|deskmate|dog|cat';
/**
 * Read in both directions: the rules look up the plural of a matched noun, and every-plural
 * searches for the singular that has a given plural. So keys and values must be in small letters,
 * and no two nouns may share a plural. A new entry reaches number-noun, one-of, much-many,
 * every-plural and what-a at once. The nouns listed in we-student must all be keys here, or that
 * rule would write "undefined".
 */
const plurals: Record<string, string> = {
  friend: 'friends',
  book: 'books',
  student: 'students',
  people: 'people',
  thing: 'things',
  problem: 'problems',
  subject: 'subjects',
  game: 'games',
  movie: 'movies',
  film: 'films',
  photo: 'photos',
  picture: 'pictures',
  place: 'places',
  city: 'cities',
  country: 'countries',
  school: 'schools',
  teacher: 'teachers',
  classmate: 'classmates',
  lesson: 'lessons',
  question: 'questions',
  word: 'words',
  way: 'ways',
  reason: 'reasons',
  song: 'songs',
  tree: 'trees',
  flower: 'flowers',
  apple: 'apples',
  child: 'children',
  year: 'years',
  month: 'months',
  week: 'weeks',
  day: 'days',
  hour: 'hours',
  minute: 'minutes',
  animal: 'animals',
  dog: 'dogs',
  cat: 'cats',
  gift: 'gifts',
  present: 'presents',
  story: 'stories',
  hobby: 'hobbies',
  activity: 'activities',
  festival: 'festivals',
  advantage: 'advantages',
  car: 'cars',
  family: 'families',
  idea: 'ideas',
  mistake: 'mistakes',
  skill: 'skills',
  job: 'jobs',
  sister: 'sisters',
  brother: 'brothers',
  cousin: 'cousins',
  uncle: 'uncles',
  aunt: 'aunts',
  pet: 'pets',
  room: 'rooms',
  floor: 'floors',
  club: 'clubs',
  class: 'classes',
  girl: 'girls',
  boy: 'boys',
  parent: 'parents',
  meter: 'meters',
  kilometer: 'kilometers',
};
/**
 * A surname from the second list counts together with the word after it, so "Li Ming" is one
 * subject of two words. Neither pair of brackets captures, so a rule still finds the whole name in
 * a single group.
 */
const names =
  '(?:Tom|Jack|Peter|Lucy|Lily|Mike|Mary|Jim|Kate|Bob|Sam|Ben|Amy|Anna|Emma|David|John|Jane|Linda|Alice|Tony|Daming|Lingling|(?:Li|Wang|Zhang|Liu|Chen|Han|Xiao) [A-Z][a-z]+)';
/**
 * Plural subjects, used after words such as my, our or many. Irregular ones like people and
 * children have to be listed, since no ending gives them away.
 */
const groups =
  'friends|parents|classmates|teachers|students|children|people|brothers|sisters|grandparents|eyes|books|flowers|trees|animals';
/**
 * The singular nouns that may need a plural. The word people is its own plural, so "many people"
 * has nothing to correct.
 */
const nouns = any(Object.keys(plurals).filter((n) => n !== 'people'));
/** What may follow a noun phrase: so the noun is not the first half of a compound. */
const end = String.raw`(?=[.,!?;:]|$| (?:and|or|but|so|because|in|on|at|for|with|to|from|of|about|is|are|was|were|when|who|that|which|there|here|have|has|had|can|will|after|before|every|very|by|came|come|like|liked|i|we|they|you|he|she|too|now|forever|today|yesterday|tomorrow)\b)`;
/** Where a clause begins: before it no verb can reach over to the subject. */
const start = String.raw`(?<=^|[.,;:!?"] ?|\b(?:because|when|if|although|though|that|while|where|what|but|so|think|hope|know|say|said) )`;
/**
 * Words of time that may stand before a subject without a comma. The text ends in a space and a |,
 * because it is put in front of the other alternatives inside the lookbehind of startAnd: without
 * that last | it would run into the next one.
 */
const time = String.raw`\b(?:yesterday|today|last \w+|ago|every \w+|this morning|sometimes|usually|often|then|in the (?:morning|afternoon|evening)|at night|after \w+ing) |`;
const startAnd = start.replace('(?<=^|', `(?<=^|\\band |${time}`);
/**
 * Times that put a whole sentence in the past, such as "last night" or "two days ago". This
 * pattern and the two others used with test have no g flag: with it, test would remember where it
 * stopped and could miss a match in the next sentence.
 */
const pastMark =
  /\b(yesterday|last (?:night|week|weekend|month|year|term|summer|winter|spring|autumn|sunday|monday|tuesday|wednesday|thursday|friday|saturday)|(?:\w+) (?:days?|weeks?|months?|years?) ago)\b/i;
const habit = /\b(every|usually|often|always|sometimes|now|will|tomorrow|next)\b/i;
/**
 * The form of be for each pronoun, for missing-be and often-late. The keys are in small letters,
 * so the matched pronoun is lowered before the lookup.
 */
const subject: Record<string, string> = {
  i: 'am',
  he: 'is',
  she: 'is',
  it: 'is',
  we: 'are',
  you: 'are',
  they: 'are',
};
/**
 * The pronouns you and it are left out, since they look the same as subject and object. A rule
 * that looks up a pronoun here must not let those two into its group.
 */
const object: Record<string, string> = { i: 'me', he: 'him', she: 'her', we: 'us', they: 'them' };
/**
 * Base forms of verbs that tell what happened. In a story they may be put into the past even if
 * their own sentence names no time. Verbs such as like, know or live are not among them: what they
 * say can still be true today, so they need a past time in the sentence itself.
 */
const events = new Set(
  'go come make buy eat sing dance play say give see take arrive begin bring catch cook drink fall find get hear jump laugh leave lose meet open pick put run send sit swim talk tell throw visit walk wash watch win write cry start'.split(
    ' ',
  ),
);
const feeling =
  /\b(?:am|are) (?:very |so |really )?(?:happy|excited|exciting|sad|tired|hungry|surprised|angry|afraid|late|interested|bored|scared|worried)\b/i;
/** The sentence opens a story about the past. */
export const opensStory = (sentence: string) => pastMark.test(sentence) && !habit.test(sentence);
/**
 * Whether the sentence has an event verb that isn't in the past form yet, and no word of habit.
 * Each word is traced to its base through baseOf: "go" counts, "went" doesn't, as it is the past
 * already, and neither does a verb whose past looks like its base. The pattern takes small letters
 * only, so a capitalised first word is passed over, and a word without an entry doesn't count.
 */
export const isEvent = (sentence: string) =>
  [...sentence.matchAll(/\b[a-z]+\b/g)].some(
    ([w]) => events.has(baseOf.get(w)?.b ?? '') && baseOf.get(w)?.past !== w,
  ) && !habit.test(sentence);
/**
 * The same test as opensStory, asked by the rules about the sentence in hand. It doesn't depend on
 * the story flag, which the rules weigh separately.
 */
const isPast = (sentence: string) => pastMark.test(sentence) && !habit.test(sentence);
/**
 * An optional adverb between subject and verb, with its space inside the optional part, so that
 * "he go" and "he also go" both match. It isn't captured: a rule can't put it back from its
 * groups, and so has to keep that part of the match itself.
 */
const adverb = `(?:(?:also|often|always|usually|never|sometimes|really|just|still|only) )?`;
const keep = (from: string, to: string) =>
  /^[A-Z]/.test(from) && from !== 'I' && !/^I /.test(from)
    ? to.charAt(0).toUpperCase() + to.slice(1)
    : to;
/** Verbs that are no nouns, so that nothing else can be meant. */
const action =
  'go|eat|learn|listen|buy|write|read|make|take|get|become|speak|meet|see|sing|bring|choose|draw|tell|teach|know|give|find|send|grow|build|finish|arrive|wear|forget|study|swim';
/**
 * These count in on-date only with a day after them: "in May 5" becomes "on May 5", while "in May"
 * and "in May 2020" keep their "in", since one or two digits must end the number.
 */
const months =
  'january|february|march|april|may|june|july|august|september|october|november|december';
const ingOf = (v: string) => verb(v).ing;
/**
 * The g flag is required: matchAll throws without it. The i flag lets a pattern match at the start
 * of a sentence too, but the groups then come as they were typed, so a rule has to lower them
 * before it looks them up in a table. As the source is a string, a backslash for the pattern is
 * written twice unless String.raw is used.
 */
const R = (src: string) => new RegExp(src, 'gi');

/** [name, kind, pattern, what to write instead (null leaves it), why in Chinese] */
type Groups = [string, string, string, string, string];
/**
 * The function write gets the whole match, its groups counted from zero (g[0] is the first pair of
 * brackets), the full sentence and whether it is part of a story. What it returns replaces the
 * whole match, so it must repeat the words that stay. A group that took no part is undefined
 * despite its type, hence the ?? '' in there-is and we-student.
 */
type Rule = [
  name: string,
  kind: string,
  pattern: RegExp,
  write: (m: string, g: Groups, sentence: string, story: boolean) => string | null | undefined,
  why: (m: string, to: string) => string,
];
/**
 * The order decides, because words claimed by one rule are closed to those after it. In "Yesterday
 * he go home" past-time claims "he go" and writes "he went"; he-base would write "he goes" but
 * comes too late. Without a past time, past-time returns null and he-base gets its turn. Context
 * that needn't change belongs in a lookbehind or lookahead, so that other rules can still correct
 * those words. The rule for capitals stands last, as it concerns just one letter.
 */
export const rules: Rule[] = [
  [
    'apostrophe',
    '拼写',
    R(`\\b(havent|arent|werent|wont|cant|ive|youve|weve|theyve|whats)\\b`),
    (m) => keep(m, m.replace(/(?=(?:t|ve|s)$)/i, "'")),
    (m, to) => `${m} 是缩写，应写作 ${to}。`,
  ],
  [
    'wrong-past',
    '动词过去式',
    R(`\\b(${any(wrongPast.keys())})\\b`),
    (m) => wrongPast.get(m.toLowerCase()) ?? null,
    (m, to) => `${m} 的过去式不规则，应写作 ${to}。`,
  ],
  [
    'past-time',
    '时态',
    R(
      `${startAnd}(i|he|she|we|they|you|my (?:${person})|${names}|(?:my|our|many|some) (?:${groups})) ${adverb}(${bases}|${thirds}|am|is|are)\\b(?! (?:to )?been)`,
    ),
    (m, g, sentence, story) => {
      // With a form of be, a story alone isn't reason enough to change the tense. It takes I, we
      // or they with am or are, and a feeling somewhere in the sentence.
      const v = g[1].toLowerCase(),
        event = /^(i|we|they)$/i.test(g[0])
          ? /^(am|are)$/.test(v) && feeling.test(sentence)
          : false;
      if (
        !isPast(sentence) &&
        !(story && !habit.test(sentence) && (event || events.has(baseOf.get(v)?.b ?? '')))
      )
        return null;
      const was = /^(we|you|they)$/i.test(g[0]) ? 'were' : 'was';
      const to = /^(am|is|are)$/.test(v) ? was : verb(v).past;
      // Cuts the verb off the end of the match and puts the new form there, which keeps the
      // subject, its capitals and any adverb: "he also go" without its last two letters is "he
      // also ", and "went" follows. This works because the verb is the last thing matched, so a
      // pattern cut this way must end with that group; what stands in a lookahead doesn't count.
      return m.slice(0, -g[1].length) + to;
    },
    (_m, _to) => `句子说的是过去的事，动词要用过去式。`,
  ],
  [
    'he-base',
    '主谓一致',
    R(`${startAnd}(he|she|it) ${adverb}(${bases})\\b`),
    (m, g) =>
      verb(g[1].toLowerCase()).past === g[1].toLowerCase()
        ? null
        : m.slice(0, -g[1].length) + verb(g[1].toLowerCase()).s,
    (_m, _to) => `主语是第三人称单数，动词要加 -s（have 变 has）。`,
  ],
  [
    'noun-base',
    '主谓一致',
    R(
      `${start}((?:my|his|her|our) (?:best |good )?(?:${person}|school|family|class|city|hometown|bike|phone)|${names}) ${adverb}(${bases})\\b`,
    ),
    (m, g) =>
      verb(g[1].toLowerCase()).past === g[1].toLowerCase()
        ? null
        : m.slice(0, -g[1].length) + verb(g[1].toLowerCase()).s,
    (_m) => `主语是一个人，动词要加 -s（have 变 has）。`,
  ],
  [
    'we-is',
    '主谓一致',
    R(`${startAnd}(we|they|you|i(?= does)) (is|was|has|does)(?=\\b|n['’]t)`),
    (_m, g) => `${g[0]} ${{ is: 'are', was: 'were', has: 'have', does: 'do' }[g[1].toLowerCase()]}`,
    (m, to) => `${m.split(' ')[0]} 后面要用 ${to.split(' ')[1]}。`,
  ],
  [
    'i-is',
    '主谓一致',
    R(`${start}i (is|are|has|were(?= (?:very|so|at|in|a|an)\\b))\\b`),
    (_m, g) => `I ${{ is: 'am', are: 'am', has: 'have', were: 'was' }[g[0].toLowerCase()]}`,
    (_m, to) => `I 后面要用 ${to.split(' ')[1]}。`,
  ],
  [
    'we-third',
    '主谓一致',
    R(`${startAnd}(i|we|they|you) ${adverb}(${thirds})\\b`),
    (m, g) => m.slice(0, -g[1].length) + verb(g[1].toLowerCase()).b,
    (_m) => `主语不是第三人称单数，动词不加 -s。`,
  ],
  [
    'he-dont',
    '主谓一致',
    R(`${startAnd}(he|she|it|my (?:${person})|${names}) (don['’]t|do not|haven['’]t)\\b`),
    (_m, g) =>
      `${g[0]} ${{ d: g[1].includes(' ') ? 'does not' : "doesn't", h: "hasn't" }[g[1].charAt(0).toLowerCase()]}`,
    (_m, to) => `第三人称单数的否定式用 ${to.split(' ').pop()}。`,
  ],
  [
    'everyone-are',
    '主谓一致',
    R(`${startAnd}(everyone|everybody|someone|somebody|nobody|everything) (are|have|were)\\b`),
    (_m, g) => `${g[0]} ${{ are: 'is', have: 'has', were: 'was' }[g[1].toLowerCase()]}`,
    (m) => `${m.split(' ')[0]} 按单数看待。`,
  ],
  [
    'modal-form',
    '情态动词',
    R(
      `\\b(can|could|will|would|should|must|may|might|can['’]t|couldn['’]t|won['’]t|wouldn['’]t|shouldn['’]t|cannot) ${adverb}(${inflected}|${ings})\\b(?! (?:is|are)\\b)`,
    ),
    (m, g) =>
      /^(found|left|felt|saw|thought)$/i.test(g[1]) && /^will$/i.test(g[0])
        ? null
        : m.slice(0, -g[1].length) + verb(g[1].toLowerCase()).b,
    (_m) => `情态动词后面用动词原形。`,
  ],
  [
    'do-form',
    '助动词',
    R(`\\b(did|didn['’]t|did not|doesn['’]t|don['’]t|does not|do not) ${adverb}(${inflected})\\b`),
    (m, g) => (/^did$/i.test(g[0]) ? null : m.slice(0, -g[1].length) + verb(g[1].toLowerCase()).b),
    (_m) => `don't、doesn't、didn't 后面用动词原形。`,
  ],
  [
    'to-form',
    '不定式',
    R(
      `\\b(want|wants|wanted|need|needs|needed|like|likes|liked|love|loves|hope|hopes|hoped|decide|decided|plan|planned|try|tried|have|has|had|wish|learn|learned|hard|easy|difficult|necessary|glad|happy|important|how|begin|began|start|started|able|going) to (${inflected}|${ings})\\b`,
    ),
    (m, g) => m.slice(0, -g[1].length) + verb(g[1].toLowerCase()).b,
    (_m) => `to 后面用动词原形。`,
  ],
  [
    'modal-to',
    '情态动词',
    R(`\\b(can|should|must|can['’]t|mustn['’]t|shouldn['’]t) to ([a-z]+)\\b`),
    (_m, g) => `${g[0]} ${g[1]}`,
    (_m) => `情态动词后面不加 to。`,
  ],
  [
    'enjoy-to',
    '动名词',
    R(
      `\\b(enjoy|enjoys|enjoyed|finish|finishes|finished|practise|practised|practice|practiced|keep|keeps|kept|mind) to (${bases})\\b`,
    ),
    (_m, g) => `${g[0]} ${verb(g[1].toLowerCase()).ing}`,
    (m) => `${m.split(' ')[0]} 后面用动词的 -ing 形式。`,
  ],
  [
    'after-base',
    '动名词',
    R(
      `\\b(after|before|without|by|thank you for|thanks for|good at|interested in|forward to) (${bases})(?= (?:the|my|a|an|your|his|her|our|this|it|we|i|they|me|from|to|with|football|basketball|english|tv|music|lunch|dinner|breakfast|homework|games)\\b)`,
    ),
    (_m, g) =>
      /^(play|show|help|answer|visit|call|love|study|practice|practise|dance|dream|walk|work|use|look|travel|cook|drink|wish|hope|change|return|plan|rain|plant|talk|phone|smile|start|wash|paint|like|need|share|promise|stop|touch|worry|turn|run|ride|drive|fall|fight|win|watch|stay|live|cry|jump|drop|sleep|die)$/i.test(
        g[1],
      ) && !/thank|good at|interested|forward/i.test(g[0])
        ? null
        : `${g[0]} ${verb(g[1].toLowerCase()).ing}`,
    (_m) => `介词后面用动词的 -ing 形式。`,
  ],
  [
    'there-is',
    '主谓一致',
    R(
      `\\bthere (is|was|are|were|has|have|had)(?= (?:(?:also|so) )?(many|some|two|three|four|five|six|seven|eight|nine|ten|lots of|a lot of|an?(?! (?:number|lot|few|couple|group|variety|range|series|great|little) )|no|several)\\b( \\w+)?( \\w+)?)`,
    ),
    (m, g) => {
      // The amount and the two words after it are captured inside a lookahead, so they can be read
      // here without being part of the match, which is just "there is". That leaves "two book" in
      // "there is two book" open to number-noun. Either following word may be missing; a captured
      // one brings its space along, so the two can simply be joined.
      const v = g[0].toLowerCase(),
        q = g[1].toLowerCase(),
        next = `${g[2] ?? ''}${g[3] ?? ''}`.toLowerCase();
      // A number, many or several settles the plural. After some, lots of or a lot of, the next
      // two words must show it: people, children, or an ending in s that isn't ss or us. So "some
      // books" is plural and "some water" isn't. News and words with -ness or -ous speak against
      // it, because their s is no plural: "a lot of delicious food" stays singular.
      const many =
        /^(many|several|two|three|four|five|six|seven|eight|nine|ten)$/.test(q) ||
        (/some|lots of|a lot of/.test(q) &&
          /\b(people|children|\w+[^su]s)\b/.test(next) &&
          !/\bnews|\w+ness|\w+ous\b/.test(next));
      // Has and have count as present and become is or are; had falls to the other branch with was
      // and were. If the amount is neither clearly plural nor a or an, as with "no" or "some
      // water", the result is null.
      const be = /^(is|are|has|have)$/.test(v)
        ? many
          ? 'are'
          : /^(a|an)$/.test(q)
            ? 'is'
            : null
        : many
          ? 'were'
          : /^(a|an)$/.test(q)
            ? 'was'
            : null;
      // Nothing is written if the number stayed open or the verb is right already. Forms of have
      // can't equal the new verb, so they are replaced whenever the number is known.
      return be && be !== v ? keep(m, `there ${be}`) : null;
    },
    (m, to) =>
      /ha[sdv]/.test(m)
        ? `表示“有什么”用 there ${to.split(' ')[1]}，不用 ${m.split(' ')[1]}。`
        : `后面的名词是复数，用 there ${to.split(' ')[1]}。`,
  ],
  [
    'number-noun',
    '名词单复数',
    R(
      `\\b(many|more and more|both|two|three|four|five|six|seven|eight|nine|ten|several|these|those|a few|lots of|a lot of|different|so many|too many) (${nouns})\\b${end}`,
    ),
    (_m, g) => (/^different$/i.test(g[0]) ? null : `${g[0]} ${plurals[g[1].toLowerCase()]}`),
    (m, to) => `${m.split(' ').slice(0, -1).join(' ')} 后面用复数 ${to.split(' ').pop()}。`,
  ],
  [
    'one-of',
    '名词单复数',
    R(
      `\\bone of (my|his|her|our|their|the|your) ((?:best|most \\w+|good|\\w+est) )?(${nouns})\\b${end}`,
    ),
    (m, g) => m.slice(0, -g[2].length) + plurals[g[2].toLowerCase()],
    (_m, to) => `one of 后面用复数 ${to.split(' ').pop()}。`,
  ],
  [
    'mass',
    '不可数名词',
    R(
      `\\b(homework|information|advice|furniture|equipment|knowledge|housework|luggage|weather)s\\b`,
    ),
    (_m, g) => g[0],
    (_m, to) => `${to} 不可数，没有复数形式。`,
  ],
  [
    'many-mass',
    '不可数名词',
    R(
      `\\bmany (homework|information|advice|money|water|time|housework|knowledge|fun|food|rain|snow|work|milk|traffic)\\b(?! \\w+s\\b)${end}`,
    ),
    (m, g) => keep(m, `a lot of ${g[0]}`),
    (m) => `${m.split(' ')[1]} 不可数，不能用 many 修饰。`,
  ],
  [
    'feeling-ing',
    '形容词',
    R(
      `\\b(am|is|are|was|were|be|become|became|get|got|feel|felt)((?: very| so| really| not)?) interesting in\\b`,
    ),
    (_m, g) => `${g[0]}${g[1]} interested in`,
    () => `人“对……感兴趣”用 interested in。`,
  ],
  [
    'exciting',
    '形容词',
    R(
      `${startAnd}(i|we) (am|was|are|were|feel|felt)((?: very| so| really| too)?) (exciting|boring|surprising|tiring|worrying|relaxing|disappointing|amazing)\\b${end}`,
    ),
    (_m, g) =>
      /^(boring|amazing)$/i.test(g[3]) && g[2] === ''
        ? null
        : `${g[0]} ${g[1]}${g[2]} ${g[3].replace(/ing$/i, 'ed')}`,
    (_m, to) => `说人的感受用 ${to.split(' ').pop()}；-ing 形式说的是事物。`,
  ],
  [
    'very-verb',
    '副词',
    R(
      `\\b(i|we|they|you|he|she) very (like|likes|liked|love|loves|loved|want|wants|enjoy|enjoys|enjoyed|hope|miss|thank|agree|need)\\b`,
    ),
    (_m, g) => `${g[0]} really ${g[1]}`,
    () => `very 不能直接修饰动词，可以用 really。`,
  ],
  [
    'pronoun-object',
    '代词',
    R(
      `\\b(with|to|about|like|likes|love|loves|help|helps|helped|ask|asked|told|tell|thank|miss|from|at|gave|give|of) (he|she|we|they|i)\\b(?=[.,!?;]|$| (?:very much|a lot|every|when|and|yesterday|with|to|because|so much)\\b)(?! and i\\b)`,
    ),
    (_m, g) => (/^i$/i.test(g[1]) ? `${g[0]} me` : `${g[0]} ${object[g[1].toLowerCase()]}`),
    (_m, to) => `动词和介词后面用宾格 ${to.split(' ').pop()}。`,
  ],
  [
    'help-we',
    '代词',
    R(`\\b(help|helps|let|lets|make|makes|want|wants) (we|they)(?= (?:to )?(?:${bases})\\b)`),
    (_m, g) => `${g[0]} ${object[g[1].toLowerCase()]}`,
    (_m, to) => `动词后面用宾格 ${to.split(' ').pop()}。`,
  ],
  [
    'he-name',
    '代词',
    R(
      `\\b(he|she)(?= (name|hair|eyes|mother|father|family|parents|favourite|favorite|hobby|birthday|job)\\b)`,
    ),
    (m, g) => keep(m, g[0].toLowerCase() === 'he' ? 'his' : 'her'),
    (_m, to) => `表示“他的、她的”用 ${to.toLowerCase()}。`,
  ],
  [
    'go-home',
    '介词',
    R(`\\b(go|goes|went|going|come|came|get|got|been) to (home|there|here|abroad)\\b`),
    (_m, g) => `${g[0]} ${g[1]}`,
    (m) => `${m.split(' ').pop()} 是副词，前面不加 to。`,
  ],
  [
    'on-day',
    '介词',
    R(`\\b(in|at) (sunday|monday|tuesday|wednesday|thursday|friday|saturday)(?=s?\\b)`),
    (_m, g) => `${keep(g[0], 'on')} ${g[1]}`,
    () => `星期几前面用 on。`,
  ],
  [
    'listen-to',
    '介词',
    R(
      `\\b(listen|listens|listened|listening) (music|the teacher|me|songs|english|the music|my teacher|him|her|them|the radio)\\b`,
    ),
    (_m, g) => `${g[0]} to ${g[1]}`,
    () => `listen 后面接宾语要加 to。`,
  ],
  [
    'good-at',
    '介词',
    R(
      `\\b(am|is|are|was|were|be) (not |very |really )?good in (english|maths|math|chinese|sports|science|basketball|football|singing|dancing|drawing|swimming|history|music|art)\\b`,
    ),
    (m, _g) => m.replace(/good in/i, 'good at'),
    () => `“擅长”用 be good at。`,
  ],
  [
    'play-the',
    '冠词',
    R(
      `\\b(play|plays|played|playing) the (basketball|football|soccer|chess|table tennis|tennis|badminton|volleyball|computer games)\\b`,
    ),
    (_m, g) => `${g[0]} ${g[1]}`,
    () => `球类和棋类前面不加 the。`,
  ],
  [
    'play-piano',
    '冠词',
    R(`\\b(play|plays|played|playing) (piano|guitar|violin|drums)\\b`),
    (_m, g) => `${g[0]} the ${g[1]}`,
    () => `乐器前面要加 the。`,
  ],
  [
    'although-but',
    '连词',
    R(`(?<=^|[.!?] )(although|though) ([^.!?]{5,80}?), ?but\\b`),
    (_m, g) => `${g[0]} ${g[1]},`,
    () => `although 和 but 不能一起用，留一个就够了。`,
  ],
  [
    'because-so',
    '连词',
    R(`(?<=^|[.!?] )(because) ([^.!?]{5,80}?), ?so\\b`),
    (_m, g) => `${g[0]} ${g[1]},`,
    () => `because 和 so 不能一起用，留一个就够了。`,
  ],
  [
    'discuss-about',
    '介词',
    R(`\\b(discuss|discussed|discussing) about\\b`),
    (_m, g) => g[0],
    () => `discuss 直接接宾语，不加 about。`,
  ],
  [
    'am-agree',
    '动词',
    R(
      `${startAnd}(i|we|you|they) (?:am|are) (agree|like|love|want|think|hope|have|know|need|go|play|enjoy)\\b(?! (?:to be)\\b)`,
    ),
    (_m, g) => `${g[0]} ${g[1]}`,
    (m) => `${m.split(' ').pop()} 已经是动词，前面不加 be 动词。`,
  ],
  [
    'missing-be',
    '缺少动词',
    R(
      `${start}(it|he|she|i|we|they) (very|so) (good|happy|beautiful|nice|interesting|important|kind|sad|tired|delicious|big|funny|fun|cool|friendly|cute|tall|hot|cold|excited|busy)\\b`,
    ),
    (_m, g, sentence) =>
      `${g[0]} ${isPast(sentence) ? (/^(we|they)$/i.test(g[0]) ? 'were' : 'was') : subject[g[0].toLowerCase()]} ${g[1]} ${g[2]}`,
    (_m, to) => `形容词前面少了 be 动词 ${to.split(' ')[1]}。`,
  ],
  [
    'want-verb',
    '不定式',
    R(`\\b(want|wants|wanted|decide|decided|hope|hopes) (${bases}|be)\\b(?! (?:from|of|for)\\b)`),
    (_m, g) =>
      /^(help|love|change|answer|hope|drink|walk|work|call|play|show|talk|dream)$/i.test(g[1])
        ? null
        : `${g[0]} to ${g[1]}`,
    (m, _to) => `${m.split(' ')[0]} 后面接动词要加 to。`,
  ],
  [
    'with-develop',
    '词性',
    R(`\\bwith the develop of\\b`),
    (m) => keep(m, 'with the development of'),
    () => `the 后面用名词 development。`,
  ],
  [
    'more-er',
    '比较级',
    R(
      `\\bmore (better|taller|bigger|easier|faster|stronger|happier|healthier|cheaper|older|younger|higher|longer)\\b`,
    ),
    (m, g) => keep(m, g[0]),
    (_m, to) => `${to} 已经是比较级，不再加 more。`,
  ],
  [
    'yesterday-is',
    '时态',
    R(`(?<=^|[.!?] )(yesterday|last \\w+day) is\\b`),
    (_m, g) => `${g[0]} was`,
    () => `昨天的事用 was。`,
  ],
  [
    'they-third',
    '主谓一致',
    R(
      `${startAnd}((?:my|his|her|our|their|the|many|some|most|all)(?: good| best| old)? (?:${groups})) ${adverb}(${thirds}|is|was)\\b`,
    ),
    (m, g) =>
      m.slice(0, -g[1].length) +
      ({ is: 'are', was: 'were' }[g[1].toLowerCase()] ?? verb(g[1].toLowerCase()).b),
    (_m, to) => `主语是复数，动词用 ${to.split(' ').pop()}。`,
  ],
  [
    'like-verb',
    '动名词',
    R(
      `\\b(like|likes|liked|love|loves|loved) (listen|sing|eat|go|write|read|learn|buy|take|meet|make|play|swim|speak|run)\\b(?= [a-z]|[.,!?]|$)(?! (?:is|are|was)\\b)`,
    ),
    (_m, g) => `${g[0]} ${verbs.get(g[1].toLowerCase())?.ing ?? `${g[1]}ing`}`,
    (m) => `${m.split(' ')[0]} 后面的动词用 -ing 形式或 to do。`,
  ],
  [
    'a-best',
    '冠词',
    R(
      `\\ba (best|happiest|biggest|tallest|most important|most beautiful|most interesting|worst|oldest|youngest)(?= \\w+ (?:in|of|i|that)\\b)`,
    ),
    (m, g) => keep(m, `the ${g[0]}`),
    () => `最高级前面用 the。`,
  ],
  [
    'will-adjective',
    '缺少动词',
    R(
      `\\b(will|can|must|should|may) (bad|good|happy|better|sad|tired|ill|late|healthy|careful|useful|angry|important)\\b${end}`,
    ),
    (_m, g) => `${g[0]} be ${g[1]}`,
    () => `情态动词和形容词之间少了 be。`,
  ],
  ['on-foot', '介词', R(`\\bby foot\\b`), () => 'on foot', () => `“步行”是 on foot。`],
  [
    'told-dont',
    '不定式',
    R(`\\b(told|tell|tells|asked|asks|ask) (me|us|him|her|them) don['’]t\\b`),
    (_m, g) => `${g[0]} ${g[1]} not to`,
    () => `“叫某人不要做”用 tell sb. not to do。`,
  ],
  [
    'much-many',
    '数量词',
    R(`\\b(much|too much|so much) (${any(Object.values(plurals))})\\b`),
    (_m, g) => `${g[0].replace(/much/i, 'many')} ${g[1]}`,
    () => `可数名词复数用 many。`,
  ],
  [
    'am-very-like',
    '副词',
    R(`\\b(i)(?: am|['’]m) very (like|love|want|hope|agree)\\b`),
    (_m, g) => `I really ${g[1]}`,
    () => `like 这类词已经是动词，前面不加 am，也不用 very。`,
  ],
  [
    'we-student',
    '名词单复数',
    R(
      `${startAnd}(we|they) (are|were|will be|can be|became)( (?:all|both|good|best|very good))? ?(?:a )?(student|friend|classmate|teacher|girl|boy|child)\\b${end}`,
    ),
    (_m, g) => `${g[0]} ${g[1]}${g[2] ?? ''} ${plurals[g[3].toLowerCase()]}`,
    () => `主语是复数，后面的名词也用复数。`,
  ],
  [
    'gave-i',
    '代词',
    R(
      `\\b(give|gives|gave|tell|told|send|sent|teach|taught|buy|bought|show|showed|ask|asked|help|helped) (i|he|we|they)(?= (?:a|an|the|some|many|lots|with)\\b)`,
    ),
    (_m, g) => `${g[0]} ${object[g[1].toLowerCase()]}`,
    (_m, to) => `动词后面用宾格 ${to.split(' ').pop()}。`,
  ],
  [
    'go-to-ing',
    '动名词',
    R(
      `\\b(go|goes|went|going) to (swimming|shopping|climbing|fishing|skating|skiing|hiking|camping|running|boating|cycling)\\b`,
    ),
    (_m, g) => `${g[0]} ${g[1]}`,
    (m) => `${m.split(' ').pop()} 前面不加 to。`,
  ],
  [
    'have-base',
    '完成时',
    R(
      `\\b(i|we|you|they|he|she|have|has) ?(have|has|['’]ve)? (already |just |never |ever )?(learn|live|see|go|write|know|finish|forget|buy|study|lose|eat|become)\\b(?= (?:the|my|a|an|english|chinese|in|here|there|for|to|it|him|her|many|this)\\b)`,
    ),
    (m, g) => (g[1] ? m.slice(0, -g[3].length) + verb(g[3].toLowerCase()).done : null),
    () => `have 后面用过去分词。`,
  ],
  [
    'hobby-is',
    '动名词',
    R(
      `\\b(hobby|hobbies|favou?rite sport) (is|are|was) (${action}|play|watch|collect|run|dance|paint|cook)\\b`,
    ),
    (_m, g) => `${g[0]} ${g[1]} ${ingOf(g[2])}`,
    () => `说爱好是“做什么”，动词用 -ing 形式。`,
  ],
  [
    'lets-to',
    '不定式',
    R(
      `\\b(let['’]s|let us|let me|let him|let her|let them|make me|makes me|made me) to (?=[a-z]+\\b)`,
    ),
    (_m, g) => `${g[0]} `,
    () => `let、make 后面直接用动词原形。`,
  ],
  [
    'on-date',
    '介词',
    R(`\\b(in|at) ((?:${months}) \\d{1,2}(?:st|nd|rd|th)?)\\b(?!\\d)`),
    (_m, g) => `${keep(g[0], 'on')} ${g[1]}`,
    () => `具体到某一天用 on。`,
  ],
  [
    'my-a-friend',
    '代词',
    R(`\\b(is|was|are) (my|his|her) a (good|best|great) friend\\b`),
    (_m, g) =>
      `${g[0]} a ${g[2] === 'best' ? 'good' : g[2]} friend of ${{ my: 'mine', his: 'his', her: 'hers' }[g[1].toLowerCase()]}`,
    () => `“我的一个好朋友”是 a good friend of mine。`,
  ],
  [
    'every-plural',
    '名词单复数',
    R(`\\b(every|each|another) (${any(Object.values(plurals).filter((p) => p !== 'people'))})\\b`),
    (_m, g) => `${g[0]} ${Object.keys(plurals).find((k) => plurals[k] === g[1].toLowerCase())}`,
    (m) => `${m.split(' ')[0]} 后面用单数。`,
  ],
  [
    'do-good',
    '副词',
    R(
      `\\b(plays?|played|sings?|sang|dances?|danced|speaks?|spoke|swims?|swam|draws?|drew|cooks?|cooked|runs?)((?: (?:english|chinese|basketball|football|the piano|the guitar|it|songs|pictures))?) (very |so |really )?good\\b${end}`,
    ),
    (m) => m.replace(/good$/i, 'well'),
    () => `说动作做得“好”用副词 well。`,
  ],
  [
    'spend-to',
    '动名词',
    R(`\\b((?:spend|spends|spent)(?: \\w+){1,4}?) to (${bases})\\b`),
    (_m, g) => `${g[0]} ${ingOf(g[1])}`,
    () => `spend 时间后面用 -ing 形式。`,
  ],
  [
    'look-forward',
    '动名词',
    R(`\\b(?:(am|is|are|['’]m) )?(look|looking) forward to (${bases})\\b(?! of)`),
    (_m, g) => `${g[0] ? `${g[0]} looking` : g[1]} forward to ${ingOf(g[2])}`,
    () => `look forward to 后面用 -ing 形式。`,
  ],
  [
    'i-and',
    '代词',
    R(
      `(?<=^|[.!?] )(?:i|me) and (my \\w+)(?= (?:${bases}|${pasts}|are|were|often|always|will)\\b)`,
    ),
    (_m, g) => `${g[0].charAt(0).toUpperCase()}${g[0].slice(1)} and I`,
    () => `说“我和别人”时，I 放在后面。`,
  ],
  [
    'what-a',
    '感叹句',
    R(`(?<=^|[.!?] )what an? (\\w+ )(${any(Object.values(plurals))}|weather|news|music|fun)\\b`),
    (_m, g) => `What ${g[0]}${g[1]}`,
    () => `复数和不可数名词前面没有 a。`,
  ],
  [
    'time-to',
    '不定式',
    R(`\\b(it(?:['’]s| is) time) (${bases})\\b`),
    (_m, g) => `${g[0]} to ${g[1]}`,
    () => `“该做什么了”用 It's time to do。`,
  ],
  [
    'is-belong',
    '动词',
    R(`\\b(is|are|was|were) belongs? to\\b`),
    (_m, g) =>
      ({ is: 'belongs to', are: 'belong to', was: 'belonged to', were: 'belonged to' })[
        g[0].toLowerCase()
      ],
    () => `belong 是动词，前面不加 be。`,
  ],
  [
    'a-news',
    '不可数名词',
    R(
      `\\b(?:a|an) ((?:good|bad|great|useful|important|interesting|nice|fine|beautiful|big) )(news|advice|information|weather|homework|knowledge|music|fun|work)\\b${end}`,
    ),
    (_m, g) => `${g[0]}${g[1]}`,
    (m) => `${m.split(' ').pop()} 不可数，前面没有 a。`,
  ],
  [
    'hardly',
    '副词',
    R(`\\b(study|studies|studied|work|works|worked|practise|train) (?:very )?hardly\\b`),
    (m, _g) => m.replace(/hardly/i, 'hard'),
    () => `“努力”是 hard，hardly 是“几乎不”。`,
  ],
  [
    'is-base',
    '动词',
    R(
      `${startAnd}(i|he|she|we|they|my (?:${person})|${names}) (am|is|are) (${action})\\b(?! (?:to be)\\b)`,
    ),
    (_m, g, sentence) => {
      // The form of be and the bare verb can't both stay, and the rest of the sentence decides
      // which of them gives way.
      const v = verb(g[2].toLowerCase());
      // With a word of habit, be is dropped: "He is go to school every day" becomes "He goes", and
      // after am or are the base is left. Otherwise be stays and the verb takes -ing: "He is go to
      // school" becomes "He is going". For know, forget, finish and become neither reading is
      // clear enough, so the words are left alone.
      return habit.test(sentence)
        ? `${g[0]} ${g[1].toLowerCase() === 'is' ? v.s : v.b}`
        : /^(know|forget|finish|become)$/.test(v.b)
          ? null
          : `${g[0]} ${g[1]} ${v.ing}`;
    },
    (_m, _to) => `be 动词后面不能直接接动词原形。`,
  ],
  [
    'of-base',
    '动名词',
    R(
      `\\b(afraid of|fond of|tired of|instead of|how about|what about|without|good at|interested in|way of) (${action})\\b`,
    ),
    (_m, g) => `${g[0]} ${ingOf(g[1])}`,
    () => `介词后面用动词的 -ing 形式。`,
  ],
  [
    'in-every',
    '介词',
    R(
      `\\b(?:in|on|at) ((?:every|this|last|next) (?:morning|afternoon|evening|day|week|month|year|weekend|summer|winter|sunday|monday|tuesday|wednesday|thursday|friday|saturday))\\b(?! life)`,
    ),
    (_m, g) => g[0],
    (_m, to) => `${to.split(' ')[0]} 开头的时间前面不加介词。`,
  ],
  [
    'boy-which',
    '代词',
    R(
      `\\b(boy|girl|man|woman|person|people|friend|friends|teacher|student|students|boys|girls) which(?= (?:is|are|was|were|has|have|had|can|will|likes?|helps?|helped|loves?|lives?|comes?|came|wears?|gave|wants?)\\b)`,
    ),
    (_m, g) => `${g[0]} who`,
    () => `说人用 who。`,
  ],
  [
    'good-to-health',
    '介词',
    R(
      `\\b(good|bad|harmful) to ((?:my|your|our|their|his|her|the) (?:health|eyes|body|study|studies))\\b`,
    ),
    (_m, g) => (/harmful/i.test(g[0]) ? null : `${g[0]} for ${g[1]}`),
    () => `“对……有好处、有坏处”用 good for、bad for。`,
  ],
  [
    'and-past',
    '时态',
    R(
      `\\band (${action}|visit|play|have|watch|help|dance|cook|swim|wash|laugh)\\b(?= (?:a|an|the|my|our|some|many|his|her|to|it|football|basketball|lunch|dinner|home|back)\\b|[.,!?]|$)`,
    ),
    (_m, g, sentence, story) =>
      (isPast(sentence) || (story && events.has(g[0].toLowerCase()) && !habit.test(sentence))) &&
      !/\b(to|can|could|let|will|would|did|didn't|should|make|made|help|helped|and \w+ and) \w+[^.]*\band\b/i.test(
        sentence,
      ) &&
      verb(g[0].toLowerCase()).past !== g[0].toLowerCase()
        ? `and ${verb(g[0].toLowerCase()).past}`
        : null,
    () => `两个动作都是过去的事，and 后面也用过去式。`,
  ],
  [
    'years-old',
    '名词单复数',
    R(
      `\\b(two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|eighteen|[2-9]|\\d\\d) year old\\b`,
    ),
    (_m, g) => `${g[0]} years old`,
    () => `说年龄用 years old。`,
  ],
  [
    'at-weekend',
    '介词',
    R(`\\b(in) (the weekends?|weekends)\\b`),
    (_m, g) => `${keep(g[0], /^the/i.test(g[1]) ? 'at' : 'on')} ${g[1]}`,
    () => `“在周末”用 at the weekend 或 on weekends。`,
  ],
  [
    'often-late',
    '缺少动词',
    R(
      `${start}(i|he|she|it|we|they) (always|often|usually|never) (late|happy|busy|kind|tired|friendly|ready|sad|hungry|ill)\\b`,
    ),
    (_m, g) => `${g[0]} ${subject[g[0].toLowerCase()]} ${g[1]} ${g[2]}`,
    (_m, to) => `形容词前面少了 be 动词 ${to.split(' ')[1]}。`,
  ],
  [
    'how-many-mass',
    '不可数名词',
    R(`\\bhow many (homework|information|advice|money|water|time|housework|milk|food|rain)\\b`),
    (m, g) => `${keep(m, 'how much')} ${g[0]}`,
    (m) => `${m.split(' ').pop()} 不可数，用 how much。`,
  ],
  [
    'friends-and-me',
    '代词',
    R(`(?<=^|[.!?] )(my \\w+|\\w+) and me(?= (?:${bases}|${pasts}|are|were|often|always|will)\\b)`),
    (_m, g) => `${g[0]} and I`,
    () => `作主语用 I，不用 me。`,
  ],
  [
    'proper',
    '大小写',
    /\b(english|chinese|china|beijing|shanghai|america|american|england|british|japan|japanese|monday|tuesday|wednesday|thursday|friday|saturday|sunday|january|february|april|june|july|august|september|october|november|december|christmas)\b/g,
    (m) => m.charAt(0).toUpperCase() + m.slice(1),
    (_m, to) => `${to} 的第一个字母永远大写。`,
  ],
  ['capital', '大小写', /^[a-z]/g, (m) => m.toUpperCase(), () => `句子开头的字母要大写。`],
];
/**
 * A replacement at the very start gets its capital here, because it has claimed the first letter
 * and the last rule can no longer reach it: "he go to school" becomes "He goes", not "he goes".
 */
const capital = (_text: string, at: number, to: string) =>
  at === 0 ? to.charAt(0).toUpperCase() + to.slice(1) : to;
/** All faults of a sentence, first come first served where they overlap. */
export interface Fault {
  /**
   * Set by check to the name of the rule. A fault that comes from elsewhere may do without it, and
   * apply doesn't read it.
   */
  rule?: string;
  /**
   * The heading in Chinese; several rules share one.
   */
  kind: string;
  /**
   * Counted in the string that was checked. If that was cut from a longer text, both positions
   * have to be moved before apply gets the longer one.
   */
  start: number;
  /**
   * The position just after the last character, so that end minus start is the length of from.
   */
  end: number;
  /**
   * The words exactly as typed. The function apply puts them back if there is no replacement.
   */
  from: string;
  /**
   * Null marks a fault without a correction; the faults from check all have one. An empty string
   * is something else: apply would delete the words.
   */
  to: string | null;
  why: string;
}
/**
 * Every rule reads the sentence as it was typed, not as earlier rules would leave it, so all
 * positions refer to the same string. Pass one sentence without space before it: several patterns
 * look for its first character, and a past time or a habit counts for the whole of it. With story
 * set, past-time and and-past also correct event verbs in sentences that name no time.
 */
export function check(sentence: string, story = false) {
  const found: (Fault & { to: string })[] = [];
  // The stretches in quotation marks, straight or curly, each from its opening mark up to just
  // after the closing one. If the closing mark is missing, the stretch runs to the end of the
  // sentence.
  const quoted = [...sentence.matchAll(/["“][^"”]*["”]?/g)].map(
    (m) => [m.index, m.index + m[0].length] as const,
  );
  for (const [rule, kind, pattern, write, why] of rules) {
    for (const m of sentence.matchAll(pattern)) {
      // The first element of a match is the whole of it, so it is cut off to make g[0] the first
      // group. The cast hides that a group may be undefined.
      const to = write(m[0], m.slice(1) as Groups, sentence, story);
      // The loose comparison catches undefined as well as null. A rule that changes nothing must
      // leave here, before anything is recorded, or it would keep the words from the rules after
      // it.
      if (to == null || to === m[0]) continue;
      if (quoted.some(([a, b]) => m.index >= a && m.index < b)) continue;
      // Two stretches overlap if each begins before the other ends. As the ends are exclusive,
      // neighbours don't: 0 to 8 and 9 to 17 are both kept.
      if (found.some((f) => f.start < m.index + m[0].length && m.index < f.end)) continue;
      // The explanation gets the replacement as the rule wrote it, before a capital is added for
      // the start of the sentence.
      found.push({
        rule,
        kind,
        start: m.index,
        end: m.index + m[0].length,
        from: m[0],
        to: capital(sentence, m.index, to),
        why: why(m[0], to),
      });
    }
  }
  // Until here the faults stand in the order of the rules; callers get them in reading order. No
  // two can begin at the same place, since they would overlap.
  return found.sort((a, b) => a.start - b.start);
}
/**
 * Works from the last fault to the first, so that a replacement of another length doesn't move the
 * ones still to come. In "there is two book." the words at 9 to 17 become "two books" first, then
 * those at 0 to 8 become "There are". The other way round, the first replacement is one letter
 * longer and the second would cut one place too early. The faults must not overlap, and the given
 * list keeps its order.
 */
export const apply = (text: string, faults: readonly Fault[]) =>
  faults
    .toSorted((a, b) => b.start - a.start)
    .reduce((t, f) => t.slice(0, f.start) + (f.to ?? f.from) + t.slice(f.end), text);
