/*
 * Holds two short texts about one bus, as pairs of English and Chinese; the silence in the second
 * only surprises a reader who knows from the first that the driver sings at every stop.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The key under `chapters` becomes the name of a section, whose id is the book's with a digit
 * behind it: 1808011 for the first chapter of book 180801. The numbering of texts runs on across
 * chapters and does not start again in each.
 */
export default {
  name: '会唱歌的司机',
  title: 'The Singing Driver',
  picture: picture('driver'),
  grade: 7,
  chapters: {
    短文: [
      text(
        'Bus Number Nine',
        ['The driver of bus number nine sings at every stop.', '九路车的司机每到一站都会唱歌。'],
        [
          'In the morning, he sings quietly, because people are still sleepy.',
          '早上他唱得很轻，因为大家还很困。',
        ],
        [
          'After school, he sings loudly, and we all sing along.',
          '放学后他唱得很响，我们都跟着一起唱。',
        ],
        [
          'Bus number five is faster, but our bus is always full.',
          '五路车更快，可我们这辆车总是坐满了人。',
        ],
      ),
      text(
        'The Quiet Day',
        ['One Monday, the driver did not sing.', '有一个周一，司机没有唱歌。'],
        ['He had a cold and could hardly speak.', '他感冒了，几乎说不出话。'],
        ['For two stops, the bus was as quiet as a library.', '整整两站，车上安静得像图书馆。'],
        [
          'Then a little boy began to sing, and everybody joined in.',
          '后来，一个小男孩唱了起来，大家都加入了。',
        ],
        [
          'The driver said nothing, but I saw his smile in the mirror.',
          '司机什么也没说，但我在后视镜里看到了他的微笑。',
        ],
      ),
    ],
  },
} satisfies ReaderFile;
