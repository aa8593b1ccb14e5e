/** What the question files have in common in which the student reads several words or sentences. */
import { numberingOf } from '@/answering/numbering';
import { flag, int, integer, nameConf, text } from '@/answering/questionFields';
import { field, list, sparse, type Values } from '@/base/codec';
import { type TopicRecord, topicHintHead, topicRecord } from '../../../model/records';
import { chapter, commonKeys, type QuestionEntry } from './questionFile';

/**
 * The first three keys have no default and must be in the file; a missing audio becomes an empty
 * string.
 */
const line = sparse({
  id: text('id'),
  text: text('dis_text'),
  realText: text('real_text'),
  audio: text('real_audio', ''),
  analysisAudio: text('analysis_audio', ''),
});

/**
 * A plain table, not a codec, so that a type can spread it into its own. Spreading the chapter's
 * fields reads a single instruction from the top level of the file, not from `chap_info`.
 */
export const readFile = {
  ...commonKeys,
  ...chapter.fields,
  nameConf: field('name_conf', nameConf),
  prepareTimes: list('prepare_time', integer),
  answerTime: int('answer_time', 0),
  plays: int('art_play_num', 1),
  lines: list('ques_list', line),
  showAll: flag('sentence_display_type', false),
};

interface Details extends Pick<TopicRecord, 'recordType'> {
  /** Seconds before the line, and for it. */
  prepare: number;
  speak: number;
}

/**
 * The caller's `detailsOf` is asked once per line, with its place counted from 0, and decides both
 * times and the record type; the number of plays is the same for all lines.
 */
export const linesToRead = (
  { lines, plays }: Values<typeof readFile>,
  entry: QuestionEntry,
  detailsOf: (at: number) => Details,
): TopicRecord[] =>
  lines.map((each, at) => {
    const { prepare, speak, recordType } = detailsOf(at);
    // Both times are called `countdownTime`: the one on the record is for speaking, the one on its
    // hint for preparing.
    return topicRecord.create({
      recordId: each.id,
      recordText: each.text,
      recordRealText: each.realText,
      recordAudioUrl: each.audio,
      recordAnalyzeAudioUrl: each.analysisAudio,
      recordAudioPlays: plays,
      countdownTime: speak,
      topicHint: topicHintHead.create({ countdownTime: prepare }),
      recordType,
      ...numberingOf(entry, each.id),
    });
  });
