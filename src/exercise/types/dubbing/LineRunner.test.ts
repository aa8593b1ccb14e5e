/*
 * Runs LineRunner against a fake clip, player and recorder that take fake time and write what
 * sounds into one shared list. Each test opens a clip, moves the clock and compares that list and
 * the item with what the student should have heard and kept. The fakes end their waits by the
 * abort signal, as the tests that interrupt a take or a clip depend on it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { RecordRequest } from '@/answering/Recording';
import { evaluateResult } from '@/speech';
import { exerciseRecord } from '../../model/records';
import type { ClipPlayer } from './ClipPlayer';
import { exerciseDubbing } from './item';

/** All that the student hears and says, in its order. */
const heard: string[] = [];
const last = (ms: number, signal: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    // The timer runs on after an abort, but a promise that is already rejected ignores its
    // resolve.
    setTimeout(resolve, ms);
    signal.addEventListener('abort', () => reject(signal.reason));
  });
vi.mock('@/platform/player', () => ({
  materialPlayer: { stop: () => {} },
  promptPlayer: {
    stop: () => {},
    play: async (_: string, { signal }: { signal: AbortSignal }) => {
      heard.push('replay');
      await last(1000, signal);
    },
  },
}));

let isScorable: boolean;
/**
 * Stands in for the recorder: a take runs to its limit or until finish, and scoring then takes one
 * second more.
 */
class Recording {
  phase?: string;
  private stop?: () => void;

  async recordAndScore({ limit, atLeast, onRecorded }: RecordRequest, signal: AbortSignal) {
    heard.push('record');
    this.phase = 'recording';
    // LineRunner asks for an endless atLeast when the line has a length. Then finish has nothing
    // to call, and a second tap can't cut the take short.
    const stopped = new Promise<void>((resolve) => {
      this.stop = atLeast === Number.POSITIVE_INFINITY ? undefined : resolve;
    });
    await (limit ? last(limit, signal) : stopped);
    // Comes before scoring, so a take whose score fails has still been reported as recorded.
    onRecorded?.();
    this.phase = 'evaluating';
    await last(1000, signal);
    this.phase = undefined;
    if (!isScorable) throw new Error('no score');
    return evaluateResult.create({ from: 'device', score: 80 });
  }

  finish() {
    this.stop?.();
  }
}
vi.mock('@/answering/Recording', () => ({ Recording, MicrophoneRefused: class {} }));
vi.mock('../common/page/PauseDialog', () => ({}));
vi.mock('@/ui/toast', () => ({ toast: () => {} }));
/**
 * Loaded only here because the mock factories use heard, last and Recording. A static import would
 * run ahead of these declarations.
 */
const { LineRunner } = await import('./LineRunner');

let page: AbortController;
/**
 * The async form lets promises settle between timers, so a wait begun by the end of another also
 * runs.
 */
const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);
const clip = {
  cue: () => {},
  stop: () => {},
  async play(start: number, duration: number, signal: AbortSignal) {
    heard.push(`clip from ${start}`);
    await last(duration, signal);
  },
} as unknown as ClipPlayer;

/** Opens a clip of three lines; the last one has no length. */
function open(curIndex = 0) {
  // The lines start at 0, 5000 and 10000 ms, so the start in the heard list tells which line was
  // played.
  const item = exerciseDubbing.create({
    curIndex,
    recordList: [2000, 3000, 0].map((originalAudioDuration, index) =>
      exerciseRecord.create({
        index,
        recordId: `line${index}`,
        recordRealText: 'Hello!',
        originalAudioStart: index * 5000,
        originalAudioDuration,
      }),
    ),
  });
  const { signal } = page;
  const facts = { item, signal, store: () => {}, leave: () => {}, uniqueIdentify: 'dub' };
  const runner = new LineRunner(facts, clip);
  runner.goOn();
  return { runner, item };
}

beforeEach(() => {
  vi.useFakeTimers();
  page = new AbortController();
  // Emptied in place, since the fakes hold on to this very array.
  heard.length = 0;
  isScorable = true;
});

afterEach(() => {
  page.abort();
  vi.useRealTimers();
});

it('a line is heard in the clip, spoken for as long, and heard again', async () => {
  const { runner, item } = open();
  // Half a second of turning and two of clip end at 2.5 s, before the recording begins.
  await seconds(3);
  runner.record();
  await seconds(1);
  // This tap in the middle of the take must change nothing: the line lasts 2 s, and scoring begins
  // one second later.
  runner.record();
  await seconds(1);
  expect(runner.isEvaluating).toBe(true);
  // Refused while the take is being scored, so curIndex stays 0 below.
  runner.select(1);
  await seconds(3);
  expect(heard).toEqual(['clip from 0', 'record', 'replay']);
  expect(item).toMatchObject({
    curIndex: 0,
    recordList: [{ recordResult: { score: 80 } }, {}, {}],
  });

  runner.select(1);
  await seconds(1);
  runner.select(0);
  await seconds(1);
  expect(heard.slice(3)).toEqual(['clip from 5000']);
});

it('a take that can not be scored is heard too, and the line keeps its score', async () => {
  const { runner, item } = open();
  runner.record();
  await seconds(5);
  isScorable = false;
  const before = item.recordList[0]?.localAudioUrl;
  runner.record();
  await seconds(5);
  expect(heard).toEqual(['record', 'replay', 'record', 'replay']);
  expect(item.recordList[0]).toMatchObject({ recordResult: { score: 80 } });
  expect(item.recordList[0]?.localAudioUrl).not.toBe(before);
});

it('a line without a length ends when the student says so', async () => {
  // Place 7 is beyond the end and is brought back to 2, the line without a length.
  const { runner, item } = open(7);
  runner.record();
  await seconds(20);
  expect(runner.isEvaluating).toBe(false);
  runner.record();
  await seconds(2);
  expect(item.recordList[2]).toMatchObject({ recordResult: { score: 80 } });
});

it('the clip takes the place of a recording that runs', async () => {
  const { runner, item } = open();
  runner.record();
  await seconds(1);
  expect(runner.ownVoice).toBe('recorded');
  runner.playOriginal();
  // The page shows the line without its sound only while the student speaks.
  expect(runner.ownVoice).toBeUndefined();
  // Long enough for the rest of the take and its replay, had the take not been dropped.
  await seconds(5);
  expect(heard).toEqual(['record', 'clip from 0']);
  expect([runner.operation, item.recordList[0]?.localAudioUrl]).toEqual(['init', '']);
});
