/*
 * Checks how a read-words file becomes an item, and how the item becomes steps, for the four
 * codes. All cases start from one small file with two words and vary only the code and the spoken
 * text.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseReadWords } from './parse';
import { readWordFourSteps, readWordTwoSteps } from './steps';

const parse = (biz: string, realText = 'tea') =>
  parseReadWords(
    {
      id: 9,
      name_conf: { name: '单词朗读' },
      intro_text: 'Read.',
      intro_audio: 'intro.mp3',
      prepare_time: [10, 5],
      answer_time: 7,
      ques_list: ['1', '2'].map((id) => ({ id, dis_text: 'a drink', real_text: realText })),
    },
    { biz, module: 'paper', entry: questionEntry.create() },
  );
/**
 * toMatchObject compares only the keys named here, so any recording step fits.
 */
const record = { do: 'record' };

it('keeps the stored step numbers', () => {
  // This type has no countdown before a word: two words give four steps in all.
  const item = parse('2031');
  const steps = readWordTwoSteps(item);
  expect(steps).toMatchObject([play('intro.mp3'), countdown(10), record, record]);
  // Entering a recording step makes its word the current one; the second word has index 1.
  steps.at(-1)?.enter?.();
  expect(item.curRecordIndex).toBe(1);

  // Each word adds a countdown and a recording. The last prepare time, 5, shared by two words is
  // 2.5, rounded up to 3.
  expect(readWordFourSteps(parse('2033'))).toMatchObject([
    ...[play('intro.mp3'), countdown(10)],
    ...[countdown(3), record],
    ...[countdown(3), record],
  ]);
});

it.each([
  ['2031', 'word', []],
  ['2033', 'word', []],
  ['2034', 'multiAnswer', ['tea', 'a tea']],
  ['2035', 'sentence', []],
])('scores what is said in %s as a %s', (biz, recordType, answers) => {
  // Only 2034 splits the text at the separator; the other codes leave both lists empty. The answer
  // time of 7 gives each of the two words 3.5, rounded to 4.
  expect(parse(biz, 'tea|||a tea').recordList[0]).toMatchObject({
    recordType,
    recordText: 'a drink',
    recordTextList: answers,
    recordRealTextList: answers,
    countdownTime: 4,
  });
});
