/** What a paper or a homework holds, as it is listed before the student begins. */
import { list, type RecordOf, record, text } from '@/base/codec';

const questionGroup = record({
  title: text('title', ''),
  topicTitle: text('topic_title', ''),
  ques: list('ques', record({ topicTitle: text('topic_title', '') }), []),
});

export const quesList = list('ques_list', questionGroup, []);
export type QuestionGroup = RecordOf<typeof questionGroup>;
