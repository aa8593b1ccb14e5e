/**
 * Corrects English: first the spelling, then all that the network finds which has read students' essays.
 * Loading takes a second and some memory: call it in an `ownProcess`.
 */
import { verbsOf, wrongPasts, wrongPlurals } from './forms.ts';
import { wordsIn } from './grammar/changes.ts';
import { type Difference, differencesBetween } from './grammar/differences.ts';
import { type Mended, mend } from './grammar/mend.ts';
import { reasonFor } from './grammar/reasons.ts';
import { type Slip, slipsIn } from './slips.ts';

export interface Fault {
  /** In Chinese, as the reason is. */
  kind: string;
  from: string;
  /** Null where there is only a doubt. */
  to: string | null;
  why: string;
}

export interface Corrected extends Mended {
  faults: Fault[];
}

/**
 * Corrects the sentences of a text, which tell about each other what they mean. Those that are `known` are
 * only read. What was spoken has no spelling, capitals or commas of its own.
 */
export async function correct(
  sentences: string[],
  { known = [], spoken = false }: { known?: string[]; spoken?: boolean } = {},
): Promise<Corrected[]> {
  const isOpen = sentences.map((sentence) => !known.includes(sentence));
  const slips = await Promise.all(
    sentences.map((sentence, at) => (isOpen[at] && !spoken ? slipsIn(sentence) : [])),
  );
  const spelled = sentences.map((sentence, at) => (slips[at] ?? []).reduce(withoutSlip, sentence));
  const mended = await mend(spelled.map(withoutOddities), isOpen);
  return sentences.map((sentence, at) => {
    const { text: read, ease } = mended[at] as Mended;
    const text = withoutOddities(read);
    const differences = differencesBetween(spelled[at] ?? '', text);
    return {
      text,
      ease,
      faults: [
        ...(slips[at] ?? []).map(({ kind, from, to, why, end }) => {
          const next = to && isRepeated(from, sentence) ? nextIn(sentence.slice(end)) : '';
          return { kind, from: from + next, to: to && to + next, why };
        }),
        ...differences.map((difference) => faultOf(difference, sentence)),
      ],
    };
  });
}

const withoutSlip = (sentence: string, { start, end, to }: Slip) =>
  to === null ? sentence : sentence.slice(0, start) + to + sentence.slice(end);

/** What is wrong whatever stands around it, in words that change their places together. */
const alwaysWrong: [RegExp, string][] = [
  [/^I (?:and|with) my (\w+)/, 'My $1 and I'],
  [/\bI and my (\w+)/g, 'my $1 and I'],
  [/\bI(?: am|'m)? very (like|love|enjoy|want)\b/g, 'I really $1'],
  [/\b(?:on|in|at) (?=(?:last|next) (?:week|month|year|\w+day)\b)/g, ''],
  [/^(?:On|In|At) l(?=ast (?:week|month|year|\w+day)\b)/, 'L'],
  [/\bin ([A-Z]\w+ \d+(?:st|nd|rd|th))\b/g, 'on $1'],
  [
    /\b((?:we|they) (?:are|were|will be|became) (?:\w+ )?(?:friend|student|classmate|teacher))\b(?!['’])/gi,
    '$1s',
  ],
  [/\b(I|we|they|to|not|often|always) do (?=(?:a |many |some )?mistakes?\b)/g, '$1 make '],
  [/\b(I|we|he|she|they|often|always) did (?=(?:a |many |some )?mistakes?\b)/g, '$1 made '],
  [/\b([Hh])e name\b/g, '$1is name'],
  [/\b(likes?|loves?|enjoys?) to (?=\w{4,}ing\b)/g, '$1 '],
  [/\bsuggested (me|him|her|us|them) to\b/g, 'advised $1 to'],
  [
    /^(In my (?:opinion|view)|From my point of view|As far as I(?: a|')m concerned), I think (?:that )?/,
    '$1, ',
  ],
  [/^According to (?:me|my (?:opinion|view))\b/, 'In my opinion'],
  [/\b(I|[Ww]e) (will|would) (?:be )?(?:very )?appreciated? if\b/g, '$1 $2 appreciate it if'],
  [/\b(I|[Ww]e) wish (?=(?:you|everyone) (?:can|will|have)\b)/g, '$1 hope '],
  [/^Wish (?=you (?:can|will|have)\b)/, 'I hope '],
  [/^Look (?=forward to\b)/, 'I look '],
  [/^Welcome you to\b/, 'Welcome to'],
  [/^Welcome to (?=(?:visit|join|come)\b)/, 'You are welcome to '],
  [/^Only in this way, /, 'Only in this way '],
  [/\b(kind|nice|clever|brave|foolish|polite) for (?=(?:you|him|her|them) to\b)/g, '$1 of '],
  [/\bplaces of interests\b/g, 'places of interest'],
  [/\bI has\b/g, 'I have'],
  [/\b(makes?|made|lets?) we\b/g, '$1 us'],
  [/\bfilled of\b/g, 'filled with'],
  [/\ba waste time\b/g, 'a waste of time'],
  [/\b([Tt]he number of (?:the )?\w+) are\b/g, '$1 is'],
  [
    /^((?:An?|Half|Some|Several|One|Two|Three|Five|Ten|\d+) (?:\w+ )?(?:hour|minute|day|week|month|year)s?) late,/,
    '$1 later,',
  ],
  [
    /\b([Tt]here (?:is|are|was|were) (?:an?|some|many|two|three) (?:\w+ )?(?!it|he|she|we|they|I|you)\w+) (?:is|are|was|were) (?=\w+ing\b)/g,
    '$1 ',
  ],
];

/** "choosed" and "childs" are no words: the network reads "chose" and "children". */
const withoutOddities = (sentence: string) =>
  alwaysWrong
    .reduce((text, [wrong, right]) => text.replace(wrong, right), sentence)
    .replace(/(?<=\b(?:do|does|did) (?:I|you|he|she|it|we|they) )\w+/gi, (word) => {
      const verbs = verbsOf.get(word) ?? [];
      return verbs.some(({ base }) => base === word) ? word : (verbs[0]?.base ?? word);
    })
    .replace(/\b[a-z]+\b/g, (word) => wrongPasts.get(word) ?? wrongPlurals.get(word) ?? word);

function faultOf(difference: Difference, sentence: string): Fault {
  const { from, to, before, after } = difference;
  // "home" instead of "to home" tells more than nothing instead of "to".
  const isClear = from && to && !isRepeated(from, sentence);
  const next = isClear ? '' : nextIn(after);
  const last = isClear || next ? '' : (/[\w']+ ?$/.exec(before)?.[0] ?? '');
  const around = (words: string) =>
    `${last} ${words} ${next}`.replace(/ +(?=[ .,;:!?])/g, '').trim();
  return { ...reasonFor(difference), from: around(from), to: around(to) };
}

const nextIn = (text: string) => /^ ?[\w']+/.exec(text)?.[0] ?? '';

/** Of two places with the same words, the page couldn't tell which one is wrong. */
function isRepeated(words: string, sentence: string): boolean {
  const text = wordsIn(sentence).map(({ word }) => ` ${word} `);
  return text.join('').split(` ${words.replaceAll(' ', '  ')} `).length > 2;
}
