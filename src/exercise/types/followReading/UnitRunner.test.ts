/*
 * Drives UnitRunner through two units, 'one' and 'two', against a fake player, recorder and pause
 * dialog, and checks what was played and recorded. An original takes one simulated second, a
 * recording with its scoring takes two. The tests advance the fake clock into a chosen phase, then
 * act like a student. The fakes share heard and outcome with the tests, and both are reset before
 * each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { lifeCycle } from '@/platform/lifeCycle';
import { evaluateResult } from '@/speech';
import { exerciseRecord } from '../../model/records';
import { sentenceFollow } from './item';
import type { WorkMode } from './WorkMode';

/** All that the student hears and says, in its order. */
const heard: string[] = [];
/**
 * One simulated second, cut short by an abort. The timer still fires after an abort, but a settled
 * promise ignores it.
 */
const wait = (signal: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    setTimeout(resolve, 1000);
    signal.addEventListener('abort', () => reject(signal.reason));
  });
vi.mock('@/platform/player', () => ({
  materialPlayer: { stop: () => {} },
  promptPlayer: {
    stop: () => {},
    // An abort doesn't throw here but gives 'stopped', so the runner has to check its signal
    // itself after playing. The position is in seconds: unit 'two' starts at 1000 ms and is heard
    // as "original at 1".
    play: async (_: string, { signal, from }: { signal: AbortSignal; from: number }) => {
      heard.push(`original at ${from}`);
      await wait(signal).catch(() => {});
      return signal.aborted ? 'stopped' : 'ended';
    },
  },
}));

/** How the next recording ends. */
let outcome: 'score' | 'silence' | 'no score';
class Recording {
  phase?: string;

  /**
   * One second of recording, then one of evaluating. An abort in either rejects, and the finally
   * block clears the phase in any case.
   */
  async recordAndScore({ entity }: { entity: { text: string[] } }, signal: AbortSignal) {
    heard.push(`record ${entity.text}`);
    this.phase = 'recording';
    try {
      await wait(signal);
      this.phase = 'evaluating';
      await wait(signal);
    } finally {
      this.phase = undefined;
    }
    // outcome is read only after both waits, so a test can still change it while a recording runs.
    // Silence is a result with score 0 and a tip, whereas a missing score is an error.
    if (outcome === 'no score') throw new Error('评分超时');
    const tipId = outcome === 'silence' ? '90002' : '';
    return evaluateResult.create({ from: 'device', score: tipId ? 0 : 80, tipId });
  }

  /**
   * Only tells whether there was a recording to finish; the fake recording still lasts its full
   * second.
   */
  finish() {
    return this.phase === 'recording';
  }
}
vi.mock('@/answering/Recording', () => ({ Recording, MicrophoneRefused: class {} }));
const toast = vi.fn();
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));

/**
 * Resolves the promise of the pause dialog opened last, so a test must call toPause before it
 * calls answer.
 */
let answer: (choice: 'continue' | 'exit') => void;
const showPauseDialog = vi.fn(() => new Promise((resolve) => (answer = resolve)));
vi.mock('../common/page/PauseDialog', () => ({ showPauseDialog: () => showPauseDialog() }));
vi.mock('@/answering/confirmLeaving', () => ({ confirmLeaving: async () => true }));
/**
 * Vitest hoists vi.mock, but the factories use constants such as Recording. Importing the runner
 * here, after they are set, keeps the factories from running too early.
 */
const { UnitRunner, ways } = await import('./UnitRunner');

let page: AbortController;
const finish = vi.fn();
const leave = vi.fn();
/**
 * The async variant lets promises settle between timers, which the chained waits need.
 */
const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);

/** Opens a page with two units; the student has a score for those that are named. */
function open(way: keyof typeof ways, mode: WorkMode, scored: string[] = []) {
  const item = sentenceFollow.create({
    audio: 'https://host/text.mp3',
    recordList: ['one', 'two'].map((text, index) =>
      exerciseRecord.create({
        index,
        recordRealText: text,
        originalAudioStart: index * 1000,
        recordResult: evaluateResult.create({ from: scored.includes(text) ? 'device' : '' }),
      }),
    ),
  });
  const runner = new UnitRunner(
    {
      item,
      signal: page.signal,
      store: () => {},
      leave,
      uniqueIdentify: 'practice',
      finish,
    },
    ways[way],
    mode,
  );
  // Starts the runner without waiting for it, so a test can act before its first step is over.
  runner.goOn();
  return { runner, item };
}

beforeEach(() => {
  vi.useFakeTimers({
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'performance'],
  });
  page = new AbortController();
  heard.length = 0;
  outcome = 'score';
  vi.clearAllMocks();
});
// Aborts first, while the timers are still fake, so that work tied to the page signal ends with
// its test.
afterEach(() => {
  page.abort();
  vi.useRealTimers();
});

it.each<[name: string, ...Parameters<typeof open>, heard: string[]]>([
  [
    'leads through all sentences',
    'sentences',
    'follow',
    [],
    ['original at 0', 'record one', 'original at 1', 'record two'],
  ],
  ['records at once', 'sentences', 'speed', [], ['record one', 'record two']],
  ['waits for the student', 'sentences', 'correct', [], []],
  [
    'plays a sentence that has a score, and waits',
    'sentences',
    'follow',
    ['one'],
    ['original at 0'],
  ],
  ['waits after a word', 'words', 'speed', [], ['record one']],
  ['leaves a word with a score alone', 'words', 'follow', ['one'], []],
  ['does nothing by itself in the summary', 'summary', 'follow', [], []],
])('%s', async (_, way, mode, scored, expected) => {
  // The longest case needs 3 seconds for each of two sentences, so 10 seconds leave time to show
  // that nothing more follows.
  open(way, mode, scored);
  await seconds(10);
  expect(heard).toEqual(expected);
  // A score for 'two' moves curIndex to 2, where there is no unit, and the runner then calls
  // finish. Cases without 'record two' never get there.
  expect(finish).toHaveBeenCalledTimes(expected.includes('record two') ? 1 : 0);
});

