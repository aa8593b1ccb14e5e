/** How a rule is written, and what rules say of words with. */

/** What the brackets of a pattern took; five are enough for every rule. */
type Groups = [string, string, string, string, string];

export interface Match {
  text: string;
  sentence: string;
  /** The sentence belongs to a story about the past. */
  isStory: boolean;
}

export interface Rule {
  /** The kind of mistake, in Chinese. */
  kind: string;
  pattern: RegExp;
  /** What to write instead; nothing leaves the words as they are. */
  write: (groups: Groups, match: Match) => string | null | undefined;
  /** The reason, in Chinese. */
  why: string | ((from: string, to: string) => string);
}

export const rule = (
  kind: Rule['kind'],
  pattern: Rule['pattern'],
  write: Rule['write'],
  why: Rule['why'],
): Rule => ({ kind, pattern, write, why });

export const firstWord = (text: string) => text.split(' ')[0] ?? '';
export const lastWord = (text: string) => text.split(' ').at(-1) ?? '';

/** `text` with another ending. */
export const endIn = (text: string, ending: string, other: string) =>
  text.slice(0, text.length - ending.length) + other;

/** `to` with the capital that `from` has. */
export const likeCase = (from: string, to: string) =>
  /^(?!I\b)[A-Z]/.test(from) ? to.charAt(0).toUpperCase() + to.slice(1) : to;
