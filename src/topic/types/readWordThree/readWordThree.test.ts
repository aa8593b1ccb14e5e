/*
 * Checks that a row of words is recorded once and scored word by word. The first test covers the
 * steps and the joined record, the second the way from one result of the speech engine to a slot
 * for each word.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { evaluateResult } from '@/speech';
import { questionEntry } from '../common/parse/questionFile';
import { parseReadWordThree } from './parse';
import { slotsOfRow } from './slots';
import { readWordThreeSteps } from './steps';

/**
 * Ids count up from "7" by the place of the text.
 */
const parse = (...texts: string[]) =>
  parseReadWordThree(
    {
      id: 9,
      name_conf: { name: '单词连读' },
      intro_audio: 'intro.mp3',
      prepare_time: [7],
      answer_time: 10,
      ques_list: texts.map((text, at) => ({ id: `${at + 7}`, dis_text: text, real_text: text })),
    },
    { biz: '2032', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers, and records the words as one', () => {
  const item = parse('red', 'blue');
  expect(readWordThreeSteps(item)).toMatchObject([
    play('intro.mp3'),
    countdown(7),
    { do: 'record' },
  ]);
  expect(item.record).toMatchObject({ recordId: '78', recordRealText: ' red blue' });
});

it('gives each word its own part of the score', () => {
  // The first two texts hold an entity and a double space, which must not keep them from matching
  // the heard words.
  const item = parse('red&nbsp;', 'ice  cream', 'tea', 'blue');
  const slots = slotsOfRow(item);
  expect(slots.some((slot) => slot.isFinished())).toBe(false);

  // "ice cream" gets the mean of its words, (80 + 60) / 2 = 70. "tea" is heard twice and gets 50,
  // not the mean of 30. "blue" is not heard and gets 0.
  const heard: [string, number][] = [
    ['red', 90],
    ['ice', 80],
    ['cream', 60],
    ['tea', 10],
    ['tea', 50],
  ];
  const rest = { stress: 0, stressRef: 0, tone: 0, toneRef: 0, symbols: undefined };
  const words = heard.map(([text, score]) => ({
    text,
    score,
    ...rest,
    fragment: { start: 0, end: 0 },
  }));
  // The result is set on the joined record only, after the slots were made, so they must look it
  // up when asked.
  item.record.recordResult = evaluateResult.create({ from: 'engine', audioUrl: 'row.wav', words });
  // One recording finishes all slots, even that of the word not heard.
  expect(slots.every((slot) => slot.isFinished())).toBe(true);
  expect(slots.map((slot) => slot.submit())).toMatchObject(
    [90, 70, 50, 0].map((score, at) => ({
      ques_id: `${at + 7}`,
      stu_score: score,
      user_answer: { answer: { audioUrl: 'row.wav' } },
    })),
  );
});
