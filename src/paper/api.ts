/** The requests of the exam-preparation module, and what they give. */
import {
  anything,
  field,
  int,
  integer,
  list,
  maybe,
  optional,
  type RecordOf,
  record,
  rows,
  text,
} from '@/base/codec';
import { api, type Reply, wordsOf } from '@/base/http/api';

/** A set of exam papers. */
const papers = record({
  id: int('id'),
  name: text('name', ''),
  examIds: list('exam_ids', integer),
  /** The address of the cover. */
  pic: maybe(text('pic')),
  total: int('total', 0),
  examType: text('exam_type', ''),
  grade: text('grade', ''),
  book: text('book', ''),
  /** 1 for the set that the student worked on last. */
  lastDo: int('last_do', 0),
});
export type Papers = RecordOf<typeof papers>;

const paper = record({
  id: int('id'),
  name: text('name'),
  quesIds: text('ques_ids'),
  status: int('status'),
  createUid: int('create_uid'),
  updateUid: int('update_uid'),
  createTime: int('create_time'),
  updateTime: int('update_time'),
  orders: int('orders'),
  isPack: int('is_pack'),
  /** The paper's record at the server: its history is kept under it. */
  rId: int('r_id'),
  /** 1 once the student has submitted the paper. */
  isSubmit: int('is_submit'),
  score: field('score', anything, ''),
  /** 2 when the latest attempt is scored. */
  finishStatus: int('finish_status', 4),
});
export type Paper = RecordOf<typeof paper>;

const paperListInfo = record({
  total: int('total', 0),
  finish: int('finish', 0),
  list: list('list', paper, []),
});
export type PaperListInfo = RecordOf<typeof paperListInfo>;

const paperType = record({ id: int('paper_type'), name: text('name') });

const collections = '/stu/examcollection/getcollectionlist';

/** The few sets that stand on the tab. */
export const getExamList = (signal: AbortSignal) =>
  api.get(collections, { grade: 0, exam_type: 0, limit: 2 }, rows(papers), { signal });

/** All sets of a grade and a type; 0 stands for all of them. */
export const getPapers = (grade: number, type: number, signal: AbortSignal) =>
  api.post(collections, { grade, exam_type: type }, rows(papers), { signal });

export const getPapersTypeInfo = () =>
  api.get('/stu/examcollection/getpapertype', {}, rows(paperType));

export const getSummerPapers = (from: string, signal: AbortSignal) =>
  api.post('/stu/examcollection/getsummerlist', { from }, rows(papers), { signal });

/** A refusal without a reason, and a reply without papers, are an unknown fault. */
export async function getPaperList(
  collectionId: number,
  from: string,
  signal: AbortSignal,
): Promise<Reply<PaperListInfo>> {
  const asked = { collection_id: collectionId, from };
  const reply = await api.post('/stu/paper/getexamlist', asked, optional(paperListInfo), {
    signal,
  });
  const { code, msg, data, isWordless } = reply;
  if (data) return { code, msg, data };
  // What can't be read has the code -1, and the page a text of its own for it.
  if (isWordless && code === -1) return { code, msg, isWordless };
  return { code: code || -1, msg: wordsOf(reply) || '未知错误' };
}