it('takes up another mode with the next sentence', async () => {
  const { runner } = open('sentences', 'follow');
  await seconds(1);
  // Sentence one has already begun in `follow`, so it still gets its recording after the original;
  // only sentence two skips the original.
  runner.workMode = 'speed';
  await seconds(10);
  expect(heard).toEqual(['original at 0', 'record one', 'record two']);
});

it.each([
  ['silence', '未检测到语音'],
  ['no score', '评分超时'],
] as const)(
  'after %s the student reads why, keeps the old score, and may go on',
  async (how, why) => {
    const { runner, item } = open('sentences', 'speed');
    await seconds(2.6);
    // Sentence one has its score by now, so the new outcome meets sentence two, which therefore
    // doesn't lead on.
    outcome = how;
    await seconds(10);
    expect([item.curIndex, heard]).toEqual([1, ['record one', 'record two']]);
    expect(toast).toHaveBeenCalledWith(why);
    item.curIndex = 0;
    // Reads sentence one again with the failing outcome; its earlier 80 must survive.
    runner.record();
    await seconds(10);
    expect([item.curIndex, item.recordList[0]?.recordResult.score]).toEqual([0, 80]);
    runner.toNext();
    // No time passes, but pending promises settle, which the move to the next unit needs.
    await seconds(0);
    expect(item.curIndex).toBe(1);
  },
);

it('records once when the student is faster than the page', async () => {
  const { runner } = open('words', 'speed');
  // Comes before the runner's own recording has begun; only one of the two may go through.
  runner.record();
  await seconds(10);
  expect(heard).toEqual(['record one']);
});

it('drops a recording for a pause, then begins the sentence again', async () => {
  const { runner, item } = open('sentences', 'follow');
  await seconds(2);
  // The second tap must not open a second dialog.
  void runner.toPause();
  void runner.toPause();
  await seconds(10);
  expect([showPauseDialog.mock.calls.length, item.curIndex]).toEqual([1, 0]);
  answer('continue');
  // Enough for the original and the start of a new recording, both repeated because the first take
  // was dropped.
  await seconds(1.5);
  expect(heard).toEqual(['original at 0', 'record one', 'original at 0', 'record one']);
});

it('keeps a score that comes during a pause, and begins nothing meanwhile', async () => {
  const { runner, item } = open('sentences', 'speed');
  await seconds(2);
  expect(runner.isEvaluating).toBe(true);
  // Evaluating, unlike recording, isn't dropped by a pause: the score arrives and curIndex moves
  // to 1, but sentence two waits for the answer.
  void runner.toPause();
  await seconds(10);
  expect([item.curIndex, item.recordList[0]?.recordResult.score]).toEqual([1, 80]);
  expect(heard).toEqual(['record one']);
  answer('continue');
  await seconds(1);
  expect(heard).toEqual(['record one', 'record two']);
});

it('whoever goes on while they speak is scored first, and stays when nothing was heard', async () => {
  const { runner, item } = open('summary', 'follow');
  const away = vi.fn();
  runner.record();
  void runner.move(away);
  await seconds(1);
  // The recording is not scored yet, so the move has to wait.
  expect(away).not.toHaveBeenCalled();
  await seconds(2);
  expect([away.mock.calls.length, item.recordList[0]?.recordResult.score]).toEqual([1, 80]);

  outcome = 'silence';
  runner.record();
  void runner.move(away);
  await seconds(5);
  // Still the one call from before: a silent recording cancels the move.
  expect(away).toHaveBeenCalledTimes(1);
});

it('a better try counts when the student goes on while they still speak, and no word is skipped', async () => {
  const { runner, item } = open('words', 'follow', ['one']);
  runner.record();
  await seconds(0.5);
  runner.toNext();
  // Two taps during one recording may advance by one word only.
  runner.toNext();
  await seconds(5);
  expect([item.curIndex, item.recordList[0]?.recordResult.score]).toEqual([1, 80]);

  // A sentence leads on by itself.
  outcome = 'silence';
  const text = open('sentences', 'speed');
  await seconds(5);
  outcome = 'score';
  text.runner.record();
  await seconds(0.5);
  text.runner.toNext();
  // 0.5 + 1.7 = 2.2 seconds cover the 2 seconds of recording and scoring. The score moves curIndex
  // to 1 by itself, and the waiting tap must not make it 2.
  await seconds(1.7);
  expect([text.item.curIndex, text.item.recordList[0]?.recordResult.score]).toEqual([1, 80]);
});

it('whoever leaves while the last sentence is scored keeps its score, and is led nowhere else', async () => {
  const { runner, item } = open('sentences', 'speed', ['one']);
  item.curIndex = 1;
  runner.goOn();
  await seconds(1.5);
  expect(runner.isEvaluating).toBe(true);
  void runner.toPause();
  answer('exit');
  await seconds(5);
  expect(item.recordList[1]?.recordResult.score).toBe(80);
  // A runner that still led on would pass the last sentence and call finish.
  expect([leave.mock.calls.length, finish.mock.calls.length]).toEqual([1, 0]);
});

it('counts no time while the app is away', async () => {
  const { item } = open('summary', 'follow');
  await seconds(3);
  const front = vi.spyOn(lifeCycle, 'inFront', 'get').mockReturnValue(false);
  await seconds(60);
  front.mockRestore();
  await seconds(2);
  // 3 seconds before and 2 after count; the 60 in between, with inFront false, don't.
  expect(item.useDuration).toBe(5);
});
