/*
 * Tells a grade 7 story in two chapters, after a list of three words from it. Each sentence stands
 * in a pair with its Chinese, and `text` makes an exercise of the pairs that follow its English
 * title. The second chapter picks up where the first ends, with Lucy running through the rain, so
 * the order of the chapters matters.
 */
import { text, words } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The examples are shorter forms of story sentences: 'She gets off the bus.' leaves out the run
 * through the rain. Their Chinese is shortened along with them.
 */
export default {
  name: '红雨伞',
  title: 'The Red Umbrella',
  picture: picture('umbrella'),
  grade: 7,
  chapters: {
    词汇表: [
      words(
        '红雨伞 单词',
        [
          'umbrella',
          '/ʌmˈbrelə/',
          'n.',
          '雨伞',
          'Lucy finds a red umbrella.',
          'Lucy 发现一把红雨伞。',
        ],
        ['rose', '/rəʊz/', 'n.', '玫瑰', 'He gives her a yellow rose.', '他送给她一朵黄玫瑰。'],
        ['bus', '/bʌs/', 'n.', '公交车', 'She gets off the bus.', '她下了公交车。'],
      ),
    ],
    '第1章 车上的雨伞': [
      text(
        'An Umbrella on the Bus',
        ['Lucy finds a red umbrella on the bus.', 'Lucy 在公交车上发现一把红雨伞。'],
        ['There is a name inside it, but no phone number.', '伞里写着名字，但没有电话号码。'],
        ['The name is Mr Woods.', '名字是 Woods 先生。'],
        [
          'Lucy knows a Mr Woods who sells flowers near the station.',
          'Lucy 认识一位 Woods 先生，他在车站附近卖花。',
        ],
        ['She gets off the bus and runs through the rain.', '她下了车，在雨中跑起来。'],
      ),
    ],
    '第2章 谢谢你，Lucy': [
      text(
        'Thank You, Lucy',
        [
          'Mr Woods is standing in front of his shop without an umbrella.',
          'Woods 先生站在店门前，没有打伞。',
        ],
        [
          'His hair is wet, but his flowers look very happy.',
          '他的头发湿了，他的花却看起来很开心。',
        ],
        ['Lucy holds the red umbrella over his head.', 'Lucy 把红雨伞举到他头上。'],
        ['Now he is dry, and she is wet!', '现在他不淋雨了，她却湿了！'],
        ['Mr Woods laughs and gives her a yellow rose.', 'Woods 先生笑了，送给她一朵黄玫瑰。'],
      ),
    ],
  },
} satisfies ReaderFile;
