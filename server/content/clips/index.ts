/**
 * The clips for dubbing, a practice each. `npm run films` draws them: the film, its sound without the
 * voices, the cover, and what there is to know about them as JSON.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { type Exercise, readAloud, spoken } from '../books/exercises.ts';
import { type PlacedPractice, toQuestion } from '../books/index.ts';
import { gradeName } from '../grades.ts';
import { Film, Picture } from '../media.ts';

interface ClipFile {
  id: number;
  title: string;
  chinese: string;
  grade: number;
  /** What it is about; the first one names its kind. */
  tags: string[];
  /** All times are ms. */
  duration: number;
  /** `room` is how long a line may take until the next one begins. */
  lines: { english: string; chinese: string; start: number; length: number; room: number }[];
  words: { word: string; phonetic: string; kind: string; chinese: string }[];
}

export interface Clip extends PlacedPractice {
  grade: number;
  tags: string[];
  cover: Picture;
  /** Its length as the student reads it. */
  time: string;
}

const names = readdirSync(new URL('./', import.meta.url))
  .filter((name) => name.endsWith('.json'))
  .map((name) => name.replace('.json', ''));

const files = names.map((name): [string, ClipFile] => [
  name,
  JSON.parse(readFileSync(new URL(`${name}.json`, import.meta.url), 'utf8')),
]);

/** What clips are about. The app knows each by its place, from 1. */
export const tags = [...new Set(files.flatMap(([, { tags }]) => tags))];

/** Clips follow no textbook, but the app asks for one. */
const place = {
  book: { id: 80, series: { id: 8, name: '' } },
  unit: { id: 1, name: '' },
  section: { id: 1, name: '趣味配音', kind: 'practice_dub' },
} as const;

export const clips: Clip[] = files
  .map(([name, clip]) => {
    const cover = new Picture(`${name}.jpg`);
    const time = clock(clip.duration);
    const question = toQuestion(dubbing(name, clip, cover, time), clip.id);
    const { id, chinese, grade, tags } = clip;
    return { ...place, id, name: chinese, grade, tags, cover, time, questions: [question] };
  })
  .sort((one, other) => one.id - other.id);

function dubbing(name: string, clip: ClipFile, cover: Picture, time: string): Exercise {
  return {
    biz: '2023',
    name: clip.chinese,
    answers: spoken(clip.lines),
    file: (idOf) => ({
      name: clip.chinese,
      type_id: tags.indexOf(clip.tags[0] ?? '') + 1,
      type_name: clip.tags[0],
      book_id: place.book.id,
      grade_id: clip.grade,
      grade_name: gradeName(clip.grade),
      ques_info: `${clip.lines.length}句台词`,
      text: {
        id: clip.id,
        title: clip.title,
        video_time: time,
        video: new Film(`${name}.mp4`),
        video_img: cover,
        video_audio: new Film(`${name}.mp3`),
        words: clip.words.map(({ word, phonetic, kind, chinese }, at) => ({
          id: at + 1,
          text: word,
          realtext: word,
          phonetic,
          word_type: `${kind} `,
          translation: chinese,
          ...readAloud(word),
        })),
        sentence: clip.lines.map(({ english, chinese, start, length, room }, at) => {
          // A student speaks more slowly than the clip, and needs a moment to begin.
          const duration = Math.min(room, Math.round(length * 1.25 + 1000));
          return {
            id: idOf(at),
            text: english,
            realtext: english,
            translation: chinese,
            start,
            duration,
            record_duration: duration,
          };
        }),
      },
    }),
  };
}

function clock(milliseconds: number): string {
  const seconds = Math.round(milliseconds / 1000);
  return [Math.floor(seconds / 60), seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
