/**
 * The steps of a question. A type gives a list of them for an item; the item's stored step number is
 * the place in that list, so an interrupted question goes on where it was.
 */
import type { Recording } from './Recording';

/** How often something plays, and which play is running. Both are stored with the item. */
export interface Plays {
  times: number;
  current: number;
}

interface PlayStep {
  do: 'play';
  source: string;
  /** Heard once before the source, such as the number of a question. */
  before?: string;
  tip?: string;
  plays?: Plays;
  /** Seconds between two plays. */
  pause?: number;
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

/** What a recording needs of the session that it belongs to. */
export interface RecordingSession {
  uniqueIdentify: string;
  /** The address or file behind a name of the question file. */
  mediaOf(reference: string): string | undefined;
}

interface RecordStep {
  do: 'record';
  /**
   * Records, has the recording scored and keeps the result. What is only known now, such as the
   * length of a video, is asked for here.
   */
  take(recording: Recording, session: RecordingSession, signal: AbortSignal): Promise<void>;
  /** The page's video runs again while the student speaks, without its sound. */
  withVideo?: boolean;
}

/** Stands until the student goes on, in an examination too. */
interface WaitStep {
  do: 'wait';
  /** Heard meanwhile. */
  source?: string;
  /** What the button says that goes on; "跳过" as a rule. */
  button?: string;
}

interface AnyStep<Show extends string> {
  /** What the page shows, by a name that the type's body knows. It stays until a step says otherwise. */
  show?: Show;
  /** Points the item at the part that the step belongs to. */
  enter?: () => void;
}

export type Step<Show extends string = string> = AnyStep<Show> &
  (PlayStep | VideoStep | CountdownStep | RecordStep | WaitStep);

/** `Show` has the names of all that the type's body can show. Every page can also show a rest. */
export type Steps<Item, Show extends string = never> = (item: Item) => Step<Show | 'rest'>[];

/**
 * Nothing to play is no hindrance: the step is over at once. Here as below, `NoInfer` lets a step
 * that names nothing stand among those of any type.
 */
export const play = <Show extends string = never>(
  source: string,
  options: AnyStep<Show> & Omit<PlayStep, 'do' | 'source'> = {},
): Step<NoInfer<Show>> => ({
  do: 'play',
  source,
  ...options,
});

export const video = <Show extends string = never>(
  source: string,
  options: AnyStep<Show> = {},
): Step<NoInfer<Show>> => ({
  do: 'video',
  source,
  ...options,
});

export const countdown = <Show extends string = never>(
  seconds: number,
  options: AnyStep<Show> & Omit<CountdownStep, 'do' | 'seconds'> = {},
): Step<NoInfer<Show>> => ({ do: 'countdown', seconds, ...options });

/** The steps of each part in turn. Under `place`, the item keeps which one is on. */
export const each = <T, Place extends string, Show extends string>(
  parts: readonly T[],
  item: Record<Place, number>,
  place: Place,
  stepsOf: (part: T, at: number) => Step<Show>[],
): Step<Show>[] =>
  parts.flatMap((part, at) => {
    const enter = () => {
      item[place] = at;
    };
    return stepsOf(part, at).map((step) => ({ ...step, enter }));
  });

type Counted<Name extends string> = Record<`${Name}Plays` | `${Name}CurrentPlay`, number>;

/** The play counts that a record keeps under a name, such as `recordAudio`. */
export const playsOf = <Name extends string>(owner: Counted<Name>, name: Name): Plays => ({
  get times() {
    return owner[`${name}Plays`];
  },
  get current() {
    return owner[`${name}CurrentPlay`];
  },
  set current(count) {
    (owner as Record<string, number>)[`${name}CurrentPlay`] = count;
  },
});
