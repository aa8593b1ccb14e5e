import type { Page } from '@playwright/test';
import { changePaper, openSet, start } from './papers.ts';
import { expect, test } from './road.ts';

const recording = (page: Page) => page.getByText('录音中');

/** Opens a paper that begins with a sentence to read, with half a minute for it. */
async function readSentence(page: Page) {
  await openSet(page);
  await changePaper(page, 3102, {
    only: ({ name }) => name === '句子跟读',
    edit: (file) =>
      JSON.parse(JSON.stringify(file), (key, value) => {
        if (key.endsWith('answer_time')) return 30;
        if (key.endsWith('_time')) return Array.isArray(value) ? value.map(() => 1) : 1;
        return typeof value === 'string' && value.endsWith('.mp3') ? '' : value;
      }),
  });
  await start(page, '考试模式', 1);
}

test('back and on again while the microphone still opens: the next recording runs', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia;
    let openings = 0;
    mediaDevices.getUserMedia = async (wanted) => {
      document.title = `opening ${++openings}`;
      if (openings === 1) await new Promise((resolve) => setTimeout(resolve, 5000));
      return open(wanted);
    };
  });
  await readSentence(page);
  await expect(page).toHaveTitle('opening 1', { timeout: 15_000 });
  await page.goBack();
  await page.getByRole('button', { name: '取消' }).click();
  await expect(recording(page)).toBeVisible({ timeout: 10_000 });
});

test('a microphone that falls silent for good ends the recording, and the next one works', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const Original = window.AudioContext;
    window.AudioContext = class extends Original {
      constructor(options?: AudioContextOptions) {
        super(options);
        // The recorder's own; the others belong to the test's microphone.
        if (options?.sampleRate) document.addEventListener('break', () => this.suspend());
      }
    };
  });
  await readSentence(page);
  await expect(recording(page)).toBeVisible({ timeout: 15_000 });
  await page.evaluate(() => document.dispatchEvent(new Event('break')));
  await expect(page.getByText('麦克风已断开')).toBeVisible({ timeout: 10_000 });
  await page.getByRole('button', { name: '重新录音' }).click();
  await expect(recording(page)).toBeVisible({ timeout: 10_000 });
});
