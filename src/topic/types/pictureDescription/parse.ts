import { int, text } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { topicRecord } from '../../model/records';
import { alternatives } from '../common/questionFile';
import { introducedFile, introductionOf } from '../common/spokenFile';
import { type SpokenItem, spokenItem } from '../common/spokenItem';
import { topicDescPic } from '../common/topicDescPic';

const questionFile = sparse({
  ...introducedFile,
  recordId: text('ques_id', '0'),
  answerTime: int('answer_time', 0),
  answers: alternatives('answer'),
});

export function parsePictureDescription(file: unknown): SpokenItem {
  const question = questionFile.read(file);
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
