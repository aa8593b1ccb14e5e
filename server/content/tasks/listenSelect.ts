/*
 * Builds a multiple-choice task about one recording with several questions. The shared recording
 * builder turns the listening fields into the base of the file and its play count; longChoices
 * adds headings, times and optional pictures, and turns each question into an answer in the order
 * given.
 */
import type { Choice } from '../choice.ts';
import { type Picture, sound } from '../media.ts';
import { heardChoice } from './common/choices.ts';
import { type Listening, recording } from './common/listening.ts';
import type { Task } from './common/task.ts';

/** A longer recording with its own instructions; each question is read out before it is answered. */
export const longChoices = ({
  marks,
  questions,
  pictures = [],
  read,
  answer,
  ...heard
}: Listening & {
  /**
   * Their number is named in the heading, so three questions are announced as 3个小题.
   */
  questions: Choice[];
  /**
   * Defaults to an empty list, so material_pic is an array even when no pictures are given.
   */
  pictures?: Picture[];
  /** Seconds to read the questions, and to answer each of them. */
  read: number;
  answer: number;
}): Task => {
  // heard is what remains of the argument once marks, questions, pictures and the two times are
  // taken out. time_info is split off for two reasons: its play_num goes into the description, and
  // it is spread again below so that prepare_time and sub_do_time join its own fields instead of
  // replacing them all.
  const { time_info, ...rest } = recording(heard);
  return {
    biz: '1047',
    name: '听长对话选择',
    file: {
      ...rest,
      title_map: {
        desc: `你将听到较长的对话或独白，每段播放${time_info.play_num}遍。听完后请根据问题选出最佳答案。`,
        desc1_audio: sound(
          'In this section, you will hear longer recordings. Listen and choose the best answers.',
        ),
        title2: `听下面一段录音，回答${questions.length}个小题。现在你有${read}秒钟的时间阅读题目。`,
        title2_audio: sound(`Now you have ${read} seconds to read the questions.`),
      },
      time_info: { ...time_info, prepare_time: read, sub_do_time: answer },
      material_pic: pictures,
    },
    answers: questions.map((question) => heardChoice(marks, question)),
  };
};

export const samples = [
  longChoices({
    marks: 1,
    plays: 1,
    read: 3,
    answer: 3,
    script:
      "W: Nick, you're wearing one blue shoe and one yellow shoe!\nM: I know. My little sister hid the other two this morning, and the bus was already coming.\nW: What did your teacher say?\nM: Nothing. But Paul thought it was a new fashion, and now six boys in my class have exchanged a shoe with a friend.\nW: And what will you do tomorrow?\nM: My sister wants to do my hair before school. So I'm going to get up at five and leave very quietly.\nW: Then take your shoes to bed with you tonight!",
    questions: [
      {
        text: 'Why is Nick wearing two different shoes?',
        options: [
          'It is a new fashion.',
          'His sister hid the others.',
          'He exchanged one with Paul.',
        ],
        right: 'B',
        why: '妹妹早上把另外两只鞋藏了起来，而公共汽车已经来了。',
      },
      {
        text: "What did six boys in Nick's class do?",
        options: [
          'They laughed at him.',
          'They bought yellow shoes.',
          'They exchanged a shoe with a friend.',
        ],
        right: 'C',
        why: '他们以为这是新潮流，各自和朋友换了一只鞋。',
      },
      {
        text: 'What is Nick going to do tomorrow?',
        options: ['Get up early.', 'Stay in bed.', "Do his sister's hair."],
        right: 'A',
        why: '他要五点起床悄悄出门，免得妹妹给他弄头发。',
      },
    ],
  }),
];
