/*
 * Builds the item from a file whose two parts, asking and answering, use the same keys under the
 * prefixes first_ and second_. The raw file is read once for the shared fields and once more for
 * each part. The sub-questions of both parts come in one mixed list and are told apart by their
 * type.
 */
import { int, nameConf, text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead, topicListenOriginal, topicRecord } from '../../model/records';
import { commonKeys, twoLine } from '../common/parse/questionFile';
import { promptedAnswer, spokenQuestion } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type SceneAskAnswer, sceneAskAnswerItem } from './item';

/** What the file says of one part: the student first asks, and then answers. */
const part = (name: 'first' | 'second') =>
  sparse({
    text: text(`${name}_intro_text`),
    audio: text(`${name}_intro_audio`),
    /** Before the first sub-question, and before each of the others. */
    totalPrepareTime: int(`${name}_total_prepare_time`, 0),
    prepareTime: int(`${name}_xiaoti_prepare_time`, 0),
    answerTime: int(`${name}_answer_time`, 0),
  });
/**
 * The type selects the part's sub-questions and is also stored on their records as questionType. A
 * sub-question without a type falls back to 0 and lands in neither part.
 */
const asking = { type: 1, rules: part('first') };
const answering = { type: 2, rules: part('second') };

const subQuestion = sparse({
  ...spokenQuestion.fields,
  audio: text('title_audio', ''),
  type: int('type', 0),
});

/**
 * At this level title_audio is the recording of the second part, while the same key inside a
 * sub-question is that question's own audio.
 */
const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  subQuestions: list('ques_list', subQuestion),
  originalText: text('listen_ori'),
  originalAudio: text('title_audio'),
  plays: int('second_play_num', 0),
});

export function parseSceneAskAnswer(file: unknown, { entry }: ParseContext): SceneAskAnswer {
  const question = questionFile.read(file);
  // Filtering keeps the file's order within a part. The two preparation times stay apart, the
  // total one on the part's hint and the other on each record's own hint, because the steps choose
  // between them by position.
  const partOf = ({ type, rules }: typeof asking) => {
    const { text, audio, totalPrepareTime, prepareTime, answerTime } = rules.read(file);
    return {
      hint: topicHintHead.create({
        hintText: twoLine(text),
        hintAudioUrl: audio,
        countdownTime: totalPrepareTime,
      }),
      records: question.subQuestions
        .filter((each) => each.type === type)
        .map((each) =>
          topicRecord.create({
            ...promptedAnswer(each, entry),
            countdownTime: answerTime,
            topicHint: topicHintHead.create({ countdownTime: prepareTime }),
            questionType: type,
          }),
        ),
    };
  };
  const [first, second] = [partOf(asking), partOf(answering)];

  return sceneAskAnswerItem.create({
    topicHint: { ...first.hint, hintTitle: question.nameConf.name },
    quesList: first.records,
    answeringHint: second.hint,
    listenOriginal: topicListenOriginal.create({
      originalText: question.originalText,
      originalAudioUrl: question.originalAudio,
      originalAudioPlays: question.plays,
    }),
    answerList: second.records,
  });
}
