/*
 * Builds a full-length grade 8 mock test in four parts: short dialogues, imitation reading,
 * selecting information from recordings, and retelling followed by asking questions. Each part is
 * a group whose tasks are created by helper calls as the module loads. The short dialogues carry
 * an answer letter, while the later speaking tasks carry sample wordings, mostly with keywords
 * beside them. The tasks after the first part take their timings in a nested times object instead
 * of flat fields, and each passes only the phases it uses, such as read, prepare or speak.
 */
import { picture } from '../../media.ts';
import { imitation } from '../../tasks/imitateReading.ts';
import { choices } from '../../tasks/informationObtain.ts';
import { storyWithMap } from '../../tasks/informationParaphrasing.ts';
import { inquiries } from '../../tasks/inquiries.ts';
import { selecting } from '../../tasks/listenSelectInformation.ts';
import type { PaperFile } from '../index.ts';

/**
 * Meeting a quarter of an hour before eight gives 7:45, option A; 8:10 is the film's start and
 * serves as a distractor. The selecting questions have no answer letter, so the sample wordings
 * and the explanation show which option is right, and each keyword there occurs in all of its
 * question's samples. The pumpkin story's first sentence appears in the opening note, the script
 * and every sample retelling, so change it in all of them. The inquiries give the situation twice,
 * first in Chinese and then in English.
 */
