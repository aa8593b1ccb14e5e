/*
 * Reads the list of a student's submitted attempts; one without a finish status counts as scored,
 * which is 2.
 */
import { flag, int, list, maybe, type RecordOf, record, text } from '@/base/codec';

/** One submitted attempt. */
const trainItem = record({
  practiceRecordId: int('practice_record_id', 0),
  /** Seconds since 1970. */
  endTime: int('end_time', 0),
  score: text('score', '0.0'),
  /** Answered in the school's computer room. */
  isExam: flag('is_exam', false),
  finishStatus: int('finish_status', 2),
});
export type TrainItem = RecordOf<typeof trainItem>;

/**
 * The total may be absent; the history page then counts the attempts it was given.
 */
export const trainHistory = record({
  total: maybe(int('total')),
  data: list('data', trainItem, []),
});
export type TrainHistory = RecordOf<typeof trainHistory>;
