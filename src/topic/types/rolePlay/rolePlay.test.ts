/*
 * Checks the order of the role play's steps and how the times are divided. Both tests build a file
 * with `parse`, turn it into steps, and then either compare, enter or run them.
 */
import { expect, it } from 'vitest';
import type { Recording, RecordRequest } from '@/answering/Recording';
import { countdown, play, video } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseRolePlay } from './parse';
import { rolePlaySteps } from './steps';

const ask = (id: string) => subQuestion(id, 1);
const answer = (id: string) => subQuestion(id, 2);
/**
 * The first answer has two wordings in a list and the second is a plain string, so parsing meets
 * both forms.
 */
const subQuestion = (id: string, type: number) => ({
  id,
  type,
  title_text: id,
  title_audio: `${id}.mp3`,
  answer: [['Yes.', 'Yes, it is.'], 'No.'],
  ext: { reply: 'Sure.' },
});
/**
 * `changes` comes last and so replaces any field above it. Four chapters are three fixed
 * instructions and one for an answer.
 */
const parse = (ques_list: unknown[], changes = {}) =>
  parseRolePlay(
    {
      id: 19,
      model_type_name: 'Role play',
      name_conf: { name: '角色扮演' },
      chap_info: [0, 1, 2, 3].map((at) => ({ intro_text: '', intro_audio: `hint${at}.mp3` })),
      prepare_time: 10,
      dis_text: 'At the station',
      real_text: '',
      real_audio: 'dialogue.mp3',
      ques_prepare_time: 20,
      ques_answer_time: 10,
      ques_play_num: 2,
      ans_prepare_time: 2,
      ans_answer_time: 2,
      ans_play_num: 1,
      ques_list,
      ...changes,
    },
    { biz: '2019', module: 'paper', entry: questionEntry.create() },
  );
/**
 * `toMatchObject` compares only the fields given, so this stands for any recording step.
 */
const record = { do: 'record' };

it('keeps the stored step numbers, whatever the number of questions', () => {
  // The kinds are interleaved on purpose, and `x` has an unknown type that must leave no step.
  const item = parse([ask('q1'), answer('a1'), ask('q2'), answer('a2'), subQuestion('x', 3)]);
  const steps = rolePlaySteps(item);
  // Two questions share 20 seconds to prepare, 10 each; two answers share 2 seconds, 1 each.
  expect(steps).toMatchObject([
    play('hint0.mp3'),
    countdown(10),
    play('dialogue.mp3', { countIn: true }),
    play('hint1.mp3'),
    ...[countdown(10), record, play('q1.mp3', { plays: { times: 2, current: 1 } })],
    ...[countdown(10), record, play('q2.mp3')],
    play('hint2.mp3'),
    ...[play('a1.mp3'), countdown(1), record],
    ...[play('a2.mp3'), countdown(1), record],
  ]);
  // Entering the steps in order moves the indexes, which end at the second question of each list.
  for (const step of steps) step.enter?.();
  expect([item.curQuesListIndex, item.curAnsListIndex]).toEqual([1, 1]);

  // Without a sound the video takes its place, and both later instructions stay although no
  // question follows them.
  expect(rolePlaySteps(parse([], { real_audio: '', real_video: 'talk.mp4' }))).toMatchObject([
    play('hint0.mp3'),
    countdown(10),
    video('talk.mp4'),
    play('hint1.mp3'),
    play('hint2.mp3'),
  ]);
});

it('shares the time to speak among the questions, and always leaves a second', async () => {
  const item = parse([ask('q1'), ask('q2'), ask('q3'), answer('a1'), answer('a2'), answer('a3')]);
  const limits: number[] = [];
  const recording = {
    recordAndScore: async ({ limit }: RecordRequest) => {
      limits.push(limit);
      return item.topicRecord.recordResult;
    },
  } as unknown as Recording;
  const session = { uniqueIdentify: '', mediaOf: () => undefined };
  for (const step of rolePlaySteps(item)) {
    if (step.do === 'record') await step.take(recording, session, new AbortController().signal);
  }
  // Limits are in milliseconds. 10 seconds among three give 3 each; 2 among three would round down
  // to 0, so each gets 1.
  expect(limits).toEqual([3000, 3000, 3000, 1000, 1000, 1000]);
});
