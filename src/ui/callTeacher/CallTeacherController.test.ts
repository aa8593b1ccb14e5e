/*
 * Checks what the form sends and what it tells the student, with `callTeacher` and `toast`
 * replaced by mocks. `open` builds a form that would be accepted, and a test then spoils the part
 * it is about. The mocks are shared, so they are cleared before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openFiles } from '@/platform/files';
import { Navigator } from '@/platform/nav/Navigator';

const sent = vi.fn();
// vi.mock is hoisted above `sent`, so the arrow looks it up only when called.
vi.mock('@/base/classes', () => ({ callTeacher: (application: unknown) => sent(application) }));
const toast = vi.fn();
vi.mock('../toast', () => ({ toast: (text: string) => toast(text) }));
const { CallTeacherController, isCalledToday } = await import('./CallTeacherController');

const nav = new Navigator();
const open = (changes: Partial<InstanceType<typeof CallTeacherController>> = {}) => {
  const route = nav.open(null);
  const form = new CallTeacherController(route);
  // There is no borough here: -1 has to arrive as `countyId` 0.
  form.area.chosen = { province: 1, city: 12, borough: -1, text: '广东省-东莞市' };
  const filled = { teacherName: ' 沈老师 ', schoolName: '东湖中学', className: '七年级3班' };
  return { route, form: Object.assign(form, filled, changes) };
};

beforeEach(async () => {
  vi.clearAllMocks();
  await openFiles();
});
afterEach(() => vi.useRealTimers());

it.each([
  [{ teacherName: ' ' }, '请输入老师姓名'],
  [{ teacherName: '沈Lily' }, '姓名最多可支持10个汉字'],
  [{ schoolName: '' }, '请输入老师所在学校'],
  [{ schoolName: '东湖No.1中学' }, '学校最多可支持25个汉字'],
  [{ className: '' }, '请输入你所在班级'],
  [{ className: '七年级 3班' }, '班级最多可支持10个字符'],
])('%o is not sent: %s', async (changes, text) => {
  await open(changes).form.callTeacher();
  // Nothing may be sent, and exactly one text shown.
  expect([sent.mock.calls, toast.mock.calls]).toEqual([[], [[text]]]);
});

it('asks for the area before the school', async () => {
  const { form } = open({ schoolName: '' });
  form.area.chosen = undefined;
  await form.callTeacher();
  expect(toast).toHaveBeenCalledWith('请选择老师所在地区');
});

it('a teacher is called once a day; a refused call leaves the form open', async () => {
  // Only Date is faked, so real timers still run.
  vi.useFakeTimers({ now: new Date(2027, 0, 1, 20), toFake: ['Date'] });
  const { route, form } = open();
  sent.mockResolvedValue({ code: 7, msg: 'busy' });
  await form.callTeacher();
  expect([route.isOpen, isCalledToday()]).toEqual([true, false]);
  sent.mockResolvedValue({ code: 0, msg: '' });
  await form.callTeacher();
  expect(sent).toHaveBeenLastCalledWith({
    provinceId: 1,
    cityId: 12,
    countyId: 0,
    teacherName: '沈老师',
    schoolName: '东湖中学',
    className: '七年级3班',
  });
  expect([route.isOpen, isCalledToday()]).toEqual([false, true]);
  // Eleven hours later, but another calendar day: the limit isn't 24 hours.
  vi.setSystemTime(new Date(2027, 0, 2, 7));
  expect(isCalledToday()).toBe(false);
});
