import { questionFilms } from './questions.ts';
import type { Film } from './story.ts';
import { theOctopus } from './theOctopus.ts';

/** All films, by the names of their files. */
export const films: Record<string, Film> = { ...questionFilms, 'the-octopus': theOctopus };
