/** The form of a verb, and when it is needed at all. */
import {
  baseOf,
  degreesOf,
  onlyPasts,
  pasts,
  pluralOf,
  singularOf,
  type Verb,
  verbsOf,
  wrongPasts,
} from '../forms.ts';
import { after, confused, mistake, often } from './mistake.ts';
import { time, toPast } from './tense.ts';

/**
 * Lower-cases what was matched and keeps what follows the last space, so "to Go" gives "go" and a
 * single word gives itself. The helpers below rely on this to look up a verb that was matched
 * together with a "to", "for", "be" or a subject before it.
 */
const lastWord = (text: string) => text.toLowerCase().split(' ').at(-1) ?? '';
/** The forms of what is found, "to" or "be" before it aside. */
const to =
  (...forms: (keyof Verb)[]) =>
  (found: string) => {
    // One spelling can belong to several verbs, so the lookup gives a list, and all of them are
    // carried on. A word that is no known verb gives an empty list, and with it no replacement at
    // all; this is what keeps the very broad patterns in the table from touching nouns and names.
    const verbs = verbsOf.get(lastWord(found)) ?? [];
    // The order follows the arguments first and the verbs second: to('base', 'third') turns
    // "going" into "go", then "goes". Nothing is filtered here, so the word that was found can be
    // among the results, as with to('past', 'ing') for "bored". Rows that must not get it back
    // check the word before they call this.
    return forms.flatMap((form) => verbs.map((verb) => verb[form]));
  };

/**
 * The subject that slips between helper and verb in a question, so that "did he went" is caught
 * like "did went". The space stands inside the optional group: without a pronoun nothing is
 * consumed, and the pattern around it must not add a space of its own before it. Only pronouns are
 * bridged, not "my brother".
 */
const someone = '(?: i| you| he| she| it| we| they)?';
/**
 * One adverb at most, with its space in front, just like the pronoun above. Where both are used
 * the pronoun comes first, which fits "does he often goes". The imported "often" is put in
 * differently: the patterns write it right before the verb, with no space in between.
 */
const adverb =
  '(?: also| always| never| only| really| just| often| still| already| ever| hardly| even)?';
/**
 * These are bare alternatives without a group around them, so each user has to write (?:…) around
 * the name; otherwise the "|" would cut the whole pattern in two. The part with n't takes in
 * "don't" and "didn't" as well as "can't", which is why the explanations of such rows also speak
 * of do, does and did.
 */
const modal = "(?:can|could|will|would|should|must|may|might)(?: not)?|[a-z]+n't|cannot";
/**
 * A wide list: besides verbs like "enjoy" it has plain prepositions, after which a noun is just as
 * common as a verb. The row that uses it therefore skips plural nouns and has a margin of 1, while
 * the row for the narrower list below makes do with -0.5. A new word belongs in the narrower list
 * only if "to" can't follow it.
 */
const wantsIng =
  "enjoy(?:s|ed)?|finish(?:es|ed)?|practi[sc]e[sd]?|keeps?|kept|minds?|avoid|consider|suggest(?:s|ed)?|imagine|busy|worth|give up|gave up|can't help|feel like|forward to|used to|addicted to|have fun|had fun|good time|trouble|difficulty|(?:hobby|hobbies|job) (?:is|are|was)|after|before|without|by|at|in|of|for|about|from|like|than|with";
/** After these there is never a "to". */
const onlyIng =
  "enjoy(?:s|ed)?|finish(?:es|ed)?|practi[sc]e[sd]?|(?<!\\b(?:my|your|his|her|our|their) )minds?|avoid(?:s|ed)?|suggest(?:s|ed)?|keeps?|kept|give up|gave up|can't help";
/**
 * The lookahead refuses a word that goes on with an apostrophe. In "don't" the letters "don" end
 * at a word boundary, and without the lookahead they would be taken for a word of their own. It
 * has small letters only, so rows without the "i" flag pass over capitalised words such as names.
 */
const word = "[a-z]+\\b(?!')";
/**
 * Here forms with n't are let in again, which the plain word pattern refuses. They are needed
 * because toPast can change them: after a verb in the past, "don't" becomes "didn't". The place is
 * expected to be a lookbehind, so that only the verb itself is matched and replaced.
 */
const within = (place: string) => new RegExp(`${place}\\b(?:${word}|[a-z]+n't\\b)`, 'gi');
/**
 * True for the base and for the form with -s. Together with "not a base" it singles out the form
 * with -s: in "makes me feels", "feels" passes both tests and becomes "feel", whereas "feel" is
 * stopped by the second one. An unknown word gives undefined, which counts as no.
 */
const isNow = (found: string) =>
  verbsOf
    .get(found.toLowerCase())
    ?.some(({ base, third }) => [base, third].includes(found.toLowerCase()));
/** After "he" there is hardly a verb without -s. */
const heOrSomebody = `(?<=\\b(?:[Hh]e|[Ss]he|[Ii]t|[Ee]very(?:one|body)|[Nn]obody|[Ss]omeone|[Ss]omebody) ${often})`;
/**
 * A base that looks the same as its past is left alone, since "he put" and "he read" may well tell
 * of the past. So "go" gives "goes", but "put" gives nothing. The word is looked up just as it was
 * found, without the lower-casing that the function for the other forms does.
 */
