import { film, sound, spokenLine } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

interface Dubbing {
  marks: number;
  /** Seconds to practise, and to speak where the film can't be shown. */
  times: { prepare: number; speak: number };
  /** The name of the film. The text is its voice, and stands in it. */
  film: string;
  text: string;
}

/** The student gives a film its voice. */
export const dubbing = ({ marks, times, text, ...task }: Dubbing): Task => ({
  biz: '2021',
  name: '视频模仿朗读',
  file: {
    chap_info: [
      instruction(
        '在本节中，你将观看一段短片，并模仿片中的声音朗读。现在请观看短片。',
        'In this part, you will watch a short film and read like its speaker. Now watch and listen.',
      ),
      instruction(
        `现在你有${times.prepare}秒钟的时间练习朗读。`,
        `Now you have ${times.prepare} seconds to practise.`,
      ),
      instruction(
        '请再听一遍录音，可以轻声跟读。',
        'Now listen again. You may read along quietly.',
      ),
      instruction(
        '现在短片没有声音，请为它配音，尽量与画面同步。',
        'Now the film has no sound. Please read aloud and keep pace with it.',
      ),
    ],
    prepare_time: [times.prepare],
    answer_time: times.speak,
    dis_text: spokenLine(text).text,
    real_text: spokenLine(text).text,
    real_audio: sound(text),
    real_video: film(task.film),
  },
  answers: [{ marks }],
});

export const samples = [
  dubbing({
    marks: 20,
    times: { prepare: 3, speak: 25 },
    film: 'the-octopus',
    text: 'W: In one aquarium, crabs kept disappearing at night, and nobody knew why. Then the workers put up a camera. Every evening, when the lights went out, the octopus left its tank. It walked across the floor, ate a crab and was back home before breakfast.',
  }),
];
