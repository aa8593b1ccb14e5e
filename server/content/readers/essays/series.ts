/*
 * Describes a series; its colour fills the covers of its books.
 */
import type { SeriesFile } from '../index.ts';

export default {
  id: 1808,
  name: '美文阅读',
  coverFile: '235YVinCY6x.png',
  colour: '#2f8f7d',
} satisfies SeriesFile;
