/*
 * Turns the file of a picture description into a SpokenItem with one introduction, one set of
 * pictures and one record for the whole story.
 */
import { int, text } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { topicRecord } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { topicDescPic } from '../common/item/topicDescPic';
import { alternatives } from '../common/parse/questionFile';
import { introducedFile, introductionOf } from '../common/parse/spokenFile';

const questionFile = sparse({
  ...introducedFile,
  recordId: text('ques_id', '0'),
  answerTime: int('answer_time', 0),
  answers: alternatives('answer'),
});

export function parsePictureDescription(file: unknown): SpokenItem {
  const question = questionFile.read(file);
  // The pictures are read by their own codec straight from the file, not from question. The
  // answers are spread last, so their fields win over any of the same name set before.
  return spokenItem.create({
    topicHintList: [introductionOf(question)],
    descPicList: [topicDescPic.read(file)],
    recordList: [
      topicRecord.create({
        recordId: question.recordId,
        recordTextTitle: question.topicTitle,
        countdownTime: question.answerTime,
        recordType: 'retellStory',
        ...question.answers,
      }),
    ],
  });
}
