/*
 * Drives the controller with a navigator and the event bus, while the server's replies wait in
 * `asked` until a test gives them. So a test can post the events of a drill before, between or
 * after the replies, and then look at the list and at the count of finished drills.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { eventBus } from '@/base/EventBus';
import { loginDataManager } from '@/base/stores';
import type { Route } from '@/platform/nav';
import { Navigator } from '@/platform/nav/Navigator';

/** The pages that were asked for, each with the way to answer it. */
const asked: { page: number; answer: (list?: object[], finish?: number) => Promise<void> }[] = [];
vi.mock('./api', () => ({
  getSpecialList: ({ page }: { page: number }) =>
    new Promise((resolve) => {
      const answer = async (list?: object[], finish = 0) => {
        resolve({ code: 0, msg: '', data: list && { total: 12, finish, list } });
        // A timer fires after the promises that are already due, so the controller can take in the
        // reply before the test goes on.
        await new Promise((settled) => setTimeout(settled));
      };
      asked.push({ page, answer });
    }),
}));
const { SpecialDetailsController } = await import('./SpecialDetailsController');

const drill = (quesId: number, isSubmit = 0) => ({ quesId, quesSubId: quesId, isSubmit });
const ten = Array.from({ length: 10 }, (_, at) => drill(at + 1));
const refresh = 'event_stu_special_ques_list__refresh';
/**
 * The event is sticky because the controller's fetch looks up the last one when a page arrives.
 */
const begin = (quesId: number) =>
  eventBus.postSticky(refresh, { isDoing: true, topicPara: { quesId } });
const handIn = (quesId: number, score = '8', finishStatus = 2) =>
  eventBus.postSticky(refresh, { isFinish: true, topicPara: { quesId }, score, finishStatus });

const specialCollection = { modelType: 3, moduleName: '单词朗读', total: 12, finish: 0 };
const nav = new Navigator();
let page: Route | undefined;
const open = () => {
  page = nav.open(null, { args: { specialCollection } });
  return new SpecialDetailsController(page);
};

beforeEach(() => {
  asked.length = 0;
  // The controller counts up in this very object, so one test's count would leak into the next.
  specialCollection.finish = 0;
  page?.close();
  loginDataManager.logout();
});

it('marks a drill while it is done and after it, and counts it once', async () => {
  const { list } = open();
  await asked[0]?.answer(ten, 0);
  const second = () => list.items?.[1];
  begin(2);
  expect(second()).toMatchObject({ isDoing: true, isSubmit: 0 });
  handIn(2, '3', 4);
  expect(second()).toMatchObject({ isDoing: false, isSubmit: 1, score: '3', finishStatus: 4 });
  begin(2);
  // The drill is already submitted, so the second result replaces the score but leaves the count
  // at 1.
  handIn(2, '9');
  expect(second()).toMatchObject({ isDoing: false, isSubmit: 1, score: '9', finishStatus: 2 });
  expect(specialCollection.finish).toBe(1);
});

it('marks what was handed in while the list was on its way, and keeps what the server knows better', async () => {
  const { list } = open();
  // There are no items to mark yet; fetch applies this event to drill 2 once the reply is there.
  handIn(2);
  await asked[0]?.answer(ten);
  expect([list.items?.[1], specialCollection.finish]).toMatchObject([
    { isSubmit: 1, score: '8' },
    1,
  ]);
  void list.refresh();
  // The sticky event is still the last one, but a drill that comes with isSubmit 1 is left alone:
  // the score stays 7 and the count 1.
  await asked[1]?.answer([{ ...drill(2, 1), score: 7 }], 1);
  expect([list.items, specialCollection.finish]).toMatchObject([[{ score: 7 }], 1]);
});

it('shows the points that have come while the student was away', async () => {
  const { list } = open();
  await asked[0]?.answer([{ ...drill(2, 1), finishStatus: 1 }], 1);
  // Closing the page on top uncovers this one, which renews the list.
  nav.open(null).close();
  await asked[1]?.answer([{ ...drill(2, 1), finishStatus: 2, score: 7 }], 1);
  expect(list.items).toMatchObject([{ finishStatus: 2, score: 7 }]);
});

it('loads the page to which one drill after the other has led', async () => {
  const { list } = open();
  await asked[0]?.answer(ten);
  // Drill 11 isn't among the ten loaded, so the event makes the list ask for page 2.
  begin(11);
  await asked[1]?.answer([drill(11), drill(12)]);
  handIn(11);
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  expect([list.items?.[10], specialCollection.finish]).toMatchObject([{ isSubmit: 1 }, 1]);
});

it('has no drills when the server sends nothing', async () => {
  const { list } = open();
  await asked[0]?.answer();
  expect([list.items, list.state]).toEqual([[], 'ended']);
});
