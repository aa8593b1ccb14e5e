import type { Noise } from './sound/instruments.ts';
import type { Tune } from './sound/music.ts';
import type { Voice } from './sound/voice.ts';
import type { Moment, Shot, Stage } from './stage/stage.ts';

export type Line = [who: string, text: string];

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
