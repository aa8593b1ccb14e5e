/*
 * Builds a task with two stages around one recording: filling gaps in notes, then retelling. The
 * passage is played once for each stage, and the instructions, the two play counts and the time
 * pairs all follow that order. In prepare_time and answer_time, the first number belongs to the
 * notes and the second to the retelling. The answers keep the order too, with whatever blanks
 * returns first and the retelling last.
 */
import { picture, sound } from '../media.ts';
import { type Blank, blanks } from './common/blanks.ts';
import type { Spoken } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

/** The student hears a passage, completes notes about it, hears it again and retells it. */
export const notesAndRetelling = (
  task: Spoken & {
    /** For the retelling, and for each gap of the notes. */
    marks: number;
    /**
     * Kept apart from marks because the retelling is marked once and the gaps one by one. Four
     * gaps at 1 and a retelling at 8 make 12 in the sample.
     */
    marksForBlank: number;
    /** Seconds to read the notes, to fill them in, to prepare, and to speak. */
    times: { read: number; notes: number; prepare: number; speak: number };
    /** The name of the drawing with the notes. Their gaps have numbers. */
    notes: string;
    /** How the retelling begins. */
    opening: string;
    /**
     * Used as it stands for both title_text and the sound, so a speaker's name such as "Girl:"
     * stays in the text too.
     */
    script: string;
    /**
     * They should be in the order of the numbers in the drawing. Nothing here compares the two, so
     * a change to the drawing needs the same change in this list.
     */
    blanks: Blank[];
  },
): Task => {
  // The local notes is a number of seconds, while task.notes is the name of the drawing. Both are
  // used below, so the prefix must stay where the picture is meant.
  const { read, notes, prepare, speak } = task.times;
  // Each good retelling is wrapped in an array of its own, so three ways become three lists with
  // one text each, not one list of three. The keywords go along unchanged and hold for the
  // retelling, not for the gaps.
  return {
    biz: '2000',
    name: '听后记录并转述',
    file: {
      intro_text: '听后记录并转述',
      chap_info: [
        instruction(
          '你将听到一篇短文。请先根据所听内容完成表格，每空只填一词，然后用自己的话转述短文。',
          'You will hear a passage. First complete the notes, one word for each blank. Then retell the passage.',
        ),
        instruction(
          `现在你有${read}秒钟的时间浏览表格，然后听短文。`,
          `Now you have ${read} seconds to look at the notes. Then listen.`,
        ),
        instruction(
          `现在你有${notes}秒钟的时间填写表格。`,
          `Now you have ${notes} seconds to write your notes.`,
        ),
        instruction(
          '记录结束。接下来请转述短文。',
          'Stop writing, please. Now get ready to retell the passage.',
        ),
        instruction(
          `请再听一遍短文。听完后你有${prepare}秒钟的时间准备，${speak}秒钟的时间转述。`,
          `Listen again. Then you have ${prepare} seconds to prepare and ${speak} seconds to speak.`,
        ),
      ],
      prepare_time: [read, prepare],
      answer_time: [notes, speak],
      art_play_num: [1, 1],
      title_text: task.script,
      title_audio: sound(task.script),
      title_pic: picture(task.notes),
      answer_tip: task.opening,
      answer: task.ways.map((way) => [way]),
      keywords: task.keywords,
    },
    answers: [...blanks(task.marksForBlank, task.blanks), { marks: task.marks }],
  };
};

/**
 * The times give prepare_time [3, 3] and answer_time [10, 10]. All three ways begin with the
 * sentence in opening, because the student sees it as the tip and is told to go on from there in
 * the same words.
 */
export const samples = [
  notesAndRetelling({
    marks: 8,
    marksForBlank: 1,
    times: { read: 3, notes: 10, prepare: 3, speak: 10 },
    notes: 'notes-squirrels',
    opening: 'Last spring, our class built a bridge for squirrels.',
    script:
      'Girl: Last spring, our class built a bridge for squirrels. There is a busy road between our school and the park, and the squirrels often ran across it to find nuts. It was dangerous for them. So we made a long bridge out of rope, and a firefighter hung it between two tall trees. We waited for three weeks, but no squirrel came. Then our teacher had an idea. He put some nuts in the middle of the bridge. The next morning, they were gone! Now we count about twenty squirrels on the bridge every day. And last Monday, we saw a cat up there. It was going to the park, too.',
    blanks: [
      { accepted: ['road', 'Road'], why: '学校和公园之间有一条繁忙的马路（road）。' },
      { accepted: ['rope', 'Rope'], why: '桥是用绳子（rope）做的。' },
      { accepted: ['nuts', 'Nuts'], why: '老师在桥中间放了坚果（nuts）。' },
      { accepted: ['twenty', 'Twenty', '20'], why: '现在每天约有二十只（twenty）松鼠过桥。' },
    ],
    ways: [
      'Last spring, our class built a bridge for squirrels. They had to cross a busy road to find nuts, and that was dangerous. We made the bridge out of rope. At first, no squirrel used it. Then our teacher put some nuts on it, and they came. Now about twenty squirrels cross the bridge every day.',
      'Last spring, our class built a bridge for squirrels. There was a busy road between the school and the park. The bridge is made of rope and hangs between two trees. For three weeks, nothing happened. But when there were nuts on the bridge, the squirrels found it. Even a cat uses it now.',
      'Last spring, our class built a bridge for squirrels. We wanted to help them because they often ran across a dangerous road. A firefighter hung our rope bridge between two tall trees. The squirrels did not come until our teacher put nuts in the middle. Today, about twenty of them use it.',
    ],
    keywords: ['bridge', 'road', 'rope', 'nuts'],
  }),
];
