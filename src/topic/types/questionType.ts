import type { ComponentType } from 'react';
import type { StepRunner } from '@/answering/StepRunner';
import type { AnswerSlot } from '@/answering/slots';
import type { Step } from '@/answering/steps';
import type { AnalysisPlace } from '@/answering/widgets/AnalysisPager';
import type { Codec } from '@/base/codec';
import type { QuestionModule } from '@/base/modules';
import type { LazyView } from '@/platform/nav';
import type { TopicBaseItem } from '../model/records';
import type { QuestionEntry } from './common/parse/questionFile';

export interface BodyProps<Item, Show extends string = never> {
  item: Item;
  runner: StepRunner;
  /** What the type's steps say that the page shows. */
  show: Show;
}

/** A body for whoever knows its type only as a question. */
export type AnyBody = ComponentType<BodyProps<TopicBaseItem, string>>;

export interface AnalysisProps<Item> {
  item: Item;
  place: AnalysisPlace;
}

/** What a parser gets: the question file, and what the paper says about the question. */
export interface ParseContext {
  biz: string;
  module: QuestionModule;
  entry: QuestionEntry;
}

/** All that the engine knows of one type of question. Each type has a folder of its own. */
export interface QuestionType<Item extends TopicBaseItem = TopicBaseItem> {
  type: string;
  /** What the student does with such questions. It decides whether they can be taken up again. */
  category: 'listen' | 'spoken' | 'write' | 'unknown';
  /** The server's codes of the type. */
  codes: readonly string[];
  /** Reads and writes the item in the progress file. */
  item: Codec<Item>;
  /** Makes the item of a question file. What every question has is added afterwards. */
  parse(file: unknown, context: ParseContext): Item;
  /**
   * What happens, in order, in a question of the paper that has these ones. Types through which the
   * student moves freely have none.
   */
  steps?(item: Item, questions: readonly TopicBaseItem[]): Step[];
  slots(item: Item): AnswerSlot[];
  /** Where it is answered. */
  Page: LazyView;
  Analysis: ComponentType<AnalysisProps<Item>>;
  /** Whether the analysis leads through its parts, and from there to its neighbours, by itself. */
  analysisLeadsOn?: boolean;
}

/** Gives a type its place in the table of all types, which knows their items only as questions. */
export const questionType = <Item extends TopicBaseItem>(type: QuestionType<Item>) =>
  type as unknown as QuestionType;
