/*
 * Runs a stored file through the parser and the step builder together and compares the sources,
 * times and recording in order. The same data serves both codes, because it holds both lists of
 * instructions and the code decides which one is read.
 */
import { expect, it } from 'vitest';
import { questionEntry } from '../common/parse/questionFile';
import { parseInformationParaphrasing } from './parse';
import { informationParaphrasingSteps } from './steps';

/**
 * Names text and audio alike, so 'read' has the audio 'read.mp3' and the expected lists can be
 * followed by name.
 */
const chapters = (...names: string[]) =>
  names.map((name) => ({ intro_text: name, intro_audio: `${name}.mp3` }));
const file = {
  id: 26,
  name_conf: { name: '信息转述' },
  title_map: { title1_audio: 'title.mp3', title2: 'Retell it.', title2_audio: 'task.mp3' },
  chap_info: chapters('read', 'listen'),
  chap_info_full: chapters('order', 'read', 'listen'),
  xxzs_intro_audio: 'prepare.mp3',
  prepare_time: [20, 50],
  title_text: 'A story.',
  title_audio: 'story.mp3',
  art_play_num: 2,
  cont_monologue_interval_time: 3,
  desc_pic: 'map.png',
  answer_tip: 'Once,',
  answer_time: 60,
  answer: ['A story.'],
};
const parse = (biz: string, changes = {}) =>
  parseInformationParaphrasing(
    { ...file, ...changes },
    { biz, module: 'paper', entry: questionEntry.create() },
  );

// An empty string is a play step without a recording; it still counts as a step. In the second row
// the closing audio is the fourth instruction and comes before the 50 seconds. In the third row a
// fourth chapter pushes it to fifth place, after them.
it.each([
  ['2026', {}, ['read.mp3', '', 20, 'listen.mp3', 'story.mp3', '', 50, '']],
  ['2041', {}, ['order.mp3', 'read.mp3', 20, 'listen.mp3', 'story.mp3', 'prepare.mp3', 50, '']],
  [
    '2041',
    { chap_info_full: chapters('order', 'read', 'listen', 'prepare'), xxzs_intro_audio: 'go.mp3' },
    ['order.mp3', 'read.mp3', 20, 'listen.mp3', 'story.mp3', 'prepare.mp3', 50, 'go.mp3'],
  ],
])('%s keeps the stored step numbers: %j', (biz, changes, expected) => {
  const steps = informationParaphrasingSteps(parse(biz, changes));
  const shown = steps.map((step) => {
    if (step.do === 'countdown') return step.seconds;
    return step.do === 'play' ? step.source : step.do;
  });
  expect(shown).toEqual(['title.mp3', 'task.mp3', ...expected, 'record']);
  // Index 6 is the story itself: two steps for the head, two instructions, the time to read and
  // the instruction to listen come before it.
  expect(steps[6]).toMatchObject({ plays: { times: 2, current: 1 }, pause: 3 });
});

// Four instructions are needed. One chapter grows to three with the two blanks, and two full
// chapters grow to three with the closing audio, so both files fail.
it('refuses a file without an instruction for each time', () => {
  expect(() => parse('2026', { chap_info: chapters('read') })).toThrow('chap_info');
  expect(() => parse('2041', { chap_info_full: chapters('order', 'read') })).toThrow('chap_info');
});
