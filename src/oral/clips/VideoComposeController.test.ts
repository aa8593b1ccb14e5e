/*
 * Runs the controller against a filter and clip lists that the tests answer by hand, in whatever
 * order they like. Requests pile up in `asked`, so a test can see what was asked for and hold an
 * answer back until the selection has moved on. The cases cover late answers, paging together with
 * the marks on clips, and a filter that fails at first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { eventBus } from '@/base/EventBus';
import { Navigator } from '@/platform/nav/Navigator';
import type { VideoCompose } from '../api';

vi.mock('@/ui/toast', () => ({ toast: () => {} }));
vi.mock('@/exercise', () => ({
  clipPractice: ({ id }: { id: number }) => ({ quesSubIds: String(id) }),
  // Clip 2 is the one with answers on the device; the ids are compared as text, as `clipPractice`
  // above gives them.
  isPracticeBegun: (_: string, ids: string) => ids === '2',
}));

/** The lists that were asked for, each with the way to answer it. */
let asked: { asked: object; answer: (...ids: number[]) => Promise<void> }[];
/**
 * Read at the moment of the request, so a test can swap it between two attempts.
 */
let filter: { code: number; msg: string; data?: object };
/**
 * A timer fires after the promise callbacks that are already queued, which lets the controller's
 * chain of awaits run through first.
 */
const settled = () => new Promise<void>((resolve) => setTimeout(resolve));
const clip = (id: number): VideoCompose => ({
  id,
  bookId: 1,
  quesId: id,
  name: `clip ${id}`,
  imgUrl: '',
  duration: '',
  isSubmit: 0,
});
vi.mock('../api', () => ({
  getOralComposeFilter: async () => filter,
  getOralComposeList: (query: object) =>
    new Promise((resolve) => {
      const answer = (...ids: number[]) => {
        resolve({ code: 0, msg: '', data: ids.map(clip) });
        return settled();
      };
      asked.push({ asked: query, answer });
    }),
}));
const { VideoComposeController } = await import('./VideoComposeController');

const grade = (id: number) => ({ id, name: `grade ${id}` });
const stages = [
  { id: 1, name: 'first', gradeList: [grade(3)] },
  { id: 2, name: 'second', gradeList: [grade(7), grade(8)] },
];
const open = async () => {
  const controller = new VideoComposeController(new Navigator().open(null));
  await settled();
  return controller;
};

beforeEach(() => {
  asked = [];
  filter = { code: 0, msg: '', data: { studySection: stages, typeList: [grade(5)] } };
});

it('never shows the clips of one choice under another', async () => {
  const controller = await open();
  controller.select('type', 1);
  controller.select('section', 1);
  // Place 0 is "everything", so place 2 in the second stage is its grade 8. Choosing the stage had
  // already put the type back to 0, which is why the last query has `typeId: 0`.
  controller.select('grade', 2);
  await settled();
  expect(controller.clips.items).toBeUndefined();
  await asked.at(-1)?.answer(8);
  // The last request is in this loop too, but a promise settles once, so its second answer changes
  // nothing.
  for (const late of asked) await late.answer(1);
  expect(controller.clips.items).toMatchObject([{ id: 8 }]);
  expect(asked.at(-1)?.asked).toEqual({ sectionId: 2, gradeId: 8, typeId: 0, page: 1, lastId: 0 });
});

it('goes on after the last clip, and marks what is begun and handed in', async () => {
  const { clips } = await open();
  // Sixteen clips fill a page, so the list stays open for more; the single clip that follows is a
  // short page and ends it.
  await asked[0]?.answer(...Array.from({ length: 16 }, (_, at) => at + 1));
  const states = () => clips.items?.slice(0, 3).map(({ isDoing, isSubmit }) => [isDoing, isSubmit]);
  expect(states()).toEqual([
    [false, 0],
    [true, 0],
    [false, 0],
  ]);
  eventBus.post('event_oral_list_video_compose_refresh_doing', 1);
  // Clip 2 was begun, and handing it in must clear that mark as well as set `isSubmit`.
  eventBus.post('event_oral_list_video_compose_refresh_submit', 2);
  expect(states()).toEqual([
    [true, 0],
    [false, 1],
    [false, 0],
  ]);
  void clips.loadMore();
  // The filter is there already, so the request goes out without a wait and can be checked at
  // once.
  expect(asked[1]?.asked).toMatchObject({ page: 2, lastId: 16 });
  await asked[1]?.answer(17);
  expect([clips.items?.length, clips.state]).toEqual([17, 'ended']);
});

it('asks for the filter again after a failure', async () => {
  const fine = filter;
  filter = { code: 7, msg: 'offline' };
  const { clips } = await open();
  // No clips are asked for without a filter, as there is no stage to name in the query.
  expect([clips.state, clips.msg, asked.length]).toEqual(['failed', 'offline', 0]);
  filter = fine;
  void clips.refresh();
  await settled();
  expect(asked).toHaveLength(1);
});
