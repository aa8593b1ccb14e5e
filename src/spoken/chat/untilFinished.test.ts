/*
 * Drives `untilFinished` on fake timers, so that half a minute of polling passes at once and each
 * ask falls on a known millisecond. `ask` plays the server, and `ended` records whether the
 * promise has resolved and with what. Both mocks are shared by the tests and are reset before each
 * one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import type { SlowReply } from '../api';
import { untilFinished } from './untilFinished';

/**
 * An unfinished answer is a success too: the code is 0 either way, and just `isFinish` differs.
 */
const reply = (isFinish: boolean): Reply<SlowReply> => ({
  code: 0,
  msg: '',
  data: { isFinish, content: undefined, list: [] },
});
const ended = vi.fn();
const ask = vi.fn<() => Promise<Reply<SlowReply>>>();
const owner = () => new AbortController();

beforeEach(() => {
  vi.useFakeTimers();
  ended.mockReset();
  ask.mockReset();
});
afterEach(() => vi.useRealTimers());

it('asks once a second, at most thirty times', async () => {
  ask.mockResolvedValue(reply(false));
  // Not awaited: time stands still until the test advances it, so an await here would never
  // return.
  void untilFinished(ask, owner().signal).then(ended);
  // The asks fall at 0, 1000 and so on to 29,000 ms, and the last wait ends at 30,000. At 29,900
  // all thirty are made, yet nothing has ended.
  await vi.advanceTimersByTimeAsync(29_900);
  expect(ask).toHaveBeenCalledTimes(30);
  expect(ended).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(30);
  expect(ended).toHaveBeenCalledWith(undefined);
});

it('takes the first finished answer, however late the others are', async () => {
  ask.mockReturnValueOnce(new Promise(() => {}));
  ask.mockResolvedValueOnce({ code: 7, msg: 'refused' });
  ask.mockResolvedValue(reply(true));
  void untilFinished(ask, owner().signal).then(ended);
  await vi.advanceTimersByTimeAsync(10_000);
  // At 0 s the ask hangs, at 1 s it is refused and brings no data, at 2 s it is finished. The
  // hanging one holds up neither.
  expect(ask).toHaveBeenCalledTimes(3);
  expect(ended).toHaveBeenCalledWith(reply(true).data);
});

it('leaves connections to others when no answer comes at all', async () => {
  ask.mockReturnValue(new Promise(() => {}));
  void untilFinished(ask, owner().signal).then(ended);
  await vi.advanceTimersByTimeAsync(30_000);
  // The asks of the first three seconds stay pending and reach the limit. Later rounds send
  // nothing but still count, so the end comes at 30 s all the same.
  expect(ask).toHaveBeenCalledTimes(3);
  expect(ended).toHaveBeenCalledWith(undefined);
});

it('ends with its owner', async () => {
  ask.mockResolvedValue(reply(false));
  const page = owner();
  void untilFinished(ask, page.signal).then(ended);
  await vi.advanceTimersByTimeAsync(1500);
  page.abort();
  // Moves no time, but lets the promise callbacks that follow the abort run.
  await vi.advanceTimersByTimeAsync(0);
  expect(ended).toHaveBeenCalledWith(undefined);
  await vi.advanceTimersByTimeAsync(5000);
  expect(ask).toHaveBeenCalledTimes(2);
});
