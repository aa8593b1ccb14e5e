import { list, string } from '@/base/codec';

/** The options of a question and the student's choice, as both engines store them. */
export const options = {
  /** The letters of the options, and beside them their texts and pictures. */
  answerIndex: list('answerIndex', string, []),
  answerDetail: list('answerDetail', string, []),
  answerUrlDetail: list('answerUrlDetail', string, []),
  trueIndex: list('trueIndex', string, []),
  falseIndex: list('falseIndex', string, []),
  selectedIndex: list('selectedIndex', string, []),
  trueDetail: list('trueDetail', string, []),
};
