/*
 * Puts together a short paper in three groups: one dialogue with three questions, reading aloud,
 * and a role play. The builders run as the module loads, and their results go straight into
 * `tasks` in the order in which they are written. In the reading group, single words come before
 * the letter, so it moves from small pieces to a connected text. Nothing is calculated or kept
 * here, so changing the paper means changing the arguments of these calls.
 */
import { choices } from '../../tasks/informationObtain.ts';
import { passage } from '../../tasks/readAloud.ts';
import { rolePlay } from '../../tasks/rolePlay.ts';
import { words } from '../../tasks/sentenceFollowReading.ts';
import type { PaperFile } from '../index.ts';

/**
 * The three listening questions share one `script`, so an edit to the dialogue can affect several
 * answers. 'Come before five' and 'closed tomorrow' leave only 'Before five today', the third
 * option, hence 'C'. `choices` and `rolePlay` get no `prepare` or `speak`, so those times are not
 * decided here; 1-full-exam passes 15 and 12 to `rolePlay`. Apart from capitals, each sentence in
 * `ways` contains all of its `keywords`: both questions about the length have 'how long' and
 * 'programme'. Keep this true when adding a wording. `difficulty` is a string, so '0.70' keeps its
 * last zero, which a number would lose.
 */
export default {
  id: 3302,
  name: '中考听说冲刺：五分钟小卷',
  difficulty: '0.70',
  groups: [
    {
      title: '第一部分 听力',
      tasks: [
        choices({
          marks: 1,
          script:
            "W: Hello, Lost and Found.\nM: Hi, I think I left my schoolbag on the train this morning. It's dark blue, with a yellow star on the front.\nW: Is there a name in it?\nM: Yes, on my dictionary. It says Oliver Penn, Bridge School.\nW: You're lucky. A driver handed it in at noon. There's also a sandwich in it.\nM: Oh, please don't eat it!\nW: I won't. But come before five. We're closed tomorrow.",
          questions: [
            {
              text: 'Where did the boy leave his schoolbag?',
              options: ['On the train.', 'At school.', 'In a shop.'],
              right: 'A',
              why: '他说早上把书包落在火车上了。',
            },
            {
              text: 'What does the schoolbag look like?',
              options: [
                'It is yellow with a blue star.',
                'It is dark blue with a yellow star.',
                'It is dark blue without a star.',
              ],
              right: 'B',
              why: '深蓝色，正面有一颗黄星。',
            },
            {
              text: 'When should the boy come?',
              options: ['At noon tomorrow.', 'After five today.', 'Before five today.'],
              right: 'C',
              why: '要在今天五点之前来，明天不开门。',
            },
          ],
        }),
      ],
    },
    {
      title: '第二部分 朗读',
      tasks: [
        words({
          marks: 0.5,
          texts: ['environment', 'comfortable', 'knowledge', 'receive'],
          prepare: 2,
          speak: 4,
        }),
        passage({
          marks: 6,
          text: 'Dear future me,\nI hope you still laugh at bad jokes. I hope you remember the smell of our classroom after the rain, and the day when the whole class forgot the same homework. If you are worried about something, go for a walk. It always helped when I was fifteen. And please, call Grandma.',
          prepare: 30,
          speak: 40,
        }),
      ],
    },
    {
      title: '第三部分 角色扮演',
      tasks: [
        rolePlay({
          marks: 2,
          title: 'The School Radio',
          scene:
            '情景：校园广播站正在招募新成员，你对此很感兴趣。先听 Nora 和 Felix 的对话，再向 Nora 提问。',
          dialogue:
            "Felix: Nora, I heard you on the school radio this morning. You were great!\nNora: Thanks. I got up at half past five to write the news.\nFelix: Half past five? Is it hard work?\nNora: A little, but I love it. We need somebody for the music programme on Fridays. Are you interested?\nFelix: I'd love to, but I have football training on Fridays. Ask Tina. She knows every song in the world.",
          asks: [
            {
              prompt: '你想知道节目有多长，你问：',
              ways: ['How long is the programme?', 'How long does the programme last?'],
              keywords: ['how long', 'programme'],
              reply: "Nora: It's fifteen minutes long.",
            },
          ],
          answers: [
            {
              question: "Mr Hale: Why can't Felix join the music programme?",
              ways: [
                'Because he has football training on Fridays.',
                'He has football training on Fridays.',
                'Because he has to play football on Fridays.',
              ],
              keywords: ['football'],
            },
          ],
        }),
      ],
    },
  ],
} satisfies PaperFile;
