import type { SessionFacts } from '@/answering/Session';
import type { QuestionModule } from '@/base/modules';

/** What a practice is about: a homework, or questions at a place in a textbook. */
export interface Practice extends SessionFacts {
  /** The ids of the questions, as the server takes them. */
  quesSubIds: string;
  bookId: string;
  unitId: string;
  sectionId: string;
}

/** Some questions of a textbook as they are asked for; the engine gives the practice its identity. */
export type TextbookPractice = Omit<Practice, 'uniqueIdentify' | 'moduleId'>;

/** Lists of ids travel as text, and the text is part of a practice's identity. */
export const idList = (ids: readonly number[] | undefined): string =>
  ids ? `[${ids.join(', ')}]` : 'null';

/** Where in the textbooks a practice belongs. */
export interface BookPlace {
  bookId: number;
  unitId: number;
  sectionId: number;
}

export const practiceAt = (
  { bookId, unitId, sectionId }: BookPlace,
  moduleType: QuestionModule,
  quesSubIds: readonly number[] | undefined,
): TextbookPractice => ({
  moduleType,
  quesSubIds: idList(quesSubIds),
  bookId: String(bookId),
  unitId: String(unitId),
  sectionId: String(sectionId),
  title: '',
});

/** A clip for dubbing is a practice of its own, at no place of its book. */
export const clipPractice = ({ id, bookId }: { id: number; bookId: number }): TextbookPractice =>
  practiceAt({ bookId, unitId: 1, sectionId: 1 }, 'practiceDubbing', [id]);
