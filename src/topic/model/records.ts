/**
 * The records that every question is made of. Their keys are those of the progress file: an
 * interrupted paper is read back from them.
 */
import { numbering } from '@/answering/numbering';
import { options } from '@/answering/options';
import type { JudgeAnswerItem, Scored } from '@/answering/slots';
import {
  field,
  flag,
  int,
  list,
  map,
  maybe,
  oneOf,
  type RecordOf,
  record,
  string,
  text,
} from '@/base/codec';
import { type EvaluateResult, evaluateResult, recordEvaluateType } from '@/speech';

/** An instruction: its text, its sound or video, and the time to prepare before and after it. */
export const topicHintHead = record({
  hintTitle: text('hintTitle', ''),
  hintTitleAudio: text('hintTitleAudio', ''),
  hintText: text('hintText', ''),
  hintAudioUrl: text('hintAudioUrl', ''),
  hintVideoUrl: text('hintVideoUrl', ''),
  hintAudioPlays: int('hintAudioTime', 1),
  hintAudioCurrentPlay: int('hintAudioTimed', 1),
  countdownTime: int('countdownTime', 0),
  countdownBefore: int('preCountDownTIme', 0),
});
export type TopicHintHead = RecordOf<typeof topicHintHead>;

/** One answer that the student speaks, with all that prompts, scores and analyses it. */
export const topicRecord = record({
  index: int('index', 0),
  quesIndex: maybe(int('ques_index')),
  recordId: text('recordId', ''),
  /** Seconds to speak. */
  countdownTime: int('countdownTime', 120),
  recordQuestionText: text('recordQuestionText', ''),
  recordQuestionUrl: text('recordQuestionUrl', ''),
  recordQuestionPicUrl: text('recordQuestionPicUrl', ''),
  recordQuestionAudioPlays: int('recordQuestionAudioTime', 1),
  recordQuestionAudioCurrentPlay: int('recordQuestionAudioTimed', 1),
  recordTextTitle: text('recordTextTitle', ''),
  /** What the student sees, and what the engine compares with. */
  recordText: text('recordText', ''),
  recordRealText: text('recordRealText', ''),
  recordTextList: list('recordTextList', string, []),
  recordRealTextList: list('recordRealTextList', string, []),
  /** The record's own sound: a model reading, or the material to retell. */
  recordAudioUrl: text('recordAudioUrl', ''),
  recordAnalyzeAudioUrl: text('recordAnalyzeAudioUrl', ''),
  recordAudioPlays: int('recordAudioTime', 1),
  recordAudioCurrentPlay: int('recordAudioTimed', 1),
  topicHint: field('topicHint', topicHintHead, topicHintHead.create()),
  answerHint: field('topicHintTwo', topicHintHead, topicHintHead.create()),
  /** The name of the student's recording among the recordings of the engine. */
  localAudioUrl: text('localAudioUrl', ''),
  recordResult: field<EvaluateResult>('recordResult', evaluateResult, evaluateResult.create()),
  keywords: list('keywords', string, []),
  unKeywords: list('unKeywords', string, []),
  answerTip: text('answerTip', ''),
  recordType: field('recordType', recordEvaluateType, 'sentence'),
  replyText: text('replyText', ''),
  questionType: int('questionType', 0),
  recordQuestionTitle: text('recordQuestionTitle', ''),
  extraData: maybe(field('extraData', map)),
  ...numbering,
});
/** The scores of the analysis come from the server and aren't stored. */
export type TopicRecord = RecordOf<typeof topicRecord> & Scored;

/** Something to listen to. */
export const topicListenOriginal = record({
  originalText: text('originalText', ''),
  originalAudioUrl: text('originalAudioUrl', ''),
  originalImageUrl: text('originalImageUrl', ''),
  imageList: list('imageList', string, []),
  originalAudioPlays: int('originalAudioTime', 1),
  originalAudioCurrentPlay: int('originalAudioTimed', 1),
  countdownTime: int('countdownTime', 0),
});
export type TopicListenOriginal = RecordOf<typeof topicListenOriginal>;

/** One question with options. */
export const topicSelect = record({
  selectId: text('selectId', ''),
  quesIndex: int('ques_index', 0),
  questionText: text('questionText', ''),
  questionAudioUrl: text('questionAudioUrl', ''),
  ...options,
  analyze: text('analyze', ''),
  scoreText: text('fetchScore', '0'),
  fullScoreText: text('totalScore', '0'),
  countdownTime: int('countdownTime', 0),
  questionAudioCurrentPlay: int('questionAudioTimed', 1),
  questionAudioPlays: int('questionAudioTime', 1),
  ...numbering,
});
export type TopicSelect = RecordOf<typeof topicSelect>;

/** Blanks that the student fills in while listening. */
export const topicWrite = record({
  writeId: text('writeId', ''),
  quesIndex: int('ques_index', 0),
  questionTextTitle: text('questionTextTitle', ''),
  questionText: text('questionText', ''),
  answers: list('answers', string, []),
  corrects: list('corrects', string, []),
  analyze: text('analyze', ''),
  scoreText: text('fetchScore', '0'),
  fullScoreText: text('totalScore', '0'),
  ...numbering,
});
export type TopicWrite = RecordOf<typeof topicWrite> & { judgeAnswer?: JudgeAnswerItem[] };

/** The built-in tones before and after a recording. */
export const promptToneType = oneOf({ startRecord: 0, bi: 1, ding: 2 });

/** A paper's own tones. */
const recordPromptTone = record({
  playStartAudio: flag('playStartAudio'),
  startAudioPath: text('startAudioPath'),
  playEndAudio: flag('playEndAudio'),
  endAudioPath: text('endAudioPath'),
});

/** A rest after a question. */
export const topicBreakItem = record({
  showBreak: flag('showBreak', false),
  breakTime: int('breakTime', 0),
  showImgAndAudio: flag('showImgAndAudio', false),
  imgUrl: text('imgUrl', ''),
  audioUrl: text('audioUrl', ''),
});
export type TopicBreakItem = RecordOf<typeof topicBreakItem>;

/** What every question has; a type adds its own fields before these. */
export const baseItem = {
  topicId: int('topicId', 0),
  /** The server's code of the type. */
  biz: text('biz', ''),
  topicTitle: text('topicTitle', ''),
  /** Seconds. */
  useDuration: int('useDuration', 0),
  /** The step that is on, from 1. */
  curIndex: int('curIndex', 1),
  curFirst: flag('curFirst', false),
  topicReadWayType: text('topicReadWayType', 'readLead'),
  isVip: flag('is_vip', false),
  resourcesList: list('resources_list', string, []),
  promptTone: field('promptTone', promptToneType, 'startRecord'),
  recordPromptTone: maybe(field('recordPromptTone', recordPromptTone)),
  topicBreakItem: field('topicBreakItem', topicBreakItem, topicBreakItem.create()),
};
export const plainItem = record(baseItem);
export type TopicBaseItem = RecordOf<typeof plainItem>;
