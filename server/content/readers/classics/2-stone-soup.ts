/*
 * Retells a folk tale for grade 7 in two texts under one chapter. `text` takes an English title
 * and then pairs of a sentence and its Chinese. The first text ends with the villagers gathering
 * round the pot, which the second needs, since they are the ones who bring the food.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The stone comes back in the last pair: he keeps it for the next village, so the trick can start
 * again.
 */
export default {
  name: '石头汤',
  title: 'Stone Soup',
  picture: picture('vegetable'),
  grade: 7,
  chapters: {
    故事: [
      text(
        'A Hungry Traveller',
        ['A hungry traveller came to a small village.', '一位饥饿的旅人来到一个小村庄。'],
        ['Nobody wanted to share any food with him.', '没有人愿意分给他食物。'],
        [
          'So he filled a pot with water and put a stone into it.',
          '于是，他在锅里装满水，放进一块石头。',
        ],
        ['He told the villagers that he was making stone soup.', '他告诉村民，他在煮石头汤。'],
        ['Everyone came closer to have a look.', '大家都凑过来看。'],
      ),
      text(
        'Everyone Adds Something',
        [
          'The traveller tried the soup and said that a carrot would make it even better.',
          '旅人尝了尝汤，说加根胡萝卜会更好喝。',
        ],
        ['A woman ran home and brought three carrots.', '一位妇女跑回家，拿来三根胡萝卜。'],
        [
          'A boy brought potatoes, and a farmer brought some meat.',
          '一个男孩拿来土豆，一位农夫拿来一些肉。',
        ],
        [
          'In the evening, the whole village sat down and ate together.',
          '晚上，全村人坐在一起吃了饭。',
        ],
        [
          'The traveller washed his stone and kept it for the next village.',
          '旅人把石头洗干净，留着到下一个村子用。',
        ],
      ),
    ],
  },
} satisfies ReaderFile;
