/*
 * Builds the task of telling a story from pictures, with a given sentence to begin with. The
 * opening is used as text and as audio, and the page and its single pictures go into the file with
 * a viewing time for each kind. The whole story counts as one answer: answers has a single entry
 * that holds the marks, while the model stories sit in the file under answer.
 */
import { type Picture, picture, sound } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

interface PictureStory {
  /**
   * For the whole story, not for each picture or sentence.
   */
  marks: number;
  /** All pictures on one page, and each of them. */
  page: Picture;
  /**
   * The instruction speaks of four pictures in fixed words, so give four, in the order of the
   * story.
   */
  pictures: Picture[];
  /** The first sentence of the story. */
  opening: string;
  /** Good stories. Students are compared with the one that theirs is nearest to. */
  ways: string[];
  /** Seconds to look at the page and at each picture, to prepare, and to speak. */
  times: { look: number; lookAtEach: number; prepare: number; speak: number };
}

/** The student tells the story of four pictures. */
export const pictureStory = ({
  marks,
  page,
  pictures,
  opening,
  ways,
  times,
}: PictureStory): Task => ({
  biz: '2044',
  name: '看图说话',
  file: {
    chap_info: [
      instruction(
        `请根据四幅图片讲述一个故事，至少说五句话，并以给出的句子开头。你有${times.prepare}秒钟的时间准备，${times.speak}秒钟的时间讲述。`,
        'Tell the story of the four pictures in at least five sentences. Begin with the sentence given.',
      ),
    ],
    desc: opening,
    desc_audio: sound(opening),
    desc_pic: page,
    desc_sub_pic: pictures,
    prepare_main_pic_time: times.look,
    prepare_sub_pic_time: times.lookAtEach,
    prepare_time: times.prepare,
    answer_time: times.speak,
    answer: ways,
  },
  answers: [{ marks }],
});

/**
 * map hands picture the index and the array besides the name, so a second parameter added to
 * picture would receive 0 to 3 here. Each of the ways begins with the opening word for word, as
 * the instruction asks of the student, so a change to the opening has to be made in all five.
 */
export const samples = [
  pictureStory({
    marks: 10,
    times: { look: 2, lookAtEach: 1, prepare: 3, speak: 10 },
    page: picture('hat-story'),
    pictures: ['hat-1', 'hat-2', 'hat-3', 'hat-4'].map(picture),
    opening: 'One windy day, Jim was walking along the lake in his new red hat.',
    ways: [
      'One windy day, Jim was walking along the lake in his new red hat. Suddenly, the wind blew it off his head, and it landed on the water. When he came back a few days later, a duck was sitting in his hat. Jim wanted to take it, but he saw that there were eggs in it. So he left it there. Some weeks later, the duck swam past with three ducklings, and Jim got his hat back.',
      'One windy day, Jim was walking along the lake in his new red hat. A strong wind carried the hat away, and he could not reach it. The next time he saw it, a duck had made it her nest. Jim decided not to disturb her. He waited until the ducklings had come out of their eggs. In the end, he put the old hat on again and waved to them.',
      'One windy day, Jim was walking along the lake in his new red hat. The hat flew off and fell into the lake. Jim was sad at first. Later, he found a duck in it, and she looked very comfortable. He smiled and let her keep it. When the ducklings were big enough to swim, the hat was empty, and Jim could wear it again.',
      'One windy day, Jim was walking along the lake in his new red hat. The wind blew the hat into the water. Jim was very sad. The next day, he saw a duck in his hat. Later, the duck had some babies. Jim got his hat back. He was very happy.',
      'One windy day, Jim was walking along the lake in his new red hat. It was very windy. His hat flew away and fell into the lake. Then a duck sat in it. Jim did not take his hat. Some days later, there were three baby ducks. Jim put on his hat and smiled.',
    ],
  }),
];
