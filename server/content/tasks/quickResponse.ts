/*
 * Builds a task in which films of people speaking are shown and the student reacts to each. Every
 * person becomes one answer entry with the film, its cover, its length and the expected replies,
 * while the task's file holds the instruction and the times.
 */
import { coverOf, film } from '../media.ts';
import { expected, type Spoken } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * times.speak is per answer, but answer_time in the file is the sum: four people at 4 seconds give
 * 16. prepare_time is passed on as it is, not multiplied.
 */
interface People {
  /** For each answer. */
  marks: number;
  /**
   * film is a bare name from which both the video and its cover are derived, so the two belong
   * together. seconds fills the second half of the duration, 6 giving 00:06; it must be a whole
   * number from 0 to 59, because the minutes are fixed at 00. What is left after film and seconds
   * are taken out goes to expected.
   */
  people: (Spoken & {
    film: string;
    /** How long it is. */
    seconds: number;
  })[];
  /** Seconds before each film, and for each answer. */
  times: { prepare: number; speak: number };
}

/** People say something to the student, who has to react. */
export const reactions = ({ marks, people, times }: People): Task => ({
  biz: '2045',
  name: '快速应答',
  file: {
    chap_info: [
      instruction(
        `你将看到${people.length}位说话者。请在每段视频结束后立即作出恰当的应答。`,
        `${people.length} people will speak to you. Respond to each of them quickly and politely.`,
      ),
    ],
    prepare_time: times.prepare,
    answer_time: times.speak * people.length,
  },
  answers: people.map(({ film: name, seconds, ...spoken }) => ({
    marks,
    file: {
      title_video: film(name),
      video_cover: coverOf(name),
      video_duration: `00:${String(seconds).padStart(2, '0')}`,
      ...expected(spoken),
    },
  })),
});

export const samples = [
  reactions({
    marks: 1.5,
    times: { prepare: 1, speak: 4 },
    people: [
      {
        film: 'spilt-tea',
        seconds: 6,
        ways: [
          "Don't worry. I've got a copy.",
          'Never mind. They will dry.',
          "That's all right. It was only the first page.",
          "It doesn't matter.",
          'Never mind.',
          "That's all right.",
          "That's OK.",
          "Don't worry about it.",
          'No problem.',
        ],
        keywords: [],
      },
      {
        film: 'bus-to-the-zoo',
        seconds: 5,
        ways: [
          'Yes, it does. Get off at the last stop.',
          "I'm sorry, I don't know. I'm new here.",
          "No, it doesn't. You need number six.",
          'Yes, it does.',
          "No, it doesn't.",
          "Sorry, I'm not sure.",
          'You can ask the driver.',
        ],
        keywords: [],
      },
      {
        film: 'picnic-on-saturday',
        seconds: 7,
        ways: [
          "I'd love to. What shall I bring?",
          'That sounds great. Thank you!',
          "I'd love to, but I'm helping my uncle on Saturday.",
          "Yes, I'd love to.",
          'Sure, thank you.',
          'What time shall we meet?',
          "I'm sorry, I can't come.",
        ],
        keywords: [],
      },
      {
        film: 'driving-test',
        seconds: 6,
        ways: [
          'Good luck! I am sure you will pass.',
          "Don't worry. You have practised so much.",
          'Try some warm milk. You will do well tomorrow.',
          "Don't worry.",
          'Good luck!',
          'Take it easy.',
          'You can do it.',
          'You will be fine.',
        ],
        keywords: [],
      },
    ],
  }),
];
