/*
 * Turns short conversations into a listening task with one multiple-choice question each. The
 * task's file holds what is common to the section: headings, instructions, times and play counts.
 * Each conversation then becomes one entry in answers, starting from what the shared choice
 * builder returns and adding the script and the question as text and as audio.
 */
import type { Choice } from '../choice.ts';
import { sound } from '../media.ts';
import { choice } from './common/choices.ts';
import { instruction, type Task } from './common/task.ts';

/** Short conversations. The question after each of them is heard and not shown. */
export const shortConversations = ({
  marks,
  times,
  conversations,
}: {
  /** For each question. */
  marks: number;
  /** Seconds to read all options, and to answer each question. */
  times: { read: number; answer: number };
  /**
   * Script and question travel in one object, so they cannot get out of step. The Chinese
   * instruction takes its count from the length of this list: five entries are announced as 5段.
   */
  conversations: (Choice & { script: string })[];
}): Task => ({
  biz: '1048',
  name: 'A节 短对话',
  file: {
    title_map: {
      index_in_part: 1,
      second_title: '第一部分 听力理解',
      second_audio: sound('Part One. Listening comprehension.'),
    },
    title_name: 'A节 短对话',
    title_name_audio: sound('Section A.'),
    chap_info: [
      instruction(
        `在本节中，你将听到${conversations.length}段短对话。每段对话后有一个问题，对话和问题都只播放一遍。请从四个选项中选出最佳答案。`,
        'In Section A, you will hear some short conversations. At the end of each conversation, a question will be asked. The conversations and the questions will be spoken only once.',
      ),
      instruction(
        `现在你有${times.read}秒钟的时间浏览选项。`,
        `Now you have ${times.read} seconds to look through the choices.`,
      ),
    ],
    prepare_time: times.read,
    answer_time: times.answer,
    article_play_num: 1,
    question_play_num: 1,
    display_question: 0,
  },
  answers: conversations.map(({ script, ...question }) => {
    // The script has been split off above, so the choice builder gets the question alone. The
    // builder's file is separated from the rest because it has to be extended below, not passed on
    // as it is.
    const { file, ...rest } = choice(marks, question);
    // The builder's file is spread first, so the four text and audio fields below win where names
    // coincide. Without that spread, the new file object would drop all that the builder put
    // there.
    return {
      ...rest,
      file: {
        ...file,
        title_text: script,
        title_audio: sound(script),
        stem_text: question.text,
        stem_audio: sound(question.text),
      },
    };
  }),
});

/**
 * The letter in right goes by the place of an option, A being the first: in the first sample, B is
 * 'On Wednesdays.'. Reordering the options means changing right as well.
 */
export const samples = [
  shortConversations({
    marks: 1,
    times: { read: 3, answer: 3 },
    conversations: [
      {
        script:
          "M: I thought you had chess club on Wednesdays.\nW: I do. This week it's on Thursday, because they're painting the room.",
        text: "When does the woman's chess club usually meet?",
        options: ['On Tuesdays.', 'On Wednesdays.', 'On Thursdays.', 'On Fridays.'],
        right: 'B',
        why: '只有这一周因为刷墙改到周四，平时都在周三。',
      },
      {
        script:
          "W: Excuse me, this soup is cold.\nM: It should be, madam. It's a cold summer soup. But I can bring you the onion soup instead.\nW: No, no. Now I'm curious.",
        text: 'What will the woman probably do next?',
        options: [
          'Pay her bill.',
          'Talk to the cook.',
          'Order the onion soup.',
          'Try the cold soup.',
        ],
        right: 'D',
        why: "她说 Now I'm curious（我倒好奇了），说明她想尝尝这道冷汤。",
      },
      {
        script:
          "M: How was your camping trip?\nW: The first night, a sheep ate our bread. The second night, it rained into the tent. I'd go again tomorrow!",
        text: 'What does the woman mean?',
        options: [
          'She enjoyed the trip.',
          'She is going camping tomorrow.',
          'She will buy a new tent.',
          'She is afraid of sheep.',
        ],
        right: 'A',
        why: "I'd go again tomorrow 表示非常愿意再去一次，并不是明天真的要去。",
      },
      {
        script:
          "W: Two tickets for the seven o'clock show, please.\nM: That's twelve pounds each. Students pay half.\nW: My friend is a student. I'm only her teacher.",
        text: 'How much will the woman pay for the two tickets?',
        options: ['£6.', '£12.', '£18.', '£24.'],
        right: 'C',
        why: '老师付全价 12 镑，学生半价 6 镑，一共 18 镑。',
      },
      {
        script:
          'M: Your violin sounds much better. Have you been practising more?\nW: Less, actually. I finally changed the strings.',
        text: 'Why does the violin sound better?',
        options: [
          'The woman practises more.',
          'It is a new violin.',
          'The woman has a new teacher.',
          'It has new strings.',
        ],
        right: 'D',
        why: '她练得更少了，只是换了琴弦。',
      },
    ],
  }),
];
