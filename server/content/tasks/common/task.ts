import { type Picture, type Sound, sound } from '../../media.ts';

/** One page of a paper: a question file, and what its answers are worth. */
export interface Task {
  /** The code of its type. */
  biz: string;
  /** What papers call the type. */
  name: string;
  /** The question file but for its ids and its list of sub-questions. */
  file: Record<string, unknown>;
  /** In the order in which the student gives them. */
  answers: Answer[];
  /** The number of each question is said before the question itself. */
  saysNumbers?: boolean;
}

export interface Answer {
  marks: number;
  /** The number that it has in a picture; as a rule the paper gives it one. */
  number?: number;
  /** The key of the right option. */
  right?: string;
  /** What may be written into each of its blanks. */
  blanks?: string[][];
  /** What an essay is to be about, and how others have done it. A spoken answer has none of these. */
  essay?: { task: string; models: string[] };
  /** The entry among the sub-questions. Where a task has a single answer, the file itself holds it. */
  file?: Record<string, unknown>;
}

/** An instruction, as the paper prints it and as it is read out. */
export const instruction = (text: string, spoken: string) => ({
  intro_text: text,
  intro_audio: sound(spoken),
});

/** The same task with a rest after it. */
export const thenRest = (
  task: Task,
  rest: { seconds: number; picture: Picture; sound: Sound },
): Task => ({
  ...task,
  file: {
    ...task.file,
    has_interval_time: 1,
    interval_time: rest.seconds,
    has_interval_res: 1,
    interval_pic: rest.picture,
    interval_audio: rest.sound,
  },
});
