import { textForm } from '@/answering/questionFields';
import { int, type RecordOf, record, rows, text } from '@/base/codec';
import { api } from '@/base/http/api';
import { homeworkFields, mentor } from '@/homework/mentor';

/** A page of the homework that is open, from page 1. */
export const getMentorList = (page: number, signal: AbortSignal) =>
  api.get('/stu/mentor/getmentorlist', { page }, rows(mentor), { signal });

export const mentorHistory = record({
  ...homeworkFields,
  /** Seconds since 1970; 0 when nothing was handed in. */
  finishTime: int('finish_time'),
  /** A number, or words in place of one. */
  score: textForm('score'),
  /** 1 when it was handed in. */
  isSubmit: int('is_submit', 1),
  /** The record of the answers. */
  hwStudyId: int('hw_study_id', 0),
  /** How far the scoring has come: 0 the student was absent, 1 waiting, 2 failed, 4 under way. */
  pcStatus: int('pc_status', 6),
  /** "exam" for an examination in the computer room; it is also used for practice. */
  pcType: text('pc_type', ''),
  /** When the lesson was, as the student reads it. */
  teachingTime: text('teaching_time', ''),
});
/** What became of a homework, a lesson's exercise or an exam in the computer room. */
export type MentorHistory = RecordOf<typeof mentorHistory>;

const historyPaths = {
  homework: '/stu/mentor/getmentorHistoryList',
  classRoom: '/stu/classRoom/getHistoryList',
  schoolExam: '/stu/schoolExam/getHistoryList',
};
export type HistoryKind = keyof typeof historyPaths;

/** A page of a history, from page 1. */
export const getHistoryList = (kind: HistoryKind, page: number, signal: AbortSignal) =>
  api.get(historyPaths[kind], { page }, rows(mentorHistory), { signal });
