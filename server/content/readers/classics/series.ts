/*
 * Describes a series whose id, times 100, starts its books' ids.
 */
import type { SeriesFile } from '../index.ts';

export default {
  id: 1809,
  name: '经典阅读',
  coverFile: '235XApLfGwl.png',
  colour: '#b5613c',
} satisfies SeriesFile;
