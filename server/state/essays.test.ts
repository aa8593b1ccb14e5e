/*
 * Follows two essays of one paper through `judge`, which gives them no points, and then `mark`,
 * which writes points and correction into the same judged answers. The second essay is empty and
 * has to stay as `judge` left it.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';
import { toPaper } from '../content/papers/index.ts';
import { judge, totalOf } from '../scoring.ts';
import { Essays } from './essays.ts';

const essay = { task: 'Write about your dog. 词数 40', models: [] };
const task = { biz: '3005', name: '', file: {}, answers: [{ marks: 15, essay }] };
const paper = toPaper({
  id: 1,
  name: '',
  difficulty: '',
  groups: [{ title: '', tasks: [task, task] }],
});

test('an essay in a paper gets points and a correction, an empty one neither', async () => {
  // The mistake in "he like meat" is there for the correction to find.
  const content =
    'I have a dog. His name is Coco. He is white and he like meat. I play with him every day, because he is my best friend. When I come home from school, he runs to the door and jumps. Last week he ate my left shoe.';
  // The empty `ques_id` does no harm, since each question has a single answer.
  const answers = [content, ''].map((content, at) => ({
    model_id: paper.questions[at]?.id,
    answers: [{ user_answer: { ques_id: '', answer: { content, count: 0 } } }],
  }));
  const judged = judge(paper, JSON.stringify(answers));
  await new Essays(mkdtempSync(`${tmpdir()}/essays-`), 1).mark(paper, judged, 1);
  const [written, empty] = Object.values(judged).map(({ answers: [answer] }) => answer);
  expect(written).toMatchObject({
    origin_score: '15',
    user_answer: { type: 'writing', answer: { content } },
    ai_analysis: { polish: { opt_article: expect.stringContaining('he likes meat') } },
  });
  expect(written?.stu_score).toBe(written?.ai_analysis?.grading.score);
  // The empty essay adds 0, so the written one alone must earn more than 10 of its 15 marks.
  expect(totalOf(judged)).toBeGreaterThan(10);
  expect(empty).toMatchObject({ stu_score: '0', user_answer: { answer: { content: '' } } });
  expect(empty).not.toHaveProperty('ai_analysis');
});
