/*
 * Holds one unit about daily routines as plain data: six vocabulary entries, a dictation of the
 * same words, a dialogue, a prose text, a rhyme and two listening exercises. The helpers from
 * exercises.ts and listening.ts turn these rows into exercises, and toUnit in index.ts then goes
 * through words, texts and listening in that order. A title such as 课文 becomes the name of a
 * section, and each entry of its list becomes one practice. No ids are written here, since they
 * are counted from positions, so the order of units, titles and entries matters as much as their
 * wording.
 */
import { picture } from '../../media.ts';
import { dialogue, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';
import { choices, dictation, gaps } from '../listening.ts';

/**
 * Inserting or moving an exercise shifts the ids of the questions after it. If this unit is the
 * second part of book 41, its id is 41 * 100 + 2 = 4102, its first question is 410201 and that
 * question's first answer 41020101; 歌谣, the fourth section, gets 41024. The inner array there
 * makes the rhyme and `unfinished` one practice, which takes its id and name from its first
 * element, so 'Tick Tock' has to stay in front. In the baker's gaps, 'two' and '2' are two
 * accepted forms of one blank, so that exercise has three answers and not four.
 */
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
    单词听写: [
      dictation('My Day 听写', 'puppy', 'breakfast', 'driver', 'clock', 'evening', 'brush'),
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
      ],
    ],
  },
  listening: {
    听录音选择: [
      choices(
        {
          title: 'The Cold Clock',
          task: '听对话，选出最佳答案。',
          script:
            "Mr Hale: Felix, it's twenty past eight. Where have you been?\nFelix: I'm sorry, Mr Hale. My clock rang at seven, but I didn't hear it.\nMr Hale: Why not?\nFelix: My little sister put it in the fridge. I only found it when I wanted some milk.\nMr Hale: And then you ran to school?\nFelix: No, I took the bus. I can't run with a bowl of hot noodles.\nMr Hale: Sit down, please. And give those noodles to me until lunch.",
        },
        {
          text: 'When did the clock ring?',
          options: ['At seven.', 'At eight.', 'At twenty past eight.'],
          right: 'A',
          why: '闹钟七点响的；八点二十是 Felix 到学校的时间。',
        },
        {
          text: 'Where was the clock?',
          options: ['Under his bed.', 'In the fridge.', "In his sister's bag."],
          right: 'B',
          why: '小妹妹把闹钟放进了冰箱，他拿牛奶时才发现。',
        },
        {
          text: 'How did Felix come to school?',
          options: ['On foot.', 'By bike.', 'By bus.'],
          right: 'C',
          why: '端着一碗热面条没法跑，所以他坐了公交车。',
        },
      ),
    ],
    听录音填空: [
      gaps(
        {
          title: 'Good Night, Good Morning',
          task: '听面包师讲她的一天，把句子补充完整。',
          script:
            'W: I am a baker, so my day begins at night.\nW: I get up at two, when the whole street is asleep.\nW: At half past five, the first bread is ready, and the street begins to smell wonderful.\nW: I go to bed at six in the evening. Then my neighbour starts to play the drums.',
        },
        {
          line: 'The baker gets up at ### in the morning.',
          accepted: ['two', '2'],
          why: 'I get up at two, when the whole street is asleep.',
        },
        {
          line: 'The first ### is ready at half past five.',
          accepted: ['bread'],
          why: 'At half past five, the first bread is ready.',
        },
        {
          line: 'When she goes to bed, her neighbour plays the ###.',
          accepted: ['drums'],
          why: 'Then my neighbour starts to play the drums.',
        },
      ),
    ],
  },
} satisfies UnitFile;
