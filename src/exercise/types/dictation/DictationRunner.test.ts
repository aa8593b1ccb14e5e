/*
 * Runs the dictation runner against a mocked player and fake time, and checks which words sound,
 * when a tap moves on and when the dictation ends. The mocked player notes the key of each sound
 * in heard, and finish is a spy; both are cleared before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { exerciseWrite } from '../common/listening/exerciseWrite';
import { wordListenWriteItem } from './item';

/** The words that sound, in their order. */
const heard: string[] = [];
vi.mock('@/platform/player', () => ({
  materialPlayer: { stop: () => {} },
  promptPlayer: {
    stop: () => {},
    // Ends at once, so a test waits only for the look time and never for a sound.
    play: async (_: string, { key }: { key: string }) => {
      heard.push(key);
      return 'ended';
    },
  },
}));
vi.mock('../common/page/PauseDialog', () => ({}));
/**
 * Loaded after the mocks are set, so that the runner gets the mocked player.
 */
const { DictationRunner } = await import('./DictationRunner');

let page: AbortController;
const finish = vi.fn();

/**
 * Makes one word for each answer, where an empty string is a word not yet written, and starts the
 * runner.
 */
function open(...answers: string[]) {
  const item = wordListenWriteItem.create({
    writeList: answers.map((answer, at) =>
      exerciseWrite.create({
        writeId: String(at),
        answers: answer ? [answer] : [],
        originalAudioUrl: 'https://host/word.mp3',
      }),
    ),
  });
  const runner = new DictationRunner({
    item,
    signal: page.signal,
    store: () => {},
    leave: () => {},
    uniqueIdentify: 'practice',
    finish,
  });
  runner.goOn();
  return { item, runner };
}

beforeEach(() => {
  vi.useFakeTimers();
  page = new AbortController();
  heard.length = 0;
  finish.mockClear();
});
// Ends whatever still waits on the signal of the page, so nothing runs on into the next test.
afterEach(() => page.abort());

it('waits for no writer, but takes a double tap as one', async () => {
  const { item, runner } = open('', '', '', '');
  await vi.advanceTimersByTimeAsync(1000);
  runner.toNext();
  await vi.advanceTimersByTimeAsync(400);
  runner.toNext();
  // The second tap came 400 ms after the first with nothing written, so it was dropped. The two
  // written words below go on after only 50 ms each, which makes 3.
  expect(item.curIndex).toBe(1);
  for (const word of ['a', 'I']) {
    await vi.advanceTimersByTimeAsync(50);
    if (runner.word) runner.word.answers = [word];
    runner.toNext();
  }
  expect([item.curIndex, heard]).toEqual([3, ['0', '1', '2', '3']]);
});

it('plays only what is still to be written, and ends after the last word', async () => {
  const { item, runner } = open('tea', '');
  await vi.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual([]);
  runner.toNext();
  await vi.advanceTimersByTimeAsync(1000);
  expect([heard, finish.mock.calls.length]).toEqual([['1'], 0]);
  // Nothing is written here either, but 1000 ms have gone by, so this tap counts.
  runner.toNext();
  expect([item.curIndex, finish.mock.calls.length]).toEqual([2, 1]);
});
