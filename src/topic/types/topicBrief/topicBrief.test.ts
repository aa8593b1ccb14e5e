/*
 * Checks the parser of the topic brief together with the steps that are built from its item.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseTopicBrief } from './parse';
import { topicBriefSteps } from './steps';

/**
 * The changes are spread last, so a test can replace a single key. prepare_time is text here, and
 * '60' must still come out as countdown(60).
 */
const parse = (changes = {}) =>
  parseTopicBrief(
    {
      id: 7,
      name_conf: { name: '话题简述' },
      intro_text: 'Talk about it.',
      intro_audio: 'intro.mp3',
      prepare_time: '60',
      desc: 'My corner',
      desc_pic: 'corner.png',
      answer_time: 75,
      answer: [['Shown', 'said', 'scored'], []],
      ...changes,
    },
    { biz: '2007', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers', () => {
  expect(topicBriefSteps(parse())).toMatchObject([
    play('intro.mp3'),
    countdown(60),
    { do: 'record' },
  ]);
});

// The second answer has no forms at all, yet it keeps its place as '' in both lists, so they stay
// equally long.
it('shows the first form of an answer and scores the last; "null" is no picture', () => {
  expect(parse({ desc_pic: 'null' }).topicRecord).toMatchObject({
    recordTextList: ['Shown', ''],
    recordRealTextList: ['scored', ''],
    recordQuestionPicUrl: '',
  });
});
