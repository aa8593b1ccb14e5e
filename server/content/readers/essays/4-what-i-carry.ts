/*
 * Holds two texts as pairs of English and Chinese that go from a real load to worries carried in
 * the mind; "the same question" in the second points back to the teacher's at the end of the
 * first, so neither their order nor that last sentence can change alone.
 */
import { text } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * The title's 12 characters fit on one line of the cover, at height 36. `name`, in Chinese, is
 * what the app gets as the book's name, while `title` is only drawn on the cover.
 */
export default {
  name: '背包里的东西',
  title: 'What I Carry',
  picture: picture('backpack'),
  grade: 9,
  chapters: {
    短文: [
      text(
        'A Heavy Bag',
        [
          "On our last school trip, my backpack was heavier than anyone else's.",
          '上次学校旅行时，我的背包比谁的都重。',
        ],
        [
          'At the top of the hill, I emptied it onto the grass.',
          '到了山顶，我把东西都倒在草地上。',
        ],
        [
          'There were two umbrellas, three jumpers and a book that I had already finished.',
          '有两把雨伞、三件毛衣，还有一本已经读完的书。',
        ],
        ['I had carried all of it up the hill, just in case.', '我把这些全都背上了山，以防万一。'],
        [
          'My teacher looked at it and asked me what I was afraid of.',
          '老师看了看，问我在怕什么。',
        ],
      ),
      text(
        'Light Shoulders',
        [
          'Since that day, I have asked myself the same question about other things.',
          '从那天起，对别的事情，我也会问自己同样的问题。',
        ],
        ['Do I need to carry an old quarrel with a friend?', '和朋友吵过的架，我需要一直背着吗？'],
        ['Do I need to carry a mistake that I made last year?', '去年犯的错，我需要一直背着吗？'],
        ['Most of the time, the answer is no.', '大多数时候，答案是不需要。'],
        ['The way up is much easier with light shoulders.', '肩上轻了，上山的路也就好走多了。'],
      ),
    ],
  },
} satisfies ReaderFile;
