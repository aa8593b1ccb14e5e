/*
 * Turns the file of a record-listening question into its item. The file keeps times and play
 * counts in lists apart from the chapters; here they are laid onto the instructions by position.
 * The steps rely on that layout and read each value back from the same place, so the two must
 * change together.
 */
import { numberingOf } from '@/answering/numbering';
import { integer, nameConf, string, text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { blankQuestion, writeOf } from '../common/parse/blanks';
import { chapters, commonKeys } from '../common/parse/questionFile';
import { answerPairs } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type RecordListening, recordListeningItem } from './item';

/**
 * Of the fields spelled out here, only ques_id and keywords name a value to fall back on.
 */
const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  introText: text('intro_text'),
  chapters,
  /** Before the first listening, and before speaking. */
  prepareTimes: list('prepare_time', integer),
  /** For the notes, and for speaking. */
  answerTimes: list('answer_time', integer),
  /** Before the notes, and before speaking. */
  plays: list('art_play_num', integer),
  recordId: text('ques_id', '0'),
  passage: text('title_text'),
  passageAudio: text('title_audio'),
  notes: text('title_pic'),
  tip: text('answer_tip'),
  answers: field('answer', answerPairs),
  keywords: list('keywords', string, []),
  blanks: list('ques_list', blankQuestion),
});

export function parseRecordListening(file: unknown, { entry }: ParseContext): RecordListening {
  const question = questionFile.read(file);
  // The first prepare time is for reading the notes, the second for the retelling.
  const [read, prepare] = question.prepareTimes;
  const [write, speak] = question.answerTimes;
  // A count that the list lacks becomes 1, so the passage is heard at least once; a count of 0 in
  // the file would stay 0.
  const [before = 1, again = 1] = question.plays;
  // The order is that of use, not that of the file: prepare times [10, 20] and answer times [60,
  // 90] become [10, 60, 20, 90]. An entry that is undefined, and the place of the fifth chapter,
  // end up as 0 below.
  const times = [read, write, prepare, speak];
  // The leading 1 only fills the place of the first instruction. Counts of [1, 2] thus give the
  // second instruction 1 and the third 2.
  const plays = [1, before, again];
  return recordListeningItem.create({
    topicHint: topicHintHead.create({
      hintTitle: question.nameConf.name,
      hintText: question.introText,
    }),
    instructions: question.chapters.map(({ text, audio }, at) =>
      topicHintHead.create({
        hintTitle: text,
        hintAudioUrl: audio,
        countdownTime: times[at] ?? 0,
        hintAudioPlays: plays[at] ?? 1,
      }),
    ),
    writeList: question.blanks.map((blank) => writeOf(blank, entry)),
    topicRecord: topicRecord.create({
      recordId: question.recordId,
      recordQuestionText: question.passage,
      recordText: question.passage,
      recordAudioUrl: question.passageAudio,
      recordQuestionUrl: question.passageAudio,
      recordQuestionPicUrl: question.notes,
      answerTip: question.tip,
      recordType: 'retellStory',
      keywords: question.keywords,
      ...question.answers,
      ...numberingOf(entry, '0'),
    }),
  });
}
