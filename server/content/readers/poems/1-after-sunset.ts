/*
 * Holds two poems as pairs of an English verse and its Chinese, one pair to a verse, so a sentence
 * may run on from one pair into the next.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The English rhymes in couplets, as "hill" with "still" and "there" with "everywhere", so verses
 * have to be changed or moved two at a time. The Chinese follows the sense and does not keep the
 * rhyme.
 */
export default {
  name: '太阳下山以后',
  title: 'After Sunset',
  picture: picture('evening'),
  grade: 7,
  chapters: {
    诗歌: [
      text(
        'Good Night, Sun',
        ['The sun rolls down behind the hill.', '太阳滚下了山坡，'],
        ['The birds fly home, the trees stand still.', '鸟儿回家，树木静立着。'],
        ['A lamp wakes up in every street,', '每条街上都有一盏灯醒来，'],
        ['and shadows dance on quiet feet.', '影子踮着脚，轻轻地跳舞。'],
        ['Good night, old sun, sleep well, sleep deep.', '晚安，老太阳，睡个好觉吧，'],
        ['The moon will watch us while we sleep.', '我们睡着时，有月亮守着。'],
      ),
      text(
        'Rain Song',
        ['Tip, tap, tip, tap! Who is there?', '滴答，滴答！是谁来了？'],
        ['Little drops are everywhere,', '小雨点到处都是，'],
        ['on the roof and on the tree,', '落在屋顶，落在树上，'],
        ['on my hat and down on me.', '落在帽子上，落在我身上。'],
        ['Rain, please stay a little while.', '雨啊，请再留一会儿，'],
        ['Every puddle wears a smile.', '每个水洼都在微笑。'],
      ),
    ],
  },
} satisfies ReaderFile;
