/*
 * Turns a writing assignment and its model essays into a task with one answer. Unlike a spoken
 * task it has an empty file, with no instruction and no times: all content sits in the answer,
 * once under `essay` and once under `file`.
 */
import { type Picture, picture } from '../media.ts';
import type { Task } from './common/task.ts';

interface Essay {
  /**
   * For the essay as a whole.
   */
  marks: number;
  /** What to write about. */
  task: string;
  picture?: Picture;
  /** How others have done it; the student reads the first one. */
  models: string[];
}

/**
 * Both `models` and `answer` hold the very same array, so changing one in place changes the other.
 * Without a picture, title_pic is an empty string and not undefined.
 */
export const essay = ({ marks, task, picture, models }: Essay): Task => ({
  biz: '3005',
  name: '书面表达',
  file: {},
  answers: [
    {
      marks,
      essay: { task, models },
      file: { title_text: task, title_pic: picture ?? '', answer: models },
    },
  ],
});

/**
 * The assignment already gives the greeting and the closing, so the models hold only what stands
 * between them. Its line breaks reach title_text as they are.
 */
export const samples = [
  essay({
    marks: 15,
    picture: picture('school-break'),
    task: '假定你是李华。你的英国笔友 Tom 想知道你们怎样度过课间十分钟。请根据图片提示给他写一封电子邮件，内容包括：\n1. 同学们课间通常做什么；\n2. 你自己最喜欢做什么，为什么；\n3. 询问他学校的情况。\n\n注意：词数 70 左右；可适当发挥；开头和结尾已给出，不计入总词数。\n\nDear Tom,\nThank you for your email. ...\nYours,\nLi Hua',
    models: [
      'We have ten minutes between two lessons, and they are never long enough. Some of my classmates skip rope or play table tennis. Others stay in the classroom and read comics. I like to stand by the window with my friend Wang Lei and watch the clouds, because my eyes need a rest after so many words. Once we saw a cloud that looked like our maths teacher! What do you do between lessons? Do you have a playground?',
      'Our breaks are short but lively. When the bell rings, half of the class runs to the playground to play table tennis. The others talk, read or look for their homework. My favourite game is skipping rope. It keeps me warm in winter, and I can do it with five friends at the same time. How long are the breaks at your school? I would love to see a photo of your playground.',
      'You asked me about our breaks. They are only ten minutes long, so we have to be quick. Many students go outside to skip rope. A few of them finish their homework, but our teacher does not like that. I usually read a comic because it makes me laugh before the next lesson begins. What about you? Are you allowed to leave the classroom, or do you have to stay inside?',
    ],
  }),
];
