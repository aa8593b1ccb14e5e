/*
 * Parses a whole read aloud file and checks the order of its steps and the two times: 30 seconds
 * to prepare show up in a step, 45 to answer in the record.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseReadAloud } from './parse';
import { readAloudSteps } from './steps';

it('keeps the stored step numbers', () => {
  const item = parseReadAloud(
    {
      id: 7,
      name_conf: { name: '短文朗读' },
      chap_info: [{ intro_text: 'Read the text.', intro_audio: 'intro.mp3' }],
      prepare_time: 30,
      answer_time: 45,
      ques_id: 71,
      dis_text: 'A text',
      real_text: 'A text',
    },
    { biz: '2003', module: 'paper', entry: questionEntry.create() },
  );
  const record = { do: 'record' };
  // The closing countdown of 0 is the rest, which keeps its place even with no time to wait.
  expect(readAloudSteps(item)).toMatchObject([
    play('intro.mp3'),
    countdown(30),
    record,
    countdown(0),
  ]);
  // The file gives the id as a number, and the record holds it as text.
  expect(item.recordList[0]).toMatchObject({ recordId: '71', countdownTime: 45 });
});
