/*
 * Builds a unit from the textbook's texts and listening exercises, adding an exam paper for the
 * whole unit and a recording for the first class hour.
 */
import trip from '../../books/grade8/1-a-trip-to-remember.ts';
import type { AidUnitFile } from '../index.ts';

/**
 * The second hour uses the textbook's own array, not a copy; `toUnit` only maps over it, so the
 * book's list stays as it is.
 */
export default {
  name: 'Unit 1 A Trip to Remember',
  items: [{ paper: 3201 }],
  hours: {
    '第1课时 出发': [
      ...trip.texts.课文,
      {
        recording: '听读：The Wrong Train',
        script:
          'Last summer, my aunt and I took the wrong train.\nWe wanted to go to the sea, but the train went to the mountains.\nMy aunt looked out of the window for a long time.\nThen she put on her swimming goggles and said, never mind, it might rain.',
      },
    ],
    '第2课时 听录音，做练习': trip.listening.听录音选择,
  },
} satisfies AidUnitFile;
