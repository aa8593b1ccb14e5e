/** What the question files of the listening types with choice questions have in common. */
import { numberingOf } from '@/answering/numbering';
import { int, nameConf, string, text } from '@/answering/questionFields';
import { field, list, listOf, type RecordOf, sparse } from '@/base/codec';
import { type TopicSelect, topicListenOriginal, topicSelect } from '../../../model/records';
import { commonKeys, type QuestionEntry } from './questionFile';

const option = sparse({ name: text('name'), text: text('text', ''), picture: text('pic', '') });

export const choiceQuestion = sparse({
  id: text('id', ''),
  quesIndex: int('ques_index', 0),
  text: text('title_text', ''),
  audio: text('title_audio', ''),
  analyze: text('analyze', ''),
  /** The first of the lists names the right options. */
  answer: list('answer', listOf(string)),
  ext: field('ext', sparse({ options: list('choose_list', option) })),
});

/** Seconds, but for the number of plays. */
const timeInfo = sparse({
  plays: int('play_num', 1),
  beforeInstruction: int('pre_prepare_time', 0),
  beforeRecording: int('prepare_time', 0),
  afterRecording: int('do_time', 0),
  perQuestion: int('sub_do_time', 0),
});

export const listeningFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  introText: text('intro_text', ''),
  title2: text('title2', ''),
  originalText: text('listen_ori', ''),
  originalAudio: text('title_audio', ''),
  times: field('time_info', timeInfo),
  questions: list('ques_list', choiceQuestion),
});
type ListeningFile = RecordOf<typeof listeningFile>;

export const selectOf = (
  question: RecordOf<typeof choiceQuestion>,
  entry: QuestionEntry,
): TopicSelect =>
  topicSelect.create({
    selectId: question.id,
    quesIndex: question.quesIndex,
    questionText: question.text,
    analyze: question.analyze,
    trueIndex: question.answer[0] ?? [],
    answerIndex: question.ext.options.map(({ name }) => name),
    answerDetail: question.ext.options.map(({ text }) => text),
    answerUrlDetail: question.ext.options.map(({ picture }) => picture),
    ...numberingOf(entry, question.id),
  });

export const originalOf = ({ originalText, originalAudio, times }: ListeningFile) =>
  topicListenOriginal.create({
    originalText,
    originalAudioUrl: originalAudio,
    originalAudioPlays: times.plays,
  });

/** Questions without times of their own give 5 seconds each to read them, and 5 to answer. */
export const readingTime = ({ questions }: ListeningFile) => 5 * questions.length;

/** The instruction stands under one of two names. */
export const introOf = ({ introText, title2 }: ListeningFile) => introText || title2;
