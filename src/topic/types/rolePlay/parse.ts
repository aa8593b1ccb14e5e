/*
 * Reads the file of a role play into its item. The sub-questions stand mixed in one list and are
 * split by type into those to ask and those to answer, each with its own times and plays from the
 * top level of the file. The dialogue becomes a record of its own, and the chapters become the
 * instructions.
 */
import { int, nameConf, text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { type TopicRecord, topicHintHead, topicRecord } from '../../model/records';
import { chapters, commonKeys, twoLine } from '../common/parse/questionFile';
import { promptedAnswer, promptedQuestion } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type RolePlay, rolePlayItem } from './item';

/**
 * Without a `type` a sub-question counts as 0, which matches neither list.
 */
const subQuestion = sparse({ ...promptedQuestion.fields, type: int('type', 0) });

/** What holds for all questions to ask, or for all questions to answer. */
const listRules = (name: 'ques' | 'ans') =>
  sparse({
    prepareTime: int(`${name}_prepare_time`, 0),
    answerTime: int(`${name}_answer_time`, 0),
    plays: int(`${name}_play_num`, 0),
    display: int(`${name}_display_question`, 0),
  });
/**
 * `type` selects the sub-questions, and `rules` reads the fields with the matching prefix: `ques_`
 * here, `ans_` for the answers below.
 */
const toAsk = { type: 1, rules: listRules('ques') };
const toAnswer = { type: 2, rules: listRules('ans') };

const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  chapters,
  prepareTime: int('prepare_time', 0),
  subQuestions: list('ques_list', subQuestion),
  dialogueId: text('ques_id', '0'),
  dialogueIndex: int('ques_index', 0),
  dialogueTitle: text('center_title', ''),
  dialogue: text('dis_text'),
  dialogueRealText: text('real_text'),
  dialogueAudio: text('real_audio'),
  dialogueVideo: text('real_video', ''),
  dialogueTranscript: text('listen_ori', ''),
  answerTime: int('answer_time', 0),
});

export function parseRolePlay(file: unknown, { entry }: ParseContext): RolePlay {
  const question = questionFile.read(file);
  // The rules are read once per list, and each record gets the undivided times. The fields after
  // the spread win over those of the same name from `promptedAnswer`.
  const recordsOf = ({ type, rules }: typeof toAsk): TopicRecord[] => {
    const { prepareTime, answerTime, plays, display } = rules.read(file);
    // Filtering keeps the order of the file: q1, a1, q2, a2 gives q1, q2 for asking and a1, a2 for
    // answering. A sub-question of type 3 is dropped.
    return question.subQuestions
      .filter((each) => each.type === type)
      .map((each) =>
        topicRecord.create({
          ...promptedAnswer(each, entry, display),
          recordAudioPlays: plays,
          countdownTime: answerTime,
          topicHint: topicHintHead.create({ countdownTime: prepareTime }),
          replyText: type === toAsk.type ? each.ext.reply : '',
          questionType: type,
        }),
      );
  };

  // Only the first instruction carries the time to prepare, since it is the one followed by a
  // countdown for the dialogue. With `prepare_time` 10 and four chapters the times are 10, 0, 0,
  // 0.
  return rolePlayItem.create({
    topicHint: topicHintHead.create({ hintTitle: question.nameConf.name }),
    instructions: question.chapters.map(({ text, audio }, at) =>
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
