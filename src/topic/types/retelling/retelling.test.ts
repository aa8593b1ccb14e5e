/*
 * Checks the retelling from file to steps, the reading of its answers, and the flag for the tip,
 * both fresh from a file and from a stored item.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { type Retelling, retellingItem } from './item';
import { parseRetelling } from './parse';
import { retellingSteps } from './steps';

/**
 * The answers come in both accepted forms: a group of ways to say one answer, and a plain text.
 */
const file = {
  id: 5,
  name_conf: { name: '短文复述' },
  chap_info: ['listen', 'retell'].map((name) => ({ intro_audio: `${name}.mp3` })),
  prepare_time: [10, 30],
  title_text: 'A story.',
  title_audio: 'story.mp3',
  art_play_num: 2,
  answer_time: 60,
  answer: [['A story.', 'The story.'], 'Another one.'],
};
const parse = (changes = {}) =>
  parseRetelling(
    { ...file, ...changes },
    { biz: '2020', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers', () => {
  // The story is one step however often it is heard; the plays are counted inside that step. The
  // second prepare time comes before the second instruction.
  expect(retellingSteps(parse())).toMatchObject([
    play('listen.mp3'),
    countdown(10),
    play('story.mp3', { plays: { times: 2, current: 1 } }),
    countdown(30),
    play('retell.mp3'),
    { do: 'record' },
  ]);
});

it('shows the first way to say an answer, and scores against all', () => {
  // Each group gives its first text to the shown list and all its texts to the other. A plain text
  // counts as a group of one.
  expect(parse().topicRecord).toMatchObject({
    recordTextList: ['A story.', 'Another one.'],
    recordRealTextList: ['A story.', 'The story.', 'Another one.'],
  });
  // Refused are a text in place of the list, a group without any text, and a group whose entry is
  // not a text.
  for (const answer of ['A story.', [[]], [[{}]]])
    expect(() => parse({ answer })).toThrow('answer');
});

// Numbers may come as text, so '1' counts like 1. The last row is a file that does not have the
// key.
it.each([
  [1, true],
  ['1', true],
  ['2', false],
  [undefined, false],
])('shows the tip while recording for %j: %s', (scene_tip, expected) => {
  expect(parse({ scene_tip }).sceneTipShow).toBe(expected);
});

it('takes up a question that was stored without a word about the tip', () => {
  // Takes the flag out of the written form to get an item stored without it. The question index is
  // set so that the case also shows it survives writing and reading.
  const { sceneTipShow, ...stored } = retellingItem.write(parse({ ques_index: 3 })) as Retelling;
  expect(retellingItem.read(stored)).toMatchObject({
    sceneTipShow: true,
    topicRecord: { quesIndex: 3 },
  });
});
