/*
 * Contains a unit about wind, rain and forecasts, with vocabulary, dictation, a dialogue, a story
 * and a tongue twister, and a listening section that joins two exercises. The calls to the helpers
 * run when the module is loaded and leave an object of titled lists, which toUnit turns into
 * sections, practices and questions. Nesting carries meaning on the way: exercises side by side in
 * a list, like the two under 课文, become separate practices, while those in an inner array are done
 * together as one. `satisfies` has the compiler check the object against UnitFile, so leaving out
 * one of the three groups is a type error.
 */
import { picture } from '../../media.ts';
import { dialogue, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';
import { choices, dictation, gaps } from '../listening.ts';

/**
 * 'Flying Hats' and 'The Forecast' share one practice, so their answers are numbered in one run:
 * the two choices are 1 and 2, the three gaps 3, 4 and 5. Each answer still has 100 marks, and its
 * id starts again at 01 within its own question. The practice is called 'Flying Hats' after its
 * first exercise; swapping the two would change its name and numbering. The word box is a single
 * string that is only shown: it offers five words for three gaps, leaving 'snow' and 'boat' over,
 * and `accepted` alone holds the answers. A changed answer therefore has to be put into the box as
 * well.
 */
export default {
  name: 'Unit 3 Wild Weather',
  picture: picture('wild-weather'),
  words: {
    单元单词: [
      words(
        'Wild Weather 单词',
        [
          'umbrella',
          '/ʌmˈbrelə/',
          'n.',
          '雨伞',
          'Take an umbrella, just in case.',
          '带把雨伞，以防万一。',
        ],
        [
          'picnic',
          '/ˈpɪknɪk/',
          'n.',
          '野餐',
          "Let's have a picnic in the park.",
          '我们去公园野餐吧。',
        ],
        [
          'sandwich',
          '/ˈsænwɪdʒ/',
          'n.',
          '三明治',
          'A bird took a piece of my sandwich.',
          '一只鸟叼走了我的一块三明治。',
        ],
        ['fence', '/fens/', 'n.', '围栏；篱笆', 'The hat flew over the fence.', '帽子飞过了围栏。'],
        [
          'newspaper',
          '/ˈnjuːzpeɪpə/',
          'n.',
          '报纸',
          'There is a photo of our school in the newspaper.',
          '报纸上有一张我们学校的照片。',
        ],
        [
          'forecast',
          '/ˈfɔːkɑːst/',
          'n.',
          '预报',
          'The forecast says it will be sunny.',
          '天气预报说会是晴天。',
        ],
      ),
    ],
    单词听写: [
      dictation(
        'Wild Weather 听写',
        'umbrella',
        'picnic',
        'sandwich',
        'fence',
        'newspaper',
        'forecast',
      ),
    ],
  },
  texts: {
    课文: [
      dialogue(
        'The Big Umbrella',
        [
          'Felix',
          'Look at those clouds! Shall we cancel the picnic?',
          '看那些云！我们要取消野餐吗？',
        ],
        ['Nora', 'The forecast says it will be sunny by noon.', '天气预报说中午会放晴。'],
        ['Felix', 'It said that last week, too.', '上星期它也是这么说的。'],
        ['Nora', 'And you had a lovely wet sandwich.', '然后你就吃到了一份美味的湿三明治。'],
        [
          'Felix',
          "Very funny. Let's take the big umbrella this time.",
          '真好笑。这次我们带上大伞吧。',
        ],
        [
          'Nora',
          "Good idea. If it rains, we'll eat under it.",
          '好主意。要是下雨，我们就在伞下吃。',
        ],
        [
          'Felix',
          "And if it's sunny, we'll sit in its shade.",
          '要是出太阳，我们就坐在伞的阴影里。',
        ],
      ),
      text(
        'The Famous Cow',
        [
          'I was walking to school when the wind took my hat.',
          '我正走在上学的路上，风刮走了我的帽子。',
        ],
        ['It flew over a fence and landed on a cow.', '它飞过围栏，落在了一头奶牛头上。'],
        [
          'The cow looked so smart that the farmer took a photo.',
          '奶牛看上去神气极了，农夫便拍了张照片。',
        ],
        ['The next day, the photo was in the newspaper.', '第二天，照片登上了报纸。'],
        ['The cow is famous now, and I need a new hat.', '现在奶牛出名了，而我需要一顶新帽子。'],
      ),
    ],
    绕口令: [
      [
        text(
          'The Wet West Wind',
          ['The wet wind whistles in the west.', '湿湿的风在西边呼啸。'],
          ['We wish the wet west wind would rest.', '我们希望湿湿的西风能歇一歇。'],
          ["When it won't, we wear a warm vest.", '它不歇，我们就穿上暖和的背心。'],
        ),
        unfinished,
      ],
    ],
  },
  listening: {
    听录音选择和填空: [
      [
        choices(
          {
            title: 'Flying Hats',
            task: '听对话，选出最佳答案。',
            script:
              "Girl: Dad says that we can't have the picnic today.\nBoy: Why not? It isn't raining.\nGirl: No, but look at the hats.\nBoy: What hats? Oh! There's one in the tree. And two on the roof!\nGirl: And Mr Lee's hat is in our soup. The wind brought it through the kitchen window.\nBoy: Then let's have the picnic under the kitchen table.\nGirl: Good idea. But I'm not going to eat the soup.",
          },
          {
            text: 'What is the weather like?',
            options: ['It is rainy.', 'It is windy.', 'It is snowy.'],
            right: 'B',
            why: '没有下雨，但是风把帽子吹得到处都是。',
          },
          {
            text: "Where is Mr Lee's hat?",
            options: ['In the tree.', 'On the roof.', 'In the soup.'],
            right: 'C',
            why: '风把它从厨房窗户吹进了汤里。',
          },
        ),
        gaps(
          {
            title: 'The Forecast',
            task: '听天气预报，从方框中选词填空。',
            options: 'snow / sun / wind / umbrella / boat',
            script:
              'W: Here is the weather for the weekend.\nW: On Saturday, there will be strong wind from the sea, so please hold on to your hats.\nW: On Sunday, the sun comes out at last.\nW: Take an umbrella anyway. I have been wrong before.',
          },
          {
            line: 'Saturday: strong ### from the sea',
            accepted: ['wind'],
            why: 'On Saturday, there will be strong wind from the sea.',
          },
          {
            line: 'Sunday: ###, at last',
            accepted: ['sun'],
            why: 'On Sunday, the sun comes out at last.',
          },
          {
            line: 'Take an ### anyway!',
            accepted: ['umbrella'],
            why: 'Take an umbrella anyway.',
          },
        ),
      ],
    ],
  },
} satisfies UnitFile;
