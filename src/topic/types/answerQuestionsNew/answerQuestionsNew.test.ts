/*
 * Checks both parsers of this type together with the steps they share. Each test adds its own
 * times to a common file and compares the resulting countdowns, prompts and records by their place
 * in the list.
 */
import { expect, it } from 'vitest';
import { countdown, play, video } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseAnswerQuestionsNew, parseBriefAndAnswer } from './parse';
import { answerQuestionsNewSteps } from './steps';

const file = {
  name_conf: { name: '听后回答' },
  chap_info: [{ intro_audio: 'intro.mp3' }],
  title_text: 'W: Hello.',
  title_audio: 'talk.mp3',
  art_play_num: 2,
  ques_list: ['1', '2'].map((id) => ({
    id,
    title_text: `Question ${id}`,
    title_audio: `${id}.mp3`,
    answer: [['Yes.']],
    ext: {},
  })),
};
/**
 * Code 2046 takes the brief parser, any other the plain one. The code is also set on the result,
 * because isBrief reads biz from the item to decide on the times.
 */
function parse(biz: string, changes: object) {
  const parser = biz === '2046' ? parseBriefAndAnswer : parseAnswerQuestionsNew;
  const context = { biz, module: 'paper', entry: questionEntry.create() } as const;
  return { ...parser({ ...file, ...changes }, context), biz };
}
const record = { do: 'record' };

// An answer_time of 41 over two questions gives 20 each. The times of zero still make steps, which
// keeps the places of the later ones.
it('keeps the stored step numbers, with a time to read and one before each question', () => {
  const times = { prepare_time: 20, sub_prepare_time: 3, answer_time: 41 };
  const item = parse('2025', times);
  expect(item.recordList[0]?.countdownTime).toBe(20);
  expect(answerQuestionsNewSteps(item)).toMatchObject([
    play('intro.mp3'),
    countdown(20),
    play('talk.mp3', { plays: { times: 2, current: 1 } }),
    ...[countdown(0), play('1.mp3'), countdown(3), record],
    ...[countdown(0), play('2.mp3'), countdown(3), record],
    countdown(0),
  ]);

  // With a video, the first step shows it in place of the audio. The list in time replaces
  // prepare_time: 15 goes before the recording and 5 before the first question. Nothing is left
  // for the second, so step 7 counts down from 0.
  const chapter = { intro_audio: 'intro.mp3', intro_video: 'intro.mp4' };
  const steps = answerQuestionsNewSteps(
    parse('2025', { ...times, time: [15, '5'], chap_info: [chapter] }),
  );
  expect(steps.slice(0, 2)).toMatchObject([video('intro.mp4'), countdown(15)]);
  expect([steps[3], steps[7]]).toMatchObject([countdown(5), countdown(0)]);
});

// Here the times 4 and 5 belong to the two questions, and the countdown before the recording is 0.
it('gives each question of brief and answer times of its own, and none to read them all', () => {
  const brief = { question_prefix: '简述短文', prepare_time: [30, 20], answer_time: [40, 60] };
  const item = parse('2046', { ...brief, time: [4, 5] });
  expect(item.topicTitle).toBe('简述短文');
  expect(item.recordList.map(({ countdownTime }) => countdownTime)).toEqual([40, 60]);
  expect(answerQuestionsNewSteps(item)).toMatchObject([
    play('intro.mp3'),
    countdown(0),
    play('talk.mp3'),
    ...[countdown(4), play('1.mp3'), countdown(30), record],
    ...[countdown(5), play('2.mp3'), countdown(20), record],
    countdown(0),
  ]);
  // One answer time for two questions makes the parser throw, naming the field.
  expect(() => parse('2046', { ...brief, answer_time: [40] })).toThrow('answer_time');
});
