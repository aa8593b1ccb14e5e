/*
 * Builds a unit wholly from the textbook's texts and choice exercises, one list for each class
 * hour.
 */
import helping from '../../books/grade8/2-helping-at-home.ts';
import type { AidUnitFile } from '../index.ts';

export default {
  name: 'Unit 2 Helping at Home',
  items: [],
  hours: {
    '第1课时 谁来做家务': helping.texts.课文,
    '第2课时 听录音，做练习': helping.listening.听录音选择,
  },
} satisfies AidUnitFile;
