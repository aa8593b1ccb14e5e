/*
 * Checks the steps and the parsed records of a notice with two questions. The file can be varied
 * through changes, which are spread over the defaults.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { parseIntroducedQuestions } from '../common/parse/introducedQuestions';
import { questionEntry } from '../common/parse/questionFile';
import { informationCommunicationSteps } from './steps';

const question = (id: string) => ({
  id,
  title_text: `Question ${id}`,
  title_audio: `${id}.mp3`,
  answer: [['Yes.', 'Yes, it is.'], []],
  ext: {},
});
const parse = (changes = {}) =>
  parseIntroducedQuestions(
    {
      id: 29,
      name_conf: { name: '信息沟通' },
      chap_info: [{ intro_text: 'Read the notice.', intro_audio: 'intro.mp3' }],
      desc: 'Closed on Mondays',
      prepare_time: '25',
      answer_time: 61,
      play_num: 2,
      ques_list: ['1', '2'].map(question),
      ...changes,
    },
    { biz: '2029', module: 'paper', entry: questionEntry.create() },
  );

// Two steps come first and two more per question, so two questions make six and none leaves two.
// The repeated play is counted inside its step and adds no step of its own.
it('keeps the stored step numbers, whatever the number of questions', () => {
  const item = parse();
  const steps = informationCommunicationSteps(item);
  expect(steps).toMatchObject([
    play('intro.mp3'),
    countdown(25),
    ...[play('1.mp3', { plays: { times: 2, current: 1 } }), { do: 'record' }],
    ...[play('2.mp3'), { do: 'record' }],
  ]);
  // Entering the steps in order moves the current record: it stays at 0 through the first question
  // and becomes 1 at the second.
  const current = steps.map((step) => {
    step.enter?.();
    return item.curRecordIndex;
  });
  expect(current).toEqual([0, 0, 0, 0, 1, 1]);
  expect(informationCommunicationSteps(parse({ ques_list: [] }))).toHaveLength(2);
});

// The 61 seconds are split over two questions, and 30.5 is expected as 30. An answer without any
// form keeps its place as an empty string in both lists.
it('gives each answer its share of the time; of each way to say it the last form is scored', () => {
  const { recordList, singleShow, displayQuestion } = parse();
  expect(recordList[1]).toMatchObject({
    recordTextTitle: 'Closed on Mondays',
    countdownTime: 30,
    recordTextList: ['Yes.', ''],
    recordRealTextList: ['Yes, it is.', ''],
  });
  expect([singleShow, displayQuestion]).toEqual([false, true]);
  expect(parse({ display_question_type: 2, display_question: 2 })).toMatchObject({
    singleShow: true,
    displayQuestion: false,
  });
});
