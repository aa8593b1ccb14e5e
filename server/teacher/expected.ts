/** What an essay of a level is measured by. */
export interface Expected {
  /** How many words. */
  goal: number;
  /** Which share of them beyond the commonest 1500. */
  rare: number;
  /** How many words in a sentence. */
  length: number;
  /** What a perfect essay gets. */
  marks: number;
}

const levels = {
  primary: { goal: 50, rare: 0.06, length: 7, marks: 20 },
  junior: { goal: 80, rare: 0.16, length: 10, marks: 20 },
  senior: { goal: 100, rare: 0.2, length: 13, marks: 25 },
  /** The national tests of bands four and six. */
  bandFour: { goal: 120, rare: 0.28, length: 15, marks: 15 },
  bandSix: { goal: 150, rare: 0.32, length: 16, marks: 15 },
} satisfies Record<string, Expected>;
export type Level = keyof typeof levels;

/** Without a level, the number of words that a task asks for tells whom it is meant for. */
export function expectedFor(task: string, level?: Level): Expected {
  if (level) return levels[level];
  // "词数 80～100", "不少于 60 词"
  const [, before, after] =
    /词数\D{0,4}(\d{2,3})|(\d{2,3})(?:[^\d\w]*\d+)? ?个?(?:单?词|words)/.exec(task) ?? [];
  const goal = Number(before ?? after ?? levels.junior.goal);
  const { primary, junior, senior } = levels;
  const [nearest = junior] = [primary, junior, senior].sort(
    (one, other) => Math.abs(one.goal - goal) - Math.abs(other.goal - goal),
  );
  return { ...nearest, goal };
}
