/*
 * Holds two poems, of six and four verses, as pairs of an English verse and its Chinese.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * Verses rhyme two by two, "tree" with "three" and "long" with "along", so a change to one has to
 * suit its partner. A verse in small letters goes on with the sentence before it.
 */
export default {
  name: '小东西',
  title: 'Small Things',
  picture: picture('peach'),
  grade: 8,
  chapters: {
    诗歌: [
      text(
        'One Peach',
        ['One small peach is on the tree.', '树上有一个小桃子，'],
        ['Is it big enough for three?', '够不够我们三个人吃？'],
        ['A bite for Mum, a bite for you,', '妈妈一口，你一口，'],
        ['a bite for me, and that will do.', '我一口，这就够了。'],
        ['We put the stone into the ground', '我们把桃核种进土里，'],
        ['and wait for peaches, sweet and round.', '等着又甜又圆的桃子。'],
      ),
      text(
        'My Shoes',
        ['My left shoe said to my right shoe,', '左脚的鞋对右脚的鞋说：'],
        ['I take a step, and so do you.', '我走一步，你也走一步。'],
        ['You are in front, but not for long,', '你走在前面，但不会太久，'],
        ['then I am first, so come along!', '接着就是我，快跟上吧！'],
      ),
    ],
  },
} satisfies ReaderFile;
