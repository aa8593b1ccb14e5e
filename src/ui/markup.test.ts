/*
 * Checks how parseMarkup cuts a text into runs, and how markupWords regroups those runs by spaces.
 */
import { expect, test } from 'vitest';
import { markupWords, parseMarkup } from './markup';

const plain = (text: string) => ({ text });
const bold = (text: string) => ({ text, bold: true });
/**
 * Three # become eight underlined spaces, so six in a row give two blanks.
 */
const blank = { text: '        ', underline: true };

// A pair inside another stays as written, except bold with underline, which has patterns of its
// own. A pair broken by a newline isn't matched.
test.each([
  ['', []],
  ['no marks', [plain('no marks')]],
  ['a <b>big</b> dog', [plain('a '), bold('big'), plain(' dog')]],
  ['<b>one</b><b>two</b>', [bold('one'), bold('two')]],
  [
    '<b><u>x</u></b><u><b>y</b></u>',
    ['x', 'y'].map((text) => ({ ...bold(text), underline: true })),
  ],
  [
    '<s>old</s><i>new</i>',
    [
      { text: 'old', lineThrough: true },
      { text: 'new', italic: true },
    ],
  ],
  ['I ###### you.', [plain('I '), blank, blank, plain(' you.')]],
  ['<u>###</u>', [{ text: '###', underline: true }]],
  ['<b>a <i>b</i></b>', [bold('a <i>b</i>')]],
  ['<u></u>', [{ text: '', underline: true }]],
  ['<b>open <B>x</B>', [plain('<b>open <B>x</B>')]],
  ['<b>two\nlines</b>', [plain('<b>two\nlines</b>')]],
])('%j', (source, runs) => {
  expect(parseMarkup(source)).toEqual(runs);
});

// Only a space parts words, so bold "dog" and plain "s" share one.
test.each([
  ['', []],
  [' Hi,  there ', [[plain('Hi,')], [plain('there')]]],
  ['the <b>big dog</b>s', [[plain('the')], [bold('big')], [bold('dog'), plain('s')]]],
])('the words of %j', (source, words) => {
  expect(markupWords(source)).toEqual(words);
});
