/**
 * The teaching aids: exercise books that go with the textbooks. Each folder beside this file is a
 * book: `aid.ts` tells about it, every other `.ts` file is a unit. `npm run sounds` makes their sounds.
 */
import type { Exercise } from '../books/exercises.ts';
import { type PlacedPractice, toQuestion } from '../books/index.ts';
import { lengthOf } from '../books/listening.ts';
import { foldersBeside } from '../folders.ts';
import { type Sound, sound } from '../media.ts';
import { examSets, type Paper } from '../papers/index.ts';

export interface AidFile {
  id: number;
  /** Whose book it is: the title reads series and name. */
  series: string;
  name: string;
  press: string;
  grade: number;
}

export interface AidUnitFile {
  name: string;
  /** What belongs to the whole unit. */
  items: ItemFile[];
  /** Class hours by their names. */
  hours?: Record<string, ItemFile[]>;
}

/** An exercise, something to listen to, or a paper of the exam sets by its id. */
type ItemFile = Exercise | { recording: string; script: string } | { paper: number };

export interface Aid extends AidFile {
  /** An SVG drawing. */
  cover: string;
  units: AidUnit[];
}

export interface AidUnit {
  id: number;
  name: string;
  items: Item[];
  hours: { id: number; name: string; items: Item[] }[];
}

export type Item =
  | { type: 'sync'; practice: PlacedPractice }
  | { type: 'audio'; id: number; name: string; sound: Sound; length: number }
  | { type: 'exam'; paper: Paper; collectionId: number };

const folders = await foldersBeside<AidFile, AidUnitFile>(import.meta.url, 'aid.ts');

export const aids: Aid[] = folders.map(({ about, cover, parts }) => ({
  ...about,
  cover,
  units: parts.map((unit, at) => toUnit(about, unit, about.id * 100 + at + 1)),
}));

export const itemsOf = ({ items, hours }: AidUnit): Item[] => [
  ...items,
  ...hours.flatMap((hour) => hour.items),
];

const allItems = aids.flatMap(({ units }) => units.flatMap(itemsOf));

/** Every exercise of these books. */
export const aidPractices = allItems.flatMap((item) => (item.type === 'sync' ? item.practice : []));

/** What these books have to listen to, besides the sounds of their exercises. */
export const aidSounds = allItems.flatMap((item) => (item.type === 'audio' ? item.sound : []));

function toUnit(aid: AidFile, { name, items, hours = {} }: AidUnitFile, id: number): AidUnit {
  let itemId = id * 100;
  const toItem = (item: ItemFile, hour: { id: number; name: string }): Item => {
    itemId += 1;
    if ('paper' in item) return paperWith(item.paper);
    if ('recording' in item) {
      const recorded = sound(item.script);
      const length = lengthOf(recorded);
      return { type: 'audio', id: itemId, name: item.recording, sound: recorded, length };
    }
    const practice = {
      id: itemId,
      name: item.name,
      questions: [toQuestion(item, itemId)],
      // The app asks for the history of a book, not of its series.
      book: { id: aid.id, series: { id: aid.id, name: aid.series } },
      unit: { id, name },
      section: { ...hour, kind: 'stu_edu_teach_sync' as const },
    };
    return { type: 'sync', practice };
  };
  return {
    id,
    name,
    items: items.map((item) => toItem(item, { id: 0, name: '' })),
    hours: Object.entries(hours).map(([name, items], at) => {
      const hour = { id: id * 10 + at + 1, name };
      return { ...hour, items: items.map((item) => toItem(item, hour)) };
    }),
  };
}

function paperWith(id: number): Item {
  for (const set of examSets) {
    const paper = set.papers.find((each) => each.id === id);
    if (paper) return { type: 'exam', paper, collectionId: set.id };
  }
  throw new Error(`There is no paper ${id}.`);
}
