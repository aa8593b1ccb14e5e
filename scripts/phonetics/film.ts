/** Films the teaching video of a sound: twice alone, then in a word. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { type PhoneticSound, withoutBrackets } from '../../server/content/phonetics/index.ts';
import { lengthOf, run } from '../tools.ts';
import { poseAt, sayAlone, sayWord } from './movement.ts';
import { scene } from './scene.ts';
import { speakSound, speakWord } from './voice.ts';

/**
 * Builds one video in a fixed order. The sounds are spoken into files, their lengths set the start
 * times, and the same times place both the sound in the mix and the mouth movements. The mix must
 * be finished before ffmpeg starts, as ffmpeg reads it while screenshots of the page come in
 * through its input.
 */
const framesPerSecond = 20;

export async function film(page: Page, sound: PhoneticSound, work: string, video: string) {
  // The code in each name keeps films made at the same time in one work folder apart.
  const [alone, word, whole] = ['alone', 'word', 'whole'].map((name) =>
    join(work, `${sound.code}-${name}.wav`),
  ) as [string, string, string];
  const [letters, phonetic] = sound.words[0] ?? ['', ''];
  await speakSound(sound, alone);
  await speakWord(withoutBrackets(letters), phonetic, word);
  const [soundLength, wordLength] = [await lengthOf(alone), await lengthOf(word)];

  // In seconds. With a sound of 0.4 and a word of 0.6, the starts are 0.7, 1.9 and 3.4, and the
  // end is 4.9.
  const first = 0.7;
  const second = first + Math.max(1.2, soundLength + 0.7);
  const third = second + Math.max(1.5, soundLength + 1);
  const end = third + wordLength + 0.9;
  await mix([alone, first], [alone, second], [word, third], end, whole);

  const movement = [
    ...sayAlone(sound, first, soundLength),
    ...sayAlone(sound, second, soundLength),
    ...sayWord(phonetic, third, wordLength),
  ];
  const encoder = encode(whole, video);
  // Listens before the first frame: an exit that came earlier would be missed, and the wait below
  // would never end.
  const ended = once(encoder, 'exit');
  for (let frame = 0; frame < end * framesPerSecond; frame++) {
    const time = frame / framesPerSecond;
    // Rises from 0 to 1 between 0.7 and 0.4 seconds before the word is spoken.
    const wordShare = Math.min(1, Math.max(0, (time - third + 0.7) / 0.3));
    const picture = scene(sound, { pose: poseAt(movement, time), time, word: wordShare });
    await page.evaluate((svg) => {
      document.body.innerHTML = svg;
    }, picture);
    const bytes = await page.screenshot({ type: 'jpeg', quality: 95 });
    // Waits when ffmpeg falls behind, so that pictures don't pile up in memory.
    if (!encoder.stdin.write(bytes)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [code] = await ended;
  if (code) throw new Error(`ffmpeg could not make the video of ${sound.symbol}.`);
}

type Placed = [file: string, start: number];

async function mix(one: Placed, two: Placed, three: Placed, end: number, to: string) {
  // adelay counts in milliseconds: a start of 0.7 becomes 700.
  const delays = [one, two, three].map(([, start], at) => `[${at}]adelay=${start * 1000}[s${at}]`);
  // Without normalize=0, amix would make each sound quieter.
  const all = `${delays.join(';')};[s0][s1][s2]amix=3:normalize=0,apad=whole_dur=${end}`;
  const inputs = [one, two, three].flatMap(([file]) => ['-i', file]);
  await run('ffmpeg', ['-loglevel', 'error', '-y', ...inputs, '-filter_complex', all, to]);
}

function encode(soundFile: string, to: string) {
  const input = [
    '-f',
    'image2pipe',
    '-framerate',
    String(framesPerSecond),
    '-c:v',
    'mjpeg',
    '-i',
    '-',
  ];
  const picture =
    '-c:v libx264 -profile:v baseline -preset veryslow -tune animation -crf 27 -g 100';
  const format = '-pix_fmt yuv420p -threads 1 -c:a aac -b:a 40k -movflags +faststart -bitexact';
  const options = [...picture.split(' '), ...format.split(' '), '-map_metadata', '-1'];
  const args = ['-loglevel', 'error', '-y', ...input, '-i', soundFile, ...options, to];
  return spawn('ffmpeg', args, { stdio: ['pipe', 'inherit', 'inherit'] });
}
