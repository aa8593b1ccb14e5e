/*
 * Builds a task in which statements are marked as true or false after a recording. `recording`
 * supplies the script, its audio and the play count, and each tuple becomes one answer. Its letter
 * goes into `right` and into the entry's `answer`, so the two can't differ, and it has to be one
 * of the names in `choose_list`.
 */
import { type Listening, recording } from './common/listening.ts';
import type { Task } from './common/task.ts';

/** Statements about what was heard are right or wrong. */
export const judgement = ({
  marks,
  statements,
  ...heard
}: Listening & { statements: [text: string, right: 'T' | 'F', why: string][] }): Task => ({
  biz: '1006',
  name: '听后判断',
  file: {
    intro_text:
      '请先阅读下面的句子，再听录音，判断句子与录音内容是否相符。相符的选T，不相符的选F。',
    ...recording(heard),
  },
  answers: statements.map(([text, right, why]) => ({
    marks,
    right,
    file: {
      title_text: text,
      analyze: why,
      answer: [[right]],
      ext: {
        choose_list: [
          { name: 'T', text: '正确', pic: '' },
          { name: 'F', text: '错误', pic: '' },
        ],
      },
    },
  })),
});

/**
 * `plays` is given because `recording` would otherwise set 2. Four statements at 1 mark each make
 * 4 marks.
 */
export const samples = [
  judgement({
    marks: 1,
    plays: 1,
    script:
      "Boy: My dog Pepper has a job. Every morning, he takes the newspaper to four neighbours. He doesn't get any money for it. Mrs Cox gives him a biscuit, and old Mr Dale tells him the football results. There is no newspaper on Sundays, but Pepper goes out anyway. Last Sunday, he took one of my father's socks to Mrs Cox. She was so happy that she gave him two biscuits. Now my father has only one sock of every pair.",
    statements: [
      ['Pepper takes the newspaper to five neighbours.', 'F', '是四位（four）邻居。'],
      ['Mrs Cox gives Pepper something to eat.', 'T', 'Cox 太太给它饼干。'],
      ['Pepper stays at home on Sundays.', 'F', '周日没有报纸，但它照样出门。'],
      ['Pepper got two biscuits for a sock.', 'T', '它送去一只袜子，得到了两块饼干。'],
    ],
  }),
];
