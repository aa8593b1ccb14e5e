/*
 * Drives AudioProgress with a fake player whose position the tests set by hand. They check that
 * each recording keeps its own place while sharing one player, that seeking stays within the
 * duration, and that the speeds go round.
 */
import { configure, observable, observableRef } from 'mobx';
import { expect, it, vi } from 'vitest';

// The tests write to the observables directly, outside of MobX actions.
configure({ enforceActions: 'never' });
vi.mock('@/ui/toast', () => ({ toast: vi.fn() }));

/** A player whose clock the test turns. */
class Player {
  @observable accessor position = 0;
  @observableRef accessor playing: string | undefined;
  options: { from?: number; speed?: number; loop?: boolean } = {};
  /**
   * Does nothing until the first `play`, so that `stop` can be called before it.
   */
  end: (how: string) => void = () => {};

  play(source: string, options: object) {
    // The earlier recording must end before the position is set anew; otherwise its autorun would
    // still follow and take over the new start.
    this.stop();
    this.options = options;
    this.playing = source;
    this.position = this.options.from ?? 0;
    return new Promise((resolve) => {
      this.end = (how) => {
        this.playing = undefined;
        resolve(how);
      };
    });
  }
  stop = () => this.end('stopped');
  seek = (seconds: number) => {
    this.position = seconds;
  };
  setSpeed = vi.fn();
  setLoop = vi.fn();
}
const player = new Player();
vi.mock('@/platform/player', () => ({ materialPlayer: player }));
/**
 * Imported only now, because loading it runs the mock factory above, which needs `player` to
 * exist.
 */
const { AudioProgress } = await import('./AudioProgress');

const { signal } = new AbortController();

it('goes on where it was paused, also after another recording has played', async () => {
  const first = new AudioProgress('first', 60_000, signal);
  const second = new AudioProgress('second', 60_000, signal);
  void first.play();
  player.position = 12;
  void second.play();
  player.position = 40;
  expect([first.isPlaying, first.position, second.position]).toEqual([false, 12_000, 40_000]);

  // The second recording holds the player here, so these changes reach it only as options of the
  // next `play`.
  first.nextPlayRate();
  first.toggleCircleMode();
  const end = first.play();
  expect(player.options).toMatchObject({ from: 12, speed: 1.25, loop: true });
  player.end('ended');
  expect([await end, first.position, second.position]).toEqual(['ended', 0, 40_000]);
});

it('keeps to the recording when the student moves in it', () => {
  const audio = new AudioProgress('long', 60_000, signal);
  void audio.play();
  player.position = 57;
  // While dragged, the recording ignores the player: it stays at 20000 although the clock goes to
  // 58 seconds.
  audio.drag(20_000);
  player.position = 58;
  expect([audio.position, player.position]).toEqual([20_000, 58]);
  audio.seek(20_000);
  expect(player.position).toBe(20);
  audio.seek(62_000);
  expect(audio.position).toBe(60_000);
  audio.seek(-2000);
  expect(audio.position).toBe(0);

  // With a duration of 0, every seek is clamped to 0.
  const unknown = new AudioProgress('unknown', 0, signal);
  unknown.seek(5000);
  expect(unknown.position).toBe(0);
});

it('steps through the speeds and begins again', () => {
  const audio = new AudioProgress('any', 1000, signal);
  const rates = Array.from({ length: 6 }, () => {
    audio.nextPlayRate();
    return audio.playRate;
  });
  expect(rates).toEqual([1.25, 1.5, 2, 0.5, 0.75, 1]);
});
