/** The tutor's conversations as the server keeps them. */
import type { Suggestion } from '../coach/suggest.ts';
import type { Said } from '../coach/turn.ts';

/** What a conversation is about, as the app counts it. */
export const chatTypes = { unit: 1, free: 2, topic: 3 };

/**
 * The coach's opening and the turns of the student. A turn has one answer: however often anyone asks
 * for it, there is never a second one.
 */
export interface Chat {
  id: number;
  uid: number;
  /** One of `chatTypes`. */
  type: number;
  /** That of the unit or topic; 0 in a free conversation. */
  contentId: number;
  coachId: number;
  /** The student has begun the same conversation anew. */
  isArchived?: boolean;
  opening?: Answer;
  turns: StudentTurn[];
}

export interface Answer extends Said {
  /** In seconds since 1970. */
  time: number;
}

export interface StudentTurn {
  text: string;
  /** The address of the student's recording. */
  recordUrl: string;
  /** How long that is, in seconds. */
  duration: number;
  /** The score, as the app sent it. */
  analysis: unknown;
  /** How sure the dictation is of the text, from 0 to 1. */
  sureness?: number;
  time: number;
  answer?: Answer;
  suggestion?: Suggestion;
}
