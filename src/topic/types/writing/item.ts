import type { WritingAiAnalyzeModel } from '@/answering/essay/correction';
import { numbering } from '@/answering/numbering';
import { int, list, type RecordOf, record, string, text } from '@/base/codec';
import { countWords } from '@/base/text';
import { baseItem, topicHintHead } from '../../model/records';

export const topicWriting = record({
  writeId: text('writeId', ''),
  quesIndex: int('ques_index', 0),
  /** What to write about. */
  questionText: text('questionText', ''),
  imgList: list('imgList', string, []),
  /** The student's essay, and how many English words it has. */
  answer: text('answer', ''),
  count: int('count', 0),
  /** How others have done it. */
  corrects: list('corrects', string, []),
  scoreText: text('fetchScore', '0'),
  fullScoreText: text('totalScore', '0'),
  ...numbering,
});
/** The correction comes with the analysis and isn't stored. */
export type TopicWriting = RecordOf<typeof topicWriting> & { aiAnalysis?: WritingAiAnalyzeModel };

export const writingItem = record({
  topicHintList: list('topicHintList', topicHintHead, []),
  writingList: list('writingList', topicWriting, []),
  ...baseItem,
});
export type Writing = RecordOf<typeof writingItem>;

/** Puts a text in the place of the essay. */
export function write({ writingList: [essay] }: Writing, text: string): void {
  if (essay) Object.assign(essay, { answer: text, count: countWords(text) });
}
