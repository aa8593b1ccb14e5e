/*
 * Tells a tale in two texts whose order matters: the first sets the rule that a thank-you stops
 * the pot, and the second turns on the mother having forgotten it.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * Texts get their ids by counting on from the book's: in a book with the id 180902 they are
 * 18090201 and 18090202, so a text put in front moves the ids behind it. The title has exactly 13
 * characters, the most that `coverOf` puts on one line; one letter more would send "Pot" to a
 * second.
 */
export default {
  name: '停不下来的锅',
  title: 'The Magic Pot',
  picture: picture('noodles'),
  grade: 9,
  chapters: {
    故事: [
      text(
        'Cook, Little Pot',
        [
          'In the forest, a poor girl met an old woman who gave her a little pot.',
          '一个穷女孩在森林里遇到一位老婆婆，老婆婆送给她一口小锅。',
        ],
        [
          'Whenever the girl asked it to cook, it filled itself with hot noodles.',
          '女孩每次叫它煮，锅里就会装满热腾腾的面条。',
        ],
        ['It did not stop until she said thank you.', '直到她说谢谢，它才停下来。'],
        [
          'From that day on, she and her mother were never hungry again.',
          '从那天起，她和妈妈再也没有挨过饿。',
        ],
      ),
      text(
        'Noodles Everywhere',
        [
          'One day, while the girl was out, her mother told the pot to cook.',
          '有一天，女孩不在家，妈妈叫锅煮面条。',
        ],
        [
          'She ate and ate, but she had forgotten how to stop it.',
          '她吃啊吃，却忘了怎样让它停下来。',
        ],
        [
          'Noodles ran over the table, out of the door and down the street.',
          '面条漫过桌子，流出门口，流到了街上。',
        ],
        [
          'When only one house was left, the girl came home and said thank you.',
          '只剩下一座房子的时候，女孩回来了，说了声谢谢。',
        ],
        [
          'Whoever wanted to get back into the town had to eat his way through.',
          '谁想回到镇上，就得一路吃进去。',
        ],
      ),
    ],
  },
} satisfies ReaderFile;
