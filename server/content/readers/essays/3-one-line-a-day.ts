/*
 * Holds two texts in the voice of a grandchild, as pairs of English and Chinese: the first shows
 * what the grandfather writes down, which gives the point to the grandchild's own first line in
 * the second.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * With 14 characters the title is one too long for a single line of the cover, so "Day" stands
 * alone on the second. The drawing behind `picture` is read while the readers load, so a name
 * whose file is missing stops them all, not just this book.
 */
export default {
  name: '每天一句',
  title: 'One Line a Day',
  picture: picture('notebook'),
  grade: 8,
  chapters: {
    短文: [
      text(
        "Grandpa's Notebook",
        [
          'My grandfather has written one line a day for forty years.',
          '四十年来，爷爷每天写一句话。',
        ],
        ['He never writes about big news.', '他从来不写大新闻。'],
        [
          'He writes about the first tomato of the year, or about a joke on the bus.',
          '他写当年的第一个西红柿，或者公交车上听到的笑话。',
        ],
        [
          'Once he lost his glasses and found them on his nose.',
          '有一次，他找不到眼镜，结果眼镜就在鼻子上。',
        ],
        ['When I read his notebooks, I can hear him laugh.', '读着他的笔记本，我能听到他的笑声。'],
      ),
      text(
        'My First Line',
        [
          'For my birthday, he gave me an empty notebook.',
          '我过生日时，他送给我一本空白的笔记本。',
        ],
        ['For three days, I did not know what to write.', '整整三天，我都不知道该写什么。'],
        [
          'On the fourth day, I wrote that nothing had happened and that it was lovely.',
          '第四天，我写道：什么也没发生，这样真好。',
        ],
        [
          'Grandpa read it, nodded slowly and called me a writer.',
          '爷爷读了，慢慢地点点头，说我是个作家。',
        ],
      ),
    ],
  },
} satisfies ReaderFile;
