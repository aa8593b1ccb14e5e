/**
 * The quality textbooks: little books to read aloud. Each folder beside this file is a series:
 * `series.ts` tells about it, every other `.ts` file is a book.
 */
import { readFileSync } from 'node:fs';
import type { Exercise } from '../books/exercises.ts';
import { type PlacedPractice, type Section, toQuestion } from '../books/index.ts';
import { foldersBeside } from '../folders.ts';
import type { Picture } from '../media.ts';

export interface SeriesFile {
  id: number;
  name: string;
  /** The name of the cover on the resource host: the app knows some of them by heart. */
  coverFile: string;
  /** That of the books' covers. */
  colour: string;
}

export interface ReaderFile {
  name: string;
  /** What stands on the cover. */
  title: string;
  picture: Picture;
  grade: number;
  /** Texts under the titles of their chapters. */
  chapters: Record<string, Exercise[]>;
}

export interface Reader extends Pick<ReaderFile, 'name' | 'grade'> {
  id: number;
  /** An SVG drawing. */
  cover: string;
  sections: Section[];
}

export interface Series extends SeriesFile {
  /** An SVG drawing. */
  cover: string;
  readers: Reader[];
}

const folders = await foldersBeside<SeriesFile, ReaderFile>(import.meta.url, 'series.ts');

export const allSeries: Series[] = folders.map(({ about, cover, parts }) => ({
  ...about,
  cover,
  readers: parts.map((reader, at) => toReader(reader, about.id * 100 + at + 1, about.colour)),
}));

export const readers = allSeries.flatMap((series) => series.readers);

/** Every text of these books. */
export const readerPractices: PlacedPractice[] = allSeries.flatMap((series) =>
  series.readers.flatMap(({ id, name, sections }) =>
    sections.flatMap((section) =>
      section.practices.map((practice) => ({
        ...practice,
        book: { id, series },
        unit: { id, name },
        section,
      })),
    ),
  ),
);

function toReader(reader: ReaderFile, id: number, colour: string): Reader {
  const { name, grade, chapters } = reader;
  let questionId = id * 100;
  const sections = Object.entries(chapters).map(([name, texts], at) => ({
    id: id * 10 + at + 1,
    name,
    kind: 'practice_expand' as const,
    practices: texts.map((text) => {
      questionId += 1;
      return { id: questionId, name: text.name, questions: [toQuestion(text, questionId)] };
    }),
  }));
  return { id, name, grade, sections, cover: coverOf(reader, colour) };
}

/** The title, line by line, over the book's picture. */
function coverOf({ title, picture }: ReaderFile, colour: string): string {
  const file = new URL(`../books/pictures/${picture.file}`, import.meta.url);
  const drawing = readFileSync(file, 'utf8').replace(
    '<svg ',
    '<svg x="10" y="76" width="100" height="66" preserveAspectRatio="xMidYMid slice" ',
  );
  const lines = title.match(/.{1,13}(?: |$)/g) ?? [];
  const top = 44 - lines.length * 8;
  const text = lines.map((line, at) => `<tspan x="60" y="${top + at * 17}">${line}</tspan>`);
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 160">',
    `<rect width="120" height="160" rx="6" fill="${colour}"/>`,
    '<g fill="#fff" font-family="sans-serif" font-size="14" font-weight="700">',
    `<text text-anchor="middle">${text.join('')}</text></g>${drawing}</svg>`,
  ].join('');
}
