/*
 * Builds the task in which a story is heard, prepared and retold. The same numbers go into the
 * instructions and into the fields for times and plays, so what the student is told agrees with
 * the settings. Of the retellings, the file takes the texts, while the task's own answers hold
 * just one entry with the marks.
 */
import { sound } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * The word answers has two meanings here. In this type it is a list of model texts, which ends up
 * as file.answer; in the Task it is the list of things to be marked, and has one entry however
 * many models there are.
 */
interface Retelling {
  marks: number;
  /** What stands on the page: what the story is about, and its key words. */
  tip: string;
  /**
   * Needs its speaker for the sound, as in "W: After dinner". The text in the file is the same
   * string, with the speaker left in.
   */
  story: string;
  /** Good retellings. Students are compared with the one that theirs is nearest to. */
  answers: string[];
  /**
   * 2 when left out. The number stands in the Chinese instruction and in art_play_num, but the
   * English one doesn't mention it.
   */
  plays?: number;
  /** Seconds to read the tip, to prepare, and to speak. */
  read?: number;
  /**
   * 30 when left out. It comes second in prepare_time, after the seconds for the tip, so the
   * sample gives [3, 3] and the defaults give [10, 30].
   */
  prepare?: number;
  /**
   * 60 when left out. Defaults replace only undefined, so a 0 would be kept.
   */
  speak?: number;
}

/** The student hears a story and tells it again. */
export const retelling = ({
  marks,
  tip,
  story,
  answers,
  plays = 2,
  read = 10,
  prepare = 30,
  speak = 60,
}: Retelling): Task => ({
  biz: '2020',
  name: '短文复述',
  file: {
    chap_info: [
      instruction(
        `你将听到一段短文，短文播放${plays}遍。听完后你有${prepare}秒钟的时间准备，然后用自己的话复述。现在你有${read}秒钟的时间阅读提示。`,
        `You will hear a story. Listen carefully and retell it. Now you have ${read} seconds to read the notes.`,
      ),
      instruction(
        `现在请复述短文，你有${speak}秒钟的时间。听到提示音后开始录音。`,
        'Now please retell the story. Begin after the tone.',
      ),
    ],
    prepare_time: [read, prepare],
    desc: tip,
    title_text: story,
    title_audio: sound(story),
    art_play_num: plays,
    answer_time: speak,
    answer: answers,
    scene_tip: 1,
  },
  answers: [{ marks }],
});

/**
 * Sets every number itself, far below the defaults, so changing a default has no effect on it.
 */
export const samples = [
  retelling({
    marks: 10,
    plays: 1,
    read: 3,
    prepare: 3,
    speak: 10,
    tip: 'The Wrong Coat\n1. a restaurant, the same coat, a ticket in the pocket\n2. Saturday, the concert hall, seat twelve\n3. a woman, the next seat, ...',
    story:
      'W: After dinner in a small restaurant, Mrs Lane noticed that the coat she was wearing was not hers. It looked exactly the same, but there was a concert ticket in the pocket: seat twelve, Saturday evening. She called the restaurant, but nobody had asked for a coat. So on Saturday, she went to the concert hall and sat down in seat twelve. Just before the music began, a woman took the seat next to her. She was wearing Mrs Lane\'s coat. "I bought a second ticket," said the woman. "I was sure that you would come." After the concert, they exchanged their coats and went to the restaurant together.',
    answers: [
      "Mrs Lane took the wrong coat in a restaurant. There was a concert ticket in the pocket. On Saturday, she went to the concert and sat down in seat twelve. Then a woman sat down next to her. She was wearing Mrs Lane's coat. They exchanged their coats after the concert and had dinner together.",
      "One evening, Mrs Lane came home in a coat that was not hers. She found a ticket for a concert in it, so she went there on Saturday. The owner of the coat had bought a second ticket. She sat next to Mrs Lane in Mrs Lane's own coat. In the end, they went back to the restaurant together.",
      'After dinner, Mrs Lane found out that she had the wrong coat. She called the restaurant, but nobody could help her. The only thing in the pocket was a concert ticket. She used it, and a woman in the same coat came and sat down beside her. After the music, both women got their coats back and became friends.',
    ],
  }),
];
