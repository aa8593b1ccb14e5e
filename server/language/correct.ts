/**
 * Corrects English sentences: tables propose what may be meant, and a language model decides. Loading
 * takes seconds and much memory: call it in an `ownProcess`.
 */
import { Draft } from './Draft.ts';
import { editsOf } from './mistakes/index.ts';
import { saysWhen } from './mistakes/tense.ts';
import { slipsIn } from './slips.ts';

/** In how many other sentences so many mistakes were found: who makes many will make more. */
interface Found {
  sentences: number;
  mistakes: number;
}

interface Options {
  /** What was said before, a line for each paragraph: it tells whether this is a story about the past. */
  before?: string;
  /** What is said after, in the same paragraph. */
  after?: string;
  found?: Found;
  /** The sentence was spoken: it has no spelling, capitals or commas of its own. */
  spoken?: boolean;
}

/** What speaks for another mistake in a sentence that has some of its own, in nats. */
export function suspicion({ sentences, mistakes }: Found, own: number): number {
  const nats = Math.log((mistakes + own / 2 + usual) / (sentences + 1) / usual);
  // To spoil a right sentence is worse than to miss a mistake.
  return nats < 0 ? 2 * nats : nats;
}
/** So many mistakes a sentence are expected of somebody unknown. */
const usual = 0.3;

const writtenKinds = ['拼写', '大小写', '标点'];

/**
 * The corrected sentence, all that was wrong with it, how naturally it reads, and from which suspicion on
 * more would be corrected.
 */
export async function correct(
  sentence: string,
  { before = '', after = '', found = { sentences: 0, mistakes: 0 }, spoken }: Options = {},
) {
  const context = before.replace(/(?<=\S)$/, ' ');
  const told = before.split(/(?<=[.!?])\s/).map((each) => each && `${each} `);
  // "Last Saturday we went to the zoo." tells most about the tense of all that follows.
  const scene = told.findLast((each) => saysWhen.test(each)) ?? told.at(-1) ?? '';
  const isMeant = ({ kind }: { kind: string }) => !spoken || !writtenKinds.includes(kind);
  const slips = await slipsIn(sentence);
  const spelled = new Draft(sentence, scene);
  await spelled.mend(slips.edits.filter(isMeant), 0);
  const known = new Set(spelled.faults.map(({ from }) => from));
  const doubts = slips.doubts.filter((doubt) => isMeant(doubt) && !known.has(doubt.from));

  const draft = new Draft(spelled.text, scene);
  // "Yours," and "Dear Tom," are no sentences.
  let from = sentence.split(' ').length > 2 ? 0 : Infinity;
  let limit = Infinity;
  for (let round = 0; round < 4 && from < Infinity; round++) {
    const doubt = suspicion(found, spelled.faults.length + draft.faults.length);
    const edits = editsOf(draft.text, context, after)
      .filter(({ end }) => end > from)
      .map((edit) => ({ ...edit, margin: edit.margin - doubt }));
    const mended = await draft.mend(edits);
    limit = Math.min(limit, doubt + draft.lack);
    // What follows a correction now reads otherwise, and so does what stands just before.
    from = Math.min(Infinity, ...mended.map(({ start }) => start - 20));
  }
  const left = doubts.filter((doubt) => draft.text.includes(doubt.from));
  const faults = [...spelled.faults, ...draft.faults, ...left];
  return { text: draft.text, faults, ease: draft.ease, limit };
}
