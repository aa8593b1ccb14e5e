/*
 * Checks the steps of a scene answer and how its file is read, using a file with three questions
 * that share 100 seconds.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseSceneAnswer } from './parse';
import { sceneAnswerSteps } from './steps';

const parse = (changes = {}) =>
  parseSceneAnswer(
    {
      id: 5,
      name_conf: { name: '情景问答' },
      chap_info: [{ intro_audio: 'intro.mp3' }],
      desc: 'Coco is asleep.',
      prepare_time: 20,
      answer_time: 100,
      ques_list: ['1', '2', '3'].map((id) => ({
        id,
        title_text: id,
        title_audio: `${id}.mp3`,
        answer: [['one', 'two', 'three'], []],
        ext: {},
      })),
      ...changes,
    },
    { biz: '2005', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers', () => {
  const item = parse();
  // Each question adds exactly two steps, its sound and its recording, after the two of the
  // introduction.
  expect(sceneAnswerSteps(item)).toMatchObject([
    play('intro.mp3'),
    countdown(20),
    ...item.recordList.flatMap((_, at) => [play(`${at + 1}.mp3`), { do: 'record' }]),
  ]);
});

it('gives each answer its share of the time', () => {
  const item = parse({ display_question_type: 2 });
  expect(item).toMatchObject({ singleShow: true, topicHint: { hintTitle: '情景问答' } });
  // 100 seconds among three, rounded down, are 33. The first wording of an answer goes to one list
  // and the last to the other; an answer without wordings leaves an empty string in both, so
  // positions still match.
  expect(item.recordList[2]).toMatchObject({
    countdownTime: 33,
    recordTextList: ['one', ''],
    recordRealTextList: ['three', ''],
  });
});
