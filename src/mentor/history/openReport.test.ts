/*
 * Checks where a click on a history entry leads. The modules that open reports and the toast all
 * record into one spy, so each row of the table names the single call that must happen, and a
 * second one of any kind fails it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { mentorHistory } from '../api';

const opened = vi.fn();
vi.mock('@/exercise', () => ({
  openReportCard: ({ moduleType }: { moduleType: string }) => opened('practice', moduleType),
}));
vi.mock('@/topic', () => ({
  openReportCard: ({ moduleType }: { moduleType: string }) => opened('paper', moduleType),
  openClassRoomReport: ({ title }: { title: string }) => opened('lesson', title),
}));
vi.mock('@/ui/toast', () => ({ toast: (text: string) => opened('toast', text) }));
const { openReport } = await import('./openReport');

beforeEach(() => opened.mockClear());

// State 4 stops a paper in the last row, but neither the practice in the first nor the lesson in
// the third.
it.each([
  [{ type: 'sync', pc_status: 4 }, 'practice', 'mentorSync'],
  [{ hw_type: 'holiday', type: 'holiday_mix' }, 'practice', 'mentorHolidayMix'],
  [{ type: 'class_room', pc_status: 4 }, 'lesson', 'Unit 1'],
  [{}, 'paper', 'mentorExam'],
  [{ type: 'mentor_school_exam', pc_status: 3 }, 'paper', 'mentorSchoolExam'],
  [{ type: 'mentor_school_exam', pc_status: 0 }, 'toast', '学生缺考，无法查看答案解析～'],
  [{ type: 'mentor_school_exam', pc_status: 1 }, 'toast', '排队评分中，无法查看答案解析～'],
  [{ type: 'mentor_school_exam', pc_status: 2 }, 'toast', '评分异常，请联系工作人员～'],
  [{ type: 'exam', pc_status: 4 }, 'toast', '正在评分中，无法查看答案解析～'],
])('%o leads to: %s %s', (entry, ...way) => {
  // Read through the record, so fields that a row leaves out take their defaults: without
  // pc_status the state is 6, for which there is no obstacle.
  openReport(mentorHistory.read({ name: 'Unit 1', home_id: 1, finish_time: 0, ...entry }));
  expect(opened.mock.calls).toEqual([way]);
});
