/*
 * Describes one series of readers, with its cover and colour.
 */
import type { SeriesFile } from '../index.ts';

export default {
  id: 34,
  name: 'Ambrel',
  coverFile: '235XwUSqkUP.png',
  colour: '#3f78c9',
} satisfies SeriesFile;
