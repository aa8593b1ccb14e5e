/*
 * Checks the record-listening question from file to steps and on to the answers that are sent. The
 * times and the two play counts all differ, so a value that lands at the wrong step is noticed.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { recordListening } from '.';
import { parseRecordListening } from './parse';
import { recordListeningSteps } from './steps';

/**
 * The sound of each chapter is named after its position. ques_id is a number here, but is sent as
 * text.
 */
const file = {
  name_conf: { name: '听后记录并转述' },
  intro_text: '',
  chap_info: [0, 1, 2, 3, 4].map((at) => ({ intro_audio: `${at}.mp3` })),
  prepare_time: [10, 20],
  answer_time: [60, 90],
  art_play_num: [1, 2],
  ques_id: 29,
  title_text: 'A bridge for squirrels.',
  title_audio: 'bridge.mp3',
  title_pic: 'notes.svg',
  answer_tip: 'Last spring, …',
  answer: [['shown', 'spoken', 'compared'], []],
  ques_list: [{ id: '21', answer: [['road']] }],
};
const parse = (changes = {}) =>
  parseRecordListening(
    { ...file, ...changes },
    { biz: '2000', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers, and counts both listenings apart', () => {
  // The passage comes twice, at steps 3 and 8 counted from 0, each with a play count of its own.
  // The countdowns show the order 10, 60, 20, although the file stores 10 and 20 together.
  expect(recordListeningSteps(parse())).toMatchObject([
    play('0.mp3'),
    play('1.mp3'),
    countdown(10),
    play('bridge.mp3', { plays: { times: 1, current: 1 } }),
    play('2.mp3'),
    countdown(60),
    play('3.mp3'),
    play('4.mp3'),
    play('bridge.mp3', { plays: { times: 2, current: 1 } }),
    countdown(20),
    { do: 'record' },
  ]);
});

it('goes on without the instructions that its file lacks', () => {
  const steps = recordListeningSteps(parse({ chap_info: file.chap_info.slice(0, 2) }));
  // Three of the five chapters are gone, yet all eleven steps remain. Step 7 belongs to the last
  // instruction and plays an empty source.
  expect(steps).toHaveLength(11);
  expect(steps[7]).toMatchObject(play(''));
});

it('submits the notes first, then the retelling', () => {
  // Of the three ways to say the first answer, the first is shown and the last is compared. An
  // empty group still keeps its place, as an empty text in both lists.
  const item = parse();
  expect(item.topicRecord).toMatchObject({
    recordTextList: ['shown', ''],
    recordRealTextList: ['compared', ''],
  });
  const sent = recordListening.slots(item).map((slot) => slot.submit());
  // The outer id of the retelling is the '0' given to its slot; the id from the file goes inside
  // the answer.
  expect(sent).toMatchObject([
    { ques_id: '21', user_answer: { type: 'fillblank' } },
    { ques_id: '0', user_answer: { ques_id: '29', type: 'record' } },
  ]);
});
