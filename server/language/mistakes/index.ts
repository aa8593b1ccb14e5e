/** What pupils get wrong in English. Where two kinds offer the same correction, the surer one counts. */
import { nounMistakes } from './nouns.ts';
import { subjectMistakes } from './subjects.ts';
import { tenseMistake } from './tense.ts';
import { verbMistakes } from './verbs.ts';
import { wordMistakes } from './words.ts';

/** One way to change a sentence, and what would speak for it. */
export interface Edit {
  start: number;
  end: number;
  from: string;
  to: string;
  kind: string;
  why: string;
  /** How much likelier the sentence must become, in nats. */
  margin: number;
  /** Edits with the same place are rivals. */
  place: string;
}

const mistakes = [
  ...verbMistakes,
  tenseMistake,
  ...subjectMistakes,
  ...nounMistakes,
  ...wordMistakes,
];

/** All that may be wrong with a sentence; hardly any of it is. */
export function editsOf(sentence: string, before = '', after = ''): Edit[] {
  const text = before.replaceAll('\n', ' ') + sentence;
  const edits = new Map<string, Edit>();
  for (const [at, { kind, pattern, offer, why, margin }] of mistakes.entries()) {
    for (const match of matchesFrom(before.length, text, pattern)) {
      const [found] = match;
      const start = match.index - before.length;
      const [head, rest] = [sentence.slice(0, start), sentence.slice(start + found.length)];
      for (const meant of offer(found)) {
        if (!isPossible(found, meant, start)) continue;
        const change = changeOf(start, found, start ? meant : likeCase(found, meant));
        const result = withEdit(sentence, change);
        const needed =
          typeof margin === 'number' ? margin : margin({ before, after, head, found, rest });
        if (result === sentence || needed >= (edits.get(result)?.margin ?? Infinity)) continue;
        const reason = typeof why === 'string' ? why : why(change.to.trim(), change.from.trim());
        const place = `${at} ${start}`;
        edits.set(result, { ...change, kind, margin: needed, why: reason, place });
      }
    }
  }
  return [...edits.values()];
}

/**
 * What a pattern finds from a place on, with all that stands before in sight. `matchAll` would copy the
 * pattern, and a copy is compiled again and again.
 */
function* matchesFrom(start: number, text: string, pattern: RegExp) {
  pattern.lastIndex = start;
  for (let match = pattern.exec(text); match; match = pattern.exec(text)) {
    if (!match[0]) pattern.lastIndex += 1;
    yield match;
  }
}

/** What changes when one text takes the place of another: the words with which both begin stay. */
function changeOf(start: number, from: string, to: string) {
  const [old, meant] = [from, to].map((text) => text.split(/(?<= )/)) as [string[], string[]];
  let same = 0;
  while (same < Math.min(old.length, meant.length) - 1 && old[same] === meant[same]) same += 1;
  const place = start + old.slice(0, same).join('').length;
  return {
    start: place,
    end: start + from.length,
    from: old.slice(same).join(''),
    to: meant.slice(same).join(''),
  };
}

/** Only words before others can be left out, and names stay. */
function isPossible(from: string, to: string, start: number): boolean {
  if (!to && (!from.endsWith(' ') || !start)) return false;
  // "Mirror Lake" has no article.
  if (start && /^(?:an?|the) (?!Internet)[A-Z]/.test(to)) return false;
  const names = start ? (from.match(/\b(?!I\b)[A-Z][A-Za-z]+/g) ?? []) : [];
  return names.every((name) => to.includes(name));
}

/** `to` with the capital that `from` has. */
const likeCase = (from: string, to: string) =>
  /^(?!I\b)[A-Z]/.test(from) ? to.charAt(0).toUpperCase() + to.slice(1) : to;

export const withEdit = (
  text: string,
  { start, end, to }: { start: number; end: number; to: string },
) => text.slice(0, start) + to + text.slice(end);
