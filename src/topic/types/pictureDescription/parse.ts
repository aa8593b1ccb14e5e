import { textForm, whole } from '@/answering/questionFields';
import { record } from '@/base/codec';
import { topicRecord } from '../../model/records';
import { alternatives } from '../common/questionFile';
import { introducedFile, introductionOf } from '../common/spokenFile';
import { type SpokenItem, spokenItem, topicDescPic } from '../common/spokenItem';

const questionFile = record({
  ...introducedFile,
  recordId: textForm('ques_id', '0'),
  answerTime: whole('answer_time'),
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
