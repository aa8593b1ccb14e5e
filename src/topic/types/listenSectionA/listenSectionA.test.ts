/*
 * Writes each step as a short string and compares the whole list: source and number of plays for a
 * recording, seconds and current question for a countdown. Every case starts from a stored file,
 * so parser and steps are checked together.
 */
import { expect, it } from 'vitest';
import type { QuestionModule } from '@/base/modules';
import { questionEntry } from '../common/parse/questionFile';
import { parseListenSectionA } from './parse';
import { listenSectionASteps } from './steps';

const conversation = (name: string) => ({
  id: name,
  title_text: `What ${name} says.`,
  title_audio: `${name}.mp3`,
  stem_text: `Who is ${name}?`,
  stem_audio: `who-is-${name}.mp3`,
  answer: [['A']],
  ext: { choose_list: [] },
});
const file = {
  title_map: { index_in_part: 1, second_title: 'Part 1', second_audio: 'part.mp3' },
  title_name: 'Section A',
  title_name_audio: 'title.mp3',
  chap_info: [{ intro_audio: 'task.mp3' }, { intro_audio: 'read.mp3' }],
  prepare_time: 9,
  answer_time: 5,
  article_play_num: 2,
  ques_list: [conversation('ann'), conversation('bob')],
};
const parse = (changes = {}, module: QuestionModule = 'paper') =>
  parseListenSectionA(
    { ...file, ...changes },
    { biz: '1048', module, entry: questionEntry.create() },
  );

const stepsOf = (item: ReturnType<typeof parse>) =>
  listenSectionASteps(item).map((step) => {
    // This runs before the string is made, because entering a step moves the index that the
    // countdown reports.
    step.enter?.();
    if (step.do === 'play') return `${step.source} x${step.plays?.times ?? 1}`;
    return step.do === 'countdown' && `${step.seconds}s after question ${item.curSelectIndex}`;
  });

it('keeps the stored step numbers', () => {
  // The conversations play twice because article_play_num is 2; the questions play once.
  expect(stepsOf(parse())).toEqual([
    'part.mp3 x1',
    'title.mp3 x1',
    'task.mp3 x1',
    'read.mp3 x1',
    '9s after question 0',
    'ann.mp3 x2',
    'who-is-ann.mp3 x1',
    '5s after question 0',
    'bob.mp3 x2',
    'who-is-bob.mp3 x1',
    '5s after question 1',
  ]);
});

// The recording of the part is heard only in the row where the question is first in its part and
// belongs to a paper. In the other rows the source is empty, but the step stays, so later steps
// keep their places.
it.each<[string, number, QuestionModule, string]>([
  ['opens a part of a paper', 1, 'paper', 'part.mp3 x1'],
  ['is not the first of its part', 2, 'paper', ' x1'],
  ['stands alone', 1, 'stuSpecial', ' x1'],
])('tells about the part when it %s', (_, index_in_part, module, expected) => {
  const title_map = { ...file.title_map, index_in_part };
  expect(stepsOf(parse({ title_map }, module))[0]).toBe(expected);
});

// The five opening steps remain with blank sources where introductions are missing. The 9 seconds
// survive because the parser puts them on whichever hint is last.
it('needs neither introductions nor questions to go on', () => {
  expect(stepsOf(parse({ chap_info: [], ques_list: [] }))).toEqual([
    'part.mp3 x1',
    'title.mp3 x1',
    ' x1',
    ' x1',
    '9s after question 0',
  ]);
});
