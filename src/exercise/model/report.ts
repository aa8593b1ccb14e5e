/** The answer sheet and the report of a practice. */
import { reading, textForm } from '@/answering/questionFields';
import { answer, itemAnswer, reportFields } from '@/answering/results/parts';
import { field, int, integer, list, maybe, type RecordOf, record, text } from '@/base/codec';

const part = record({
  modelId: int('model_id', 0),
  index: text('index'),
  name: text('name'),
  contentNum: text('content_num', ''),
  score: text('score', ''),
  allScore: text('all_score', '0'),
  biz: textForm('biz'),
  pageId: int('page_id', 0),
  itemAnswers: list('item_answers', itemAnswer, []),
});

/** The parts of a practice say less than those of a paper, and spread their names over three keys. */
const answers = list(
  'answers',
  reading((value, path) => {
    const { index, name, contentNum, ...rest } = part.read(value, path);
    return answer.create({
      ...rest,
      name: index + name + contentNum,
      showStyle: rest.itemAnswers.length ? 1 : 2,
    });
  }),
);

export const answerSheet = record({ answers });

export const reportCard = record({
  ...reportFields,
  answers,
  quesSubIds: maybe(list('ques_sub_ids', integer)),
  /** Where the practice stands in its textbook. */
  bookInfo: field(
    'book_info',
    record({
      bookId: int('book_id', 0),
      unitId: int('unit_id', 0),
      sectionId: int('section_id', 0),
    }),
    { bookId: 0, unitId: 0, sectionId: 0 },
  ),
});
export type ReportCard = RecordOf<typeof reportCard>;
