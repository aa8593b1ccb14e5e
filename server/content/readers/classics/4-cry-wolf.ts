/*
 * Retells a fable for grade 7 in one chapter of two texts, built by `text` from pairs of a
 * sentence and its Chinese. The first has the false alarms and the second the real wolf, so the
 * second makes sense only after the first.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The boy raises two false alarms, on two days, before the real one.
 */
export default {
  name: '狼来了',
  title: 'The Boy Who Cried Wolf',
  picture: picture('fence'),
  grade: 7,
  chapters: {
    故事: [
      text(
        'A Boring Job',
        ['A boy looked after the sheep of his village.', '一个男孩替村里人放羊。'],
        ['He was bored, so he shouted that a wolf was coming.', '他觉得无聊，就大喊狼来了。'],
        [
          'All the villagers ran up the hill, but there was no wolf.',
          '村民们都跑上山，可是没有狼。',
        ],
        ['The boy laughed, and the next day he did it again.', '男孩哈哈大笑，第二天又喊了一次。'],
      ),
      text(
        'The Real Wolf',
        [
          'One evening, a real wolf came out of the forest.',
          '一天傍晚，一只真的狼从森林里出来了。',
        ],
        ['The boy shouted for help as loudly as he could.', '男孩用最大的声音呼救。'],
        ['But this time, nobody came.', '但是这一次，没有人来。'],
        ['The wolf ran away with the fattest sheep.', '狼叼走了最肥的羊。'],
        [
          'Nobody believes a liar, even when he tells the truth.',
          '没有人相信说谎的人，哪怕他说的是真话。',
        ],
      ),
    ],
  },
} satisfies ReaderFile;
