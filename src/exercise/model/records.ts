/**
 * The records that every practice is made of. Their keys are those of the progress file: an
 * interrupted practice is read back from them.
 */
import { numbering } from '@/answering/numbering';
import type { Scored } from '@/answering/slots';
import {
  derived,
  field,
  flag,
  int,
  list,
  maybe,
  type RecordOf,
  record,
  string,
  text,
} from '@/base/codec';
import { type EvaluateResult, evaluateResult, recordEvaluateType } from '@/speech';
import { soundName } from './paths';

/** The file of a downloaded sound. The app itself finds it by its address. */
export const localSound = (key: string) =>
  derived(key, (of: { originalAudioUrl: string }) => soundName(of.originalAudioUrl));

/** One thing to say: a word, a sentence or a paragraph. Times are milliseconds. */
export const exerciseRecord = record({
  index: int('index', 0),
  quesIndex: int('ques_index', 0),
  recordId: text('recordId', ''),
  /** The time to speak. */
  countdownTime: int('countdownTime', 0),
  /** What the student reads, and what the engine compares with. */
  recordText: text('recordText', ''),
  recordRealText: text('recordRealText', ''),
  /** The unit's own model reading; a sentence is a stretch of the whole text's. */
  originalAudioUrl: text('originalAudioUrl', ''),
  originalAudioLocalPath: localSound('originalAudioLocalPath'),
  originalAudioStart: int('originalAudioStart', 0),
  originalAudioDuration: int('originalAudioDuration', 0),
  wordTextZH: text('wordTextZH', ''),
  phonetic: text('phonetic', ''),
  sentenceText: text('sentenceText', ''),
  sentenceTextZH: text('sentenceTextZH', ''),
  picUrl: text('picUrl', ''),
  /** The name of the student's recording. */
  localAudioUrl: text('localAudioUrl', ''),
  recordResult: field<EvaluateResult>('recordResult', evaluateResult, evaluateResult.create()),
  recordType: field('recordType', recordEvaluateType, 'sentence'),
  /** Who speaks. */
  role: maybe(text('role')),
  /** The server's word for the kind of unit. */
  type: text('type', 'word'),
  recordTextList: list('recordTextList', string, []),
  recordRealTextList: list('recordRealTextList', string, []),
  keywords: list('keywords', string, []),
  unKeywords: list('unKeywords', string, []),
  ...numbering,
});
export type ExerciseRecord = RecordOf<typeof exerciseRecord> & Scored;

export const isScored = ({ recordResult }: ExerciseRecord): boolean => recordResult.from !== '';
/** Whether the student has said it. On a slow network the score comes later. */
export const isSaid = ({ localAudioUrl }: ExerciseRecord): boolean => localAudioUrl !== '';

/** What every question has; a type adds its own fields before these. */
export const baseItem = {
  topicId: int('topicId', 0),
  questionId: int('questionId', 0),
  /** The server's code of the type. */
  biz: text('biz', ''),
  topicTitle: text('topicTitle', ''),
  /** Seconds. */
  useDuration: int('useDuration', 0),
  /** The unit that is on, from 0. */
  curIndex: int('curIndex', 0),
  curFirst: flag('curFirst', false),
  /** All units are done: the student looks through them. */
  isSummary: flag('isSummary', false),
  resourcesList: list('resources_list', string, []),
};
export const plainItem = record(baseItem);
export type ExerciseBaseItem = RecordOf<typeof plainItem>;
