/*
 * Runs a question file through the parser and the step builder and checks the results. The first
 * test compares the whole step list, then enters each step to see how the item moves on. The
 * second looks only at the head of the hint list for different entries and modules.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import type { QuestionModule } from '@/base/modules';
import { questionEntry } from '../common/parse/questionFile';
import { parseAnswerQuestion } from './parse';
import { answerQuestionSteps } from './steps';

/**
 * Two questions share one answer_time: 61 over two gives 30 each, with the odd one dropped.
 */
const file = {
  name_conf: { name: '回答问题' },
  title_map: {
    title1: '第一节',
    title1_audio: 'title.mp3',
    title2: 'Listen.',
    title2_audio: 'listen.mp3',
  },
  chap_info: [{ intro_text: 'Read the questions.', intro_audio: 'read.mp3' }],
  title_text: 'W: Hello.',
  title_audio: 'talk.mp3',
  art_play_num: 2,
  prepare_time: 15,
  answer_time: 61,
  ques_list: ['1', '2'].map((id) => ({
    id,
    title_text: `Question ${id}`,
    title_audio: `${id}.mp3`,
    answer: [['Yes.', 'Yes, it is.']],
    ext: {},
  })),
};
const parse = (module: QuestionModule = 'paper', entry = {}) =>
  parseAnswerQuestion(file, { biz: '2040', module, entry: questionEntry.read(entry) });

// toMatchObject also compares the length of the list, so an added or dropped step fails here. Only
// question 2 has a number_audio in the entry; question 1 gets an empty one before it.
it('keeps the stored step numbers, and says the number of a question before it', () => {
  const item = parse('paper', { little_ques_list: { 2: { number_audio: 'two.mp3' } } });
  const steps = answerQuestionSteps(item);
  expect(steps).toMatchObject([
    play('title.mp3'),
    play('listen.mp3'),
    play('read.mp3'),
    countdown(15),
    play('talk.mp3', { plays: { times: 2, current: 1 } }),
    ...[play('1.mp3', { before: '' }), { do: 'record' }],
    ...[play('2.mp3', { before: 'two.mp3' }), { do: 'record' }],
  ]);
  // Entering the steps moves the item on: after the last one, curRecordIndex is 1, the second
  // question counted from zero.
  for (const step of steps) step.enter?.();
  expect(item.curRecordIndex).toBe(1);
  expect(item.recordList[1]?.countdownTime).toBe(30);
});

// The title sounds only for the first question of a group; the second keeps its text but has an
// empty title audio. In mentorSync the name from name_conf is the title, and nothing sounds.
it.each([
  ['paper', { index_in_group: 1 }, ['第一节', 'title.mp3', 'listen.mp3']],
  ['paper', { index_in_group: 2 }, ['第一节', '', 'listen.mp3']],
  ['mentorSync', {}, ['回答问题', '', '']],
] as const)('opens in %s %j with the title of %j', (module, entry, expected) => {
  const [head] = parse(module, entry).topicHintList;
  expect([head?.hintTitle, head?.hintTitleAudio, head?.hintAudioUrl]).toEqual(expected);
});
