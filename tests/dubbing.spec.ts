import type { Page } from '@playwright/test';
import { say } from './microphone.ts';
import { goOn } from './practices.ts';
import { button, expect, setFront, showAll, signIn, tab, test } from './road.ts';

const clip = 'resource/practices/the-big-shadow';

interface Line {
  start: number;
  duration: number;
}

/**
 * The two lines that the clips are left with, in ms. A student begins after a third of a second: later
 * than the speaker of the first line, and earlier than that of the second.
 */
const lines: Line[] = [
  { start: 5250, duration: 2250 },
  { start: 19_750, duration: 2250 },
];

interface Clip {
  sentence: Line[];
  /** Its sound without the voices. */
  video_audio: string;
}

/** Changes the clips that the server hands out from now on. */
const changeClips = (page: Page, change: (clip: Clip) => void) =>
  page.route(/getDubbDetails|getsyncdetail/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    for (const { text } of Object.values<{ text: Clip }>(json.data.ques_detail)) {
      text.sentence = lines.map((line, at) => ({ ...text.sentence[at], ...line }));
      change(text);
    }
    await route.fulfill({ response, json });
  });

test.beforeEach(({ page }) => changeClips(page, () => {}));

const score = (page: Page) => page.locator('li:not([inert]) [data-passed]');

async function speakBoth(page: Page) {
  await say(page, { file: 'server/content/clips/give-me-a-hand.mp4', from: 4957, length: 1320 });
  await goOn(page, '录音');
  // The picture runs along, so that the student can keep to the lips.
  const isSilent = (video: HTMLVideoElement) => !video.paused && video.muted;
  await expect.poll(() => page.locator('video').evaluate(isSilent)).toBe(true);
  await expect(score(page)).toBeVisible();
  await goOn(page, '下一句');
  await goOn(page, '录音');
  await expect(score(page)).toBeVisible();
}

/** Lets nothing through that a film is made with, until it is called again. */
async function breakComposer(page: Page) {
  const maker = /composer|ffmpeg/;
  await page.route(maker, (route) => route.abort());
  return () => page.unroute(maker);
}

/** Plays the film of a report, and gives its address. */
async function playFilm(page: Page): Promise<string> {
  await button(page, '播放配音作品').click();
  const film = page.locator('video');
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime))
    .not.toBe(0);
  return (await film.getAttribute('src')) ?? '';
}

/**
 * Compares a film with its clip: how much longer it is, whether a picture differs, how much later the
 * first word of each line comes, in ms, and each quarter of a second how loud it is besides the clip's
 * background, and how much of that is left.
 */
const compare = (page: Page, film: string) =>
  page.evaluate(
    async ([film, clip, lines]) => {
      const context = new OfflineAudioContext(1, 1, 16_000);
      const sound = async (address: string) =>
        context.decodeAudioData(await (await fetch(address)).arrayBuffer());
      const picture = async (address: string) => {
        const video = document.createElement('video');
        video.src = address;
        video.currentTime = 12;
        await new Promise((resolve) => video.addEventListener('seeked', resolve));
        const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight);
        const pen = canvas.getContext('2d');
        pen?.drawImage(video, 0, 0);
        return String(pen?.getImageData(0, 0, canvas.width, canvas.height).data);
      };
      const [whole, background] = [await sound(film), await sound(`${clip}.mp3`)];
      const [heard, behind] = [whole.getChannelData(0), background.getChannelData(0)];
      const original = (await sound(`${clip}.mp4`)).getChannelData(0);
      /** A word begins where a line gets a fifth as loud as it ever is, besides the background. */
      const firstWord = ({ start, duration }: Line, spoken: Float32Array) => {
        const powers = Array.from({ length: duration / 10 }, (_, place) => {
          let power = 0;
          const from = 16 * (start + 10 * place);
          for (let at = from; at < from + 160; at++) {
            power += ((spoken[at] ?? 0) - (behind[at] ?? 0)) ** 2;
          }
          return power;
        });
        return 10 * powers.findIndex((power) => power > Math.max(...powers) / 25);
      };
      const quarters = [];
      for (let from = 0; from + 4000 <= behind.length; from += 4000) {
        let [besides, both, alone] = [0, 0, 0];
        for (let at = from; at < from + 4000; at++) {
          const [one = 0, other = 0] = [heard[at], behind[at]];
          besides += (one - other) ** 2;
          both += one * other;
          alone += other ** 2;
        }
        quarters.push({ voice: Math.sqrt(besides / alone), background: both / alone });
      }
      return {
        longer: whole.duration - background.duration,
        isSamePicture: (await picture(film)) === (await picture(`${clip}.mp4`)),
        late: lines.map((line) => firstWord(line, heard) - firstWord(line, original)),
        quarters,
      };
    },
    [film, clip, lines] as const,
  );

