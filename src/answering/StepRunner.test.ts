/*
 * Runs StepRunner over short lists of steps on a fake clock and checks which step it is in, what
 * it played and when it hands over to `next`. The sound player, the dialog and the recording are
 * replaced, so time passes only when a test advances it. `run` builds a host around the given
 * steps and starts the runner at the saved `curIndex`. The record of plays and the dialog mock are
 * shared by the tests and emptied before each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { countdown, each, play, playsOf, type Step, video } from './steps';

const played: string[] = [];
vi.mock('@/platform/player', () => ({
  promptPlayer: {
    play: async (source: string, { signal }: { signal: AbortSignal }) => {
      played.push(source);
      await new Promise((resolve) => {
        const timer = setTimeout(resolve, 1000);
        // An aborted play resolves instead of rejecting; the runner's own check of the signal
        // after the play is what ends the step.
        signal.addEventListener('abort', () => {
          clearTimeout(timer);
          resolve(undefined);
        });
      });
    },
  },
}));
/**
 * Holds the resolver of the dialog opened last, so a test answers only that one.
 */
let answer: (choice: string) => void;
const showCommonDialog = vi.fn((_options: unknown) => new Promise((resolve) => (answer = resolve)));
vi.mock('@/ui/CommonDialog', () => ({
  showCommonDialog: (options: unknown) => showCommonDialog(options),
}));
vi.mock('./Recording', () => ({ Recording: class {}, MicrophoneRefused: class {} }));
const { StepRunner } = await import('./StepRunner');

const next = vi.fn();
const leave = vi.fn();
/**
 * The default item is made anew on each call, so the `curIndex` that one run advances doesn't
 * reach the next.
 */
const run = (
  steps: Step[],
  item = { curIndex: 1, useDuration: 0 },
  Runner: typeof StepRunner = StepRunner,
) => {
  const runner = new Runner({
    item,
    steps,
    signal: new AbortController().signal,
    uniqueIdentify: '',
    mediaOf: (reference) => (reference === 'missing' ? undefined : reference),
    store: () => {},
    next,
    leave,
  });
  runner.goOn();
  return { runner, item };
};

beforeEach(() => {
  // `performance` is faked along with the timers, because countdowns and skips measure against
  // `performance.now()`.
  vi.useFakeTimers({
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'performance'],
  });
  played.length = 0;
  next.mockClear();
  showCommonDialog.mockClear();
});
afterEach(() => vi.useRealTimers());

it('walks through the steps by itself, and what cannot be played is over soon', async () => {
  const story = { originalAudioPlays: 2, originalAudioCurrentPlay: 1 };
  const { runner, item } = run([
    play('hint'),
    play('missing'),
    countdown(2),
    play('story', { plays: playsOf(story, 'originalAudio') }),
  ]);
  // The hint ends at 1000 ms and the missing sound holds its step for 2000 more, so the countdown
  // has just begun with 2 left.
  await vi.advanceTimersByTimeAsync(3000);
  expect([item.curIndex, runner.left]).toEqual([3, 2]);
  await vi.advanceTimersByTimeAsync(4000);
  expect(played).toEqual(['hint', 'story', 'story']);
  // Whoever comes back later hears the story as often again.
  expect(story.originalAudioCurrentPlay).toBe(1);
  expect(next).toHaveBeenCalledTimes(1);
});

it('asks once on the way back, and starts the step again after a "no"', async () => {
  const { runner } = run([play('hint'), countdown(5)]);
  await vi.advanceTimersByTimeAsync(3000);
  expect(runner.left).toBe(3);
  void runner.toBack();
  void runner.toBack();
  await vi.advanceTimersByTimeAsync(9000);
  expect(showCommonDialog).toHaveBeenCalledTimes(1);
  expect(next).not.toHaveBeenCalled();
  answer('cancel');
  await vi.advanceTimersByTimeAsync(10);
  expect(runner.left).toBe(5);
});

