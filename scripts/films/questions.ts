/*
 * Turns a table of speakers into short films in which one person says one line. Each entry joins a
 * text, a voice and a portrait, and `said` puts them into the same frame of pause, speech and
 * pause. The sound is later made from the voice and script, while the portrait is drawn through
 * the film's `draw`. The keys pass unchanged into the exported record, which is merged into the
 * list of all films and also decides which films get a cover picture.
 */
import type { Voice } from './sound/voice.ts';
import type { Bust } from './stage/bust.ts';
import { bust } from './stage/bust.ts';
import {
  basket,
  boysHandsAndFeet,
  emptyCup,
  heldNose,
  littleBoy,
  lowGlasses,
  microphone,
  pilesOfBooks,
} from './stage/things.ts';
import type { Film } from './story.ts';

/** Someone looks at the student and says something to be answered at once. */
interface Speaker {
  /**
   * Spoken as it stands, because `said` gives the script entry no separate wording for the voice.
   */
  text: string;
  voice: Voice;
  /**
   * Matters to the pictures only: the length of the film follows from the speech.
   */
  who: Bust;
}

/**
 * Each key is also the file name of the film and its cover, so renaming one makes new files.
 * Colours handed to things such as `emptyCup`, `heldNose` and `microphone` repeat the speaker's
 * skin and shirt, and `heldNose` takes the shade too. Change them together, or the hands no longer
 * match the person.
 */
const speakers: Record<string, Speaker> = {
  'spilt-tea': {
    text: "I've just spilt tea on your notes. I'm terribly sorry!",
    voice: { speaker: 'slt', pitch: 240, lively: 36, small: 1.08, slower: 1.3 },
    who: {
      looks: { skin: '#ffd9b8', shade: '#eeb48c', hair: '#6b3a24', style: 'ponytail' },
      shirt: '#35a7f0',
      dark: '#2a86c8',
      collar: '#ffffff',
      place: 'classroom',
      feels: '0 scared, 1.5 puzzled, 2 hurting, 2.4 puzzled',
      before: emptyCup('#ffd9b8', '#35a7f0'),
    },
  },
  'bus-to-the-zoo': {
    text: 'Excuse me, does this bus go to the zoo?',
    voice: { speaker: 'rms', pitch: 104, lively: 26, small: 0.97, slower: 1.3 },
    who: {
      looks: {
        skin: '#f6cfae',
        shade: '#d9a27c',
        hair: '#3a2a22',
        style: 'short',
        moustache: true,
      },
      shirt: '#8f7bd6',
      dark: '#7360b8',
      collar: '#f3efff',
      place: 'street',
      low: 74,
      behind: littleBoy,
      before: boysHandsAndFeet,
    },
  },
  'picnic-on-saturday': {
    text: "We're having a picnic on Saturday. Would you like to come?",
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
      place: 'park',
      before: basket,
    },
  },
  'driving-test': {
    text: "My driving test is tomorrow morning, and I can't sleep.",
    voice: { speaker: 'slt', pitch: 195, lively: 24, small: 1, slower: 1.4 },
    who: {
      looks: { skin: '#ffdcc0', shade: '#ecb591', hair: '#2b2230', style: 'long', lip: '#c9485c' },
      shirt: '#9fd3c7',
      dark: '#7fb8ab',
      collar: '#e9f7f3',
      place: 'bedroom',
      feels: '0 tired, 1.5 puzzled, 2 tired',
    },
  },
  'last-copy': {
    text: "I'm afraid I sold the last copy five minutes ago.",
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
      place: 'bookshop',
      feels: '0 calm, 1 puzzled, 2 kind',
      before: pilesOfBooks,
    },
  },
  'open-the-window': {
    text: 'Do you mind if I open the window? It smells of fish in here.',
    voice: {
      speaker: 'rms',
      pitch: 118,
      lively: 26,
      small: 1,
      slower: 1.3,
      // He holds his nose.
      effects: 'equalizer 1000 1q 7',
    },
    who: {
      looks: { skin: '#8d5a3c', shade: '#6f432b', hair: '#1f1614', style: 'curly', lip: '#5c2a24' },
      shirt: '#f4f6fa',
      dark: '#d5dbe5',
      collar: '#e4573d',
      place: 'train',
      feels: '0 hurting, 0.7 puzzled, 2 listening',
      before: heldNose('#8d5a3c', '#6f432b', '#f4f6fa'),
    },
  },
  'like-your-father': {
    text: 'You look exactly like your father. I used to be his teacher.',
    voice: { speaker: 'slt', pitch: 165, lively: 40, small: 0.92, slower: 1.45 },
    who: {
      looks: {
        skin: '#f8d5bd',
        shade: '#dfae92',
        hair: '#e4e0dc',
        brow: '#b9b2ac',
        style: 'bun',
        earrings: '#9fd3f0',
        lip: '#b8505f',
        hat: lowGlasses,
      },
      shirt: '#b0527a',
      dark: '#8f3d60',
      collar: '#fbe9f1',
      place: 'cafe',
      feels: '0 surprised, 1.4 glad, 2 kind',
    },
  },
  'never-read': {
    text: 'Some people say that teenagers never read. What would you tell them?',
    voice: { speaker: 'rms', pitch: 128, lively: 30, small: 1.02, slower: 1.25 },
    who: {
      looks: {
        skin: '#f2c49c',
        shade: '#cf9668',
        hair: '#c9783a',
        style: 'tousled',
        brow: '#a65f2c',
      },
      shirt: '#39465c',
      dark: '#2b3547',
      collar: '#ffca3a',
      place: 'street',
      before: microphone('#f2c49c', '#39465c'),
    },
  },
};

/**
 * The script has three entries, so moment 1 is where the speech begins, 2 where it ends and 3 the
 * end of the film. A speech of 2.1 s gives 0.6 + 2.1 + 1.3 = 4 s. The name `asker` must be the
 * same in `voices` and `script`, since the recording looks the voice up by it. Without music and
 * noises, the voice is all there is to hear.
 */
const said = ({ text, voice, who }: Speaker): Film => ({
  voices: { asker: voice },
  script: [0.6, ['asker', text], 1.3],
  shots: [[0, [320, 180, 1], [320, 176, 1.05]]],
  music: [],
  noises: [],
  // The portrait is bound here, so whoever draws the film needs to pass only the stage.
  draw: (stage) => bust(stage, who),
});

/**
 * Keeps the names and replaces each speaker by a film. Since the result is a plain record, a new
 * entry above is enough to add a film.
 */
export const questionFilms = Object.fromEntries(
  Object.entries(speakers).map(([name, speaker]) => [name, said(speaker)]),
);
