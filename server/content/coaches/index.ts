/** The four coaches of the spoken tutor. Each has a drawing beside this file. */
import { readFileSync } from 'node:fs';
import type { Voice } from '../../language/voice.ts';

export interface Coach {
  id: number;
  name: string;
  voice: Voice;
  /** What the coach says when students choose one. */
  intro: string;
  /** An SVG drawing. */
  avatar: string;
}

const coach = (id: number, name: string, voice: Voice, intro: string): Coach => ({
  id,
  name,
  voice,
  intro,
  avatar: readFileSync(new URL(`${name.toLowerCase()}.svg`, import.meta.url), 'utf8'),
});

export const coaches = [
  coach(
    1,
    'Molly',
    { name: 'slt', pitch: 185, slower: 1.3 },
    "Hi, I'm Molly. I'm never in a hurry. Take your time, and tell me about your day.",
  ),
  coach(
    2,
    'Walter',
    { name: 'rms', pitch: 100, slower: 1.25 },
    "Good to meet you. I'm Walter. I like stories. Do you have one for me?",
  ),
  coach(
    3,
    'Poppy',
    { name: 'slt', pitch: 235, slower: 1.35 },
    "Hello! I'm Poppy! I want to know everything. Pets, games, and your favourite food!",
  ),
  coach(
    4,
    'Angus',
    { name: 'awb', pitch: 130, slower: 1.3 },
    "Hello there, I'm Angus, from Scotland. Mistakes are welcome here. Shall we talk?",
  ),
];
