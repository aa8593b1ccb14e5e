/** What the server says of a text as a whole. */
import { textForm, whole } from '@/answering/questionFields';
import { field, reading, sparse } from '@/base/codec';

const isOn = reading((value) => Number(value) === 1);

const verdict = sparse({
  hasWords: field('is_show_detail_num', isOn, false),
  hasDials: field('is_show_detail_pro', isOn, false),
  good: textForm('good_str'),
  bad: textForm('bad_str'),
  fluency: whole('fluency'),
  integrity: whole('integrity'),
  accuracy: whole('accuracy'),
});

/** Nothing in it is worth losing the analysis for: what can't be read is left out. */
export const readVerdict = (value: unknown) => verdict.read(value);
