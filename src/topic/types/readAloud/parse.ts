/*
 * Turns a read aloud file into a SpokenItem with one hint and one record. The two times part ways
 * here: the answer time goes to the record, while the prepare time goes with the hint, from which
 * the steps count it down.
 */
import { numberingOf } from '@/answering/numbering';
import { int, text } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { topicRecord } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { introducedFile, introductionOf } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';

/**
 * dis_text and real_text have no default and must be in the file.
 */
const questionFile = sparse({
  ...introducedFile,
  answerTime: int('answer_time', 0),
  recordId: text('ques_id', '0'),
  text: text('dis_text'),
  realText: text('real_text'),
  analysisAudio: text('analysis_audio', ''),
});

/**
 * The record keeps ques_id as its id, 71 becoming "71", but its numbering is looked up under "0",
 * the id that the type's slot is made with too.
 */
export function parseReadAloud(file: unknown, { entry }: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  return spokenItem.create({
    topicHintList: [introductionOf(question)],
    recordList: [
      topicRecord.create({
        recordId: question.recordId,
        recordTextTitle: question.topicTitle,
        recordText: question.text,
        recordRealText: question.realText,
        recordAnalyzeAudioUrl: question.analysisAudio,
        countdownTime: question.answerTime,
        recordType: 'paragraph',
        ...numberingOf(entry, '0'),
      }),
    ],
  });
}
