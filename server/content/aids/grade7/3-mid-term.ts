/*
 * A unit of exam papers alone, without class hours.
 */
import type { AidUnitFile } from '../index.ts';

/**
 * An id that no exam set has throws while the aids load.
 */
export default {
  name: '期中复习',
  items: [{ paper: 3101 }, { paper: 3103 }],
} satisfies AidUnitFile;
