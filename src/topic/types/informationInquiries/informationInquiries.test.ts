/*
 * Checks that the number of steps depends on the inquiries alone, using a file with a situation,
 * two chapters and three inquiries.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseInformationInquiries } from './parse';
import { informationInquiriesSteps } from './steps';

const chapter = (name: string) => ({ intro_text: name, intro_audio: `${name}.mp3` });
const parse = (changes = {}) =>
  parseInformationInquiries(
    {
      id: 30,
      name_conf: { name: '信息询问', ext: { prepare_time: [15, 10] } },
      ...chapter('situation'),
      chap_info: [chapter('instruction'), chapter('first')],
      answer_time: 10,
      ques_list: ['q1', 'q2', 'q3'].map((id) => ({
        id,
        title_text: id,
        title_audio: '',
        answer: ['Why?'],
        ext: {},
      })),
      ...changes,
    },
    { biz: '2030', module: 'paper', entry: questionEntry.create() },
  );

// Two steps come first and three follow per inquiry. The second chapter sounds before the first
// inquiry; the others keep a play step with an empty address, so the positions don't shift. The
// countdown of 3 agrees with 10 seconds split over three inquiries and rounded down.
it('keeps the stored step numbers, whatever the number of inquiries', () => {
  const item = parse();
  const steps = informationInquiriesSteps(item);
  expect(steps).toMatchObject([
    play('instruction.mp3'),
    countdown(15),
    ...[play('first.mp3'), countdown(3), { do: 'record' }],
    ...[play(''), countdown(3), { do: 'record' }],
    ...[play(''), countdown(3), { do: 'record' }],
  ]);
  for (const step of steps) step.enter?.();
  expect(item.curQuesListIndex).toBe(2);
  expect(informationInquiriesSteps(parse({ ques_list: [], chap_info: [] }))).toHaveLength(2);
});
