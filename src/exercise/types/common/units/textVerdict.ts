/** What the server says of a text as a whole. */
import { int, textForm } from '@/answering/questionFields';
import { field, reading, sparse } from '@/base/codec';

const isOn = reading((value) => Number(value) === 1);

const verdict = sparse({
  hasWords: field('is_show_detail_num', isOn, false),
  hasDials: field('is_show_detail_pro', isOn, false),
  good: textForm('good_str'),
  bad: textForm('bad_str'),
  fluency: int('fluency', 0),
  integrity: int('integrity', 0),
  accuracy: int('accuracy', 0),
});

/** Nothing in it is worth losing the analysis for: what can't be read is left out. */
export const readVerdict = (value: unknown) => verdict.read(value);
