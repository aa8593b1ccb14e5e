import { sound } from './media.ts';
import { instruction, type Task } from './task.ts';

interface Retelling {
  marks: number;
  /** What stands on the page: what the story is about, and its key words. */
  tip: string;
  story: string;
  /** Good retellings. Students are compared with the one that theirs is nearest to. */
  answers: string[];
  plays?: number;
  /** Seconds to read the tip, to prepare, and to speak. */
  read?: number;
  prepare?: number;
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
