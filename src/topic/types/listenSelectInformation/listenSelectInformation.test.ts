/*
 * Tests the parser, passagesOf and the steps together on one file with two parts of two passages
 * each. The expected values check the order of the steps, the times and plays of each part, and
 * how a file without a first part or with a wrong place is handled.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { passagesOf } from './item';
import { parseListenSelectInformation } from './parse';
import { listenSelectInformationSteps } from './steps';

const chapters = (...names: string[]) => names.map((name) => ({ intro_audio: `${name}.mp3` }));
/**
 * Both parts use different numbers throughout, so a value taken from the wrong part shows up in
 * the results. The passages have two, one, two and one questions.
 */
const file = {
  name_conf: { name: '听选信息' },
  title_map: { title1_audio: 'title.mp3', title2_audio: 'task.mp3' },
  chap_info: chapters('part1', 'intro1', 'intro2'),
  prepare_time: [11, 12],
  art_play_num: 2,
  play_num: 1,
  answer_time: 20,
  second_chap_info: chapters('part2', 'intro3', 'intro4'),
  second_prepare_time: [13, 14],
  second_art_play_num: 3,
  second_play_num: 2,
  second_answer_time: 9,
  second_display_question_type: 2,
  title: [1, 2, 3, 4].map((at) => ({ text: '', audio: `passage${at}.mp3` })),
  title_ques_map: [[0, 1], [2], [3, 4], [5]],
  ques_list: [0, 1, 2, 3, 4, 5].map((id) => ({
    id: `${id}`,
    title_text: '',
    title_audio: `${id}.mp3`,
    answer: [['Tea.']],
    ext: { answer_tip: '(Tea. / Milk.)' },
  })),
};
/**
 * Changes replace whole top-level fields of the file, they aren't merged into them.
 */
const parse = (changes = {}, biz = '2039') =>
  parseListenSelectInformation(
    { ...file, ...changes },
    { biz, module: 'paper', entry: questionEntry.create() },
  );
const answer = (at: number) => [play(`${at}.mp3`), { do: 'record' }];

it('keeps the stored step numbers through both parts', () => {
  const item = parse();
  const steps = listenSelectInformationSteps(item);
  // toMatchObject compares just the fields named here, so show and enter may differ without
  // failing the test, but the number and order of steps may not.
  expect(steps).toMatchObject([
    ...[play('title.mp3'), play('task.mp3'), play('part1.mp3')],
    ...[play('intro1.mp3'), countdown(11), play('passage1.mp3'), ...answer(0), ...answer(1)],
    ...[play('intro2.mp3'), countdown(12), play('passage2.mp3'), ...answer(2)],
    play('part2.mp3'),
    ...[play('intro3.mp3'), countdown(13), play('passage3.mp3'), ...answer(3), ...answer(4)],
    ...[play('intro4.mp3'), countdown(14), play('passage4.mp3'), ...answer(5)],
  ]);
  // A passage already belongs to its first question.
  steps[17]?.enter?.();
  // Step 17 is the countdown before the third passage. Three questions come before that passage,
  // so entering it has to select record 3 ahead of the first prompt.
  expect(item.curRecordIndex).toBe(3);
});

// With no chapters the first part still leaves one step with empty audio, and the only passage
// takes its opening, introduction and time of 13 from the second part.
it('takes a question that has only the second part', () => {
  const passages = { title: file.title.slice(0, 1), title_ques_map: [[0]] };
  expect(listenSelectInformationSteps(parse({ ...passages, chap_info: [] }))).toMatchObject([
    ...[play('title.mp3'), play('task.mp3'), play('')],
    play('part2.mp3'),
    ...[play('intro3.mp3'), countdown(13), play('passage1.mp3'), ...answer(0)],
  ]);
});

it('gives each part its own times, plays and looks', () => {
  const timesOf = (biz: string) => parse({}, biz).recordList.map((each) => each.countdownTime);
  expect(timesOf('2039')).toEqual([20, 20, 20, 9, 9, 9]);
  // In 2024 the 20 seconds are shared by all six questions of the file, which rounds to 3 each.
  // The second part keeps its own 9 seconds.
  expect(timesOf('2024')).toEqual([3, 3, 3, 9, 9, 9]);

  // display_question is set for the first part alone, so the second falls back to false. Only the
  // second has a display type of 2, which makes it singleShow.
  const passages = passagesOf(parse({ display_question: 1 }));
  expect(
    passages.map(({ original, questions, singleShow, displayQuestion }) => [
      ...[original.originalAudioPlays, questions[0]?.recordQuestionAudioPlays],
      ...[singleShow, displayQuestion],
    ]),
  ).toEqual([
    [2, 1, false, true],
    [2, 1, false, true],
    [3, 2, true, false],
    [3, 2, true, false],
  ]);
  // Six questions have the places 0 to 5, so 6 is the first place that has to fail.
  expect(() => parse({ title_ques_map: [[6]] })).toThrow('title_ques_map');
});
