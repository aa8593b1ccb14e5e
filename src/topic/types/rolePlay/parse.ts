import { nameConf, textForm, whole } from '@/answering/questionFields';
import { field, int, list, record, text } from '@/base/codec';
import { type TopicRecord, topicHintHead, topicRecord } from '../../model/records';
import { chapter, commonKeys, twoLine } from '../common/questionFile';
import { promptedAnswer, promptedQuestion } from '../common/spokenFile';
import type { ParseContext } from '../questionType';
import { type RolePlay, rolePlayItem } from './item';

const subQuestion = record({ ...promptedQuestion.fields, type: whole('type') });

/** What holds for all questions to ask, or for all questions to answer. */
const listRules = (name: 'ques' | 'ans') =>
  record({
    prepareTime: whole(`${name}_prepare_time`),
    answerTime: whole(`${name}_answer_time`),
    plays: whole(`${name}_play_num`),
    display: whole(`${name}_display_question`),
  });
const toAsk = { type: 1, rules: listRules('ques') };
const toAnswer = { type: 2, rules: listRules('ans') };

const questionFile = record({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  chapters: list('chap_info', chapter),
  prepareTime: whole('prepare_time'),
  subQuestions: list('ques_list', subQuestion),
  dialogueId: textForm('ques_id', '0'),
  dialogueIndex: int('ques_index', 0),
  dialogueTitle: text('center_title', ''),
  dialogue: text('dis_text'),
  dialogueRealText: text('real_text'),
  dialogueAudio: text('real_audio'),
  dialogueVideo: text('real_video', ''),
  dialogueTranscript: text('listen_ori', ''),
  answerTime: whole('answer_time'),
});

export function parseRolePlay(file: unknown, { entry }: ParseContext): RolePlay {
  const question = questionFile.read(file);
  const recordsOf = ({ type, rules }: typeof toAsk): TopicRecord[] => {
    const { prepareTime, answerTime, plays, display } = rules.read(file);
    return question.subQuestions
      .filter((each) => each.type === type)
      .map((each) =>
        topicRecord.create({
          ...promptedAnswer(each, entry, display),
          recordAudioTime: plays,
          countdownTime: answerTime,
          topicHint: topicHintHead.create({ countdownTime: prepareTime }),
          replyText: type === toAsk.type ? each.ext.reply : '',
          questionType: type,
        }),
      );
  };

  return rolePlayItem.create({
    topicHint: topicHintHead.create({ hintTitle: question.nameConf.name }),
    hindHeadList: question.chapters.map(({ text, audio }, at) =>
      topicHintHead.create({
        hintText: twoLine(text),
        hintAudioUrl: audio,
        countdownTime: at === 0 ? question.prepareTime : 0,
      }),
    ),
    topicRecord: topicRecord.create({
      recordId: question.dialogueId,
      quesIndex: question.dialogueIndex,
      recordTextTitle: question.topicTitle,
      recordQuestionTitle: question.dialogueTitle,
      recordQuestionText: question.dialogueTranscript,
      recordText: question.dialogue,
      recordRealText: question.dialogueRealText,
      recordAudioUrl: question.dialogueAudio,
      countdownTime: question.answerTime,
      recordType: 'paragraph',
    }),
    videoLocalUrl: question.dialogueVideo,
    quesList: recordsOf(toAsk),
    answerList: recordsOf(toAnswer),
  });
}
