/*
 * Parses one small file with two people and checks both the steps and the records made from it.
 * `parse` lays changes over the whole file at its top level, so a test replaces a key such as
 * ques_list entirely.
 */
import { expect, it } from 'vitest';
import { countdown, play, video } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseQuickResponse } from './parse';
import { quickResponseSteps } from './steps';

/**
 * The second person has no length and neither has a cover, which tries the defaults.
 */
const file = {
  name_conf: { name: '快速应答' },
  chap_info: [{ intro_audio: 'intro.mp3' }],
  prepare_time: 2,
  answer_time: 16,
  ques_list: ['1', '2'].map((id) => ({
    id,
    title_video: `${id}.mp4`,
    video_duration: id === '1' ? '00:06' : undefined,
    answer: [['Never mind.']],
    ext: {},
  })),
};
const parse = (changes = {}) =>
  parseQuickResponse(
    { ...file, ...changes },
    { biz: '2045', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers; who has spoken stands still while the student answers', () => {
  const steps = quickResponseSteps(parse());
  // toMatchObject also compares the length of arrays, so an added or missing step fails here: 1 +
  // 2 × 3 + 1 = 8.
  expect(steps).toMatchObject([
    play('intro.mp3'),
    ...[countdown(2), video('1.mp4'), { do: 'record', withVideo: false }],
    ...[countdown(2), video('2.mp4'), { do: 'record', withVideo: false }],
    countdown(0),
  ]);
  // A chapter with a video instead of a sound makes the first step a video, still in the same
  // place.
  const chapter = { intro_video: 'intro.mp4' };
  expect(quickResponseSteps(parse({ chap_info: [chapter] }))[0]).toMatchObject(video('intro.mp4'));
});

it('shares the time to speak, and takes a film without its length and cover', () => {
  expect(parse().recordList).toMatchObject([
    { countdownTime: 8, recordQuestionText: '00:06', recordQuestionPicUrl: '' },
    { countdownTime: 8, recordQuestionText: '00:00' },
  ]);
  // The error must name the key that is missing.
  expect(() => parse({ ques_list: [{ id: '1', answer: [], ext: {} }] })).toThrow('title_video');
});
