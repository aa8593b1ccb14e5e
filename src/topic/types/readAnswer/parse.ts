/*
 * Turns a read and answer file into an item with one record for the text and one for each
 * question. The file keeps its instructions and times in lists where only the place tells the
 * meaning, and the parser hands each entry to the hint or record from which the steps and the page
 * take it.
 */
import { numberingOf } from '@/answering/numbering';
import { integer, nameConf, text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { chapters, commonKeys } from '../common/parse/questionFile';
import { answerTo, spokenQuestion } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type ReadAnswer, readAnswerItem } from './item';

const question = sparse({
  ...spokenQuestion.fields,
  /** What the student does while the question is asked. */
  prompt: text('intro_text', ''),
});

/**
 * The first time in each list is for the text, the second for every question. With [40, 5] and
 * [45, 12], the text has 40 seconds to prepare and 45 to read, and each question has 5 and 12;
 * these are not shared out among the questions.
 */
const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  /** Before everything, before the preview, the text and the questions, and before each answer. */
  chapters,
  /** Both lists: for the text, and for each question. */
  prepareTimes: list('prepare_time', integer),
  answerTimes: list('answer_time', integer),
  recordId: text('ques_id', '0'),
  text: text('dis_text'),
  realText: text('real_text'),
  audio: text('real_audio', ''),
  questions: list('ques_list', question),
});

export function parseReadAnswer(file: unknown, { entry }: ParseContext): ReadAnswer {
  const { chapters, prepareTimes, answerTimes, ...task } = questionFile.read(file);
  // A chapter that is missing gives empty texts, and a missing time gives 0, so a short list does
  // not make the parser fail.
  const hint = (at: number, countdownTime = 0) =>
    topicHintHead.create({
      hintText: chapters[at]?.text ?? '',
      hintAudioUrl: chapters[at]?.audio ?? '',
      countdownTime,
    });
  // Chapter 2 goes into the question fields of the text's record, since its topicHint is taken by
  // chapter 1. Chapter 4 is copied to every question as answerHint and so is heard before each
  // answer. The keys after answerTo win over its own, and littleItemNum counts from 1 by place in
  // the list: "1. ", "2. ".
  return readAnswerItem.create({
    topicHint: { ...hint(0), hintTitle: task.nameConf.name },
    topicRecord: topicRecord.create({
      recordId: task.recordId,
      recordTextTitle: task.topicTitle,
      recordText: task.text,
      recordRealText: task.realText,
      recordAnalyzeAudioUrl: task.audio,
      recordQuestionText: chapters[2]?.text ?? '',
      recordQuestionUrl: chapters[2]?.audio ?? '',
      topicHint: hint(1, prepareTimes[0]),
      countdownTime: answerTimes[0] ?? 0,
      recordType: 'paragraph',
      ...numberingOf(entry, '0'),
    }),
    questionsHint: hint(3),
    recordList: task.questions.map((each, at) =>
      topicRecord.create({
        ...answerTo(each, entry),
        recordQuestionText: each.text,
        littleItemNum: `${at + 1}. `,
        showInAnswer: true,
        topicHint: topicHintHead.create({ hintText: each.prompt, hintAudioUrl: each.audio }),
        answerHint: hint(4, prepareTimes[1]),
        countdownTime: answerTimes[1] ?? 0,
      }),
    ),
  });
}