const toThird = (found: string) =>
  (verbsOf.get(found) ?? []).flatMap(({ base, third, past }) =>
    found === base && found !== past ? third : [],
  );
/**
 * The way back: "works" gives "work", and "work" gives nothing because it is not the form with -s.
 * No look at the past is needed here, as the -s already shows the present. Whether "works" is a
 * noun is not asked, so the patterns have to see to that by what stands before it.
 */
const fromThird = (found: string) =>
  (verbsOf.get(found) ?? []).flatMap(({ base, third }) => (found === third ? base : []));
/**
 * Looks at the last word only, so "to play", "for buy" and "you like" are judged by "play", "buy"
 * and "like". A verb whose past looks like its base, such as "put", counts as a base too. For an
 * unknown word the result is undefined, so use it as a condition and don't compare it with false.
 */
const isBase = (found: string) =>
  verbsOf.get(lastWord(found))?.some(({ base }) => base === lastWord(found));
/** "buy" and "learn", but not "help" and "work", which may be nouns. */
const isDeed = (found: string) => isBase(found) && (!pluralOf.has(found) || deeds.has(found));
/**
 * Exceptions to the noun test above: a base that is also listed as a noun counts as a deed only if
 * it stands here. Bases that are no nouns pass without being listed. "help" is in the list and so
 * is accepted. Each noun-like word added makes the rows for "enjoy", "for" and "instead of" act on
 * it, even where it is meant as a noun.
 */
const deeds = new Set(
  'buy go eat make take get do have learn know give see say tell read write speak listen sing choose build bring keep become find solve improve protect collect finish join follow live think feel spend wear carry teach hear sell send grow meet leave help'.split(
    ' ',
  ),
);
/** "work" and "works", but not "worked", which may stand after "is". */
const isPlain = (found: string) => {
  // What is found may start with a form of "be", as in "be go" or "is work", and only the verb
  // after it is to be judged.
  const word = lastWord(found);
  // Every verb with this spelling has to agree, because a single one whose participle looks like
  // this makes "is …" possible. "work" and "went" pass; "worked" and "come" don't, since they are
  // participles themselves. That is why "become", "come" and "run" after "be" have a row of their
  // own in the table.
  return verbsOf.get(word)?.every(({ ing, done }) => ing !== word && done !== word);
};
/** "angry" and "helpful", of which nobody makes a verb. */
const isState = (word: string) =>
  /^(?:proud|afraid|glad|ill|able|excited|interested|tired)$/.test(word) ||
  (!verbsOf.has(word) &&
    !/^(?:well|be|kind)$/.test(word) &&
    Boolean(degreesOf(word).er || /(?:ful|ous)$/.test(word)));
/** "It makes me relaxed" is as right as "it makes me relax". */
const feeling =
  '(?:relax|excit|interest|tir|worri|surpris|bor|pleas|satisfi|disappoint|scar|frighten|embarrass|confus|amaz|mov|touch)ed\\b';
/**
 * An explanation shown to the learner, shared by the rows that ask for a past form. Some callbacks
 * in the table take a "past" out of a verb; inside those the name means the verb's form and hides
 * this text.
 */
const past = '说的是过去的事，动词用过去式。';

/**
 * After "my", "the" or "of" a word like "works" or "plays" is probably a noun, so it is not taken
 * for a verb. The boundary at the end is needed as well: without it "the works" would be refused
 * at the "w" but still match from "orks" on. It serves the two broadest rows for agreement, which
 * know little about the subject.
 */
const notNoun = '(?<!\\b(?:my|your|his|her|our|their|the|these|those|some|many|of) )\\b';
/**
 * Gets the replacement first and the found word second; inside it "to" is a word, not the function
 * above. If the found word may be a noun, it isn't certain that a verb was wrong, so the text
 * gives no rule of grammar and only calls the replacement more natural.
 */
const agreement = (to: string, from: string) => {
  // "Presents" may be a noun as well.
  if (pluralOf.has(from) || singularOf.has(from)) return `更自然的说法是 ${to}。`;
  // The replacement tells which way the change went. With "speak" changed to "speaks" the learner
  // reads that -s is needed, with "speaks" changed to "speak" that it is not.
  return /s$/.test(to)
    ? '主语是第三人称单数，动词要加 -s。'
    : '主语不是第三人称单数，动词不加 -s。';
};

/** A verb that goes on after "and" what another one began: nothing between asks for another form. */
const goesOn =
  "(?: (?!(?:to(?! (?:the|an?|my|his|her|our|their|school|bed)\\b)|let|made?|help(?:ed)?|see|saw|heard?|watch(?:ed)?|can|could|will|would|must|should|did|had|has|have|that|who|which|where|what|how|when|why|because|if|[a-z]+n't)\\b)[\\w']+)* and (?:then )?";
const did = `(?:(?!saw|felt)(?:${onlyPasts.join('|')})|(?:i|we|he|she|they|you) [a-z]+ed)`;

