/** The requests of the drills, and what they give. */
import {
  anything,
  field,
  flag,
  int,
  list,
  optional,
  type RecordOf,
  record,
  rows,
  text,
} from '@/base/codec';
import { api } from '@/base/http/api';

/** All drills with one kind of question. */
const specialCollection = record({
  modelType: int('model_type'),
  total: int('total', 0),
  /** How many of them the student has submitted. */
  finish: int('finish', 0),
  moduleName: text('module_name', ''),
});
export type SpecialCollection = RecordOf<typeof specialCollection>;

const special = record({
  quesId: int('ques_id'),
  quesSubId: int('ques_sub_id', 0),
  examCollectionId: int('exam_collection_id', 0),
  /** 1 once the student has submitted the drill. */
  isSubmit: int('is_submit'),
  score: field('score', anything, ''),
  /** The paper that the question comes from. */
  paperName: text('paper_name', ''),
  /** 2 when the latest attempt is scored. */
  finishStatus: int('finish_status', 4),
});
export type Special = RecordOf<typeof special>;

const specialListInfo = record({
  total: int('total', 0),
  finish: int('finish', 0),
  list: list('list', special, []),
});

const specialType = record({
  id: int('paper_type'),
  name: text('name'),
  selected: flag('selected', false),
});
export type SpecialType = RecordOf<typeof specialType>;

export const getSpecialTypeInfo = () =>
  api.get('/stu/examcollection/getpapertype', { from: 'stu_special' }, rows(specialType));

interface Filter {
  /** 0 stands for all grades, and for all types of papers. */
  grade: number;
  paperType: number;
}

/** The collections of some kinds: 1 listening, 2 speaking, 3 writing. */
export const getSpecial = (
  { grade, paperType }: Filter,
  from: readonly number[],
  signal: AbortSignal,
) =>
  api.postJson(
    '/stu/stuspecial/list',
    { grade: String(grade), paper_type: String(paperType), special_type: from },
    rows(specialCollection),
    { signal },
  );

/** Ten drills of a collection. The server names the path with two slashes. */
export const getSpecialList = (
  query: { model_type: number; grade: number; paper_type: number; page: number },
  signal: AbortSignal,
) => api.post('/stu//stuspecial/queslist', query, optional(specialListInfo), { signal });
