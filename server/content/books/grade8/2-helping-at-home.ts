/*
 * Describes a unit about housework in three groups, which toUnit reads one after another with a
 * single question counter. The group decides the kind of a section, whatever helper made its
 * exercises: the dictation comes from listening.ts but stands under `words`, so it gets
 * 'practice_sync_ai_word'. Within a group, sections keep the order in which their titles are
 * written, because Object.entries returns such string keys in insertion order; a title that is a
 * plain whole number would jump to the front. The dictation list repeats the six vocabulary words
 * by hand, and nothing links the two, so a change in one has to be made in the other.
 */
import { picture } from '../../media.ts';
import { dialogue, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';
import { choices, dictation, spokenQuestions } from '../listening.ts';

/**
 * There are six sections, numbered as unit id * 10 + 1 to + 6. One digit is left for them, so a
 * unit has room for nine; an eleventh would get the id of the first section of the next unit. In
 * 'A Job for Grandpa', the single group with two questions gives the map [[0, 1]], which says that
 * both belong to the first recording. The map is found with indexOf on the question objects, so
 * one object shared by two groups would point to its first place both times. The last question has
 * two keywords, 'slippers' and 'back', and both of its model answers contain them.
 */
export default {
  name: 'Unit 2 Helping at Home',
  picture: picture('helping-at-home'),
  words: {
    单元单词: [
      words(
        'Helping at Home 单词',
        [
          'rubbish',
          '/ˈrʌbɪʃ/',
          'n.',
          '垃圾',
          'Whose turn is it to take out the rubbish?',
          '轮到谁倒垃圾了？',
        ],
        [
          'dishes',
          '/ˈdɪʃɪz/',
          'n.',
          '碗碟',
          'I wash the dishes, and Dad dries them.',
          '我洗碗，爸爸把碗擦干。',
        ],
        [
          'sweep',
          '/swiːp/',
          'v.',
          '扫；打扫',
          'Please sweep the floor before dinner.',
          '请在晚饭前扫一下地。',
        ],
        ['sofa', '/ˈsəʊfə/', 'n.', '沙发', 'The cat sleeps under the sofa.', '猫睡在沙发底下。'],
        [
          'slipper',
          '/ˈslɪpə/',
          'n.',
          '拖鞋',
          'I can only find one slipper.',
          '我只找得到一只拖鞋。',
        ],
        [
          'robot',
          '/ˈrəʊbɒt/',
          'n.',
          '机器人',
          'The robot cleans the floor every afternoon.',
          '机器人每天下午清洁地板。',
        ],
      ),
    ],
    单词听写: [
      dictation('Helping at Home 听写', 'rubbish', 'dishes', 'sweep', 'sofa', 'slipper', 'robot'),
    ],
  },
  texts: {
    课文: [
      dialogue(
        'Bed First',
        ['Mum', 'Felix, could you take out the rubbish, please?', 'Felix，你能去倒一下垃圾吗？'],
        ['Felix', "I did it yesterday. It's Lily's turn.", '我昨天倒过了。该 Lily 了。'],
        ['Mum', 'Lily is washing the dishes.', 'Lily 正在洗碗。'],
        ['Felix', 'All right. Can I use the computer after that?', '好吧。倒完我可以用电脑吗？'],
        ['Mum', 'Have you made your bed?', '你铺床了吗？'],
        [
          'Felix',
          "No, but I'm going to sleep in it again tonight!",
          '没有，可我今晚还要睡在上面呀！',
        ],
        ['Mum', 'Nice try. Bed first, computer later.', '想得美。先铺床，再玩电脑。'],
      ),
      text(
        'Our Robot Cleaner',
        [
          'We bought a robot cleaner because nobody likes sweeping the floor.',
          '我们买了一台扫地机器人，因为谁都不喜欢扫地。',
        ],
        ['On the first day, it ate one of my socks.', '第一天，它吃掉了我的一只袜子。'],
        [
          "On the second day, it pushed Grandpa's slippers under the sofa.",
          '第二天，它把爷爷的拖鞋推到了沙发底下。',
        ],
        [
          'Our cat thinks it is a taxi and rides on it every afternoon.',
          '我们家的猫以为它是出租车，每天下午都坐在上面。',
        ],
        [
          'We still sweep the floor, but now we laugh while we do it.',
          '我们还是得扫地，不过现在是笑着扫。',
        ],
      ),
    ],
    绕口令: [
      [
        text(
          'Seven Brooms',
          ['Sally sweeps the street with seven brooms.', 'Sally 用七把扫帚扫街。'],
          [
            'The seven brooms sweep swiftly when Sally sings.',
            'Sally 一唱歌，七把扫帚就扫得飞快。',
          ],
          ['So sing, Sally, sing!', '那就唱吧，Sally，唱吧！'],
        ),
        unfinished,
      ],
    ],
  },
  listening: {
    听录音选择: [
      choices(
        {
          title: 'The Longest Five Minutes',
          task: '听对话，选出最佳答案。',
          script:
            "Mum: Felix, have you swept the stairs yet?\nFelix: I'm going to do it in five minutes.\nMum: You said that an hour ago.\nFelix: I know. But the cat is asleep on the third stair, and I don't want to wake her.\nMum: Then wash the dishes first.\nFelix: I can't. The other cat is asleep in the sink.\nMum: How strange. We only have one cat.",
        },
        {
          text: "Why hasn't Felix swept the stairs?",
          options: [
            'He is washing the dishes.',
            'The cat is asleep there.',
            'He has hurt his leg.',
          ],
          right: 'B',
          why: '他说猫睡在第三级楼梯上，不想吵醒它。',
        },
        {
          text: 'When did Felix first say that he would do it?',
          options: ['An hour ago.', 'Five minutes ago.', 'Yesterday.'],
          right: 'A',
          why: '妈妈说他一个小时以前就说过“五分钟后”。',
        },
        {
          text: 'How does Mum know that Felix is joking?',
          options: ['The sink is empty.', 'The cat is awake.', 'They have only one cat.'],
          right: 'C',
          why: 'Felix 提到“另一只猫”，可家里只有一只猫。',
        },
      ),
    ],
    听后回答: [
      spokenQuestions('A Job for Grandpa', {
        task: '听 Nora 讲爷爷的故事，然后口头回答问题。',
        script:
          "Nora: My grandpa can't find his slippers in the morning, so he asks our dog to bring them.\nNora: The dog always brings two slippers, but they are never a pair.\nNora: Yesterday, one of them belonged to our neighbour.\nNora: Now Grandpa has a new job. Every evening, he takes slippers back.",
        questions: [
          {
            text: 'Who brings the slippers?',
            ways: ['The dog brings them.', 'The dog does.', 'Their dog.'],
            keywords: ['dog'],
          },
          {
            text: 'What does Grandpa do every evening?',
            ways: ['He takes slippers back.', 'He takes the slippers back to the neighbours.'],
            keywords: ['slippers', 'back'],
          },
        ],
      }),
    ],
  },
} satisfies UnitFile;