export default {
  id: 3203,
  name: '八年级英语听说全真模拟',
  difficulty: '0.74',
  groups: [
    {
      title: '第一部分 听短对话',
      tasks: [
        choices({
          kind: '听选图片',
          marks: 1,
          script:
            "W: Are you buying flowers for your mother's birthday?\nM: She's got a whole garden, and she has three scarves from me already. This year, I've painted a cup for her.",
          questions: [
            {
              text: 'What will the man give his mother?',
              options: [picture('gift-flowers'), picture('gift-scarf'), picture('gift-cup')],
              right: 'C',
              why: '花园里已有花，围巾也送过三条，今年他亲手给一个杯子画上了图案。',
            },
          ],
        }),
        choices({
          kind: '听选图片',
          marks: 1,
          script:
            'M: Have you found your keys?\nW: At last! They were neither in my bag nor under the sofa. They were in the fridge, next to the milk.',
          questions: [
            {
              text: 'Where were the keys?',
              options: [picture('keys-bag'), picture('keys-sofa'), picture('keys-fridge')],
              right: 'C',
              why: '钥匙不在包里，也不在沙发下，而在冰箱里。',
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            "W: How was your first day at the new job, Dan?\nM: Great, until lunch. Then I found out that I'd been sitting in the boss's chair.",
          questions: [
            {
              text: 'What did Dan do wrong?',
              options: ['He forgot his lunch.', 'He sat in the wrong chair.', 'He came too late.'],
              right: 'B',
              why: '他一上午都坐在老板的椅子上。',
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            "M: The film starts at ten past eight. Shall we meet at eight?\nW: I'd like to get some popcorn first. Let's make it a quarter of an hour earlier.",
          questions: [
            {
              text: 'When are they going to meet?',
              options: ['At 7:45.', 'At 8:00.', 'At 8:10.'],
              right: 'A',
              why: '比八点早一刻钟，即 7:45。',
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            "W: Is that your sister on the horse?\nM: No, that's my mother when she was sixteen. My sister is afraid of horses.",
          questions: [
            {
              text: 'Who is on the horse?',
              options: ["The man's sister.", "The man's mother.", "The man's daughter."],
              right: 'B',
              why: '照片上是他妈妈十六岁时的样子。',
            },
          ],
        }),
      ],
    },
    {
      title: '第二部分 模仿朗读',
      tasks: [
        imitation({
          marks: 8,
          times: { prepare: 50, speak: 40 },
          text: 'W: When a bee finds a field full of flowers, it does not keep it a secret. It flies home and dances. The direction of the dance tells the other bees which way to fly, and the length of the dance tells them how far it is. Nobody has to ask twice.',
        }),
      ],
    },
    {
      title: '第三部分 听选信息',
      tasks: [
        selecting({
          marks: 1,
          plays: 2,
          times: { read: 10, speak: 8 },
          recordings: [
            {
              script:
                "Girl: Hello. I need a costume for Saturday.\nM: Is it for a party?\nGirl: For our school play. I'm the moon.\nM: The moon! Let me see. I've got a king, two pirates and a carrot.\nGirl: Could I see the carrot? Hmm. If I take off the green part and bend it a little...\nM: Then you're a half moon!\nGirl: Perfect. Can I bring it back on Monday?\nM: On Tuesday, please. We're closed on Mondays.",
              questions: [
                {
                  question: 'Why does the girl need a costume?',
                  options: ['For a party.', 'For a school play.', 'For a photo.'],
                  why: '她要在学校的戏剧（play）里演月亮。',
                  ways: [
                    'For a school play.',
                    'She needs it for a school play.',
                    'Because she is in a school play.',
                  ],
                  keywords: ['school play'],
                },
                {
                  question: 'Which costume does she take?',
                  options: ['The king.', 'The pirate.', 'The carrot.'],
                  why: '胡萝卜服装去掉绿叶、弯一弯，就成了月亮。',
                  ways: [
                    'The carrot.',
                    'She takes the carrot.',
                    'The carrot, because it looks like a half moon.',
                  ],
                  keywords: ['carrot'],
                },
                {
                  question: 'When should she bring it back?',
                  options: ['On Saturday.', 'On Monday.', 'On Tuesday.'],
                  why: '周一关门，店主请她周二归还。',
                  ways: [
                    'On Tuesday.',
                    'She should bring it back on Tuesday.',
                    'On Tuesday, because they are closed on Monday.',
                  ],
                  keywords: ['Tuesday'],
                },
              ],
            },
            {
              script:
                "W: Good morning, everybody. I hope you slept well up here. We were going to walk to the waterfall this morning, but the fog is so thick that I can't see my own boots. So we'll stay in the hut and learn to read a map. If the sun comes out after lunch, we'll go down to the blue lake. You won't need your big bags. Just take a jacket and some water. And whoever was singing in the shower at five o'clock: it was beautiful, but please start at seven tomorrow.",
              questions: [
                {
                  question: 'What are the hikers going to do this morning?',
                  options: ['Learn to read a map.', 'Walk to the waterfall.', 'Swim in the lake.'],
                  why: '雾太大，不去瀑布了，上午在小屋里学看地图。',
                  ways: [
                    'They are going to learn to read a map.',
                    'Learn to read a map.',
                    'They will stay in the hut and learn to read a map.',
                  ],
                  keywords: ['read a map'],
                },
                {
                  question: 'What should they take to the lake?',
                  options: ['Their big bags.', 'A map and some lunch.', 'A jacket and some water.'],
                  why: '不用带大包，只带外套和水。',
                  ways: [
                    'A jacket and some water.',
                    'They should take a jacket and some water.',
                    'Just a jacket and water.',
                  ],
                  keywords: ['jacket', 'water'],
                },
              ],
            },
          ],
        }),
      ],
    },
    {
      title: '第四部分 信息转述及询问',
      tasks: [
        storyWithMap({
          marks: 10,
          plays: 2,
          times: { read: 20, prepare: 50, speak: 60 },
          mindMap: picture('map-pumpkin'),
          opening: '开头已给出：Kevin got a pumpkin seed for his birthday.',
          script:
            "W: Kevin got a pumpkin seed for his birthday. He wasn't very happy about it. But he planted it behind the house and gave it water every day. All summer the pumpkin grew and grew. In September, it was heavier than his father's motorbike. Nobody could carry it into the kitchen. So Kevin cut off the top, took out the inside and climbed in. It was a perfect boat! He crossed the village lake in eleven minutes, and everybody on the other side was clapping. That evening, there was pumpkin soup for the whole village.",
          ways: [
            'Kevin got a pumpkin seed for his birthday. He planted it behind the house and watered it every day. The pumpkin grew and grew. In September, nobody could carry it. So Kevin made a boat out of it. He crossed the lake in eleven minutes, and people clapped. In the evening, everybody had pumpkin soup.',
            "Kevin got a pumpkin seed for his birthday. At first, he wasn't happy, but he looked after it all summer. The pumpkin became heavier than a motorbike. Kevin took out the inside and used it as a boat. He went across the lake in it. After that, the whole village ate pumpkin soup.",
            'Kevin got a pumpkin seed for his birthday. He put it in the ground and gave it water. By September, the pumpkin was very big and too heavy to carry. Then Kevin had an idea. He climbed into the pumpkin and crossed the lake. It was a perfect boat. Everyone was clapping, and there was soup for all of them.',
          ],
        }),
        inquiries({
          marks: 2,
          times: { prepare: 15, speak: 8 },
          situation: [
            '情景：你的朋友 Jack 昨天第一次乘坐了热气球，你想了解更多情况。',
            'Your friend Jack was in a hot-air balloon yesterday. You would like to know more about it.',
          ],
          inquiries: [
            {
              prompt: '这次飞行持续了多长时间？',
              ways: [
                'How long did the flight take?',
                'How long was the flight?',
                'How long were you in the air?',
              ],
              keywords: ['how long', 'flight'],
            },
            {
              prompt: '你在空中看到了什么？',
              ways: [
                'What did you see from the balloon?',
                'What did you see up there?',
                'What did you see when you were in the air?',
              ],
              keywords: ['what did you see'],
            },
          ],
        }),
      ],
    },
  ],
} satisfies PaperFile;
