/** The requests of essays that are handed in for correction, and what they give. */
import { writingAiAnalyzeModel } from '@/answering/essay/correction';
import {
  anything,
  field,
  int,
  type RecordOf,
  record,
  rowsInside,
  text,
  unlessEmpty,
} from '@/base/codec';
import { api } from '@/base/http/api';

/** The tag is the server's number of a test for which the essay is graded, or -1. */
export const submitAIWritingContent = (content: string, tagId: number, signal: AbortSignal) =>
  api.post('/stu/writing/addUserRecord', { content, tag_id: tagId }, record({ id: int('id') }), {
    signal,
  });

const writingRecord = record({
  content: text('content', ''),
  result: field('result', unlessEmpty(writingAiAnalyzeModel), undefined),
});

/** An essay with its correction. */
export const getAIWritingAnalyze = (id: number, signal: AbortSignal) =>
  api.post('/stu/writing/getUserRecordInfo', { id }, unlessEmpty(writingRecord), { signal });

const writingHistory = record({
  id: int('id', 0),
  /** How the essay begins. */
  content: text('content', ''),
  /** 1 while it is being graded, 2 once it is. */
  finishStatus: int('finish_status', 2),
  /** A number or a text. */
  score: field('score', anything, 0),
  /** Seconds since 1970. */
  createTime: int('create_time', 0),
});
/** An essay that was handed in for correction. */
export type AIWritingHistory = RecordOf<typeof writingHistory>;

export const getAIWritingHistory = (page: number, signal: AbortSignal) =>
  api.get('/stu/writing/getUserRecordList', { page }, rowsInside(writingHistory), { signal });
