/*
 * Runs the homework controller against a mocked request whose promises the test settles by hand,
 * so a reply can come late or with a chosen code. Each test has a new navigator and controller.
 * Building the controller sends request 0, and each route opened and closed above its page sends
 * the next.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import { type Mentor, mentor, noClassCode } from '@/homework/mentor';
import { Navigator } from '@/platform/nav/Navigator';

const toast = vi.fn();
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));

/** How the server answers each request, in the order in which they come. */
let answers: ((reply: Reply<Mentor[]>) => void)[];
vi.mock('./api', () => ({
  getMentorList: () => new Promise((resolve) => answers.push(resolve)),
}));
const { MentorHomeController } = await import('./MentorHomeController');

const homework = (name: string) => mentor.create({ name, homeId: 1, leftTime: 60 });
/**
 * Settles request number `at`, counted from 0. The timeout lets the promise callbacks behind the
 * reply run before the test looks at the list.
 */
const answer = async (at: number, code: number, names: string[] = []) => {
  answers[at]?.({ code, msg: `code ${code}`, data: names.map(homework) });
  await new Promise((settled) => setTimeout(settled));
};

let nav: Navigator;
let home: InstanceType<typeof MentorHomeController>;
const shown = () => home.list.items?.map(({ name }) => name);
/**
 * Covers the page with another route and uncovers it again, which makes the controller renew its
 * list.
 */
const comeBack = () => nav.open(null).close();

beforeEach(() => {
  answers = [];
  nav = new Navigator();
  home = new MentorHomeController(nav.open(null));
});

it('asks for the homework again each time the student comes back', async () => {
  await answer(0, 0, ['old']);
  comeBack();
  comeBack();
  // Request 1 has been overtaken by request 2, so its rows are dropped and "old" stays until the
  // newest reply comes.
  await answer(1, 0, ['late']);
  expect(shown()).toEqual(['old']);
  await answer(2, 0, ['new']);
  expect(shown()).toEqual(['new']);
});

it('keeps the homework when the server refuses, and says why', async () => {
  await answer(0, 0, ['old']);
  comeBack();
  await answer(1, 7);
  expect(shown()).toEqual(['old']);
  expect(toast).toHaveBeenCalledWith('code 7');
});

it('tells a student without a class from one without homework', async () => {
  // This code isn't treated as a refusal: the controller turns it into a success with no rows, so
  // the list is empty and not undefined.
  await answer(0, noClassCode);
  expect([home.hasNoClass, shown()]).toEqual([true, []]);
  comeBack();
  await answer(1, 0);
  expect([home.hasNoClass, shown()]).toEqual([false, []]);
});
