/** What a homework holds, as its preparation page shows it. */
import { quesList } from '@/answering/prepare/outline';
import { field, integer, list, maybe, type RecordOf, record, text } from '@/base/codec';

const info = record({ name: text('name'), title: text('title', ''), desc: text('desc', '') });

export const readyAnswer = record({
  info: field('info', info, { name: '', title: '', desc: '' }),
  quesList,
  quesSubIds: maybe(list('ques_sub_ids', integer)),
});
export type ReadyAnswer = RecordOf<typeof readyAnswer>;