/** A subject after which a verb with -s is surely right: "my brother sweeps", "one of them speaks". */
const single = `(?:\\b(?:[Hh]e|[Ss]he|[Ii]t)|(?<!\\b(?:of|with|at|in|from|to|for) |(?:^|[.!?] )(?:[Mm]y )?[A-Za-z]+ and )\\b(?:[Mm]y|[Hh]is|[Hh]er|[Oo]ur) [a-z]+(?<!s|people|children)|(?<=[a-z] )(?<!\\band )[A-Z][a-z]+|\\b(?:[Nn]either|[Ee]ither|[Ee]ach|[Oo]ne) of (?:[a-z]+ )?[a-z]+) ${often}`;

/** "went" and "got", but not "left" and "found", which are more than that. */
const goneWrong = new Set(
  pasts.filter(
    (past) =>
      !/^(?:left|found|saw|felt|fell|lay|bound|rose|thought|cost|ground|wound|held|lost)$/.test(
        past,
      ),
  ),
);
/** Who is never the one to whom something is done. */
const subject =
  '(?<=(?:^|[.!?,] |\\b(?:and|but|so|because|that|when|if|think|know|now|then) )(?:i|he|she|we|they) )';

/**
 * A noun as subject right where a clause begins, for sentences like "The boy angry." Being tied to
 * the beginning keeps out a noun that is an object further on. "and" is missing here, unlike in
 * the list for pronouns above, since a noun after it may just continue a list. There is room for
 * one word only between "the" and the adjective.
 */
const thing = '(?<=(?:^|[.!?,] |\\b(?:but|so|because|that) )(?:the|my|his|her|our|their) [a-z]+ )';

/** What is always done to something: without an object "trees should plant" is wrong. */
const doneTo =
  'allow|ban|build|call|clean|cut|hold|invent|invite|keep|make|plant|print|produce|protect|publish|put|recycle|reuse|sell|solve|throw|translate|use|write';
/**
 * Turns each base into its form with -s and its past: "plant" adds "plants" and "planted", "keep"
 * adds "keeps" and "kept". The row that uses them picks "was" or "were" if the past was found,
 * otherwise "is" or "are". The base itself is left to the row for modal verbs, though "put" and
 * "cut" come in through their past.
 */
const doneToForms = doneTo
  .split('|')
  .flatMap((base) => to('third', 'past')(base))
  .join('|');
/**
 * Nothing that could be an object follows: the sentence ends, or a preposition comes. So "trees
 * should plant in spring" becomes "be planted", while "we should plant trees" is left alone. The
 * last boundary matters, because otherwise the "to" of "tomatoes" would pass for a preposition and
 * "plant tomatoes" would seem to have no object.
 */
const objectless = '\\b(?=[.!?]| (?:in|at|by|into|to|on|from|every|all over|of)\\b)';
/**
 * Those who can do the thing themselves. If one of them stands right before the modal or the verb,
 * the sentence is active and stays as it is: "people should recycle." is right, while "paper
 * should recycle." becomes "be recycled". It is used inside a negative lookbehind, so adding a
 * word here makes the passive rows more careful.
 */
const doer =
  'i|you|we|they|he|she|who|people|everyone|everybody|someone|students|children|parents|teachers?|friends?|mother|father|government';
/**
 * Shared by the first two rows for the passive. It speaks of things, which fits as the list above
 * holds back persons. Only "allow to" and "leave at home" after a modal are matched without that
 * check, so there the subject may be a person.
 */
const passive = '事物是“被……”，用 be 动词加过去分词。';

