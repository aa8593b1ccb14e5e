/*
 * Retells a Chinese legend for grade 8 in one chapter with two texts. `text` gets a title and then
 * pairs, English first and Chinese second. The first text tells of the plan and the digging, the
 * second of the neighbour's doubt and how the mountains went in the end.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The old man's answer carries the story: his family grows and the mountains don't, so the work
 * must end some day.
 */
export default {
  name: '愚公移山',
  title: 'Moving the Mountains',
  picture: picture('mountain'),
  grade: 8,
  chapters: {
    故事: [
      text(
        'Two Mountains at the Door',
        [
          'Long ago, an old man lived behind two high mountains.',
          '很久以前，一位老人住在两座大山后面。',
        ],
        [
          'Whenever his family went to town, they had to walk all the way around them.',
          '家里人每次进城，都要绕很远的路。',
        ],
        ['One day, he decided to move the mountains away.', '有一天，他决定把山移走。'],
        [
          'His sons and grandsons dug with him and carried the stones to the sea.',
          '儿孙们和他一起挖，把石头运到海边。',
        ],
      ),
      text(
        'One Basket a Day',
        [
          'A clever neighbour told him that he was too old for such a job.',
          '一位聪明的邻居对他说，他太老了，干不了这样的活。',
        ],
        [
          'The old man answered that his children would go on after him.',
          '老人回答说，孩子们会接着干下去。',
        ],
        ['His family would grow, but the mountains would not.', '他的家族会壮大，而山不会再长高。'],
        ['The gods heard his words and were deeply moved.', '天神听到他的话，深受感动。'],
        ['That night, the mountains were moved as well.', '当天夜里，山也被移走了。'],
      ),
    ],
  },
} satisfies ReaderFile;
