/*
 * Holds a grade 7 story as plain data: a word list, then two chapters about a boy and a robot that
 * overdoes its job. `words` and `text` turn the rows into exercises, and the exported object
 * gathers them under chapter names. The examples in the word list lean on the story, so a change
 * to one may call for a change to the other.
 */
import { text, words } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * A word's row runs: word, phonetic, word class, Chinese, example, Chinese of the example. 'There
 * is toast on the cat.' is cut from a longer sentence in chapter 2.
 */
export default {
  name: '早餐机器人',
  title: 'The Breakfast Robot',
  picture: picture('robot'),
  grade: 7,
  chapters: {
    词汇表: [
      words(
        '早餐机器人 单词',
        [
          'robot',
          '/ˈrəʊbɒt/',
          'n.',
          '机器人',
          'Its name is Pip, and it is a robot.',
          '它叫 Pip，是个机器人。',
        ],
        ['breakfast', '/ˈbrekfəst/', 'n.', '早餐', 'Pip can make breakfast.', 'Pip 会做早餐。'],
        ['toast', '/təʊst/', 'n.', '吐司', 'There is toast on the cat.', '猫身上有吐司。'],
      ),
    ],
    '第1章 新帮手': [
      text(
        'The New Helper',
        ["Ben's dad buys a small robot on Saturday.", '周六，Ben 的爸爸买了一个小机器人。'],
        ['Its name is Pip, and it can make breakfast.', '它叫 Pip，会做早餐。'],
        ['Ben wants two eggs.', 'Ben 想要两个鸡蛋。'],
        [
          'Pip brings him two eggs, two spoons and two shoes.',
          'Pip 给他拿来两个鸡蛋、两把勺子和两只鞋。',
        ],
        ['Ben laughs and eats the eggs.', 'Ben 笑着吃掉了鸡蛋。'],
      ),
    ],
    '第2章 吐司太多了': [
      text(
        'Too Much Toast',
        ['On Sunday, Ben asks Pip for some toast.', '周日，Ben 请 Pip 做点吐司。'],
        ['Pip makes ten pieces, then twenty, then fifty.', 'Pip 做了十片，二十片，然后是五十片。'],
        [
          'There is toast on the table, on the chairs and on the cat.',
          '桌子上、椅子上和猫身上都是吐司。',
        ],
        ["Ben's mum invites all the neighbours.", 'Ben 的妈妈把邻居都请来了。'],
        ['It is the best breakfast party in the street.', '这是整条街上最棒的早餐派对。'],
      ),
    ],
  },
} satisfies ReaderFile;
