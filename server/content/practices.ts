/** All practices, whether they follow a textbook or not. */
import { aidPractices } from './aids/index.ts';
import { practices } from './books/index.ts';
import { clips } from './clips/index.ts';
import { phoneticPractices } from './phonetics/practices.ts';
import { readerPractices } from './readers/index.ts';

export const allPractices = [
  ...practices,
  ...readerPractices,
  ...clips,
  ...phoneticPractices,
  ...aidPractices,
];
