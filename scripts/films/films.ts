import { questionFilms } from './questions.ts';
import { dumplingsOnMars } from './stories/dumplingsOnMars.ts';
import { giveMeAHand } from './stories/giveMeAHand.ts';
import { theBigShadow } from './stories/theBigShadow.ts';
import { theLadysSmile } from './stories/theLadysSmile.ts';
import type { Film, Story } from './story.ts';
import { theOctopus } from './theOctopus.ts';

/** The clips for dubbing, by the names of their files. */
export const stories: Record<string, Story> = {
  'the-big-shadow': theBigShadow,
  'give-me-a-hand': giveMeAHand,
  'dumplings-on-mars': dumplingsOnMars,
  'the-ladys-smile': theLadysSmile,
};

/** All films. */
export const films: Record<string, Film> = {
  ...questionFilms,
  'the-octopus': theOctopus,
  ...stories,
};
