import type { SessionFacts } from '@/answering/Session';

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

/** A clip for dubbing is a practice of its own, at no place of its book. */
export const clipPractice = (clip: { id: number; bookId: number }): TextbookPractice => ({
  moduleType: 'practiceDubbing',
  quesSubIds: idList([clip.id]),
  bookId: String(clip.bookId),
  unitId: '1',
  sectionId: '1',
  title: '',
});
