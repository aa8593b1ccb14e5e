/*
 * Follows an essay through its life: parsed from the file, written, stored and read back,
 * submitted, and filled again with its correction.
 */
import { expect, it } from 'vitest';
import { writing } from '.';
import { type TopicWriting, type Writing, write, writingItem } from './item';
import { parseWriting } from './parse';

const file = { id: 7, ques_list: [{ id: '71', title_text: 'Write to Tom.' }] };
const essayOf = ({ writingList: [essay] }: Writing) => essay as TopicWriting;

it('opens without a picture or a model essay', () => {
  expect(essayOf(parseWriting(file))).toMatchObject({
    writeId: '71',
    questionText: 'Write to Tom.',
    imgList: [''],
    corrects: [],
  });
  // Unlike a picture or model essays, the id has no default, so a task without one makes the whole
  // file fail, and the error names the path to it.
  expect(() => parseWriting({ ...file, ques_list: [{}] })).toThrow('ques_list[0].id');
});

it('is taken up in the middle of a word, and submitted with its number of words', () => {
  const item = parseWriting(file);
  const [slot] = writing.slots(item);
  expect(slot?.isFinished()).toBe(false);
  write(item, "Dear Tom,\nwe don't ha");
  // Going through JSON text proves that the stored form needs nothing but plain data. The five
  // words counted below are Dear, Tom, we, don't and the unfinished ha.
  const saved = writingItem.read(JSON.parse(JSON.stringify(writingItem.write(item))));
  expect(saved).toEqual(item);
  expect(writing.slots(saved)[0]?.submit()).toMatchObject({
    ques_id: '71',
    user_answer: {
      ques_id: '71',
      type: 'writing',
      answer: { content: "Dear Tom,\nwe don't ha", count: 5 },
    },
  });
});

// In all three cases the essay and its score must arrive, the number 3 as the text '3'. An
// unreadable correction costs only the correction.
it.each<[string, object | undefined, object | undefined]>([
  ['with its correction', { polish: { opt_article: 'Hello!' } }, { optArticle: 'Hello!' }],
  ['without one that is still to come', {}, undefined],
  ['without one that nobody can read', { grading: { score: 3 } }, undefined],
])('comes back %s', (_, ai_analysis, polish) => {
  const item = parseWriting(file);
  const judged = { user_answer: { answer: { content: 'Hallo' } }, stu_score: 3, ai_analysis };
  writing.slots(item)[0]?.fill(judged);
  expect(essayOf(item)).toMatchObject({ answer: 'Hallo', scoreText: '3' });
  expect(essayOf(item).aiAnalysis?.polish).toEqual(polish);
});
