/*
 * Checks the parser and the step list together, by parsing a small file and comparing the steps
 * that come out of it. The whole list is compared because step numbers are stored: an inserted or
 * moved step would shift those after it.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseSceneAskAnswer } from './parse';
import { sceneAskAnswerSteps } from './steps';

/**
 * The second answer group is left empty on purpose: it must still give an empty string in both
 * text lists, so that the groups keep their positions.
 */
const subQuestion = (id: string, type: number) => ({
  id,
  type,
  title_text: id,
  answer: [['shown', 'scored'], []],
  ext: {},
});
const parse = (ques_list: unknown[]) =>
  parseSceneAskAnswer(
    {
      id: 36,
      name_conf: { name: '情景提问和回答' },
      first_intro_text: 'Ask.#You are in a garden.',
      first_intro_audio: 'scene.mp3',
      first_total_prepare_time: 10,
      first_xiaoti_prepare_time: 5,
      second_intro_text: '',
      second_intro_audio: 'listen.mp3',
      second_total_prepare_time: 20,
      second_xiaoti_prepare_time: 7,
      listen_ori: '',
      title_audio: 'story.mp3',
      second_play_num: 2,
      ques_list,
    },
    { biz: '2036', module: 'paper', entry: questionEntry.create() },
  );
const record = { do: 'record' };

it('keeps the stored step numbers, whatever the number of questions', () => {
  const item = parse([
    subQuestion('q1', 1),
    subQuestion('a1', 2),
    subQuestion('x', 3),
    subQuestion('q2', 1),
    subQuestion('a2', 2),
  ]);
  // The sub-question of type 3 must leave no step behind.
  const steps = sceneAskAnswerSteps(item);
  expect(steps).toMatchObject([
    play('scene.mp3'),
    ...[countdown(10), record],
    ...[countdown(5), record],
    play('listen.mp3'),
    play('story.mp3', { plays: { times: 2, current: 1 } }),
    ...[countdown(20), record],
    ...[countdown(7), record],
  ]);
  // Entering a step moves the index of its part, so after two questions and two answers both
  // indexes stand at 1.
  for (const step of steps) step.enter?.();
  expect([item.curQuesListIndex, item.curAnsListIndex]).toEqual([1, 1]);
  // Without sub-questions, the three playing steps remain: the scene, the second instruction and
  // the recording.
  expect(sceneAskAnswerSteps(parse([]))).toHaveLength(3);
});

it('reads both parts of the file, the texts with their lines', () => {
  const item = parse([subQuestion('q1', 1), subQuestion('a1', 2)]);
  expect(item.topicHint.hintText).toBe('Ask.\nYou are in a garden.');
  expect(item.answerList).toMatchObject([
    {
      recordId: 'a1',
      questionType: 2,
      recordTextList: ['shown', ''],
      recordRealTextList: ['scored', ''],
    },
  ]);
});
