/*
 * Holds two texts about windows, as pairs of English and Chinese: a story told by a neighbour,
 * then general thoughts that end by asking something of the reader and can be read without the
 * story.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The title needs three lines on the cover, "The Window", "Across the" and "Street", at heights
 * 20, 37 and 54. More lines start higher up, which keeps the last one above the picture at 76.
 */
export default {
  name: '对面的窗户',
  title: 'The Window Across the Street',
  picture: picture('window'),
  grade: 8,
  chapters: {
    短文: [
      text(
        'A Light at Night',
        [
          'Every night, there is a light in the window across the street.',
          '每天晚上，街对面的窗户里都亮着一盏灯。',
        ],
        ['I used to think that somebody there could not sleep.', '我一直以为，那里有人睡不着。'],
        [
          'Then I saw an old man at the window who was reading to his parrot.',
          '后来，我看到窗边有一位老人，正在给他的鹦鹉读书。',
        ],
        [
          'The parrot moved its head as if it understood every word.',
          '鹦鹉晃着脑袋，好像每个字都听得懂。',
        ],
        ['I have slept much better since that night.', '从那晚起，我睡得好多了。'],
      ),
      text(
        'What a Window Sees',
        [
          'A window sees more of the world than most people do.',
          '一扇窗户看到的世界，比大多数人看到的还要多。',
        ],
        ['It sees the first snow and the last bus.', '它看到第一场雪，也看到最后一班车。'],
        ['It never complains about the weather.', '它从不抱怨天气。'],
        [
          'Stand beside one for ten minutes today, without your phone.',
          '今天就在窗边站十分钟吧，别带手机。',
        ],
      ),
    ],
  },
} satisfies ReaderFile;
