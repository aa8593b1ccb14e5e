/** The answer sheet and the report of a practice. */
import { idsIn, textForm } from '@/answering/questionFields';
import { itemAnswers, part, reportFields } from '@/answering/results/parts';
import { field, int, list, maybe, type RecordOf, reading, record, text } from '@/base/codec';

const practicePart = record({
  modelId: int('model_id', 0),
  index: text('index'),
  name: text('name'),
  contentNum: text('content_num', ''),
  score: text('score', ''),
  allScore: text('all_score', '0'),
  biz: textForm('biz'),
  pageId: int('page_id', 0),
  /** Listening questions stand together as a group. */
  groupBiz: text('group_biz', ''),
  itemAnswers,
  compose: part.fields.compose,
});

/** The parts of a practice say less than those of a paper, and spread their names over three keys. */
const answers = list(
  'answers',
  reading((value, path) => {
    const { index, name, contentNum, groupBiz, ...rest } = practicePart.read(value, path);
    return groupBiz === 'listen'
      ? part.create({ ...rest, name: index + name, showStyle: 1 })
      : part.create({ ...rest, name: index + name + contentNum });
  }),
);

export const answerSheet = record({ answers });

const bookInfo = record({
  bookId: int('book_id', 0),
  unitId: int('unit_id', 0),
  sectionId: int('section_id'),
});

export const reportCard = record({
  ...reportFields,
  answers,
  quesSubIds: idsIn('ques_sub_ids'),
  /** Where the practice stands in its textbook. */
  bookInfo: maybe(field('book_info', bookInfo)),
});
export type ReportCard = RecordOf<typeof reportCard>;
