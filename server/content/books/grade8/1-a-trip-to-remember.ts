/*
 * Provides a unit about travel and camping, from single words through two passages and a tongue
 * twister to a dialogue and a teacher's talk to listen to. The rows are positional: a vocabulary
 * row goes from word, sound and word class to meaning, example and translation, a dialogue row
 * starts with the speaker, and a text row has just the sentence and its translation. The helpers
 * turn the rows into exercises, which toUnit numbers in one run through words, texts and
 * listening. Words such as 'goat' and 'peach' come back in the passages and recordings, so
 * replacing one affects more than its vocabulary row.
 */
import { picture } from '../../media.ts';
import { dialogue, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';
import { choices, dictation, gaps } from '../listening.ts';

/**
 * The gaps of 'What to Pack' have no `line`, because the "###" marks stand in `article`. Marks and
 * gaps are tied by order alone: the first mark is 'Monday', then 'jumper', 'map' and 'bread'.
 * Adding, removing or moving a mark needs the same change in the list after it. Giving a picture
 * here also sets both picture flags of the question text to true; without one they are false.
 * Scripts are split at "\n" to find their end: 'Two Tickets to the Lake' has eight lines, so its
 * duration is the start plus the length of line index 7, plus 350. A trailing newline would add an
 * empty last line.
 */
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
    单词听写: [
      dictation(
        'A Trip to Remember 听写',
        'camp',
        'goat',
        'midnight',
        'mountain',
        'peach',
        'backpack',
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
      ],
    ],
  },
  listening: {
    听录音选择: [
      choices(
        {
          title: 'Two Tickets to the Lake',
          task: '听对话，选出最佳答案。',
          script:
            "M: Two tickets to the lake, please.\nW: The train at ten is full. You could take the one at half past eleven.\nM: That's too late. We want to have lunch there.\nW: Then take the boat. It leaves in twenty minutes and costs only thirty yuan.\nM: Wonderful! My son gets sick on buses, but he loves boats.\nW: There's one thing you should know. The captain sings.\nM: Is he good?\nW: No. But he knows a lot of songs.",
        },
        {
          text: "Why doesn't the man take the train at half past eleven?",
          options: ['It is full.', 'It is too late.', 'It is too expensive.'],
          right: 'B',
          why: '他们想在湖边吃午饭，十一点半太晚；十点的那班才是满员。',
        },
        {
          text: 'How will they travel?',
          options: ['By train.', 'By bus.', 'By boat.'],
          right: 'C',
          why: '船二十分钟后出发，而且他的儿子喜欢坐船。',
        },
        {
          text: 'What do we learn about the captain?',
          options: ['He sings a lot.', 'He gets sick.', 'He sings well.'],
          right: 'A',
          why: '船长会唱很多歌，但是唱得不好听。',
        },
      ),
    ],
    听录音填空: [
      gaps(
        {
          title: 'What to Pack',
          task: '听老师讲野营要带的东西，每空填一个单词。',
          picture: picture('camp'),
          script:
            'Mr Hale: Listen, everybody. The school camp begins on Monday.\nMr Hale: The nights are cold, so bring a warm jumper.\nMr Hale: Leave your phones at home. Take a map instead. It never runs out of power.\nMr Hale: And please hide your bread at night. Last year, a goat ate all of it.',
          article:
            'SCHOOL CAMP\nFirst day: ###\nFor the cold nights: a warm ###\nIn place of your phone: a ###\nHide your ### from the goat!',
        },
        { accepted: ['Monday'], why: 'The school camp begins on Monday.' },
        { accepted: ['jumper'], why: 'The nights are cold, so bring a warm jumper.' },
        { accepted: ['map'], why: 'Take a map instead.' },
        { accepted: ['bread'], why: 'Please hide your bread at night.' },
      ),
    ],
  },
} satisfies UnitFile;
