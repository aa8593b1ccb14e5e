/*
 * Turns a quick response file into a SpokenItem: one hint for the introduction, and one record for
 * each entry of ques_list. The codec maps the keys of the file and sets defaults, and withFilm
 * puts the film where filmOf looks for it.
 */
import { int, text } from '@/answering/questionFields';
import { list, sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { share } from '../common/parse/questionFile';
import {
  answerTo,
  introducedFile,
  introductionOf,
  spokenQuestion,
} from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { withFilm } from './film';

/**
 * title_video has no default, so a file without it fails to parse. Cover and length may be
 * missing.
 */
const questionFile = sparse({
  ...introducedFile,
  /** For all answers together. */
  answerTime: int('answer_time', 0),
  people: list(
    'ques_list',
    sparse({
      ...spokenQuestion.fields,
      text: text('title_text', ''),
      audio: text('title_audio', ''),
      video: text('title_video'),
      cover: text('video_cover', ''),
      duration: text('video_duration', '00:00'),
    }),
  ),
});

export function parseQuickResponse(file: unknown, { entry }: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  const { prepareTime, answerTime, people } = question;
  // Each person gets the whole prepare time but only a share of the answer time: 2 and 16 seconds
  // for two people give 2 and 8 each.
  return spokenItem.create({
    topicHintList: [introductionOf(question)],
    recordList: people.map((person) =>
      topicRecord.create({
        ...answerTo(person, entry),
        ...withFilm(person),
        topicHint: topicHintHead.create({ countdownTime: prepareTime }),
        countdownTime: share(answerTime, people.length),
      }),
    ),
  });
}
