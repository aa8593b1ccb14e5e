/*
 * Retells a fable for grade 7 as two texts in one chapter, each a title followed by pairs of
 * English and Chinese. The second text gives the joke away: the cat looks down from the same
 * bridge and sees a cat.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * No sentence says outright that the other dog is a reflection; readers are left to work it out.
 */
export default {
  name: '贪心的小狗',
  title: 'The Greedy Dog',
  picture: picture('puppy'),
  grade: 7,
  chapters: {
    故事: [
      text(
        'The Dog on the Bridge',
        ['A dog found a big bone and carried it home.', '一只狗找到一根大骨头，叼着往家走。'],
        ['On the way, he had to cross a small bridge.', '路上，他要过一座小桥。'],
        ['He looked down and saw another dog in the water.', '他低头一看，水里有另一只狗。'],
        [
          'That dog had a bone, too, and it looked even bigger.',
          '那只狗也有一根骨头，看起来还更大。',
        ],
        [
          'He opened his mouth to take it, and his own bone fell into the river.',
          '他张嘴去抢，自己的骨头却掉进了河里。',
        ],
      ),
      text(
        'What the Cat Said',
        ['The dog came home without his dinner.', '狗回到家，晚饭没有了。'],
        ['He told the cat about the dog in the river.', '他把河里那只狗的事告诉了猫。'],
        ['The cat went to the bridge and looked down.', '猫走到桥上，低头看了看。'],
        ['She saw a clever cat and no dog at all.', '她看见一只聪明的猫，根本没有狗。'],
      ),
    ],
  },
} satisfies ReaderFile;
