/*
 * Builds the second grade 8 mock paper, with one listening passage followed by three speaking
 * tasks. The speaking group rises in freedom: reading a passage, repeating or reading single
 * sentences, then retelling a story in one's own words. The helpers run at module load and their
 * results are placed straight into the groups, so nothing is computed later in this code. Timing
 * is given for the passage and the sentences, but the listening and retelling tasks leave it out
 * and rely on what their helpers do without it.
 */
import { choices } from '../../tasks/informationObtain.ts';
import { passage } from '../../tasks/readAloud.ts';
import { retelling } from '../../tasks/retelling.ts';
import { sentences } from '../../tasks/sentenceFollowReading.ts';
import type { PaperFile } from '../index.ts';

/**
 * The phone question is answered by adding up clues: the lessons ran every evening for a week, day
 * one and day three were still failures or trials, and the call came on Sunday evening, so "About
 * a week", option C, fits. "One day" and "Three days" are built from those earlier steps. In the
 * retelling, the three numbered cues follow the story's order, and each sample answer covers all
 * of them: the rainy meeting, the umbrella given away, and its return with a card. Keep cues,
 * story and samples in step when changing the plot.
 */
export default {
  id: 3202,
  name: '期末听说模拟（二）',
  difficulty: '0.72',
  groups: [
    {
      title: '第一部分 听力',
      tasks: [
        choices({
          kind: '听短文选择',
          marks: 2,
          script:
            'My neighbour Mrs Reed is eighty-one years old, and last month she got her first mobile phone. Her son lives in another city, and she wanted to see his face when they talked. I went to her flat every evening for a week. On the first day, she was afraid to touch the screen. On the third day, she took a photo of her own thumb. But on Sunday evening, she called her son all by herself. He was so surprised that he forgot to say hello. Now she sends me a photo of her breakfast every morning.',
          questions: [
            {
              text: 'Why did Mrs Reed want a mobile phone?',
              options: [
                'To take photos of her breakfast.',
                'To see her son when they talked.',
                'To call her neighbours.',
              ],
              right: 'B',
              why: '儿子住在别的城市，她想在通话时看到他的脸。',
            },
            {
              text: 'How long did it take her to learn to make a call?',
              options: ['One day.', 'Three days.', 'About a week.'],
              right: 'C',
              why: '作者每天晚上去教她，去了一个星期，周日晚上她自己打通了电话。',
            },
            {
              text: 'How did her son feel when she called?',
              options: ['Surprised.', 'Worried.', 'Bored.'],
              right: 'A',
              why: '他惊讶得忘了打招呼：so surprised that he forgot to say hello。',
            },
          ],
        }),
      ],
    },
    {
      title: '第二部分 口语',
      tasks: [
        passage({
          marks: 7,
          text: 'It was the last race of the day. Tom was in front, and everyone was shouting his name. Suddenly, the boy behind him fell and hurt his knee. Tom heard the cry and looked back. He stopped, helped the boy up, and they walked to the finish line together. They came last, but the clapping went on for a long time.',
          prepare: 30,
          speak: 45,
        }),
        sentences({
          marks: 1,
          plays: 1,
          texts: ['Small steps can take you a long way.', 'Who needs your help today?'],
          prepare: 1,
          speak: 8,
        }),
        retelling({
          marks: 10,
          tip: 'The umbrella\n1. rain, bus stop, old man\n2. gave him the umbrella, ran home\n3. next day, umbrella, thank-you card',
          story:
            'It was raining hard when Lucy got off the bus. At the bus stop, she saw an old man without an umbrella. He was holding a box with a birthday cake in it. Lucy gave him her umbrella and ran home in the rain. The next day, she found the umbrella at the bus stop. There was a thank-you card on it and a small piece of cake.',
          answers: [
            'It was raining hard when Lucy got off the bus. She saw an old man without an umbrella at the bus stop. He was holding a birthday cake. Lucy gave him her umbrella and ran home. The next day, she found the umbrella at the bus stop with a thank-you card and a piece of cake.',
            'One rainy day, Lucy met an old man at the bus stop. He had a birthday cake but no umbrella. Lucy gave her umbrella to him and ran home in the rain. The next day, her umbrella was back at the bus stop. The old man left her a thank-you card and some cake.',
            'Lucy saw an old man with a cake at the bus stop. It was raining, but he did not have an umbrella, so Lucy gave him hers. Then she ran home. The next day, she got her umbrella back, and there was a card and a small piece of cake for her.',
          ],
        }),
      ],
    },
  ],
} satisfies PaperFile;
