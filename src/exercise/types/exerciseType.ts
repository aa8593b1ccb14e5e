import type { ComponentType } from 'react';
import { littleQuesList } from '@/answering/numbering';
import type { AnswerSlot } from '@/answering/slots';
import { type Codec, type RecordOf, sparse } from '@/base/codec';
import type { LazyView } from '@/platform/nav';
import type { ExerciseBaseItem } from '../model/records';

/** What the server says about a question beside it. */
export const questionEntry = sparse({ littleQuesList });
export type QuestionEntry = RecordOf<typeof questionEntry>;

/** All that the engine knows of one type of practice. Related types share a folder. */
export interface ExerciseType<Item extends ExerciseBaseItem = ExerciseBaseItem> {
  type: string;
  /** The server's codes of the type. */
  codes: readonly string[];
  /** A practice that begins with it is looked over on the answer sheet before it is handed in. */
  endsWithSheet?: boolean;
  /** Reads and writes the item in the progress file. */
  item: Codec<Item>;
  /** Makes the item of the server's question. What every question has is added afterwards. */
  parse(question: unknown, biz: string, entry: QuestionEntry): Item;
  /** The addresses of all sounds that its pages play. */
  sounds(item: Item): string[];
  /** Those of all films. */
  videos?(item: Item): string[];
  slots(item: Item): AnswerSlot[];
  /** What the server wants to know besides the answers. */
  details?(item: Item): Record<string, unknown>;
  Page: LazyView;
  Analysis: ComponentType<{ item: Item }>;
}

/** Gives a type its place in the table of all types, which knows their items only as questions. */
export const exerciseType = <Item extends ExerciseBaseItem>(type: ExerciseType<Item>) =>
  type as unknown as ExerciseType;

/** The server's codes from one to another. */
export const codes = (first: number, last: number): string[] =>
  Array.from({ length: last - first + 1 }, (_, at) => String(first + at));