it('goes on after a talk that breaks off, as when customer service is out of reach', async () => {
  const { runner } = run([countdown(5)]);
  await vi.advanceTimersByTimeAsync(2000);
  void runner.talk(() => Promise.reject(new Error('no chat'))).catch(() => {});
  // 3 were left when the talk began. The step starts again at 5, and one second later 4 are left.
  await vi.advanceTimersByTimeAsync(1000);
  expect(runner.left).toBe(4);
});

it('skips the step that was meant: one for a double tap, none that has just begun', async () => {
  const { runner, item } = run([countdown(5), countdown(2), countdown(5)]);
  await vi.advanceTimersByTimeAsync(600);
  runner.skip();
  await vi.advanceTimersByTimeAsync(300);
  runner.skip();
  expect(item.curIndex).toBe(2);
  // Step 2 began at 600 ms and ends by itself at 2600. The skip at 2800 meets a step only 200 ms
  // old and is ignored.
  await vi.advanceTimersByTimeAsync(1900);
  runner.skip();
  await vi.advanceTimersByTimeAsync(10);
  expect(item.curIndex).toBe(3);
});

it('says the number once, and rests between two plays', async () => {
  const question = { recordAudioPlays: 2, recordAudioCurrentPlay: 1 };
  const plays = playsOf(question, 'recordAudio');
  const { runner } = run([play('question', { before: 'number', plays, pause: 3 })]);
  // The number and the question take 2000 ms and the rest runs until 5000, so at 4500 half a
  // second is left, rounded up to 1.
  await vi.advanceTimersByTimeAsync(4500);
  expect([played, runner.left]).toEqual([['number', 'question'], 1]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(played).toEqual(['number', 'question', 'question']);

  // Taken up again in the second play.
  run([play('question', { before: 'number', plays })]);
  // `plays.current` is already 2, so neither the number nor a further repeat follows.
  await vi.advanceTimersByTimeAsync(10);
  expect(played.slice(3)).toEqual(['question']);
});

it('leaves once, when nothing is on its way any more, and not under a dialog', async () => {
  let settle = (_: boolean) => {};
  class Scoring extends StepRunner {
    protected override settled = () => new Promise<boolean>((resolve) => (settle = resolve));
  }
  const { runner } = run([countdown(50)], undefined, Scoring);
  const back = vi.fn();
  void runner.move(back);
  void runner.move(back);
  settle(true);
  await vi.advanceTimersByTimeAsync(10);
  expect(back).toHaveBeenCalledTimes(1);

  void runner.move(back);
  void runner.toBack();
  settle(true);
  answer('cancel');
  await vi.advanceTimersByTimeAsync(10);
  expect(back).toHaveBeenCalledTimes(1);
});

it('goes on where a saved question was, in the right part of its loop', async () => {
  const item = { curIndex: 4, useDuration: 0, part: 0 };
  run(
    each(['a', 'b', 'c'], item, 'part', (name) => [play(name), countdown(1)]),
    item,
  );
  // Two steps for each name make step 4 the countdown of 'b'. The stale part 0 becomes 1, and 'b'
  // isn't played again.
  await vi.advanceTimersByTimeAsync(10);
  expect(item.part).toBe(1);
  await vi.advanceTimersByTimeAsync(1000);
  expect([item.part, played]).toEqual([2, ['c']]);
});

it('waits for the end of a video, which stands still under a dialog', async () => {
  const { runner, item } = run([video('missing'), video('clip'), countdown(5)]);
  await vi.advanceTimersByTimeAsync(10);
  expect([item.curIndex, runner.playing]).toEqual([2, true]);
  void runner.toBack();
  await vi.advanceTimersByTimeAsync(10);
  expect(runner.playing).toBe(false);
  answer('cancel');
  await vi.advanceTimersByTimeAsync(10);
  expect(runner.playing).toBe(true);
  // No timer ends a video step. After the dialog the step has started afresh, and this call
  // resolves its new promise.
  runner.videoEnded();
  await vi.advanceTimersByTimeAsync(10);
  expect(item.curIndex).toBe(3);
});
