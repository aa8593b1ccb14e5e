import { numbering } from '@/answering/numbering';
import type { JudgeAnswerItem } from '@/answering/slots';
import { int, list, listOf, type RecordOf, record, string, text } from '@/base/codec';
import { localSound } from '../../../model/records';

/** Something that the student writes: into a gap, or after a dictated word. */
export const exerciseWrite = record({
  writeId: text('writeId', ''),
  /** Its place among the dictated words. */
  index: int('index', 0),
  /** The line with the gaps, or what a dictation asks for. */
  questionTextTitle: text('questionTextTitle', ''),
  questionText: text('questionText', ''),
  imgList: list('imgList', string, []),
  analyze: text('analyze', ''),
  /** What the student has written, gap by gap. */
  answers: list('answers', string, []),
  /** For each gap the ways to write it. */
  correctAns: list('correctAns', listOf(string), [[]]),
  /** The sound of a dictated word, and its length in milliseconds. */
  originalAudioUrl: text('originalAudioUrl', ''),
  originalAudioLocalPath: localSound('originalAudioLocalPath'),
  originalAudioDuration: int('originalAudioDuration', 0),
  ...numbering,
});
export type ExerciseWrite = RecordOf<typeof exerciseWrite> & { judgeAnswer?: JudgeAnswerItem[] };
