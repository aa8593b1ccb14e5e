/**
 * The textbooks that practices follow. Each folder beside this file is a book: `book.ts` tells about
 * it, every other `.ts` file is a unit. `exercises.ts` knows how questions are written; `npm run
 * sounds` makes their sounds.
 */
import { foldersBeside } from '../folders.ts';
import type { Picture } from '../media.ts';
import { marksOf, type Question } from '../papers/index.ts';
import type { Exercise } from './exercises.ts';

export interface BookFile {
  id: number;
  name: string;
  /** Whose book it is: the label reads series and name. */
  series: { id: number; name: string };
  grade: number;
}

export interface UnitFile {
  name: string;
  picture: Picture;
  words: Sections;
  texts: Sections;
  listening: Sections;
}

/** Practices under the titles of their sections. Several questions can make up one practice. */
type Sections = Record<string, (Exercise | Exercise[])[]>;

export interface Book extends BookFile {
  /** An SVG drawing. */
  cover: string;
  units: Unit[];
}

export interface Unit {
  id: number;
  name: string;
  picture: Picture;
  sections: Section[];
}

export interface Section {
  id: number;
  name: string;
  kind: PracticeKind;
  practices: Practice[];
}

/** The codes of the app's modules. */
type PracticeKind =
  | 'practice_sync_ai_word'
  | 'practice_sync_ai_text'
  | 'practice_sync_ai_listen'
  | 'practice_expand'
  | 'practice_dub'
  | 'practice_phonetics'
  | 'stu_edu_teach_sync';

interface Practice {
  /** That of its first question. */
  id: number;
  name: string;
  questions: Question[];
}

const folders = await foldersBeside<BookFile, UnitFile>(import.meta.url, 'book.ts');

export const books: Book[] = folders
  .map(({ about, cover, parts }) => ({
    ...about,
    cover,
    units: parts.map((unit, at) => toUnit(unit, about.id * 100 + at + 1)),
  }))
  .sort((one, other) => one.id - other.id);

/** A practice with its place. */
export interface PlacedPractice extends Practice {
  book: Pick<Book, 'id' | 'series'>;
  unit: Pick<Unit, 'id' | 'name'>;
  section: Pick<Section, 'id' | 'name' | 'kind'>;
}

/** Every practice of the textbooks. */
export const practices: PlacedPractice[] = books.flatMap((book) =>
  book.units.flatMap((unit) =>
    unit.sections.flatMap((section) =>
      section.practices.map((practice) => ({ ...practice, book, unit, section })),
    ),
  ),
);

function toUnit({ name, picture, words, texts, listening }: UnitFile, id: number): Unit {
  let questionId = id * 100;
  const toPractice = (exercises: Exercise | Exercise[]): Practice => {
    let numbered = 0;
    const questions = [exercises].flat().map((exercise) => {
      questionId += 1;
      const question = toQuestion(exercise, questionId, numbered);
      numbered += question.answers.length;
      return question;
    });
    const { id, name } = questions[0] as Question;
    return { id, name, questions };
  };
  const kinds: [PracticeKind, Sections][] = [
    ['practice_sync_ai_word', words],
    ['practice_sync_ai_text', texts],
    ['practice_sync_ai_listen', listening],
  ];
  const sections = kinds.flatMap(([kind, sections]) =>
    Object.entries(sections).map(([name, practices]) => ({
      name,
      kind,
      practices: practices.map(toPractice),
    })),
  );
  return {
    id,
    name,
    picture,
    sections: sections.map((section, at) => ({ ...section, id: id * 10 + at + 1 })),
  };
}

/** Every answer is marked out of 100. Their numbers go on after those of the questions before. */
export function toQuestion(exercise: Exercise, id: number, numbered = 0): Question {
  const { biz, name, file } = exercise;
  const idOf = (at: number) => `${id}${String(at + 1).padStart(2, '0')}`;
  const answers = exercise.answers.map((key, at) => ({
    ...key,
    id: idOf(at),
    number: numbered + at + 1,
    marks: 100,
  }));
  return { id, biz, name, marks: marksOf(answers), answers, file: file(idOf) };
}
