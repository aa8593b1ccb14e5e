/*
 * Pins down which server answers `reportCard` accepts and how `answerSheet` builds the name and
 * style of a part from its separate keys.
 */
import { expect, it } from 'vitest';
import { answerSheet, reportCard } from './report';

const report = { is_submit: 1, score: '87.5', all_score: '100', time: 65, answers: [] };

it.each(Object.keys(report))('a report is none without %s', (key) => {
  expect(() => reportCard.read({ ...report, [key]: undefined })).toThrow(key);
});

// The ids may arrive as a list, as text holding a list, or as one bare number, which becomes a
// list of one. An absent key stays undefined.
it.each([
  [
    [410101, 410104],
    [410101, 410104],
  ],
  ['[410101, 410104]', [410101, 410104]],
  [410101, [410101]],
  [undefined, undefined],
])('a report lists its questions as %j', (ques_sub_ids, quesSubIds) => {
  expect(reportCard.read({ ...report, ques_sub_ids }).quesSubIds).toEqual(quesSubIds);
});

const part = { index: '1. ', name: 'Listening', content_num: ' (2)', item_answers: '' };

// A bar joins all three keys to '1. Listening (2)'. A group drops the count.
it.each([
  ['a bar', part, { name: '1. Listening (2)', showStyle: 2, itemAnswers: [] }],
  [
    'a group',
    { ...part, group_biz: 'listen', item_answers: [{ show_index: 1 }] },
    { name: '1. Listening', showStyle: 1, itemAnswers: [{ id: '', showIndex: 1 }] },
  ],
])('%s of an answer sheet', (_, sent, shown) => {
  expect(answerSheet.read({ answers: [sent] }).answers).toMatchObject([shown]);
});
