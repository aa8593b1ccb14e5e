/*
 * Pins down how the report and answer sheet codecs read replies that leave fields out: which gaps
 * get a default, and which make the reading fail.
 */
import { describe, expect, it } from 'vitest';
import { answerSheet, reportCard } from './report';

describe('a report', () => {
  const short = { score: '5', all_score: '10', answers: [{ name: 'Part 1' }] };

  it('counts as submitted, scored and open to everything unless it says otherwise', () => {
    expect(reportCard.read(short)).toMatchObject({
      isSubmit: 1,
      finishStatus: 2,
      againState: true,
      analyzeState: true,
      collectionId: -1,
      answers: [{ name: 'Part 1', score: '0', itemAnswers: [] }],
    });
  });

  it.each([
    ['answers', { ...short, answers: undefined }],
    ['all_score', { ...short, all_score: undefined }],
    ['score', { ...short, score: undefined }],
  ])('is none without %s', (key, report) => {
    expect(() => reportCard.read(report)).toThrow(key);
  });

  // An attempt still being scored, or not submitted, passes without a score, and null then reads
  // as an empty string.
  it.each([{ finish_status: 1 }, { is_submit: 0 }])('needs no score with %o', (state) => {
    expect(reportCard.read({ ...short, ...state, score: null }).score).toBe('');
  });

  // A list, a list written as text and a bare number as text all give 3101 first; an empty list
  // and null give no id.
  it.each([
    [[3101], 3101],
    ['[3101]', 3101],
    ['3101', 3101],
    [[], undefined],
    [null, undefined],
  ])('names its drill as %j', (ques_sub_ids, id) => {
    expect(reportCard.read({ ...short, ques_sub_ids }).quesSubIds?.[0]).toBe(id);
  });
});

it.each([
  [undefined, []],
  ['', []],
  [{}, []],
  [[{ show_index: 3 }], [{ id: '', showIndex: 3, score: '0' }]],
])('a part whose questions are %j', (item_answers, itemAnswers) => {
  const { answers } = answerSheet.read({ answers: [{ name: 'Part 1', item_answers }] });
  expect(answers).toMatchObject([{ itemAnswers }]);
});
