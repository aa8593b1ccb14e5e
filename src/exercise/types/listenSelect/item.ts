import { numbering } from '@/answering/numbering';
import { field, list, type RecordOf, record, string, text } from '@/base/codec';
import { baseItem } from '../../model/records';
import { exerciseHintHead, exerciseListenOriginal } from '../common/listening/records';

/** One question with options. */
export const exerciseSelect = record({
  selectId: text('selectId', ''),
  questionText: text('questionText', ''),
  /** The letters of the options, and beside them their texts and pictures. */
  answerIndex: list('answerIndex', string, []),
  answerDetail: list('answerDetail', string, []),
  answerUrlDetail: list('answerUrlDetail', string, []),
  trueIndex: list('trueIndex', string, []),
  falseIndex: list('falseIndex', string, []),
  selectedIndex: list('selectedIndex', string, []),
  trueDetail: list('trueDetail', string, []),
  analyze: text('analyze', ''),
  ...numbering,
});

export const listenSelectItem = record({
  selectList: list('selectList', exerciseSelect),
  exerciseHint: field('exerciseHint', exerciseHintHead),
  listenOriginal: field('listenOriginal', exerciseListenOriginal),
  /** One picture for all questions. */
  optionPic: text('optionPic', ''),
  ...baseItem,
});
export type ExerciseModelListenSelect = RecordOf<typeof listenSelectItem>;
