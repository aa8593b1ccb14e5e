/*
 * Checks the history controller with a mocked request that records kind, page and resolver, so
 * that the test decides when each reply comes. The cases cover which tabs the configuration
 * offers, that a reply lands in the list of its own kind, and that coming back renews just the
 * list in view.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import { userAppConfig, userAppConfigManager } from '@/base/stores';
import { Navigator } from '@/platform/nav/Navigator';
import type { HistoryKind, MentorHistory } from '../api';

const asked: {
  kind: HistoryKind;
  page: number;
  answer: (reply: Reply<MentorHistory[]>) => void;
}[] = [];
vi.mock('../api', () => ({
  getHistoryList: (kind: HistoryKind, page: number) =>
    new Promise((answer) => asked.push({ kind, page, answer })),
}));
const { HistoryController } = await import('./HistoryController');

/**
 * Settles the newest request of that kind, and does nothing if there was none. The rows hold just
 * the two fields that make up their key.
 */
const answer = async (kind: HistoryKind, ...ids: number[]) => {
  const data = ids.map((hwStudyId) => ({ homeId: 1, hwStudyId }) as MentorHistory);
  asked.findLast((each) => each.kind === kind)?.answer({ code: 0, msg: '', data });
  await new Promise((settled) => setTimeout(settled));
};

const nav = new Navigator();
/**
 * The configuration has to be set first, because the constructor reads it once to choose the tabs.
 */
const open = (showClassRoom = true, showSchoolExam = true) => {
  userAppConfigManager.value = userAppConfig.create({ showClassRoom, showSchoolExam });
  return new HistoryController(nav.open(null));
};

beforeEach(() => {
  // Emptied in place, since the mock keeps pushing into this same array.
  asked.length = 0;
});

it.each([
  [false, false, ['课后练习']],
  [false, true, ['课后练习', '机房考试']],
  [true, false, ['课后练习', '课堂练习']],
  [true, true, ['课后练习', '课堂练习', '机房考试']],
])('lessons %s, exams %s: the tabs are %j', (lessons, exams, labels) => {
  expect(open(lessons, exams).tabs.map(({ label }) => label)).toEqual(labels);
});

it('shows under a tab what belongs there, however late the replies come', async () => {
  const { lists } = open();
  // Homework was asked for first and is answered last; each id must still end up under its own
  // kind.
  await answer('schoolExam', 3);
  await answer('classRoom', 2);
  await answer('homework', 1);
  const shown = Object.entries(lists).map(([kind, { items }]) => [kind, items?.[0]?.hwStudyId]);
  expect(Object.fromEntries(shown)).toEqual({ homework: 1, classRoom: 2, schoolExam: 3 });
});

it('asks again for the list in view when the student comes back from a report', async () => {
  const history = open();
  for (const kind of ['homework', 'classRoom', 'schoolExam'] as const) await answer(kind, 1);
  // Drops the three loads that the constructor sent, so what is recorded next comes from the
  // return alone: page 1 of the kind in view.
  asked.length = 0;
  history.shown = 'classRoom';
  nav.open(null).close();
  expect(asked.map(({ kind, page }) => [kind, page])).toEqual([['classRoom', 1]]);
});
