/*
 * Builds a unit from the textbook's texts and listening exercises, with one recording of its own;
 * the exercises are shared with the book but get ids of this unit.
 */
import myDay from '../../books/grade7/2-my-day.ts';
import type { AidUnitFile } from '../index.ts';

/**
 * `items` must be there even when everything belongs to a class hour.
 */
export default {
  name: 'Unit 2 My Day',
  items: [],
  hours: {
    '第1课时 我的一天': [
      ...myDay.texts.课文,
      {
        recording: '听读：The Longest Morning',
        script:
          'My alarm clock rings at six, and I turn it off.\nMy second alarm clock rings at five past six. It stands on the shelf, so I have to get up.\nMy third alarm clock is my dog. He rings when he is hungry.\nNobody can turn him off.',
      },
    ],
    '第2课时 听录音，做练习': [...myDay.listening.听录音选择, ...myDay.listening.听录音填空],
  },
} satisfies AidUnitFile;
