import { picture } from '../../media.ts';
import { dialogue, shadowing, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';

export default {
  name: 'Unit 2 My Day',
  picture: picture('my-day'),
  words: {
    单元单词: [
      words(
        'My Day 单词',
        ['puppy', '/ˈpʌpi/', 'n.', '小狗', 'The puppy sleeps in my shoe.', '小狗睡在我的鞋里。'],
        [
          'breakfast',
          '/ˈbrekfəst/',
          'n.',
          '早餐',
          'I have an egg for breakfast.',
          '我早餐吃一个鸡蛋。',
        ],
        [
          'driver',
          '/ˈdraɪvə/',
          'n.',
          '司机',
          'The bus driver says good morning to everyone.',
          '公交车司机对每个人说早上好。',
        ],
        ['clock', '/klɒk/', 'n.', '时钟', 'The clock on the wall is slow.', '墙上的时钟慢了。'],
        [
          'evening',
          '/ˈiːvnɪŋ/',
          'n.',
          '傍晚；晚上',
          'We walk by the river in the evening.',
          '晚上我们在河边散步。',
        ],
        ['brush', '/brʌʃ/', 'v.', '刷', 'Brush your teeth before you go to bed.', '睡觉前要刷牙。'],
      ),
    ],
  },
  texts: {
    课文: [
      dialogue(
        'Up So Early',
        ['Felix', 'Nora, why do you look so tired?', 'Nora，你怎么看起来这么累？'],
        ['Nora', 'I get up at half past five now.', '我现在五点半就起床。'],
        ['Felix', 'Half past five? Why?', '五点半？为什么？'],
        [
          'Nora',
          'We have a puppy. He wants a walk before breakfast.',
          '我们养了只小狗。他早餐前要散步。',
        ],
        ['Felix', "Can't your brother take him?", '不能让你弟弟带他去吗？'],
        ['Nora', 'He does, but only in the evening.', '他也带，不过只在晚上。'],
        ['Felix', 'So the puppy is the boss in your home!', '这么说，小狗才是你们家的老大！'],
      ),
      text(
        'The Number 8 Bus',
        ['My uncle drives the Number 8 bus.', '我叔叔开 8 路公交车。'],
        ['He gets up when the city is still asleep.', '他起床的时候，城市还在睡梦中。'],
        ["At six o'clock, he checks the lights and the doors.", '六点钟，他检查车灯和车门。'],
        ['By seven, the bus is full of students.', '到了七点，车上坐满了学生。'],
        ['He knows most of them by name.', '他叫得出大多数人的名字。'],
      ),
    ],
    歌谣: [
      [
        text(
          'Tick Tock',
          ["Tick, tock, don't look at the clock.", '滴答，滴答，别看时钟啦。'],
          ['Brush your teeth and find your sock.', '刷好牙齿，找到袜子。'],
          ['One is red, and one is blue.', '一只红，一只蓝。'],
          ["Never mind, the bus won't wait for you!", '没关系，公交车可不等你！'],
        ),
        unfinished,
        shadowing,
      ],
    ],
  },
} satisfies UnitFile;
