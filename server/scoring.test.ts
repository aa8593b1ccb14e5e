/*
 * Checks how raw submissions turn into marks, report cards, practice scores and answer sheets, and
 * how two questions in one recording are told apart. The first cases share a small paper of 11
 * marks: two listening tasks with choices, and a reading task with four sentences. Small helpers
 * build entries in the app's form, which reach the judging as JSON text, so that parsing and
 * refusals are tested too.
 */
import { describe, expect, it } from 'vitest';
import { toPaper } from './content/papers/index.ts';
import { blanks } from './content/tasks/common/blanks.ts';
import { choices } from './content/tasks/informationObtain.ts';
import { sentences } from './content/tasks/sentenceFollowReading.ts';
import { judgePractice, practiceScoreOf } from './practiceScoring.ts';
import { judge, Malformed, partsOf, reportOf } from './scoring.ts';
import { splitAudio } from './splitAudio.ts';

const question = { text: '', options: ['one', 'two'], right: 'B', why: '' } as const;
const listening = (count: number) =>
  choices({
    marks: 1,
    script: 'Two.',
    questions: Array(count).fill({ ...question, options: [...question.options] }),
  });

const paper = toPaper({
  id: 1,
  name: '',
  difficulty: '',
  groups: [
    { title: 'Listening', tasks: [listening(2), listening(1)] },
    {
      title: 'Reading',
      tasks: [sentences({ marks: 2, texts: ['a', 'b', 'c', 'd'], prepare: 1, speak: 1 })],
    },
  ],
});
const [first, second, reading] = paper.questions.map(({ id }) => id);

/**
 * Sub-questions go by the question's id with 01, 02 and so on behind it. Where a question has a
 * single answer, `judge` ignores this id.
 */
const answered = (id: number | undefined, answers: unknown[]) => ({
  model_id: id,
  answers: answers.map((answer, at) => ({
    user_answer: { ques_id: `${id}0${at + 1}`, answer },
  })),
});
/**
 * An empty `_from` would make the answer worth nothing, whatever its score.
 */
const spoken = (score: unknown) => ({ _from: 'engine', score });
const judged = (...entries: unknown[]) => judge(paper, JSON.stringify(entries));

describe('a submission', () => {
  it('is worth what its answers are: choices all or nothing, speech its share in halves', () => {
    const report = reportOf(
      paper,
      judged(
        answered(first, [['B'], ['A']]),
        answered(reading, [spoken(95), spoken(60), spoken(10), { _from: '', score: 0 }]),
      ),
    );
    // Of 2 marks, 95 gives 1.9, rounded to 2; 60 gives 1.2, rounded to 1; 10 gives 0.2, rounded to
    // 0. With one right choice that makes 4. Only the 60 is "lost"; the wrong choice, the
    // unanswered second question, the 10 and the empty recording are errors.
    expect(report).toMatchObject({ score: '4', all_score: '11', correct: 2, lost: 1, error: 4 });
    const marks = report.answers.map(({ score, all_score }) => `${score}/${all_score}`);
    expect(marks).toEqual(['1/3', '3/8']);
  });

  it('counts two questions that were asked in one go half each, and wants a special one', () => {
    const both = (...scores: string[]) => scores.map((score) => ({ score }));
    const entry = answered(reading, [spoken(0), spoken(0), spoken(0)]);
    // The scores of the stretches replace the 0 of the whole recording: 90 and 10 have the mean
    // 50, so 1 mark of 2. In the next answer two perfect halves also get 1, because the missing
    // special question halves them.
    Object.assign(entry.answers[0] ?? {}, { split_answer: both('90.0', '10.0') });
    Object.assign(entry.answers[1] ?? {}, {
      split_answer: both('100.0', '100.0'),
      has_special_question: false,
    });
    const answers = judged(entry)[reading ?? 0]?.answers;
    expect(answers?.map(({ stu_score }) => stu_score)).toEqual(['1', '1', '0', '0']);
    expect(answers?.[1]?.has_special_question).toBe(false);
  });

  // A foreign question is noticed because it is left over once the paper's own are judged. A score
  // written as text is accepted within `split_answer`, but not here.
  it.each([
    ['no JSON', '{'],
    ['no list', '{}'],
    ['a question of another paper', [answered(99, [])]],
    ['a question twice', [answered(second, []), answered(second, [])]],
    ['a sub-question too many', [answered(first, [['A'], ['A'], ['A']])]],
    ['a choice that is no list', [answered(second, ['B'])]],
    ['a score above 100', [answered(reading, [spoken(101)])]],
    ['a score that is no number', [answered(reading, [spoken('90')])]],
  ])('is refused with %s', (_, content) => {
    const text = typeof content === 'string' ? content : JSON.stringify(content);
    expect(() => judge(paper, text)).toThrow(Malformed);
  });
});

