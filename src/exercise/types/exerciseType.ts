import type { ComponentType } from 'react';
import type { AnswerSlot } from '@/answering/slots';
import type { Codec } from '@/base/codec';
import type { LazyView } from '@/platform/nav';
import type { ExerciseBaseItem } from '../model/records';
import type { WorkMode } from '../model/WorkMode';

/** All that the engine knows of one type of practice. Related types share a folder. */
export interface ExerciseType<Item extends ExerciseBaseItem = ExerciseBaseItem> {
  type: string;
  /** The server's codes of the type. */
  codes: readonly string[];
  /** How it leads the student until they choose a way themselves. */
  workMode: WorkMode;
  /** Reads and writes the item in the progress file. */
  item: Codec<Item>;
  /** Makes the item of the server's question. What every question has is added afterwards. */
  parse(question: unknown, biz: string): Item;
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
