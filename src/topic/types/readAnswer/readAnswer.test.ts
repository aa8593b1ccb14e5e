/*
 * Checks one parsed item from two sides: the steps that the student goes through, and the answers
 * that are handed in. Both tests share the item and only read from it.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { readAnswer } from '.';
import { parseReadAnswer } from './parse';
import { readAnswerSteps } from './steps';

/**
 * Each chapter is named after its part, so a sound in the wrong place shows by its name. The two
 * times in each list differ, which would reveal a swap.
 */
const item = parseReadAnswer(
  {
    id: 2,
    name_conf: { name: '朗读并回答问题' },
    chap_info: ['opening', 'preview', 'read', 'questions', 'answer'].map((name) => ({
      intro_text: name,
      intro_audio: `${name}.mp3`,
    })),
    prepare_time: [40, 5],
    answer_time: [45, 12],
    ques_id: 21,
    dis_text: 'A text',
    real_text: 'A text',
    ques_list: ['22', '23'].map((id) => ({
      id,
      title_text: 'Why?',
      title_audio: `${id}.mp3`,
      analyze: '',
      answer: [['Because.']],
      ext: {},
    })),
  },
  { biz: '2002', module: 'paper', entry: questionEntry.create() },
);

it('keeps the stored step numbers', () => {
  const record = { do: 'record' };
  const steps = readAnswerSteps(item);
  // Five steps for the text, one between, and four for each of two questions make 14. No rest
  // follows the last recording.
  expect(steps).toMatchObject([
    ...[play('opening.mp3'), play('preview.mp3'), countdown(40), play('read.mp3'), record],
    play('questions.mp3'),
    ...[play('22.mp3'), play('answer.mp3'), countdown(5), record],
    ...[play('23.mp3'), play('answer.mp3'), countdown(5), record],
  ]);
  expect(item.recordList.map(({ littleItemNum }) => littleItemNum)).toEqual(['1. ', '2. ']);
});

it('submits the text under "0", and the questions after it under their own ids', () => {
  // The text's own id is 21, yet its slot submits "0".
  const ids = readAnswer.slots(item).map((slot) => slot.submit().ques_id);
  expect(ids).toEqual(['0', '22', '23']);
});
