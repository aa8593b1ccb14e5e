import type { Voice } from './sound/voice.ts';
import type { Bust } from './stage/bust.ts';
import { bust } from './stage/bust.ts';
import type { Film } from './story.ts';

/** Someone looks at the student and asks something to be answered at once. */
interface Question {
  text: string;
  voice: Voice;
  who: Bust;
}

const questions: Record<string, Question> = {
  'when-do-you-get-up': {
    text: 'What time do you get up?',
    voice: { speaker: 'slt', pitch: 240, lively: 36, small: 1.08, slower: 1.3 },
    who: {
      looks: { skin: '#ffd9b8', shade: '#eeb48c', hair: '#6b3a24', style: 'ponytail' },
      shirt: '#35a7f0',
      dark: '#2a86c8',
      collar: '#ffffff',
      place: 'bedroom',
    },
  },
  'favourite-sport': {
    text: 'What is your favourite sport?',
    voice: { speaker: 'rms', pitch: 190, lively: 30, small: 1.16, slower: 1.3 },
    who: {
      looks: {
        skin: '#c98a5e',
        shade: '#a66a44',
        hair: '#241a18',
        style: 'tousled',
        lip: '#7a3a2e',
      },
      shirt: '#ff7a4d',
      dark: '#dd5a30',
      collar: '#ffffff',
      place: 'court',
    },
  },
  'why-are-you-late': {
    text: 'Why are you late today?',
    voice: { speaker: 'slt', pitch: 180, lively: 34, small: 0.96, slower: 1.3 },
    who: {
      looks: {
        skin: '#fbd3b0',
        shade: '#e2a67c',
        hair: '#8a4b2f',
        style: 'bun',
        glasses: '#39465c',
        earrings: '#ffd166',
        lip: '#c4485a',
      },
      shirt: '#5fb98a',
      dark: '#449a6d',
      collar: '#eaf7ef',
      place: 'classroom',
    },
  },
  'where-is-the-library': {
    text: 'Excuse me. Where is the library?',
    voice: { speaker: 'rms', pitch: 104, lively: 26, small: 0.95, slower: 1.3 },
    who: {
      looks: {
        skin: '#f6cfae',
        shade: '#d9a27c',
        hair: '#dcd8d2',
        brow: '#b5aea6',
        style: 'sides',
        moustache: true,
        glasses: '#8a6a3b',
      },
      shirt: '#8f7bd6',
      dark: '#7360b8',
      collar: '#f3efff',
      place: 'street',
    },
  },
  'what-to-drink': {
    text: 'What would you like to drink?',
    voice: { speaker: 'rms', pitch: 128, lively: 30, small: 1.02, slower: 1.3 },
    who: {
      looks: {
        skin: '#8d5a3c',
        shade: '#6f432b',
        hair: '#1f1614',
        style: 'curly',
        lip: '#5c2a24',
      },
      shirt: '#f4f6fa',
      dark: '#d5dbe5',
      collar: '#e4573d',
      apron: '#e4573d',
      place: 'cafe',
    },
  },
  'how-do-you-feel': {
    text: 'How are you feeling today?',
    voice: { speaker: 'slt', pitch: 200, lively: 34, small: 1, slower: 1.35 },
    who: {
      looks: { skin: '#ffdcc0', shade: '#ecb591', hair: '#2b2230', style: 'long', lip: '#c9485c' },
      shirt: '#ffffff',
      dark: '#d9e2ec',
      collar: '#8fd0f8',
      coat: true,
      place: 'clinic',
    },
  },
};

const asked = ({ text, voice, who }: Question): Film => ({
  voices: { asker: voice },
  script: [0.6, ['asker', text], 1.3],
  shots: [[0, [320, 180, 1], [320, 176, 1.05]]],
  music: [],
  noises: [],
  draw: (stage) => bust(stage, who),
});

export const questionFilms = Object.fromEntries(
  Object.entries(questions).map(([name, question]) => [name, asked(question)]),
);
