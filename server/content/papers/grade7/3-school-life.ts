/*
 * Builds a school-life unit paper in two groups, listening first and reading aloud second. The
 * listening group mixes picture choices with true-or-false statements, and the reading group goes
 * from single sentences to a whole passage. The task helpers and the picture lookups run while the
 * module loads, so the export is plain assembled data. Scripts, options, keys and explanations sit
 * side by side and depend on one another, so an edit to a script usually has to be carried through
 * to the rest of its task.
 */
import { picture } from '../../media.ts';
import { judgement } from '../../tasks/hearingJudgment.ts';
import { choices } from '../../tasks/informationObtain.ts';
import { passage } from '../../tasks/readAloud.ts';
import { sentences } from '../../tasks/sentenceFollowReading.ts';
import type { PaperFile } from '../index.ts';

/**
 * Picture options are keyed by position just like text options: Nora usually rides a bike but took
 * the bus today, and the bus picture is second, so the key is B. Each judgement entry is a tuple
 * in fixed order: statement, T or F, then the explanation. The false ones twist a detail of the
 * script, such as fourteen for forty, while Mondays and Thursdays make "twice a week" true. The
 * first statement uses a curly apostrophe because a straight one would end the single-quoted
 * string.
 */
export default {
  id: 3103,
  name: '单元练习：我的校园生活',
  difficulty: '0.83',
  answerSheet: true,
  groups: [
    {
      title: '一、听力理解',
      tasks: [
        choices({
          kind: '听选图片',
          marks: 1,
          script:
            'M: How do you go to school, Nora?\nNora: I usually ride my bike, but today it is raining, so I took the bus.',
          questions: [
            {
              text: 'How did Nora go to school today?',
              options: [picture('bike'), picture('bus'), picture('walking')],
              right: 'B',
              why: '她平时骑自行车，但今天下雨，所以坐了公共汽车（took the bus）。',
            },
          ],
        }),
        choices({
          kind: '听选图片',
          marks: 1,
          script:
            "W: Is it sunny outside?\nM: Not any more. Look, it's starting to snow! Put on your gloves.",
          questions: [
            {
              text: 'What is the weather like now?',
              options: [picture('sunny'), picture('rainy'), picture('snowy')],
              right: 'C',
              why: "男士说 it's starting to snow，开始下雪了。",
            },
          ],
        }),
        judgement({
          marks: 1,
          script:
            "Hello, everyone! I'm Felix. I'm in Grade Seven, and there are forty students in my class. We have six lessons a day. I like science best because we often do experiments. After school, I play table tennis with my friends on Mondays and Thursdays. On Fridays, I go to the book club. It is small, but I never miss it.",
          statements: [
            [
              'There are fourteen students in Felix’s class.',
              'F',
              '班里有 forty（40）名学生，不是 fourteen（14）名。',
            ],
            [
              'Felix likes science because of the experiments.',
              'T',
              '他最喜欢科学课，因为常做实验。',
            ],
            ['Felix plays table tennis twice a week.', 'T', '他周一和周四打乒乓球，一周两次。'],
            ['Felix often misses the book club.', 'F', '他说 I never miss it，从不缺席。'],
          ],
        }),
      ],
    },
    {
      title: '二、朗读',
      tasks: [
        sentences({
          marks: 2,
          texts: [
            'There is a big library behind the playground.',
            'Which club would you like to join?',
            'Please turn off the lights before you leave.',
          ],
          plays: 2,
          prepare: 2,
          speak: 8,
        }),
        passage({
          marks: 8,
          text: 'Our school garden is behind the art room. Last spring it was only grass. Now we grow tomatoes, beans and sunflowers there. Every class looks after the garden for one week. We water the plants in the morning and take out the weeds after lunch. Last Friday we picked our first tomatoes. They were small and a little sour, but everyone said they were the best in the world.',
          prepare: 30,
          speak: 50,
        }),
      ],
    },
  ],
} satisfies PaperFile;
