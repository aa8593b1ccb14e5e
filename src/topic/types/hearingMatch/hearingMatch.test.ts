/*
 * Follows one small file through parsing, steps, saving and slots. The tests share the raw file
 * but parse it anew, so an answer written in one test doesn't reach the next.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { hearingMatch } from '.';
import { hearingMatchItem } from './item';
import { parseHearingMatch } from './parse';
import { hearingMatchSteps } from './steps';

/**
 * The ids come as a number and as a string, and the second question has an empty list of
 * spellings, to cover both forms.
 */
const file = {
  id: 3,
  name_conf: { name: '听后匹配' },
  title_audio: 'family.mp3',
  listen_ori: 'Everyone was busy.',
  time_info: { play_num: 2 },
  alt_content: ['[img]family.svg[/img]', 'other.svg'],
  ques_list: [
    { id: 31, answer: [['B', 'b'], ['two']] },
    { id: '32', answer: [[]] },
  ],
};
const parse = () =>
  parseHearingMatch(file, { biz: '1003', module: 'paper', entry: questionEntry.create() });

// The file asks for two plays, yet the expected play step carries no number of plays.
it('keeps the stored step numbers, and plays its recording once', () => {
  const steps = [
    countdown(25, { tip: '请准备' }),
    play('family.mp3', { tip: '请听录音' }),
    countdown(25, { tip: '请作答' }),
  ];
  expect(hearingMatchSteps(parse())).toEqual(steps);
});

// Of ['B', 'b'] the first spelling is kept, and an empty list of spellings gives an empty string,
// so the blank still has an entry.
it('shows each right answer in its first spelling', () => {
  expect(parse().writeList.map(({ corrects }) => corrects)).toEqual([['B', 'two'], ['']]);
});

it('takes up what was written, submits it, and takes the judgement back', () => {
  const item = parse();
  const [first] = item.writeList;
  if (first) first.answers = ['b'];
  // Going through JSON text shows that the written form survives being stored, not just being
  // copied in memory.
  const saved = hearingMatchItem.read(JSON.parse(JSON.stringify(hearingMatchItem.write(item))));
  expect(saved).toEqual(item);
  const slots = hearingMatch.slots(saved);
  expect(slots.map((slot) => slot.isFinished())).toEqual([true, false]);
  expect(slots[0]?.submit()).toMatchObject({
    user_answer: { ques_id: '31', type: 'fillblank', answer: ['b'] },
  });
  // The score arrives once as text and once as a number; both end up as the text '1'.
  slots[0]?.fill({ judge_answer: [{ txt: 'b', is_right: 1 }], stu_score: '1', origin_score: 1 });
  expect(saved.writeList[0]).toMatchObject({
    judgeAnswer: [{ txt: 'b', isRight: true }],
    scoreText: '1',
    fullScoreText: '1',
  });
});
