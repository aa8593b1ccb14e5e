/*
 * Checks the step order and the choice of model audio, using a file whose number of instructions
 * varies per test. The changes are spread last, so they override the defaults of the file.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { questionEntry } from '../common/parse/questionFile';
import { parseImitateReading } from './parse';
import { imitateReadingSteps } from './steps';

const parse = (hints: string[], changes = {}) =>
  parseImitateReading(
    {
      id: 8,
      name_conf: { name: '模仿朗读' },
      title_map: { title1: 'Part 1', title1_audio: 'title.mp3' },
      chap_info: hints.map((name) => ({ intro_text: name, intro_audio: `${name}.mp3` })),
      prepare_time: 50,
      answer_time: 40,
      ques_id: 81,
      dis_text: 'A text',
      real_text: 'A text',
      real_audio: 'model.mp3',
      ...changes,
    },
    { biz: '2008', module: 'paper', entry: questionEntry.create() },
  );

// Three instructions or two, the list has seven steps, and only the sound of the sixth differs.
// Since toMatchObject also compares the length of arrays, an added or dropped step fails here.
it.each([
  ['an instruction to read', ['listen', 'practise', 'read'], 'read.mp3'],
  ['the model once more', ['listen', 'practise'], 'model.mp3'],
])('keeps the stored step numbers, with %s before speaking', (_, hints, last) => {
  expect(imitateReadingSteps(parse(hints))).toMatchObject([
    play('title.mp3'),
    play('listen.mp3'),
    play('model.mp3'),
    play('practise.mp3'),
    countdown(50),
    play(last),
    { do: 'record' },
  ]);
});

// The numeric ques_id 81 is expected back as the text '81'.
it('plays the sound of the analysis when there is no other model', () => {
  const [text] = parse([], { real_audio: '', analysis_audio: 'analysis.mp3' }).recordList;
  expect(text).toMatchObject({ recordId: '81', recordAudioUrl: 'analysis.mp3' });
});
