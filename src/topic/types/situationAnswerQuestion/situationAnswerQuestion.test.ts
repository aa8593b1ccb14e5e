/*
 * Checks the parsed item, its steps, and reading back a stored item that lacks some keys. The play
 * counts of the situation and of the questions differ, 3 and 2, so that a mix-up would show.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { situationAnswerItem } from './item';
import { parseSituationAnswer } from './parse';
import { situationAnswerSteps } from './steps';

const file = {
  id: 38,
  name_conf: { name: '情景答问' },
  intro_text: 'Listen to the message.',
  intro_audio: 'intro.mp3',
  real_text: 'Hi, it is me.',
  real_audio: 'message.mp3',
  art_play_num: 3,
  play_num: 2,
  prepare_time: 15,
  answer_time: 17,
  ques_list: ['1', '2'].map((id) => ({
    id,
    title_text: id,
    title_audio: `${id}.mp3`,
    answer: [['Yes.']],
    ext: {},
  })),
};
const parse = (changes = {}) =>
  parseSituationAnswer(
    { ...file, ...changes },
    { biz: '2038', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers; the first question counts the plays of the situation', () => {
  const item = parse();
  const steps = situationAnswerSteps(item);
  const twice = { plays: { times: 2, current: 1 } };
  expect(steps).toMatchObject([
    play('intro.mp3'),
    play('message.mp3', { plays: { times: 3, current: 1 } }),
    countdown(15),
    ...[play('1.mp3', twice), { do: 'record' }],
    ...[play('2.mp3', twice), { do: 'record' }],
  ]);
  // The step and the first record must share one counter: a 2 set on the step shows up on that
  // record, while the second stays at 1. If the step were of another kind, nothing would be set
  // and the expectation below would fail.
  const [, situation] = steps;
  if (situation?.do === 'play' && situation.plays) situation.plays.current = 2;
  expect(item.recordList.map((each) => each.recordAudioCurrentPlay)).toEqual([2, 1]);
  // Without questions the situation has no record to count on, yet its step stays.
  expect(situationAnswerSteps(parse({ ques_list: [] }))).toHaveLength(3);
});

// The last case gives the type as the string '2', which does not switch the list on as the number
// 2 does.
it.each([
  [{}, false, false],
  [{ display_question_type: 2, display_question: 2 }, true, true],
  [{ display_question_type: '2', display_question: 1 }, false, false],
])(
  '%j lists the questions: %s, and shows only numbers: %s',
  (settings, singleShow, justShowNum) => {
    expect(parse(settings)).toMatchObject({ singleShow, justShowNum });
  },
);

it('takes up a question that was stored without its place and its settings', () => {
  const stored = situationAnswerItem.write(parse()) as Record<string, unknown>;
  const { curRecordIndex, singleShow, justShowNum, ...old } = stored;
  // The missing keys come back as 0 and false, while the stored times survive. The 8 is the answer
  // time of 17 split over two questions, rounded down.
  expect(situationAnswerItem.read(old)).toMatchObject({
    curRecordIndex: 0,
    singleShow: false,
    recordList: [{ countdownTime: 8 }, {}],
  });
});
