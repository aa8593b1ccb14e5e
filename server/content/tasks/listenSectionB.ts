/*
 * Builds a listening task in which several questions belong to one recording. The questions of all
 * recordings are joined into one flat list, which becomes the task's answers, while the file holds
 * each script with its audio and a map from recordings to question positions. Map and answers are
 * drawn from the same list, so a position in one points to the matching entry in the other.
 */
import type { Choice } from '../choice.ts';
import { sound } from '../media.ts';
import { heardChoice } from './common/choices.ts';
import { instruction, type Task } from './common/task.ts';

/** A passage and a longer conversation. The questions about them are heard and not shown. */
export const longRecordings = ({
  marks,
  plays,
  times,
  recordings,
}: {
  /** For each question. */
  marks: number;
  /**
   * Goes into article_play_num, the count for the recordings; question_play_num is fixed at 1
   * whatever is given here.
   */
  plays: number;
  /** Seconds to read the options of a recording, to answer each question, and to check all answers. */
  times: { read: number; answer: number; check: number };
  /**
   * The type allows any number of recordings and questions, but the instructions are fixed text: a
   * passage first, then a conversation, with three questions after each. Keep to that order and
   * those numbers, or change the wording in chap_info along with them.
   */
  recordings: { script: string; questions: Choice[] }[];
}): Task => {
  // flatMap keeps the question objects themselves, not copies, and title_ques_map relies on it,
  // because indexOf compares objects by identity. A copied question would give -1, and one object
  // used in two places would map to its first position both times. With two recordings of three
  // questions, the map is [[0, 1, 2], [3, 4, 5]].
  const questions = recordings.flatMap((recording) => recording.questions);
  // title, title_ques_map and prepare_time have one entry per recording, in the same order, so
  // index 1 means the second recording in all three. prepare_time repeats the same reading time,
  // [3, 3] in the sample, whereas answer_time and check_time are single numbers.
  return {
    biz: '1049',
    name: 'B节 短文和长对话',
    file: {
      title_name: 'B节 短文和长对话',
      title_name_audio: sound('Section B.'),
      chap_info: [
        instruction(
          '在本节中，你将听到一篇短文和一段长对话。每段材料后有三个问题。请从四个选项中选出最佳答案。',
          'In Section B, you will hear a passage and a longer conversation. After each of them, you will be asked three questions.',
        ),
        instruction(
          `请听短文，回答下面的问题。现在你有${times.read}秒钟的时间浏览选项。`,
          `Listen to the passage. You have ${times.read} seconds to look through the choices.`,
        ),
        instruction(
          `请听对话，回答下面的问题。现在你有${times.read}秒钟的时间浏览选项。`,
          `Listen to the conversation. You have ${times.read} seconds to look through the choices.`,
        ),
      ],
      prepare_time: recordings.map(() => times.read),
      answer_time: times.answer,
      check_time: times.check,
      article_play_num: plays,
      question_play_num: 1,
      display_question: 0,
      title: recordings.map(({ script }) => ({ text: script, audio: sound(script) })),
      title_ques_map: recordings.map((recording) =>
        recording.questions.map((question) => questions.indexOf(question)),
      ),
    },
    answers: questions.map((question) => heardChoice(marks, question)),
  };
};

export const samples = [
  longRecordings({
    marks: 1.5,
    plays: 1,
    times: { read: 3, answer: 3, check: 5 },
    recordings: [
      {
        script:
          'W: There are no books in the basement of our town library. There are ladders, tents, sewing machines and even a machine for making popcorn. You borrow them with your library card, for one week at a time. The idea came from Mrs Tilly, a librarian. She had once bought an electric saw to build one shelf, and after that it lay in her cupboard for nine years. "How many saws are asleep in this town?" she asked. In the first month, her neighbours gave her more than three hundred things. The ladders go out most often. But the longest waiting list is for something that Mrs Tilly almost refused: a chocolate fountain.',
        questions: [
          {
            text: 'How long can people keep the things they borrow?',
            options: ['For a day.', 'For a week.', 'For a month.', 'For nine weeks.'],
            right: 'B',
            why: 'for one week at a time：每次可以借一周。',
          },
          {
            text: 'What did Mrs Tilly do with her electric saw?',
            options: [
              'She built a shelf.',
              'She repaired a ladder.',
              'She cut down a tree.',
              'She made a cupboard.',
            ],
            right: 'A',
            why: '她买电锯只为做一个架子，之后电锯在柜子里躺了九年。',
          },
          {
            text: 'Which thing do people have to wait for longest?',
            options: ['A ladder.', 'A tent.', 'The popcorn machine.', 'The chocolate fountain.'],
            right: 'D',
            why: '梯子借出次数最多，但排队最长的是巧克力喷泉。',
          },
        ],
      },
      {
        script:
          "M: Good evening. Is this your first night on a sleeper train?\nW: Yes. My son has been wearing his pyjamas since lunch.\nM: That's the right spirit! I'll wake you at half past six with a cup of tea. We reach Lindale at ten past seven.\nW: Could you wake us earlier? We'd love to see the sun come up over the lake.\nM: Then it has to be five o'clock. And come to the dining car, please. Your own window faces the mountains.\nW: Five o'clock! Well, he'll be awake anyway. But I'll need coffee.\nM: Coffee for you, hot chocolate for the young man. One more thing: don't leave your shoes outside the door.\nW: Why not? Do people take them?\nM: People don't. The cook's dog does.",
        questions: [
          {
            text: 'When will the man wake the woman?',
            options: ['At 5:00.', 'At 6:30.', 'At 7:00.', 'At 7:10.'],
            right: 'A',
            why: '她想看湖上日出，所以改成五点叫醒。',
          },
          {
            text: 'From where can the woman see the lake?',
            options: [
              'From her own window.',
              'From the dining car.',
              'From the station at Lindale.',
              'From the mountains.',
            ],
            right: 'B',
            why: '她自己的车窗朝着山，要到餐车才能看到湖。',
          },
          {
            text: 'Why should the woman keep her shoes inside?',
            options: [
              'Passengers may fall over them.',
              'Other people may take them.',
              'A dog may run away with them.',
              'It may rain in the morning.',
            ],
            right: 'C',
            why: '拿走鞋子的不是人，而是厨师的狗。',
          },
        ],
      },
    ],
  }),
];
