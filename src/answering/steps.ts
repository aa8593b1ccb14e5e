/**
 * The steps of a question. A type gives a list of them for an item; the item's stored step number is
 * the place in that list, so an interrupted question goes on where it was.
 */
import type { Recording } from './Recording';

/** How often something plays, and which play is running. Both are stored with the item. */
export interface Plays {
  times: number;
  timed: number;
}

interface PlayStep {
  do: 'play';
  source: string;
  tip?: string;
  plays?: Plays;
  /** Counts 3, 2, 1 over the whole page first. */
  countIn?: boolean;
}

interface VideoStep {
  do: 'video';
  source: string;
}

interface CountdownStep {
  do: 'countdown';
  seconds: number;
  tip?: string;
  /** The student is done early with "下一题" instead of "跳过". */
  next?: boolean;
  /** Heard while the time runs. */
  source?: string;
}

interface RecordStep {
  do: 'record';
  /** Records, has the recording scored and keeps the result. */
  take(recording: Recording, signal: AbortSignal): Promise<void>;
}

/** Stands until the student goes on, in an examination too. */
interface WaitStep {
  do: 'wait';
  /** Heard meanwhile. */
  source?: string;
  /** What the button says that goes on; "跳过" as a rule. */
  button?: string;
}

export type Step = (PlayStep | VideoStep | CountdownStep | RecordStep | WaitStep) & {
  /** Points the item at the part that the step belongs to. */
  enter?: () => void;
};

export type Steps<Item> = (item: Item) => Step[];

/** Nothing to play is no hindrance: the step is over at once. */
export const play = (source: string, options: Omit<PlayStep, 'do' | 'source'> = {}): Step => ({
  do: 'play',
  source,
  ...options,
});

export const video = (source: string): Step => ({ do: 'video', source });

export const countdown = (
  seconds: number,
  options: Omit<CountdownStep, 'do' | 'seconds'> = {},
): Step => ({ do: 'countdown', seconds, ...options });

/** The steps of each part in turn; `enter` is told which one is on. */
export const each = <T>(
  parts: readonly T[],
  enter: (at: number) => void,
  stepsOf: (part: T, at: number) => Step[],
): Step[] =>
  parts.flatMap((part, at) =>
    stepsOf(part, at).map((step) => ({ ...step, enter: () => enter(at) })),
  );

type Counted<Name extends string> = Record<`${Name}Time` | `${Name}Timed`, number>;

/** The play counts that a record keeps under a name, such as `recordAudio`. */
export const playsOf = <Name extends string>(owner: Counted<Name>, name: Name): Plays => ({
  get times() {
    return owner[`${name}Time`];
  },
  get timed() {
    return owner[`${name}Timed`];
  },
  set timed(count) {
    (owner as Record<string, number>)[`${name}Timed`] = count;
  },
});
