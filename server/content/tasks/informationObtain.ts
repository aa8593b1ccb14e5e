/*
 * Builds multiple-choice tasks about a recording for three types that differ only in code, name
 * and first instruction. `kind` picks the first and last of these from `kinds` and is itself the
 * name.
 */
import type { Choice } from '../choice.ts';
import { choice } from './common/choices.ts';
import { type Listening, recording } from './common/listening.ts';
import type { Task } from './common/task.ts';

/** The names under which papers ask for information that was heard. */
const kinds = {
  听后选择: ['1000', '听下面一段录音，从每题所给的选项中选出最佳答案。'],
  听选图片: ['1001', '听下面一段录音，选出与录音内容相符的图片。'],
  听短文选择: ['1002', '听下面一篇短文，从每题所给的选项中选出最佳答案。'],
} as const;

/**
 * The play count is read back from `recording`, so that the printed number follows its default of
 * 2 when `plays` is left out.
 */
export const choices = ({
  kind = '听后选择',
  marks,
  questions,
  ...heard
}: Listening & { kind?: keyof typeof kinds; questions: Choice[] }): Task => ({
  biz: kinds[kind][0],
  name: kind,
  file: {
    intro_title: kinds[kind][1],
    intro_text: `录音播放${recording(heard).time_info.play_num}遍。现在请阅读题目。`,
    ...recording(heard),
  },
  answers: questions.map((question) => choice(marks, question)),
});

/**
 * Without a `kind`, this becomes type 1000.
 */
export const samples = [
  choices({
    marks: 1,
    plays: 1,
    script:
      "W: How was your first day at the new job, Dan?\nM: Great, until lunch. Then I found out that I'd been sitting in the boss's chair.",
    questions: [
      {
        text: 'What did Dan do wrong?',
        options: ['He forgot his lunch.', 'He sat in the wrong chair.', 'He came too late.'],
        right: 'B',
        why: '他一上午都坐在老板的椅子上。',
      },
    ],
  }),
];
