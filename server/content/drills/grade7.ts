/*
 * Builds a drill for grade 7 with a single task, a telephone dialogue with five gaps, as the
 * module loads. Each ____ in the text pairs by order with an entry of `blanks`, which carries four
 * options, the right letter and the reason in Chinese. The finished object is the module's default
 * export, and `satisfies` checks it against DrillBook without widening its type.
 */
import { cloze } from '../tasks/comprehension.ts';
import type { DrillBook } from './index.ts';

/**
 * A letter in `right` stands for a place among the options: 'B' in the first blank is the second
 * option, "No, it isn't." Reordering options therefore means changing the letter too. The clue
 * often follows the gap, so a changed line can spoil an answer or its `why`: "until six" in the
 * last blank fits because only twenty minutes are left. A gap added in the middle needs its entry
 * at the same place in `blanks`.
 */
export default {
  id: 7701,
  name: '七年级每日一练',
  grade: 7,
  type: '单元练习',
  difficulty: '0.85',
  tasks: [
    cloze({
      marks: 1,
      name: '补全对话',
      text: "A: Hello! Is that Lily's Cakes?\nB: ____ This is the fire station.\nA: Oh, I'm sorry! ____\nB: That's all right. It happens every day. ____\nA: A chocolate cake. It's for my grandpa. He's seventy today.\nB: Happy birthday to him! ____ It's called Sugar Corner.\nA: Great! Is it still open?\nB: ____ So you have only twenty minutes.\nA: Then I have to run. Thank you!\nB: You're welcome. And be careful with the seventy candles!",
      blanks: [
        {
          options: ['Yes, it is.', "No, it isn't.", 'Here you are.', 'Not at all.'],
          right: 'B',
          why: '接电话的是消防站，不是蛋糕店。',
        },
        {
          options: [
            "I've got the wrong number.",
            "You've lost your phone.",
            "I don't like cakes.",
            'Please call me again.',
          ],
          right: 'A',
          why: "打错电话时说 I've got the wrong number.",
        },
        {
          options: [
            'How old is the cake?',
            'Whose cake is it?',
            'What kind of cake do you want?',
            'How many cakes have you eaten?',
          ],
          right: 'C',
          why: '答语是 A chocolate cake，问的是哪一种蛋糕。',
        },
        {
          options: [
            'I am a good cook.',
            "There's a good baker next door.",
            "We don't eat cakes here.",
            'My grandpa is a baker, too.',
          ],
          right: 'B',
          why: '后一句说店名叫 Sugar Corner，可知前面在推荐一家面包店。',
        },
        {
          options: [
            'No, it opens at six.',
            'I think it is too late.',
            "Yes, but it's far away.",
            'Yes, until six.',
          ],
          right: 'D',
          why: '后一句说只剩二十分钟，说明店还开着，六点关门。',
        },
      ],
    }),
  ],
} satisfies DrillBook;
