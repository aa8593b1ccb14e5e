/*
 * Builds a grade 8 mock paper that goes from listening to longer recordings, through reading
 * aloud, to a role play. Every task comes from a helper called while the module loads, and the
 * group array fixes the order in which the parts stand. The listening tasks hang several questions
 * on one script, so a script edit can affect three keys at once. The role play links its pieces
 * more tightly still: a dialogue comes first, then questions put to Nora with her replies, then
 * questions answered from that same dialogue.
 */
import { picture } from '../../media.ts';
import { longChoices } from '../../tasks/listenSelect.ts';
import { paragraph } from '../../tasks/readAloud.ts';
import { rolePlay } from '../../tasks/rolePlay.ts';
import { partSentences } from '../../tasks/sentenceFollowReading.ts';
import type { PaperFile } from '../index.ts';

/**
 * Some keys need a small step from the script: leaving at eight and arriving ten minutes earlier
 * gives 7:50, option A, while 8:00 is there as a distractor. The pictures field is optional, as
 * the second listening task leaves it out. In the sentence task, the Chinese half of part repeats
 * the group title, so rename both together. In the role play, the replies add new facts after each
 * question, whereas Mr Hale's questions depend on the dialogue saying that the bicycle is too
 * small and came from her grandfather.
 */
export default {
  id: 3201,
  name: '期末听说模拟（一）',
  difficulty: '0.75',
  groups: [
    {
      title: '第一部分 听力',
      tasks: [
        longChoices({
          marks: 1.5,
          script:
            "Nora: Felix, are you free this Saturday?\nFelix: I have a piano lesson at nine, but I'm free after that. Why?\nNora: My aunt is taking me to the science museum. There's a new show about space, and she has three tickets.\nFelix: Cool! How are we getting there?\nNora: By underground. Let's meet at the ticket office in Park Street Station at half past ten.\nFelix: Great. Should I bring lunch?\nNora: No need. There's a noodle shop on the second floor. But bring a warm jacket. It's cold in the space room!",
          pictures: [picture('museum')],
          read: 15,
          answer: 6,
          questions: [
            {
              text: 'What will Felix do before the trip?',
              options: ['Have a piano lesson.', 'Buy some tickets.', 'Visit his aunt.'],
              right: 'A',
              why: 'Felix 九点有钢琴课，下课后才有空。',
            },
            {
              text: 'Where will they meet?',
              options: ['At the museum.', 'At the noodle shop.', 'At Park Street Station.'],
              right: 'C',
              why: '他们约在 Park Street Station 的售票处见面。',
            },
            {
              text: 'What should Felix bring?',
              options: ['Some lunch.', 'A warm jacket.', 'A ticket.'],
              right: 'B',
              why: '馆内可以吃面，不用带午饭；太空展厅很冷，要带厚外套。',
            },
          ],
        }),
        longChoices({
          marks: 1.5,
          script:
            "Good morning, everyone. Here are some words about our autumn walk. We will leave school at eight o'clock on Wednesday, so please be at the gate ten minutes earlier. The walk around Mirror Lake is six kilometres long and takes about two hours. Wear comfortable shoes and bring a bottle of water. After the walk, each group will draw a map of the lake. The best map will hang in the school hall. If it rains on Wednesday, we will go on Friday.",
          read: 15,
          answer: 6,
          questions: [
            {
              text: 'When should the students be at the school gate?',
              options: ['At 7:50.', 'At 8:00.', 'At 8:10.'],
              right: 'A',
              why: '八点出发，要提前十分钟到，即 7:50。',
            },
            {
              text: 'What will the students do after the walk?',
              options: ['Clean the lake.', 'Draw a map.', 'Have a picnic.'],
              right: 'B',
              why: '散步之后每组画一张湖的地图。',
            },
            {
              text: 'What will happen if it rains on Wednesday?',
              options: [
                'They will stay in the school hall.',
                'They will take umbrellas.',
                'They will go on another day.',
              ],
              right: 'C',
              why: '如果周三下雨，就改到周五去。',
            },
          ],
        }),
      ],
    },
    {
      title: '第二部分 朗读',
      tasks: [
        partSentences({
          part: ['第二部分 朗读', 'Part Two. Reading aloud.'],
          marks: 1,
          texts: [
            'Could you tell me the way to the post office?',
            'The more you practise, the better you will speak.',
            'I was doing my homework when the lights went out.',
          ],
          prepare: 5,
          speak: 10,
        }),
        paragraph({
          marks: 5,
          text: 'Do you know why leaves change colour in autumn? In spring and summer, leaves are green because they make food from sunlight. When the days get shorter, the trees stop making food. The green slowly disappears, and we can see the yellow and orange that were there all the time.',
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
          title: 'The Old Bicycle',
          scene:
            '情景：你在校园跳蚤市场遇到了 Nora，她正在卖一辆旧自行车。先听她和 Felix 的对话，再向她了解更多信息。',
          dialogue:
            "Felix: Hi, Nora. Are you selling this bicycle?\nNora: Yes. It's too small for me now.\nFelix: It looks almost new! How old is it?\nNora: It's four years old. My grandfather gave it to me for my ninth birthday, and I cleaned it every month.\nFelix: How much do you want for it?\nNora: Sixty yuan. I want to give the money to the animal centre.\nFelix: That's kind of you. My little sister will love it. I'll take it!",
          asks: [
            {
              prompt: '你想知道动物救助中心在哪里，你问：',
              ways: [
                'Where is the animal centre?',
                'Could you tell me where the animal centre is?',
                'Do you know where the animal centre is?',
              ],
              keywords: ['where', 'animal centre'],
              reply: "Nora: It's on River Road, next to the fire station.",
            },
            {
              prompt: '你想知道 Nora 多久去那里一次，你问：',
              ways: ['How often do you go there?', 'How often do you visit the animal centre?'],
              keywords: ['how often'],
              reply: 'Nora: Twice a month. I help to feed the dogs.',
            },
          ],
          answers: [
            {
              question: "Mr Hale: Why doesn't Nora want the bicycle any more?",
              ways: [
                "Because it's too small for her.",
                "It's too small for her now.",
                'Because she is too big for it now.',
              ],
              keywords: ['small'],
            },
            {
              question: 'Mr Hale: Who gave Nora the bicycle?',
              ways: [
                'Her grandfather.',
                'Her grandfather gave it to her.',
                'Her grandfather gave her the bicycle.',
              ],
              keywords: ['grandfather'],
            },
          ],
        }),
      ],
    },
  ],
} satisfies PaperFile;
