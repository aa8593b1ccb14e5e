/*
 * Retells a fable for grade 7 as two texts in a single chapter, without a word list. The first
 * text sets the contest and its rule, and the second plays it out, so they have to stay in this
 * order. Each pair holds an English sentence and its Chinese.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The last pair is the moral and not part of the action.
 */
export default {
  name: '风和太阳',
  title: 'The Wind and the Sun',
  picture: picture('wild-weather'),
  grade: 7,
  chapters: {
    故事: [
      text(
        'Who Is Stronger?',
        [
          'One day, the wind and the sun could not agree who was stronger.',
          '有一天，风和太阳争论谁更强大。',
        ],
        [
          'Just then, a man in a thick coat came down the road.',
          '就在这时，一个穿着厚外套的人沿路走来。',
        ],
        ['They looked at the man and had the same idea.', '它们看着这个人，想到了同一个主意。'],
        [
          'The one who could make him take off his coat would be the winner.',
          '谁能让他脱下外套，谁就赢了。',
        ],
      ),
      text(
        'The Warm Way',
        ['The wind blew as hard as it could.', '风使出全身力气吹了起来。'],
        ['But the man only held his coat more tightly.', '可那人只是把外套裹得更紧。'],
        ['Then the sun smiled and shone on him gently.', '然后太阳微笑着，温柔地照在他身上。'],
        ['Soon the man felt warm and took off his coat.', '不一会儿，那人觉得暖和，就脱下了外套。'],
        ['A kind word often does more than a loud one.', '温和的话往往比大声的话更有用。'],
      ),
    ],
  },
} satisfies ReaderFile;
