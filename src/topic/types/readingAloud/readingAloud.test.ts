/*
 * Checks the reading-aloud question from file to steps. A complete file is the starting point, and
 * each case changes only the keys it is about.
 */
import { expect, it } from 'vitest';
import { countdown, play, video } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseReadingAloud } from './parse';
import { readingAloudSteps } from './steps';

/**
 * Each chapter has its own name in its sound, so a step that takes the wrong instruction shows up
 * at once.
 */
const file = {
  id: 8,
  name_conf: { name: '视频模仿朗读' },
  chap_info: ['watch', 'practise', 'listen', 'speak'].map((name) => ({
    intro_text: `Now# ${name}.`,
    intro_audio: `${name}.mp3`,
  })),
  prepare_time: [60],
  answer_time: 45,
  dis_text: 'A text',
  real_text: 'A text',
  real_audio: 'model.mp3',
  real_video: 'film.mp4',
};
/**
 * The changes are spread over the file, so a key set to undefined hides the value of the full
 * file.
 */
const parse = (changes = {}) =>
  parseReadingAloud(
    { ...file, ...changes },
    { biz: '2021', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers, and lets the film run along while the student speaks', () => {
  const item = parse();
  // The position in this list is the step number. The last step must carry withVideo, which comes
  // from passing the film to the recording.
  expect(readingAloudSteps(item)).toMatchObject([
    play('watch.mp3'),
    video('film.mp4'),
    play('practise.mp3'),
    countdown(60),
    play('listen.mp3'),
    play('model.mp3'),
    play('speak.mp3'),
    { do: 'record', withVideo: true },
  ]);
  // The '#' of the file has become a line break, and the space after it is gone.
  expect(item.speakingHint.hintText).toBe('Now\nspeak.');
});

it('takes a question without instructions, but none without its film', () => {
  const steps = readingAloudSteps(parse({ chap_info: [], prepare_time: [] }));
  // False marks the steps that have no source at all: the countdown and the recording. Absent
  // instructions still give steps with an empty source, so there are eight steps as before.
  expect(steps.map((step) => 'source' in step && step.source)).toEqual([
    '',
    'film.mp4',
    '',
    false,
    '',
    'model.mp3',
    '',
    false,
  ]);
  expect(() => parse({ real_video: undefined })).toThrow('real_video');
});
