/*
 * Sets out a grade 9 story about a town clock, with a list of two words and two chapters of
 * sentence pairs. `words` and `text` make the exercises, and the exported object puts them in
 * reading order. The plot rests on one number, five minutes, which the name, the titles and
 * several sentences repeat in both languages, so it can only be changed everywhere at once.
 */
import { text, words } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The ending works out like this: at 8:05 the old clock shows 8:00, and a bus due at 8:00 but
 * running five minutes late leaves just then. Clock and bus agree again, though both are late.
 */
export default {
  name: '慢五分钟的钟',
  title: 'The Slow Clock',
  picture: picture('clock'),
  grade: 9,
  chapters: {
    词汇表: [
      words(
        '慢五分钟的钟 单词',
        [
          'clock',
          '/klɒk/',
          'n.',
          '钟',
          'The clock had been slow for thirty years.',
          '这座钟慢了三十年。',
        ],
        [
          'tower',
          '/ˈtaʊə/',
          'n.',
          '塔楼',
          'A young engineer climbed the tower.',
          '一位年轻的工程师爬上了塔楼。',
        ],
      ),
    ],
    '第1章 晚了五分钟': [
      text(
        'Five Minutes Late',
        [
          'The clock on our town hall had been five minutes slow for thirty years.',
          '我们镇政府楼上的钟慢了五分钟，一慢就是三十年。',
        ],
        [
          'Nobody repaired it, because everyone had got used to it.',
          '没有人去修，因为大家都习惯了。',
        ],
        [
          'Last spring, a young engineer climbed the tower and set it right.',
          '去年春天，一位年轻的工程师爬上钟楼，把它调准了。',
        ],
        [
          'The next morning, half the town missed the bus.',
          '第二天早上，半个镇子的人都没赶上公交车。',
        ],
        ['Even the mayor was late for his own speech.', '连镇长自己的演讲都迟到了。'],
      ),
    ],
    '第2章 时间由谁定': [
      text(
        'A Vote on Time',
        ['People were so angry that they held a meeting.', '人们非常生气，于是开了一个会。'],
        [
          'Some wanted the correct time, and some wanted their old clock back.',
          '有些人想要准确的时间，有些人想要回原来的钟。',
        ],
        ['At last, a little girl had an idea.', '最后，一个小女孩想出了主意。'],
        [
          'She wanted to leave the old time on the clock and make the buses five minutes late.',
          '她想让钟保持原来的时间，让公交车晚五分钟开。',
        ],
        [
          'Ours is now the only town where everybody is late and nobody has to wait.',
          '现在，只有在我们镇上，人人都迟到，却没有人需要等。',
        ],
      ),
    ],
  },
} satisfies ReaderFile;
