/*
 * Turns the file of a reading-aloud question into its item: four instructions, one record to
 * speak, and the film. The chapters of the file are matched to the instructions by their position
 * alone, so their order matters.
 */
import { numberingOf } from '@/answering/numbering';
import { int, integer, nameConf, text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { chapters, commonKeys, twoLine } from '../common/parse/questionFile';
import type { ParseContext } from '../questionType';
import { type ReadingAloud, readingAloudItem } from './item';

/**
 * The film has no fallback: a file without real_video is refused here, before an item exists. The
 * prepare times and the numbers below may be left out.
 */
const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  chapters,
  prepareTimes: list('prepare_time', integer, []),
  quesIndex: int('ques_index', 0),
  text: text('dis_text'),
  realText: text('real_text'),
  audio: text('real_audio'),
  film: text('real_video'),
  answerTime: int('answer_time', 0),
});

export function parseReadingAloud(file: unknown, { entry }: ParseContext): ReadingAloud {
  const question = questionFile.read(file);
  // A chapter that is absent gives a hint with empty text and sound, so the item is still
  // complete. A '#' in the text becomes a line break: 'Now# speak.' is shown as two lines.
  const hint = (at: number) =>
    topicHintHead.create({
      hintText: twoLine(question.chapters[at]?.text ?? ''),
      hintAudioUrl: question.chapters[at]?.audio ?? '',
    });
  // Only the first hint gets a title, which the page and the analysis use throughout, and only the
  // second a time. The numbering is spread last, so its fields win over equal ones above it.
  return readingAloudItem.create({
    topicHint: { ...hint(0), hintTitle: question.nameConf.name },
    practiceHint: { ...hint(1), countdownTime: question.prepareTimes[0] ?? 0 },
    modelHint: hint(2),
    speakingHint: hint(3),
    topicRecord: topicRecord.create({
      quesIndex: question.quesIndex,
      recordTextTitle: question.topicTitle,
      recordText: question.text,
      recordRealText: question.realText,
      recordAudioUrl: question.audio,
      countdownTime: question.answerTime,
      recordType: 'paragraph',
      ...numberingOf(entry, '0'),
    }),
    videoLocalUrl: question.film,
  });
}
