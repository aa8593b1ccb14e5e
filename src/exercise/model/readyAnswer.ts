/** What a homework holds, as its preparation page shows it. */
import { field, integer, list, maybe, type RecordOf, record, text } from '@/base/codec';

const question = record({ title: text('topic_title', '') });

const group = record({
  title: text('title', ''),
  topicTitle: text('topic_title', ''),
  questions: list('ques', question, []),
});

export const readyAnswer = record({
  info: maybe(
    field('info', record({ name: text('name'), title: text('title', ''), desc: text('desc', '') })),
  ),
  groups: list('ques_list', group, []),
  quesSubIds: maybe(list('ques_sub_ids', integer)),
});
export type ReadyAnswer = RecordOf<typeof readyAnswer>;
