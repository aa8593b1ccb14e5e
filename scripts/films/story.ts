import type { Noise } from './sound/instruments.ts';
import type { Tune } from './sound/music.ts';
import type { Voice } from './sound/voice.ts';
import type { Moment, Shot, Stage } from './stage/stage.ts';

/** Who speaks, and what. `said` helps the voice where it reads the text badly. */
export type Line = [who: string, text: string, chinese?: string, said?: string];

/** A film as data: its script with all that follows from it, and the drawing of one instant. */
export interface Film {
  voices: Record<string, Voice>;
  /** Lines, and seconds of silence between them. */
  script: (Line | number)[];
  shots: Shot[];
  music: [from: Moment, tune: Tune, volume?: number][];
  noises: [from: Moment, noise: Noise, volume?: number, to?: Moment][];
  draw: (stage: Stage) => void;
}

/** A clip for dubbing: a film, and what the app tells about it. */
export interface Story extends Film {
  /** Under this id the app knows it. */
  id: number;
  title: string;
  chinese: string;
  grade: number;
  tags: string[];
  words: [word: string, phonetic: string, kind: string, chinese: string][];
  /** The instant that the cover shows. */
  cover: Moment;
}
