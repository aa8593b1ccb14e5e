/*
 * Reads the situation, the instruction and the inquiries from one file and sorts them into the
 * item.
 */
import { integer, nameConf } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { inquiriesFile, inquiriesOf } from '../common/parse/inquiries';
import { chapter, commonKeys } from '../common/parse/questionFile';
import type { ParseContext } from '../questionType';
import { type InformationInquiries, informationInquiriesItem } from './item';

/**
 * The fields of a chapter are spread at the top level, because the situation stands there under
 * the same keys. A later key wins in a spread, so this nameConf, extended by the preparation
 * times, must come after the shared keys.
 */
const questionFile = sparse({
  ...commonKeys,
  ...chapter.fields,
  ...inquiriesFile,
  nameConf: field(
    'name_conf',
    sparse({
      ...nameConf.fields,
      ext: field('ext', sparse({ prepareTimes: list('prepare_time', integer) })),
    }),
  ),
});

export function parseInformationInquiries(
  file: unknown,
  { entry }: ParseContext,
): InformationInquiries {
  const question = questionFile.read(file);
  const { name, ext } = question.nameConf;
  // The times are read by position: [15, 10] gives 15 for the situation and 10 for the inquiries,
  // and a missing entry counts as 0.
  const [readingTime = 0, prepareTime = 0] = ext.prepareTimes;
  const [instruction = chapter.create()] = question.chapters;
  return informationInquiriesItem.create({
    topicHint: topicHintHead.create({
      hintTitle: name,
      hintText: question.text,
      hintAudioUrl: question.audio,
      countdownTime: readingTime,
    }),
    instructionHint: topicHintHead.create({
      hintText: instruction.text,
      hintAudioUrl: instruction.audio,
    }),
    quesList: inquiriesOf(question, prepareTime, entry),
  });
}
