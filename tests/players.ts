/** What can be heard in the browser. */
import type { Page } from '@playwright/test';
import { expect } from './road.ts';

declare global {
  interface Window {
    players: Set<HTMLMediaElement>;
  }
}

/** Must come before the page is opened. */
export const watchPlayers = (page: Page) =>
  page.addInitScript(() => {
    window.players = new Set();
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function start() {
      window.players.add(this);
      return play.call(this);
    };
  });

/** Whatever sounds: where it is, how fast it plays, and whether it begins again. */
export const sounding = (page: Page) =>
  page.evaluate(() =>
    [...window.players]
      .filter(({ paused }) => !paused)
      .map(({ currentTime, playbackRate, loop }) => ({ currentTime, playbackRate, loop })),
  );

/** Waits until a recording has come as far as this second; a tone is over soon. */
export const hear = (page: Page, from: number) =>
  expect
    .poll(async () => (await sounding(page))[0]?.currentTime, { intervals: [50] })
    .toBeGreaterThan(from);
