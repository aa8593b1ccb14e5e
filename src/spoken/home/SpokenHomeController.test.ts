import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import { Navigator } from '@/platform/nav/Navigator';

/** How the server answers now, by the end of the path. */
let answers: Record<string, Reply<unknown>>;
let asked: string[];
vi.mock('@/base/http/api', async (original) => ({
  ...(await original<typeof import('@/base/http/api')>()),
  api: {
    async get(path: string, _: object, codec: { read(data: unknown): unknown }) {
      const name = path.split('/').pop() as string;
      asked.push(name);
      const answer = answers[name] ?? { code: 0, msg: '', data: [] };
      return answer.code ? answer : { ...answer, data: codec.read(answer.data) };
    },
  },
}));
const { SpokenHomeController } = await import('./SpokenHomeController');

const statsOf = (id: number, turns = 0) => ({
  code: 0,
  msg: '',
  data: { current_coach: { id }, finish_chat_total: turns },
});
const settled = () => new Promise((resolve) => setTimeout(resolve));

let nav: Navigator;
const open = async () => {
  const { load } = new SpokenHomeController(nav.open(null));
  await settled();
  return load;
};
const comeBack = async () => {
  nav.open(null).close();
  await settled();
};

beforeEach(() => {
  nav = new Navigator();
  answers = {};
  asked = [];
});

it('asks what there is to talk about once the student has a coach', async () => {
  const load = await open();
  expect(load.data?.talks).toBeUndefined();
  expect(asked).toEqual(['statsV1']);
  answers.statsV1 = statsOf(2);
  await comeBack();
  expect(load.data?.talks?.units.unitList).toEqual([]);
  expect(asked.slice(1)).toEqual(['statsV1', 'unitStats', 'topicStats']);
});

it('keeps what it shows when the server refuses, and says so when nobody can read the answer', async () => {
  answers.statsV1 = statsOf(2, 5);
  const load = await open();
  answers.unitStats = { code: 7, msg: 'no' };
  await comeBack();
  expect(load.data?.stats.turnsToday).toBe(5);
  answers.unitStats = { code: -1, msg: 'general', isWordless: true };
  await comeBack();
  expect(load.state).toEqual({ kind: 'failed', msg: '加载失败' });
});
