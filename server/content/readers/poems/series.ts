/*
 * Describes a series; a new id would renumber all its books.
 */
import type { SeriesFile } from '../index.ts';

export default {
  id: 1810,
  name: '诗歌精选',
  coverFile: '235XmaPkFLj.png',
  colour: '#7a5bb0',
} satisfies SeriesFile;