// biome-ignore format: a row for each kind of mistake
export const verbMistakes = [
  mistake('动词', /(?<=\b(?:to|can|will|should|could|must) (?!go\b|like\b|the\b|enjoy\b)[a-z]+\b(?: (?![a-z]+ing\b|go\b|like\b|and\b|of\b|for\b)[a-z]+)* and )[a-z]+ing\b/gi, (found) => (singularOf.has(found) ? [] : to('base')(found)), 'and 连接的两个动词用一样的形式。', 1.5),
  mistake('被动语态', new RegExp(`(?<=(?<!\\b(?:${doer}) )\\b(?:can|could|will|would|should|must|may|might)(?: not| only)? )(?:${doneTo})${objectless}|(?<=\\b(?:can|should|must|will) (?:not |only )?)(?:allow(?= to\\b)|leave(?= at home\\b))`, 'gi'), (found) => to('done')(found).map((done) => `be ${done}`), passive, 0),
  mistake('被动语态', new RegExp(`(?<=[a-z] )(?<!\\b(?:${doer}|to|and|or|not|be|can|could|will|would|should|must|may|might|[a-z]+n't) )(?:${doneToForms})${objectless}`, 'gi'), (found) => (verbsOf.get(found) ?? []).flatMap(({ past, done }) => (found === past ? ['was', 'were'] : ['is', 'are']).map((be) => `${be} ${done}`)), passive, 1),
  mistake('动名词', /(?<=\b(?:hobby|hobbies|favourite (?:sport|hobby)|job) (?:is|are|was) )(?:to )?[a-z]+\b/gi, (found) => (isBase(found) ? to('ing')(found) : []), '说爱好是“做什么”，动词用 -ing 形式。', 1),
  mistake('时态', /(?<=\bsince (?:i|he|she|we|they) )(?:am|is|are)\b(?! [a-z]+ing\b)/gi, toPast, 'since 后面说的是过去的时候，用过去式。', -4),
  mistake('动名词', /(?<=\b(?:of|about|without|by|like|enjoy) )be (?=(?:an?|the|late|alone|with|so|very|happy|[a-z]+ed)\b)/gi, 'being ', '介词后面的动词用 -ing 形式。', -5),
  mistake('动词', new RegExp(`(?<=(?:^|[.!?,] )(?:i|we|you|they) ${often}[a-z]+(?<!s|ing|ed)\\b(?:(?! (?:to|that|who|which|when|he|she|it|and|like|love|enjoy)\\b)[^.!?,])* and )[a-z]+ing\\b`, 'gi'), (found) => (singularOf.has(found) ? [] : to('base')(found)), 'and 连接的两个动词用一样的形式。', 4),
  mistake('主谓一致', new RegExp(`(?<=(?:^|[.!?,] )(?:he|she|it|(?:my|his|her|our|the) [a-z]+(?<!s|people|children)) ${often}(?:is|was|has|[a-z]+s)\\b(?:(?! (?:and|to|that|who|which|when|because|if|i|you|we|they|can|will|let|make)\\b)[^.!?,])* (?:and|but also) ${often})${word}`, 'gi'), toThird, 'and 连接的两个动词是同一个主语，后一个也要加 -s。', 0.3),
  mistake('时态', /(?<=\b(?:said|told (?:me|us|him|her|them)) (?:that )?(?:i|he|she|we|they) )(?:has|have)(?= (?:never |already |just )?(?:been|gone|done|seen|lost|found|made|[a-z]+ed)\b)/gi, 'had', past, 0),
  mistake('时态', new RegExp(`(?<=\\b${did}[^.!?"“]* and )(?:broken|gone|done|seen|eaten|written|taken|given|drunk|sung|begun|swum|driven|ridden|spoken|stolen|chosen|forgotten|fallen|known|grown|thrown|drawn|flown|woken|run|come|become)\\b`, 'gi'), (found) => (verbsOf.get(found) ?? []).flatMap((verb) => (verb.past === found ? [] : verb.past)), past, -0.5),
  mistake('动名词', after('(?:pays?|paid|paying) (?:more |much )?attention to|such as', word), (found) => (isBase(found) && !singularOf.has(found) ? to('ing')(found) : []), '介词后面的动词用 -ing 形式。', -0.5),
  mistake('不定式', after('(?:dream|goal|plan|wish|aim) (?:is|was)', word), (found) => (isBase(found) ? [`to ${found}`] : []), '说梦想、计划是“要做什么”，动词前面加 to。', -5),
  mistake('时态', new RegExp(`(?<=\\b(?:yesterday|last (?:night|week|month|year|summer|winter|[a-z]+day)|ago)\\b,? (?:i|we|he|she|they) )(?:have|has) ${word}`, 'gi'), (found) => (verbsOf.get(lastWord(found)) ?? []).flatMap(({ done, past }) => (done === lastWord(found) ? past : [])), '说出了过去的时间，就用过去式，不用完成时。', -3),
  mistake('时态', /(?<=\b(?:said|told (?:me|us|him|her|them)|thought|knew) (?:that )?(?:i|he|she|we|they) )(?:will|can|won't|can't)\b/gi, toPast, past, 0.3),
  mistake('动词', /\b(?:are|were) (?=(?:all|both) (?:like(?! (?:a|an|each|one)\b)|love|want|enjoy|hope|think|know) )/gi, '', '这里已经有动词，不再加 be 动词。', -1),
  mistake('动词', /(?<=\b(?:am|is|are|was|were) )(?:watched|played|cooked|cleaned|washed|visited|read|studied|talked|walked|slept)(?= (?:tv|the|an?|my|his|her|football|basketball|homework|dinner|english|games|to|with)\b)/gi, to('ing'), 'be 动词后面的动词用 -ing 形式，表示正在做。', 0),
  mistake('不定式', after('(?:makes?|made|lets?|helps?|helped) (?:the|my|our|your|his|her|their) [a-z]+', word), (found) => (goneWrong.has(found) || (isNow(found) && !isBase(found)) ? to('base')(found) : []), 'make、let、help 某人做，用动词原形。', -0.5),
  mistake('不定式', after('(?:asks?|asked|wants?|wanted|invite[sd]?|tells?|told|choose|chose) (?:[a-z]+ )?(?!to )[a-z]+', 'be\\b'), 'to be', '“让某人做”这里要用 to do。', -2),
  mistake('形容词', /(?<=\b(?:class|lesson|film|movie|story|stories|book|game|life|subject|work|trip|weekend|holiday|party|news|match|job)(?:e?s)? (?:is|are|was|were) (?:never |not |very |so |really |always )?)(?:interest|bor|excit|surpris|tir|relax|disappoint)ed\b(?! (?:in|by|with|about)\b)/gi, to('ing'), '说事物给人的感觉用 -ing 形式。', -2),
  mistake('情态动词', after('can|could|will|would|should|must|may|might', 'to be\\b'), 'be', '情态动词后面直接用动词原形，不加 to。', -6),
  mistake('动名词', after("enjoy(?:s|ed)?|finish(?:es|ed)?|imagine|avoid|(?<!my |your |his |her )mind|feel like|give up|gave up|keeps?|kept|miss(?:es|ed)?", word), (found) => (isDeed(found) ? to('ing')(found) : []), '这里的动词用 -ing 形式。', -1),
  mistake('不定式', /\bfor [a-z]+(?= (?:the|an?|my|your|his|her|our|their|some|more|me|us|them|it|[a-z]+s)\b)/gi, (found) => (isDeed(lastWord(found)) ? [...to('base')(found).map((base) => `to ${base}`), ...to('ing')(found).map((ing) => `for ${ing}`)] : []), '说目的用 to do。', -1),
  mistake('不定式', after('(?:makes?|made|lets?|helps?|helped) (?:me|us|him|her|them|people|children|students|everyone)', word), (found) => (goneWrong.has(found) || (baseOf.get(found)?.ing === found && !pluralOf.has(found)) || (isNow(found) && !isBase(found)) ? to('base')(found) : []), 'make、let、help 某人做，用动词原形。', -1),
  mistake('主谓一致', new RegExp(`(?<=(?:^|[.!?,] )(?:i|we|you|they) ${often}[a-z]+(?<!s)\\b(?:(?! (?:he|she|it|who|which|that|my|his|her)\\b)[^.!?])* and )${word}`, 'gi'), fromThird, 'and 连接的两个动词是同一个主语，后一个也不加 -s。', 3),
  mistake('主谓一致', new RegExp(`(?<=\\b(?:Mr|Mrs|Ms|Miss) [A-Z][a-z]+,? ${often})${word}`, 'g'), toThird, '主语是第三人称单数，动词要加 -s。', -0.5),
  mistake('动名词', new RegExp(`(?<=(?:^|[.!?,] |\\b(?:think|that|because|but|and) )(?:to )?)(?!(?:make|remember|think|let|please|look(?! at))\\b)${word}(?= (?:(?!(?:i|you|he|she|it|we|they|who|which|that|what|how|where|when|if|and|sure|is|are|can|will|does|do|makes?|helps?|to(?! (?:school|the|our|my|your|other)))\\b)[a-z]+ ){0,9}(?:is|are|can|makes?|helps?|does|do (?:harm|good)|will|brings?)\\b)`, 'gi'), (found) => (isBase(found) ? to('ing')(found) : []), '动词作主语用 -ing 形式。', -0.5),
  mistake('动名词', /(?<=\b(?:go|goes|went|going) )to (?:hike|swim|fish|skate|ski|camp|shop|climb)\b(?! (?:the|a|to|up)\b)/gi, (found) => to('ing')(found), '“去做某项活动”用 go doing。', -1),
  mistake('动词', /(?<=\b(?:have|has)(?=n't|\b) )not (?=(?:money|time|friends|brothers|sisters|homework|enough|food|water)\b)/gi, 'no |any ', '“没有”是 have no 或 don’t have。', -3),
  mistake('动名词', after('instead of|without|by|money on|time on|good at|interested in|after|before|thank you for|thanks for|tired of|fond of|afraid of|proud of|think of|way of|dream of', word), (found) => (isDeed(found) ? to('ing')(found) : []), '介词后面的动词用 -ing 形式。', -0.5),
  mistake('不定式', after("(?:ask|asks|asked|tell|tells|told|want|wants|wanted|encourage[sd]?|allow(?:s|ed)?|advise[sd]?|invite[sd]?|teach(?:es)?|taught|order(?:s|ed)?|expect(?:s|ed)?|would like) (?:me|you|him|her|us|them|people|students|everyone)", word), (found) => (singularOf.has(found) ? [] : to('base')(found).map((base) => `to ${base}`)), '“让某人做”这里要用 to do。', -1),
  mistake('情态动词', after(`(?:can|could|will|would|should|must|may|might|(?:ca|wo|do|does|did|could|would|should)n't|cannot)(?: not)?${adverb}`, word), (found) => (singularOf.has(found) || isBase(found) ? [] : to('base')(found)), '情态动词和 do、does、did 后面用动词原形。', -3),
  mistake('完成时', new RegExp(`(?<=\\b(?:i|we|they) )${word}(?=[^.!?,]*\\bfor (?:[a-z]+|\\d+) years\\b(?! ago))`, 'gi'), (found) => (isBase(found) && /^(?:know|live|learn|study|play|work|be|have|teach)$/.test(found) ? to('done')(found).map((done) => `have ${done}`) : []), '从过去一直到现在，用 have done。', 0),
  mistake('完成时', /(?<=\bsince (?:then|that day|that time),? (?:i|we|he|she|they) )(?!ha[vsd])(?:never )?[a-z]+\b/gi, (found) => to('done')(found).flatMap((done) => ['have', 'has'].map((have) => `${have} ${found.replace(/[a-z]+$/, done)}`)), 'since then 说的是从那时到现在，用 have done。', 0),
  mistake('动词', /(?<=(?<!\b(?:dream|goal|plan|wish|aim) )\b(?:am|is|are|was|were) )(?:become|come|run)\b(?! by)/gi, to('ing'), 'be 动词后面的动词用 -ing 形式，表示正在做。', 1),
  mistake('缺少动词', new RegExp(`(?:${subject}|${thing})(?:(?:very|so|too|really|also|not|always) )?[a-z]+(?=[.,!?]| (?:of|at|in|with|about|for|again|and|but|because|when|that)\\b)`, 'gi'), (found) => (isState(lastWord(found)) ? ['is', 'am', 'are', 'was', 'were'].map((be) => `${be} ${found}`) : []), '形容词前面要有 be 动词。', 2),
  mistake('缺少动词', after('can|could|will|would|should|must|may|might', `${word}(?=[.,!?]| (?:of|at|in|with|about|for|and|if|because|when|that)\\b)`), (found) => (isState(found) ? [`be ${found}`] : []), '情态动词后面的形容词前要有 be。', 1),
  mistake('不定式', after('(?:have|has|had|need|needs|needed|want|wants|wanted|decide|decided|able|try|tried|how|easy|hard) to', word), (found) => (isBase(found) || singularOf.has(found) ? [] : to('base')(found)), 'to 后面用动词原形。', -1),
  mistake('助动词', /(?<=(?:^|[.!?] )(?:Why|When|Where) )(?:(?:many|some|most|the|our|my|your|these) )?(?:you|we|they|people|children|[a-z]+s) [a-z]+\b(?=[^,]*\?)/g, (found) => (isBase(found) ? [`do ${found}`] : []), '问句里要有助动词 do。', 0),
  mistake('动名词', after(onlyIng, `to ${word}|${word}(?= (?:the|an?|my|his|her|our|their) )`), (found) => (isBase(found) ? to('ing')(found) : []), (to) => `enjoy、finish、mind 这类词后面，动词用 -ing 形式：${to}。`, -0.5),
  mistake('不定式', /\bsuggest(?:s|ed)?(?= (?:me|us|him|her|them|you|(?:my|his|her|our) [a-z]+) to (?!the|an?|my|his|her|our)[a-z]+)/gi, (found) => [found.replace(/^suggest(?:(?=ed))?/i, 'advise').replace('eed', 'ed')], 'suggest 后面不接 sb. to do，“建议某人做”用 advise sb. to do。', -6),
  mistake('被动语态', /(?<=\b(?:i|you|he|she|we|they|(?:my|his|her|our) (?:[a-z]+ )?[a-z]+) )(?<!\b(?:am|is|are|was|were|be|been|being|not|first|new|newly) )born\b/gi, 'was born|were born', '“出生”用 be born，前面要有 was 或 were。', -3),
  mistake('被动语态', after('is|are|was|were|be|been', `${word}(?= (?:by (?!bus|bike|train|car|plane|air)|in (?:many|most|all|every|different)|all over|everywhere|as)\\b)`), (found) => (isPlain(found) ? to('done')(found) : []), '“被……”用 be 动词加过去分词。', -2),
  mistake('时态', within(`(?<=\\b${did}${goesOn})(?!(?:am|is|are|has|can|will|live|work|study|teach|like|love|know|think|hope|want)(?:e?s)?\\b)`), toPast, past, -1.5),
  mistake('主谓一致', new RegExp(`(?<=(?:^|[.!?] )(?:[Nn]either|[Ee]ither|[Ee]ach|[Oo]ne) of (?:us|you|them|(?:the|my|his|her|our|these|those) [a-z]+) )${word}`, 'g'), toThird, '主语是其中一个，动词用第三人称单数。', -0.5),
  mistake('主谓一致', new RegExp(`(?<=(?<!\\bof (?:my|his|her|our|their|the) )\\b(?:i|we|you|they|parents|grandparents|friends|classmates|teachers|students|children|people|brothers|sisters|cousins|boys|girls) ${often})${word}`, 'gi'), fromThird, '主语不是第三人称单数，动词不加 -s。', -1),
  mistake('动词', new RegExp(`(?<=\\b(?:i|we|you|they|he|she) ${often})[a-z]+ing\\b`, 'gi'), to('base', 'third'), '-ing 形式不能单独作谓语。', 4.5),
  mistake('情态动词', /\bwill (?=can\b)/gi, '', '情态动词不能连用。', -6),
  mistake('完成时', /(?<=\b(?:i|we|you|they|he|she|it) )(?:live|lives|work|works|study|studies|know|knows|learn|learns)(?=[^.!?,]*\bsince (?:\d{4}|last|i was|he was|she was)\b)/gi, (found) => to('done')(found).flatMap((done) => [`have ${done}`, `has ${done}`]), '从过去一直到现在，用 have done。', -2),
  mistake('时态', /\b(?:am|is|are)(?= so [a-z]+ that (?:i|he|she|we|they) (?:was|were|did|[a-z]+ed|couldn't|went|felt)\b)/gi, toPast, past, -3),
  mistake('there be', /(?<=\bthere will )ha(?:ve|s)\b/gi, 'be', '表示“将会有”用 there will be。', -6),
  mistake('时态', new RegExp(`\\bwill (?:${onlyPasts.join('|')})\\b(?=[^.!?]*\\b(?:${time})\\b)`, 'gi'), (found) => [lastWord(found)], '过去的事用过去式，前面不加 will。', -3),
  mistake('助动词', /\b(?:am|is|are) not (?=(?:like(?! (?:my|your|his|her|our|their|me|him|us|them|an?)\b)|want|have|know|think|need|agree)\b)/gi, "don't |doesn't ", '一般动词的否定用 do not、does not。', -2),
  mistake(
    '缺少动词',
    /\b(?:don't|doesn't|didn't) (?!be\b)[a-z]+\b/gi,
    (found) => {
      // The match is the helper and one word, such as "didn't angry"; only the second part can be
      // an adjective.
      const state = lastWord(found);
      // For "didn't angry" this offers "wasn't angry", "isn't angry" and so on, in both tenses and
      // numbers, because a helper that is itself wrong is a poor guide to which one was meant.
      // After an ordinary verb, as in "don't know", the list is empty and the sentence stays
      // untouched.
      return isState(state) ? ["wasn't", "isn't", "aren't", "weren't"].map((be) => `${be} ${state}`) : [];
    },
    '形容词前面用 be 动词。',
    2.5,
  ),
  mistake('情态动词', after(`(?:${modal})`, '(?:am|is|are|was|were)\\b'), 'be', '情态动词后面用 be。', -2),
  mistake('主谓一致', new RegExp(`(?<=\\b(?:he|she|it) ${often}[a-z]+s\\b[^.,!?]* and )${word}`, 'gi'), toThird, 'and 连接的两个动词是同一个主语，后一个也要加 -s。', 1),
  mistake('动词', /\b(?:am|is|are|was|were) (?=[a-z]+ed (?:myself|ourselves|himself|herself|themselves|my|his|her|our|it|him|them|me|us)\b)/gi, '', '这里已经有动词，不再加 be 动词。', 1.5),
  mistake('助动词', /(?<=^|[.!?] )(?:is|are) (?=(?:you|we|they|he|she|it) (?:like(?! (?:my|your|his|her|our|their|me|him|us|them|an?)\b)|want|have|know|think|need|go|play|agree|live|love)\b)/gi, 'do |does ', '一般动词的问句用 do、does 开头。', -2),
  mistake('助动词', /(?<=^|[.!?] )do (?=(?:you|we|they) an? )/gi, 'are ', '后面没有动词，问句用 be 动词开头。', -3),
  mistake('情态动词', after(`(?:${modal})`, `be ${word}`), (found) => (isPlain(found) ? to('base')(found) : []), '情态动词后面已经有动词，不再加 be。', 5),
  mistake('混淆的词', /\b(?:said|say|says)(?= (?:me|us|him|her|them)\b)/gi, (found) => [{ said: 'told', say: 'tell' }[found.toLowerCase()] ?? 'tells'], '“告诉某人”用 tell，say 后面接说的话。', -0.5),
  mistake('动词', /\b(?:am|is|are|was|were) (?:(?:agree|belong|want|think|hope|know|believe|need|enjoy|depend|happen|like(?= to |[a-z ]+ing\b))s?|happened|appeared|died|come(?= from\b))\b(?! to be)/gi, (found) => (/ed$/.test(found) ? [lastWord(found)] : to('base', 'third', 'past')(found)), '这里已经有动词，不再加 be 动词。', -1.5),
  mistake('不定式', after('wants?|wanted|hopes?|hoped|decided', 'be\\b'), 'to be', 'want、hope、decide 后面的动词前面要加 to。', -3),
  mistake('不定式', after('(?:told|tells?|asked|asks?) (?:me|us|him|her|them)', "don't"), 'not to', '“叫某人不要做”用 tell sb. not to do。', -9),
  mistake('动名词', after('go|goes|went|going', 'to (?=(?:shopping|swimming|climbing|fishing|skating|skiing|hiking|camping|running|boating|cycling|sightseeing)\\b)'), '', '“去做某项活动”用 go doing，不加 to。', -4),
  mistake('动词过去式', new RegExp(`\\b(?:${[...wrongPasts.keys()].join('|')})\\b`, 'gi'), (found) => [wrongPasts.get(found.toLowerCase()) ?? ''], (to, from) => `${from} 的过去式不规则，应写作 ${to}。`, -5),
  mistake('情态动词', after(`(?:${modal})${someone}${adverb}`), to('base'), '情态动词和 do、does、did 后面用动词原形。', 1),
  mistake('情态动词', after(`(?:${modal})`, `to ${word}`), to('base'), '情态动词后面直接用动词原形，不加 to。', 2),
  mistake('助动词', after(`(?:do|does|did)${someone}${adverb}`), to('base'), 'do、does、did 后面用动词原形。', 4),
  mistake('动名词', after(wantsIng, `(?:to )?${word}`), (found) => (singularOf.has(found) ? [] : to('ing')(found)), (to) => `介词和 enjoy、finish 这类词后面，动词用 -ing 形式：${to}。`, 1),
  mistake('动名词', after('(?:spend|spends|spent)(?: [a-z]+){1,4}', `(?:to )?${word}`), to('ing'), 'spend 时间后面的动词用 -ing 形式。', 2),
  mistake('不定式', after("let's|had better|(?:let|lets|make|makes|made) (?:me|you|him|her|it|us|them|my [a-z]+)", `(?:to )?(?!${feeling})${word}`), to('base'), 'let、make、had better 后面用动词原形，不加 to。', -0.5),
  mistake('不定式', new RegExp(`(?<=(?<!\\bprefer[^.!?]*)\\bto )${word}`, 'gi'), to('base'), 'to 后面用动词原形。', 3.5),
  mistake('完成时', after(`(?:have|has|had|[a-z]+'ve)(?: not)?${someone}${adverb}`), to('done'), 'have、has、had 后面用过去分词。', 1.7),
  mistake('形容词', after("(?:i|we) (?:am|was|were|are|feel|felt|got|get)(?: very| so| really| not| too)?|i'm(?: very| so)?", '(?:interest|bor|excit|surpris|tir|relax|frighten|mov|disappoint)ing\\b'), to('past'), '说人的感受用 -ed 形式，-ing 说的是事物。', -1),
  mistake('形容词', /\b(?:interest|bor|excit|surpris|tir|relax|amaz|disappoint|frighten|worr[iy]|mov|touch|satisf[iy]|pleas|scar|embarrass|confus)(?:ed|ing)\b/gi, to('past', 'ing'), (to) => (to.endsWith('ed') ? '说人的感受用 -ed 形式。' : '说事物给人的感觉用 -ing 形式。'), 3),
  mistake('there be', /(?<=\bthere )(?:is|was|has|had)(?= (?:also |still |about |over |more than )?(?:(?:many|several|two|three|four|five|ten)\b|(?:some|a lot of|lots of) (?:[a-z]+ )?(?:people|children|[a-z]+s)\b))/gi, (found) => [/^(?:is|has)$/i.test(found) ? 'are' : 'were'], (to) => `后面的名词是复数，用 there ${to}。`, -4),
  mistake('there be', /(?<=(?:^|[.!?,] |\b(?:and|but|because|that|think|so|when) )there )(?:have|has|had)\b/gi, 'is|are|was|were', (to) => `表示“有什么”用 there ${to}，不用 have。`, 2.5),
  mistake('主谓一致', new RegExp(`${heOrSomebody}(?:don't|${word})`, 'g'), (found) => (found === "don't" ? ["doesn't"] : toThird(found)), '主语是第三人称单数，动词要加 -s。', -0.5),
  mistake('主谓一致', ...confused("am is are,is are am,are is am,was were,has have,have has,does do,do does,don't doesn't,doesn't don't,isn't aren't,aren't isn't,wasn't weren't,hasn't haven't,haven't hasn't"), (to) => `这里的主语要用 ${to}。`, 2.5),
  mistake('主谓一致', /(?<!\b(?:if|wish|though) (?:[a-z]+ ){1,2})\bwere(?=\b|n't)/gi, 'was', '这里的主语要用 was。', 4),
  mistake('主谓一致', new RegExp(`${notNoun}${word}`, 'gi'), toThird, agreement, 8),
  mistake('主谓一致', new RegExp(`${notNoun}(?:(?<!${single})|(?=[a-z]+ (?:is|was|has)\\b))${word}`, 'g'), fromThird, agreement, 4.5),
  mistake('动词', /\b(?:has|have)(?= [\w-]+ years? old\b)/gi, 'is|am|are|was', '说年龄用 be 动词。', -9),
  mistake('时态', /(?<=\b(?:was|were) so [a-z]+ that (?:i|he|she|we|they) )(?:can't|cannot|can|don't|doesn't)/gi, (found) => (found === 'cannot' ? ['could not'] : toPast(found)), past, -3),
  mistake('时态', /(?<=\b(?:if|when|until|before|after|as soon as|unless) (?:[a-z]+ ){1,3})will (?:not )?[a-z]+\b/gi, to('base', 'third'), '时间和条件从句里，用现在时表示将来。', 0),
  mistake('动词', after('i|you|he|she|it|we|they|[a-z]{3,}', `(?:am|is|are|was|were) (?!like\\b)${word}`), (found) => (isPlain(found) ? (/^w/i.test(found) ? onlyPasts.filter((each) => to('past')(found).includes(each)) : to(/^is/i.test(found) ? 'third' : 'base')(found)) : []), '这里已经有动词，不再加 be 动词。', 1.5),
  mistake('动词', after(`(?:am|is|are|was|were|be|been|being|[a-z]+'(?:m|re|s))(?: not)?${someone}${adverb}`), (found) => (isPlain(found) ? to('ing', 'done')(found) : []), (to) => (to.endsWith('ing') ? 'be 动词后面的动词用 -ing 形式，表示正在做。' : 'be 动词后面的动词用过去分词。'), 2),
  mistake('动词', /(?<!'(?:m|s|re) |\bto )\b[a-z]+ing\b/gi, to('base', 'third'), '-ing 形式不能单独作谓语。', 5.5),
  mistake('不定式', new RegExp(`(?<=[a-z] )${word}`, 'gi'), (found) => (singularOf.has(found) ? [] : to('base')(found).map((base) => `to ${base}`)), '两个动词连在一起，后一个前面加 to。', 3.5),
  mistake('动词', after('(?!(?:stop|remember|forget|tr[yi]|forgot)(?:s|es|ed|ped)?\\b)[a-z]+', `to ${word}`), to('base', 'ing'), (to) => (to.endsWith('ing') ? `这里的动词用 -ing 形式：${to}。` : '这里的动词前面不加 to。'), 6),
];
