/*
 * Turns the file of a topic brief into the item that its steps, body and analysis share. The file
 * is first read through a tolerant description of its keys, then spread over two records: the
 * hint, which is played and counted down, and the record, which takes the answer.
 */
import { numberingOf } from '@/answering/numbering';
import { int, nameConf, text } from '@/answering/questionFields';
import { field, maybe, sparse } from '@/base/codec';
import { isNotEmpty } from '@/base/text';
import { topicHintHead, topicRecord } from '../../model/records';
import { commonKeys } from '../common/parse/questionFile';
import { answerPairs } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type TopicBrief, topicBriefItem } from './item';

const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  introText: text('intro_text'),
  introAudio: text('intro_audio'),
  prepareTime: int('prepare_time', 0),
  recordId: text('ques_id', '0'),
  quesIndex: maybe(int('ques_index')),
  mainPoint: text('desc'),
  picture: text('desc_pic'),
  answerTime: int('answer_time'),
  answers: field('answer', answerPairs),
});

export function parseTopicBrief(file: unknown, { entry }: ParseContext): TopicBrief {
  const question = questionFile.read(file);
  // The two records have a countdown each: prepare_time goes to the hint and answer_time to the
  // record. A picture named 'null' is stored as ''. The spreads stand last, so their keys win over
  // equal ones above, and '0' is also the key under which the type's slot is made.
  return topicBriefItem.create({
    mainPoint: question.mainPoint,
    topicHint: topicHintHead.create({
      hintTitle: question.nameConf.name,
      hintText: question.introText,
      hintAudioUrl: question.introAudio,
      countdownTime: question.prepareTime,
    }),
    topicRecord: topicRecord.create({
      recordId: question.recordId,
      quesIndex: question.quesIndex,
      recordTextTitle: question.topicTitle,
      recordQuestionPicUrl: isNotEmpty(question.picture) ? question.picture : '',
      countdownTime: question.answerTime,
      recordType: 'oralAnswerPic',
      ...question.answers,
      ...numberingOf(entry, '0'),
    }),
  });
}
