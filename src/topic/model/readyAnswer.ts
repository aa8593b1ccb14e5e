/** What the server says of a paper before it is begun, and how it may be answered. */
import { quesList } from '@/answering/prepare/outline';
import { textForm } from '@/answering/questionFields';
import { field, flag, int, maybe, oneOf, type RecordOf, record, text } from '@/base/codec';
import { answerMode } from './answerMode';

export const readyAnswer = record({
  exam: maybe(
    field(
      'exam',
      record({
        name: text('name'),
        score: textForm('score'),
        difficultFactor: text('difficult_factor', ''),
      }),
    ),
  ),
  /** The student's latest attempt. */
  record: maybe(
    field(
      'record',
      record({
        isSubmit: int('is_submit'),
        score: textForm('score'),
        finishStatus: int('finish_status', 2),
      }),
    ),
  ),
  quesList,
  answerMode: field('answer_mode', answerMode, 'practice'),
  answerNum: field('answer_num', oneOf({ onlyOnce: 1, noLimit: 9999 }), 'noLimit'),
  answerSheet: flag('answer_sheet', false),
});
export type ReadyAnswer = RecordOf<typeof readyAnswer>;
