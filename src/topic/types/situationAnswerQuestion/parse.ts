/*
 * Turns a situation file into its item: the instruction and the preparation time go to topicHint,
 * the situation to articleHint, and the questions to the records.
 */
import { int, nameConf, text, two } from '@/answering/questionFields';
import { field, sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { chapter, commonKeys } from '../common/parse/questionFile';
import { answersTo, spokenQuestions } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type SituationAnswer, situationAnswerItem } from './item';

const questionFile = sparse({
  ...commonKeys,
  ...chapter.fields,
  ...spokenQuestions,
  nameConf: field('name_conf', nameConf),
  prepareTime: int('prepare_time', 0),
  situation: text('real_text'),
  situationAudio: text('real_audio'),
  situationPlays: int('art_play_num', 1),
  justShowNum: two('display_question'),
});

export function parseSituationAnswer(file: unknown, { entry }: ParseContext): SituationAnswer {
  const question = questionFile.read(file);
  // The situation's play count is written to every record, although the steps use only the first
  // one's. It is separate from the plays of the questions: with art_play_num 3 and play_num 2, the
  // situation plays three times and each question twice.
  return situationAnswerItem.create({
    topicHint: topicHintHead.create({
      hintTitle: question.nameConf.name,
      hintText: question.text,
      hintAudioUrl: question.audio,
      countdownTime: question.prepareTime,
    }),
    articleHint: topicHintHead.create({
      hintText: question.situation,
      hintAudioUrl: question.situationAudio,
    }),
    recordList: answersTo(question, entry).map((answer) => ({
      ...answer,
      recordAudioPlays: question.situationPlays,
    })),
    singleShow: question.singleShow,
    justShowNum: question.justShowNum,
  });
}
