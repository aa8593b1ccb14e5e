/*
 * Runs the controller of the collections against mocked requests and a navigator of its own. Each
 * test sets what the grades and types answer, opens the controller through `open`, and then looks
 * at the arguments that reached `getSpecial` or at the state of the load. The mocks are shared by
 * all tests, so a test that counts calls has to reset them first.
 */
import { expect, it, vi } from 'vitest';
import { Navigator } from '@/platform/nav/Navigator';

const ok = (data: unknown) => ({ code: 0, msg: 'success', data });
const refused = { code: 7, msg: '请稍后再试' };
const grades = (...gradeList: object[]) => ok([{ id: 2, name: '初中', gradeList }]);
const seven = { id: 7, name: '七年级', selected: false };
const eight = { id: 8, name: '八年级', selected: true };
const nine = { id: 9, name: '九年级', selected: true };
const types = ok([
  { id: 0, name: '全部类型', selected: false },
  { id: 3, name: '中考模拟', selected: false },
]);

const getSectionGradeList = vi.fn();
const getSpecialTypeInfo = vi.fn();
const getSpecial = vi.fn();
vi.mock('@/base/grades', () => ({ getSectionGradeList }));
vi.mock('./api', () => ({ getSpecialTypeInfo, getSpecial }));
/**
 * Imported here and not at the top: `vi.mock` is hoisted above the constants, and a static import
 * would run the factories before the mocks they name exist.
 */
const { SpecialHomeController } = await import('./SpecialHomeController');

const nav = new Navigator();
const open = async (args?: object) => {
  // The reset keeps `asked()` to the calls of this opening. It also drops earlier answers, so a
  // test sets its own answer after `open`.
  getSpecial.mockReset().mockResolvedValue(ok([]));
  const home = new SpecialHomeController(nav.open(null, { args }));
  await vi.waitUntil(() => home.load.state.kind !== 'loading');
  return home;
};
/**
 * Leaves out the third argument, the abort signal, which differs from call to call.
 */
const asked = () => getSpecial.mock.calls.map(([filter, from]) => [filter, from]);

// In the first row both 8 and 9 are marked and `findLast` takes 9. No type is marked, so the type
// keeps its initial id of 0.
it.each([
  ['the grade that is marked last', [seven, eight, nine], { from: [3] }, 9, [3], '笔试专项'],
  ['the first grade, where none is marked', [seven], { from: [1, 2] }, 7, [1, 2], '听说专项'],
  ['what is heard and spoken, unless told otherwise', [seven], undefined, 7, [1, 2], '听说专项'],
])('opens with %s', async (_, list, args, grade, from, title) => {
  getSectionGradeList.mockResolvedValue(grades(...list));
  getSpecialTypeInfo.mockResolvedValue(types);
  const home = await open(args);
  expect(asked()).toEqual([[{ grade, paperType: 0 }, from]]);
  expect(home.title).toBe(title);
});

it('says why it stopped, and goes on from there', async () => {
  getSectionGradeList.mockReset().mockResolvedValue(grades(eight));
  getSpecialTypeInfo.mockReset().mockResolvedValueOnce(refused).mockResolvedValue(types);
  const home = await open();
  // The grades arrived but the types were refused, so the fetch ended before `getSpecial`.
  expect([home.load.state, asked()]).toEqual([{ kind: 'failed', msg: '请稍后再试' }, []]);
  await home.load.start();
  expect(asked()).toEqual([[{ grade: 8, paperType: 0 }, [1, 2]]]);
  // The second start finds the grades kept from the first and asks for the types alone.
  expect(getSectionGradeList).toHaveBeenCalledTimes(1);
});

it('counts anew when the student comes back', async () => {
  getSectionGradeList.mockResolvedValue(grades(seven));
  getSpecialTypeInfo.mockResolvedValue(types);
  const home = await open();
  getSpecial.mockResolvedValue(ok([{ modelType: 1, finish: 1 }]));
  // Opening a route on top and closing it uncovers the first one, which makes the controller
  // refresh.
  nav.open(null).close();
  await vi.waitFor(() => expect(home.load.data).toMatchObject([{ finish: 1 }]));
});