// Both sides are normalised before they are compared, so the capital in the accepted "The
// firefighter's" doesn't matter either. A blank that was never sent is judged like an empty one.
it.each([
  ['Road', 1],
  [' rope\n', 1],
  ['the  firefighter’s', 1],
  ['the firefighter‘s', 1],
  ['ｒｏａｄ', 1],
  ['road. ', 1],
  ['road。', 1],
  ['roads', 0],
  ['', 0],
  [undefined, 0],
])('judges what is written in a blank, not how the phone writes it: %j', (text, is_right) => {
  const accepted = ['road', 'rope', "The firefighter's"];
  const task = { biz: '1003', name: '', file: {}, answers: blanks(2, [{ accepted, why: '' }]) };
  const notes = toPaper({
    id: 1,
    name: '',
    difficulty: '',
    groups: [{ title: '', tasks: [task] }],
  });
  const id = notes.questions[0]?.id;
  const sent = text === undefined ? [] : [answered(id, [[text]])];
  // The report shows the text as it was written, merely trimmed; the normalised form serves the
  // comparison alone.
  expect(judge(notes, JSON.stringify(sent))[String(id)]?.answers).toMatchObject([
    {
      is_right,
      stu_score: String(2 * is_right),
      judge_answer: [{ txt: text?.trim() ?? '', is_right }],
    },
  ]);
});

describe('a practice', () => {
  const task = sentences({ marks: 100, texts: ['a', 'b', 'c', 'd'], prepare: 1, speak: 1 });
  const text = toPaper({
    id: 1,
    name: '',
    difficulty: '',
    groups: [{ title: '', tasks: [task, task] }],
  });
  const [one = 0, other = 0] = text.questions.map(({ id }) => id);
  const read = (...entries: unknown[]) => judgePractice(text, JSON.stringify(entries));

  it('has the mean of what its questions show, however the computer adds', () => {
    // 0.3 and 2.8
    const judged = read(answered(one, [spoken(1)]), answered(other, [spoken(11)]));
    // One sentence of four was read in each, so 1 and 11 points become 0.25 and 2.75. The mean of
    // the rounded values is 1.55, shown as 1.6, though 0.3 + 2.8 falls just below 3.1 in floating
    // point; unrounded, it would be 1.5.
    expect(practiceScoreOf(judged)).toBe(1.6);
  });

  it('says how well the student speaks by what was read, and how much that was by all', () => {
    const line = { ...spoken(85), fluency: 90, integrity: 100, pronunciation: 80 };
    const sides = (id: number) => read(answered(one, [line]))[id]?.analyze;
    // Integrity counts all four sentences, so a complete one gives 100 / 4 = 25. Fluency and
    // accuracy come from the one that was read.
    expect(sides(one)).toMatchObject({ fluency: 90, integrity: 25, accuracy: 80 });
    expect(sides(one)).toMatchObject({ good_str: '读得好：1句', bad_str: '需加强：0句' });
    expect(sides(other)).toMatchObject({ is_show_detail_num: false, is_show_detail_pro: false });
  });
});

it('lists choice questions of one kind as one grid, each with its page and place', () => {
  // Both listening tasks join into one grid because they share a name and need no speech. Numbers
  // run on through it, while the page is the question's index in the paper and the anchor starts
  // again at 0 in each question.
  const [grid, bar] = partsOf(paper);
  expect(grid).toMatchObject({ title: 'Listening', show_style: 1, page_id: 0 });
  expect(
    grid?.item_answers.map((item) => [item.show_index, item.page_id, item.anchor_index]),
  ).toEqual([
    [1, 0, 0],
    [2, 0, 1],
    [3, 1, 0],
  ]);
  expect(bar).toMatchObject({ title: 'Reading', show_style: 2, page_id: 2 });
});

it('lists blanks by the numbers that they have in their picture', () => {
  const notes = blanks(1, Array(2).fill({ accepted: ['tea'], why: '' }));
  // The different name keeps the blanks out of the grid of the choices before them.
  const tasks = [listening(3), { biz: '1003', name: 'Notes', file: {}, answers: notes }];
  const listed = toPaper({ id: 1, name: '', difficulty: '', groups: [{ title: '', tasks }] });
  const numbers = partsOf(listed).map((part) =>
    part.item_answers.map(({ show_index }) => show_index),
  );
  expect(numbers).toEqual([
    [1, 2, 3],
    [1, 2],
  ]);
});

// The pauses in the first case last 300 and 900 ms, so the second question begins at 2900. In the
// next, the first question has 10 of 35 characters: 500 + 10 / 35 * 3500 = 1500; its "where"
// doesn't open a question and so doesn't count. Speech without text is cut in the middle: 200 +
// 3800 / 2 = 2100.
it.each([
  [
    'after the longest pause',
    'Is it far? Where is it?',
    [
      [200, 900],
      [1200, 2000],
      [2900, 4000],
    ],
    2900,
    true,
  ],
  [
    'by its length, without a pause',
    'Is it far? Do you know where it is?',
    [[500, 4000]],
    1500,
    false,
  ],
  ['so that nobody suffers who was not understood', '', [[200, 4000]], 2100, true],
  ['nowhere in silence', '', [], 0, false],
])('finds the second of two questions %s', (_, text, runs, end_time, has_special_question) => {
  const speech = runs.map(([begin = 0, end = 0]) => ({ begin, end }));
  expect(splitAudio({ text, speech })).toEqual({ end_time, has_special_question });
});
