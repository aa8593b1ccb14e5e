/*
 * Tests the way of a comprehension question from the raw file to the item, on to its saved form
 * and back, and what its blanks say. The parser tests share one small file and change single
 * fields of it; the blank tests build their question directly.
 */
import { expect, it } from 'vitest';
import { topicSelect } from '../../model/records';
import { questionEntry } from '../common/parse/questionFile';
import { blankOf } from './blank';
import { comprehensionItem } from './item';
import { parseComprehension } from './parse';

const file = {
  id: 5,
  name_conf: { name: '完形填空' },
  intro_title: 'Fill in the blanks.',
  title_text: 'A <u>      </u> day.',
  ques_list: [
    {
      id: '51',
      title_text: '',
      analyze: '',
      answer: [['B', 'C'], ['A']],
      ext: { choose_list: [{ name: 'A', text: 'sunny', pic: '' }] },
    },
  ],
};
const parse = (changes = {}) =>
  parseComprehension(
    { ...file, ...changes },
    { biz: '3001', module: 'paper', entry: questionEntry.create() },
  );

it.each([
  [{}, ''],
  [{ title2: 'Read.' }, 'Read.'],
  [{ intro_text: '', title2: 'Read.' }, 'Read.'],
  [{ intro_text: 'Look.', title2: 'Read.' }, 'Look.'],
])('introduces its text as %j says', (changes, expected) => {
  expect(parse(changes).furtherHint.hintText).toBe(expected);
});

// The file has two lists of answers for its one blank; only the first, B and C, counts for it.
it('knows all right answers, and is taken up as it was left', () => {
  const item = parse();
  expect(item.selectList[0]?.trueIndex).toEqual(['B', 'C']);
  item.selectList[0]?.selectedIndex.push('B');
  // The JSON round trip stands for saving. Taking `centerTitle` out shows that an item saved
  // without it can still be read and gets an empty one, whereas `topicHint1` is required.
  const { centerTitle, ...saved } = JSON.parse(JSON.stringify(comprehensionItem.write(item)));
  expect(comprehensionItem.read(saved)).toEqual({ ...item, centerTitle: '' });
  expect(() => comprehensionItem.read({ ...saved, topicHint1: undefined })).toThrow('topicHint1');
});

// An unnumbered question loses its number in both views. C is not among the options, so its
// brackets stay empty.
it.each([
  [[], true, '  7.   ', 'open', '7. 未做', 'wrong'],
  [[], false, '    ', 'open', '未做', 'wrong'],
  [['A'], true, '7. A (sunny)', 'answered', '7. A (sunny)', 'wrong'],
  [['B'], true, '7. B (rainy)', 'answered', '7. B (rainy)', 'right'],
  [['C'], false, 'C ()', 'answered', 'C ()', 'wrong'],
])('a blank with %j, numbered: %s, says "%s"', (selectedIndex, isNumbered, ...expected) => {
  const question = topicSelect.create({
    littleItemNum: '7. ',
    showInAnalyze: isNumbered,
    answerIndex: ['A', 'B'],
    answerDetail: ['sunny', 'rainy'],
    trueIndex: ['B'],
    selectedIndex,
  });
  const [open, judged] = [blankOf(question, false), blankOf(question, true)];
  expect([open.text, open.look, judged.text, judged.look]).toEqual(expected);
});
