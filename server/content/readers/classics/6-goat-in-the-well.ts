/*
 * Holds a fable in two texts that are read in order, as pairs of an English sentence and its
 * Chinese; `toReader` in `../index.ts` turns each text into a practice.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The fox is "she" and the goat "he" in both languages, and in places the pronoun alone tells who
 * acts, so a new sentence has to keep to this. On the cover the title breaks into "The Goat in"
 * and "the Well", at heights 28 and 45.
 */
export default {
  name: '井里的山羊',
  title: 'The Goat in the Well',
  picture: picture('goat'),
  grade: 8,
  chapters: {
    故事: [
      text(
        'A Drink of Water',
        ['A fox fell into a well and could not get out.', '一只狐狸掉进井里，出不来了。'],
        [
          'A thirsty goat came by and asked how the water tasted.',
          '一只口渴的山羊路过，问水的味道怎么样。',
        ],
        ['The fox said that it was the best water in the country.', '狐狸说，这是全国最好喝的水。'],
        ['The goat jumped in at once and drank.', '山羊马上跳进井里喝了起来。'],
      ),
      text(
        'The Way Out',
        [
          'When he had drunk enough, the goat looked up at the high walls.',
          '山羊喝够了，抬头看着高高的井壁。',
        ],
        ['The fox asked him to stand up against the wall.', '狐狸请他靠着井壁站起来。'],
        [
          'Then she climbed onto his back, jumped out and was free.',
          '然后她爬上他的背，跳出井口，自由了。',
        ],
        ['Before she ran away, she gave the goat some advice.', '跑开之前，她给了山羊一个忠告。'],
        ['Look for the way out before you jump in.', '往里跳之前，先想好怎么出来。'],
      ),
    ],
  },
} satisfies ReaderFile;
