/*
 * Turns a topic, a picture and some model talks into one speaking task. The prompt and the models
 * all go into the task's file, while its answers hold a single entry with nothing but the marks.
 * The sample is built as soon as the module is imported.
 */
import { type Picture, picture } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * Both times are used twice, in the wording of the instruction and as numbers in the file, so what
 * the student is told and the time set can't drift apart.
 */
interface Talk {
  /**
   * For the whole talk, as there is one answer however many points the topic lists.
   */
  marks: number;
  /** The topic, and what to say about it. */
  points: string;
  /**
   * Needed here, and passed on unchanged as desc_pic. Inside `talk` this name hides the imported
   * function, so the caller has to make the picture.
   */
  picture: Picture;
  /** Good talks. Students are compared with the one that theirs is nearest to. */
  ways: string[];
  /** Seconds to prepare and to speak. */
  times: { prepare: number; speak: number };
}

/** The student talks about a topic. */
export const talk = ({ marks, points, picture, ways, times }: Talk): Task => ({
  biz: '2007',
  name: '话题简述',
  file: {
    ...instruction(
      `请根据要点提示和图片，用英语谈谈下面的话题。你有${times.prepare}秒钟的时间准备，${times.speak}秒钟的时间表达。不要逐条翻译要点。`,
      `Please talk about the topic. You have ${times.prepare} seconds to prepare and ${times.speak} seconds to speak.`,
    ),
    desc: points,
    desc_pic: picture,
    prepare_time: times.prepare,
    answer_time: times.speak,
    answer: ways.map((way) => [way]),
  },
  answers: [{ marks }],
});

/**
 * The six ways become six lists of one text each under `answer`, but still one answer worth 10.
 */
export const samples = [
  talk({
    marks: 10,
    times: { prepare: 3, speak: 10 },
    picture: picture('window-corner'),
    points:
      '话题：My Favourite Corner at Home（家里我最喜欢的角落）\n1. 它在哪里，有什么东西；\n2. 你在那里做什么；\n3. 你为什么喜欢它。',
    ways: [
      'My favourite corner at home is next to the window in the living room. There is an old armchair, a lamp and a small shelf. After dinner, I sit there and read, and our cat sleeps on my feet. I like this corner because it is warm and quiet. When it rains, I can hear the drops on the glass.',
      'At home, I like the corner by the kitchen window best. There is only a small table and one chair. I do my homework there while my father is cooking. Sometimes I help him, and sometimes he helps me. It is my favourite corner because it always smells good and I am never alone.',
      'The corner that I love most is behind the door of my room. I have put two cushions and some photos there. When I am sad, I go to my corner and listen to music. It is very small, but I like it because everything in it means something to me.',
      'My favourite corner is my desk. There is a computer and a lamp on it. I often do my homework there. I like it because it is quiet.',
      'My favourite corner is in my bedroom. There are many books and a chair. I often read books there. I like it because it is bright.',
      'My favourite corner is the balcony. There are some flowers and a table. I often listen to music there. I like it because it makes me happy.',
    ],
  }),
];
