/** Blanks, as several types have them. */
import type { Answer } from './task.ts';

export interface Blank {
  /** Capitals don't matter when an answer is judged. */
  accepted: string[];
  why: string;
}

/** They stand in a picture, numbered from 1. */
export const blanks = (marks: number, all: Blank[]): Answer[] =>
  all.map(({ accepted, why }, at) => ({
    marks,
    number: at + 1,
    blanks: [accepted],
    file: { answer: shown(accepted).map((text) => [text]), analyze: why },
  }));

/** The student isn't told the same answer in small letters and in capitals. */
const shown = (accepted: string[]) =>
  accepted.filter((text, at) => {
    const same = (other: string) => other.toLowerCase() === text.toLowerCase();
    return accepted.findIndex(same) === at;
  });