test('a dubbed clip keeps its pictures and its background, and has the own voice in time with the lips, on any device', async ({
  page,
  browser,
  baseURL,
}) => {
  test.slow();
  await signIn(page);
  await button(page, /大大的影子/).click();
  await button(page, /^cookie/).click();
  await button(page, '配音学习').click();
  await speakBoth(page);
  // What the film is made with has come while the student spoke.
  await breakComposer(page);
  await goOn(page, '完成配音');
  const { longer, isSamePicture, late, quarters } = await compare(page, await playFilm(page));
  expect(Math.abs(longer)).toBeLessThan(0.05);
  expect(isSamePicture).toBe(true);
  for (const time of late) expect(Math.abs(time)).toBeLessThan(60);
  for (const { start, duration } of lines) {
    const spoken = quarters.slice(start / 250, (start + duration) / 250);
    expect(spoken.filter(({ voice }) => voice > 2).length).toBeGreaterThanOrEqual(3);
    const left = spoken.reduce((sum, { background }) => sum + background, 0) / spoken.length;
    expect(left).toBeGreaterThan(0.3);
  }
  // After a line, the background takes a moment to come back.
  const isOutside = (ms: number) =>
    lines.every(({ start, duration }) => ms < start || ms >= start + duration + 500);
  const elsewhere = quarters.filter((_, at) => isOutside(at * 250));
  expect(Math.max(...elsewhere.map(({ voice }) => voice))).toBeLessThan(0.2);

  const other = await browser.newPage({ baseURL });
  await signIn(other);
  await showAll(other, '趣味配音');
  await button(other, '历史配音').click();
  await button(other, /大大的影子/).click();
  await playFilm(other);
  await other.close();
});

test('a film that fails and an app that is killed cost no take; the student can hand in without a film', async ({
  page,
}) => {
  await signIn(page);
  await button(page, /大大的影子/).click();
  await breakComposer(page);
  await button(page, '配音学习').click();
  await speakBoth(page);
  await goOn(page, '完成配音');
  await expect(page.getByText('视频合成失败！')).toBeVisible();
  await page.reload();

  await showAll(page, '趣味配音');
  await page.getByRole('tab', { name: '小学' }).click();
  await button(page, /进行中.*大大的影子/).click();
  await button(page, '配音学习').click();
  await expect(page.getByText('2/2')).toBeVisible();
  await expect(score(page)).toBeVisible();
  await goOn(page, '完成配音');
  await button(page, '直接提交').click();
  await button(page, '播放配音作品').click();
  await expect(page.getByText('视频合成失败，后续版本优化')).toBeVisible();
  await page.goBack();
  await expect(button(page, /已完成.*大大的影子/)).toBeVisible();
});

test('a homework to dub gets its film at the second try, also without a sound to lay it over', async ({
  page,
  fault,
}) => {
  await changeClips(page, (clip) => {
    clip.video_audio = '';
  });
  await signIn(page);
  await tab(page, '布置');
  await button(page, /电影配音/).click();
  await button(page, '开始作答').click();
  await expect(page.getByText('其他相关视频')).toHaveCount(0);
  const mend = await breakComposer(page);
  await button(page, '配音学习').click();
  await speakBoth(page);
  await goOn(page, '完成配音');
  await expect(button(page, '继续合成')).toBeVisible();
  await mend();
  await fault({
    path: '/common/storage/getPass',
    times: 1,
    reply: { status: 400, type: 'text/plain', body: '存储空间维护中' },
  });
  await button(page, '继续合成').click();
  await expect(page.getByText('存储空间维护中')).toBeVisible({ timeout: 30_000 });
  await button(page, '继续上传').click();
  await button(page, '交卷并查看结果').click();
  await playFilm(page);
});

test('a clip waits for a student who is away, and so does their own film', async ({ page }) => {
  await signIn(page);
  const tile = button(page, /大大的影子/);
  await tile.waitFor();
  await setFront(page, false);
  await tile.click();
  const isPlaying = () =>
    page.locator('video').evaluate((video: HTMLVideoElement) => !video.paused);
  await expect(button(page, '继续答题')).toBeVisible();
  await page.waitForTimeout(1000);
  expect(await isPlaying()).toBe(false);
  await setFront(page, true);
  await button(page, '继续答题').click();
  await expect.poll(isPlaying).toBe(true);

  await page.route('**/practiceRecordans', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.data.answers[0].compose.compose_video = `/${clip}.mp4`;
    await route.fulfill({ response, json });
  });
  await button(page, '答题卡').click();
  await button(page, '交卷并查看结果').click();
  await button(page, '播放配音作品').click();
  await expect.poll(isPlaying).toBe(true);
  await setFront(page, false);
  expect(await isPlaying()).toBe(false);
});
