/** The form of a verb that another word asks for. */
import { verb } from '../forms.ts';
import { action, adverb, bases, inflected, ings, pattern } from './patterns.ts';
import { endIn, firstWord, lastWord, type Rule, rule } from './rule.ts';

/**
 * Takes the word from the second group, so a pattern used with it must capture exactly one group
 * before that word, and an adverb in between must not add its own. endIn gets the whole matched
 * text because the groups lack what stands between them, such as the " to " of "want to went".
 */
const inBase: Rule['write'] = ([, word], { text }) => endIn(text, word, verb(word).base);
/**
 * Rebuilds the match from two groups and one blank, so what the pattern leaves uncaptured between
 * them is dropped: "enjoy to read" becomes "enjoy reading". The first group must hold all that has
 * to stay, such as "spend an hour" before "to read".
 */
const inIng: Rule['write'] = ([before, word]) => `${before} ${verb(word).ing}`;

/** Nouns, too: "after play", "thank you for help". */
const nounsAsWell =
  /^(?:play|show|help|answer|visit|call|love|study|practice|practise|dance|dream|walk|work|use|look|travel|cook|drink|wish|hope|change|return|plan|rain|plant|talk|phone|smile|start|wash|paint|like|need|share|promise|stop|touch|worry|turn|run|ride|drive|fall|fight|win|watch|stay|live|cry|jump|drop|sleep|die)$/i;

