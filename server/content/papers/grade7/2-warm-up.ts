/*
 * Builds a short warm-up paper that moves from reading words and sentences aloud to one listening
 * question. Each helper call turns plain content into a task while the module loads, and array
 * order sets the order of groups and tasks.
 */
import { choices } from '../../tasks/informationObtain.ts';
import { sentences, words } from '../../tasks/sentenceFollowReading.ts';
import type { PaperFile } from '../index.ts';

/**
 * The answer key is a letter that follows option order: "half past seven" is 7:30, the second
 * option, hence B. Reordering the options means changing the letter too. The word task passes no
 * play count, while the sentence task does.
 */
export default {
  id: 3102,
  name: '两分钟热身：读一读，听一听',
  difficulty: '0.92',
  groups: [
    {
      title: '一、朗读',
      tasks: [
        words({ marks: 1, texts: ['teacher', 'friend'], prepare: 1, speak: 3 }),
        sentences({
          marks: 3,
          texts: ['Nice to meet you.', 'My favourite subject is music.'],
          plays: 1,
          prepare: 1,
          speak: 5,
        }),
      ],
    },
    {
      title: '二、听力',
      tasks: [
        choices({
          marks: 2,
          script: "W: What time is it, Ben?\nM: It's half past seven. Let's go to school.",
          plays: 1,
          questions: [
            {
              text: 'What time is it now?',
              options: ['7:00.', '7:30.', '8:30.'],
              right: 'B',
              why: '男孩说 half past seven，也就是七点半。',
            },
          ],
        }),
      ],
    },
  ],
} satisfies PaperFile;
