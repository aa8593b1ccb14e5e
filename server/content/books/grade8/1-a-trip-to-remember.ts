import { picture } from '../../media.ts';
import { dialogue, shadowing, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';

export default {
  name: 'Unit 1 A Trip to Remember',
  picture: picture('a-trip-to-remember'),
  words: {
    单元单词: [
      words(
        'A Trip to Remember 单词',
        [
          'camp',
          '/kæmp/',
          'v.',
          '露营',
          'We camped by a lake for two nights.',
          '我们在湖边露营了两晚。',
        ],
        ['goat', '/ɡəʊt/', 'n.', '山羊', 'A goat ate all our bread.', '一只山羊吃光了我们的面包。'],
        [
          'midnight',
          '/ˈmɪdnaɪt/',
          'n.',
          '午夜',
          'We heard a strange noise at midnight.',
          '午夜时分我们听到了奇怪的声音。',
        ],
        [
          'mountain',
          '/ˈmaʊntən/',
          'n.',
          '山',
          'There is still snow on the mountain.',
          '山上还有积雪。',
        ],
        [
          'peach',
          '/piːtʃ/',
          'n.',
          '桃子',
          'I have never eaten a sweeter peach.',
          '我从没吃过更甜的桃子。',
        ],
        [
          'backpack',
          '/ˈbækpæk/',
          'n.',
          '双肩背包',
          'Put a raincoat in your backpack.',
          '在背包里放一件雨衣。',
        ],
      ),
    ],
  },
  texts: {
    课文: [
      dialogue(
        'A Noise at Midnight',
        [
          'Mr Hale',
          'Welcome back, Nora! How was your holiday?',
          '欢迎回来，Nora！假期过得怎么样？',
        ],
        ['Nora', 'Wonderful. We camped by a lake.', '棒极了。我们在湖边露营。'],
        ['Mr Hale', 'Did you see any stars?', '看到星星了吗？'],
        [
          'Nora',
          'Thousands! But at midnight, we heard a strange noise.',
          '成千上万颗！可是到了午夜，我们听到了奇怪的声音。',
        ],
        ['Mr Hale', 'Oh dear. What was it?', '天哪，是什么声音？'],
        ['Nora', 'A goat. It was eating our bread.', '一只山羊。它正在吃我们的面包。'],
        ['Mr Hale', 'I hope it left you some breakfast!', '希望它给你们留了点早餐！'],
      ),
      text(
        'The Wrong Train',
        [
          'Last summer, my father and I took a train to the sea.',
          '去年夏天，我和爸爸坐火车去海边。',
        ],
        ['We talked so much that we missed the announcement.', '我们只顾着聊天，错过了广播通知。'],
        [
          'Three hours later, there was no sea, only mountains.',
          '三个小时后，没有大海，只有群山。',
        ],
        [
          'Then we found a small village with the sweetest peaches in the world.',
          '后来我们发现了一个小村庄，那里有世界上最甜的桃子。',
        ],
        ['It was the wrong train, but it was the right holiday.', '火车坐错了，假期却过对了。'],
      ),
    ],
    绕口令: [
      [
        text(
          "Patrick's Backpack",
          ['Patrick packed a pretty poor backpack.', 'Patrick 收拾了一个相当糟糕的背包。'],
          ['He packed ten pens but not one pair of pants.', '他装了十支笔，却一条裤子也没带。'],
          ['Next time, pack properly, Patrick!', '下次好好收拾，Patrick！'],
        ),
        unfinished,
        shadowing,
      ],
    ],
  },
} satisfies UnitFile;
