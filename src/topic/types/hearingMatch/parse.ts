/*
 * Reads the file of a picture with blanks and builds the item from it. The schema names the raw
 * keys, the shared blank helpers make the writing records, and the rest is divided between
 * topicHint and listenOriginal.
 */
import { nameConf, string, text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead, topicListenOriginal } from '../../model/records';
import { blankQuestion, writeOf } from '../common/parse/blanks';
import { commonKeys } from '../common/parse/questionFile';
import type { ParseContext } from '../questionType';
import { type HearingMatch, hearingMatchItem } from './item';

const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  introText: text('intro_text', ''),
  originalText: text('listen_ori', ''),
  originalAudio: text('title_audio', ''),
  /** The first of them has the blanks. */
  pictures: list('alt_content', string, []),
  blanks: list('ques_list', blankQuestion),
});

/** Seconds to look at the picture before the recording, and to write after it. */
const time = 25;

/**
 * The audio address goes into both topicHint and listenOriginal; the steps and the analysis read
 * the copy in listenOriginal. Of the pictures just the first is kept, so ['a.svg', 'b.svg'] gives
 * 'a.svg', and an empty list gives an empty name.
 */
export function parseHearingMatch(file: unknown, { entry }: ParseContext): HearingMatch {
  const question = questionFile.read(file);
  return hearingMatchItem.create({
    writeList: question.blanks.map((blank) => writeOf(blank, entry)),
    topicHint: topicHintHead.create({
      hintTitle: question.nameConf.name,
      hintText: question.introText,
      hintAudioUrl: question.originalAudio,
      countdownTime: time,
    }),
    listenOriginal: topicListenOriginal.create({
      originalText: question.originalText,
      originalAudioUrl: question.originalAudio,
      originalImageUrl: question.pictures[0] ?? '',
    }),
  });
}