export const verbFormRules: Rule[] = [
  // I can swimming.
  rule(
    '情态动词',
    pattern`\b(can|could|will|would|should|must|may|might|can['’]t|couldn['’]t|won['’]t|wouldn['’]t|shouldn['’]t|cannot) ${adverb}(${inflected}|${ings})\b(?! (?:is|are)\b)`,
    (groups, match) => {
      // After "will" as a name or noun a past tense can be right, as in "Will left early".
      // Capitals play no part in the test, and just these five forms are spared: "will went" still
      // goes on to inBase.
      const isNoun =
        /^will$/i.test(groups[0]) && /^(?:found|left|felt|saw|thought)$/i.test(groups[1]);
      return isNoun ? null : inBase(groups, match);
    },
    '情态动词后面用动词原形。',
  ),
  // You must to go.
  rule(
    '情态动词',
    pattern`\b(can|should|must|can['’]t|mustn['’]t|shouldn['’]t) to ([a-z]+)\b`,
    ([modal, word]) => `${modal} ${word}`,
    '情态动词后面不加 to。',
  ),
  // I didn't went.
  rule(
    '助动词',
    pattern`\b(didn['’]t|did not|doesn['’]t|don['’]t|does not|do not) ${adverb}(${inflected})\b`,
    inBase,
    "don't、doesn't、didn't 后面用动词原形。",
  ),
  // I want to went home.
  rule(
    '不定式',
    pattern`\b(want|wants|wanted|need|needs|needed|like|likes|liked|love|loves|hope|hopes|hoped|decide|decided|plan|planned|try|tried|have|has|had|wish|learn|learned|hard|easy|difficult|necessary|glad|happy|important|how|begin|began|start|started|able|going) to (${inflected}|${ings})\b`,
    inBase,
    'to 后面用动词原形。',
  ),
  // I want be a teacher.
  rule(
    '不定式',
    pattern`\b(want|wants|wanted|decide|decided|hope|hopes) (${bases}|be)\b(?! (?:from|of|for)\b)`,
    ([before, word]) =>
      /^(?:help|love|change|answer|hope|drink|walk|work|call|play|show|talk|dream)$/i.test(word)
        ? null
        : `${before} to ${word}`,
    (from) => `${firstWord(from)} 后面接动词要加 to。`,
  ),
  // He told me don't worry.
  rule(
    '不定式',
    pattern`\b(told|tell|tells|asked|asks|ask) (me|us|him|her|them) don['’]t\b`,
    ([told, whom]) => `${told} ${whom} not to`,
    '“叫某人不要做”用 tell sb. not to do。',
  ),
  // Let's to go.
  rule(
    '不定式',
    pattern`\b(let['’]s|let us|let me|let him|let her|let them|make me|makes me|made me) to (?=[a-z]+\b)`,
    ([before]) => `${before} `,
    'let、make 后面直接用动词原形。',
  ),
  // It's time go home.
  rule(
    '不定式',
    pattern`\b(it(?:['’]s| is) time) (${bases})\b`,
    ([before, word]) => `${before} to ${word}`,
    "“该做什么了”用 It's time to do。",
  ),
  // I enjoy to read.
  rule(
    '动名词',
    pattern`\b(enjoy|enjoys|enjoyed|finish|finishes|finished|practise|practised|practice|practiced|keep|keeps|kept|mind) to (${bases})\b`,
    inIng,
    (from) => `${firstWord(from)} 后面用动词的 -ing 形式。`,
  ),
  // Thank you for help me.
  rule(
    '动名词',
    pattern`\b(after|before|without|by|thank you for|thanks for|good at|interested in|forward to) (${bases})(?= (?:the|my|a|an|your|his|her|our|this|it|we|i|they|me|from|to|with|football|basketball|english|tv|music|lunch|dinner|breakfast|homework|games)\b)`,
    (groups, match) => {
      const [before, word] = groups;
      // After these phrases a plain verb counts as a mistake even if it could be a noun. The
      // others, "after", "before", "without" and "by", often stand before nouns, so there the word
      // itself decides.
      const isSure = /thank|good at|interested|forward/i.test(before);
      // "thank you for help me" is sure and becomes "thank you for helping me", though "help" is
      // in the list. "after play with" gives null, because "play" may be a noun there. The list
      // has no g flag, so test() keeps no position from one call to the next.
      return isSure || !nounsAsWell.test(word) ? inIng(groups, match) : null;
    },
    '介词后面用动词的 -ing 形式。',
  ),
  // He is afraid of speak.
  rule(
    '动名词',
    pattern`\b(afraid of|fond of|tired of|instead of|how about|what about|without|good at|interested in|way of) (${action})\b`,
    inIng,
    '介词后面用动词的 -ing 形式。',
  ),
  // I like sing.
  rule(
    '动名词',
    pattern`\b(like|likes|liked|love|loves|loved) (listen|sing|eat|go|write|read|learn|buy|take|meet|make|play|swim|speak|run)\b(?= [a-z]|[.,!?]|$)(?! (?:is|are|was)\b)`,
    inIng,
    (from) => `${firstWord(from)} 后面的动词用 -ing 形式或 to do。`,
  ),
  // We went to shopping.
  rule(
    '动名词',
    pattern`\b(go|goes|went|going) to (swimming|shopping|climbing|fishing|skating|skiing|hiking|camping|running|boating|cycling)\b`,
    ([go, activity]) => `${go} ${activity}`,
    (from) => `${lastWord(from)} 前面不加 to。`,
  ),
  // My hobby is collect stamps.
  rule(
    '动名词',
    pattern`\b((?:hobby|hobbies|favou?rite sport) (?:is|are|was)) (${action}|play|watch|collect|run|dance|paint|cook)\b`,
    inIng,
    '说爱好是“做什么”，动词用 -ing 形式。',
  ),
  // I spend an hour to read.
  rule(
    '动名词',
    pattern`\b((?:spend|spends|spent)(?: \w+){1,4}?) to (${bases})\b`,
    inIng,
    'spend 时间后面用 -ing 形式。',
  ),
  // I look forward to see you.
  rule(
    '动名词',
    pattern`\b(?:(am|is|are|['’]m) )?(look|looking) forward to (${bases})\b(?! of)`,
    ([be, look, word]) => `${be ? `${be} looking` : look} forward to ${verb(word).ing}`,
    'look forward to 后面用 -ing 形式。',
  ),
  // I have already see it.
  rule(
    '完成时',
    pattern`\b(?:i|we|you|they|he|she|have|has) ?(have|has|['’]ve)? (already |just |never |ever )?(learn|live|see|go|write|know|finish|forget|buy|study|lose|eat|become)\b(?= (?:the|my|a|an|english|chinese|in|here|there|for|to|it|him|her|many|this)\b)`,
    ([have, , word], { text }) => (have ? endIn(text, word, verb(word).done) : null),
    'have 后面用过去分词。',
  ),
];
