/** What the question files of the spoken types have in common. */
import { numberingOf } from '@/answering/numbering';
import { int, nameConf, string, text, two } from '@/answering/questionFields';
import {
  fail,
  field,
  list,
  listOf,
  type RecordOf,
  reading,
  sparse,
  type Values,
} from '@/base/codec';
import {
  type TopicHintHead,
  type TopicRecord,
  topicHintHead,
  topicListenOriginal,
  topicRecord,
} from '../../../model/records';
import type { ParseContext } from '../../questionType';
import { withDisplay } from '../item/display';
import {
  alternatives,
  chapter,
  chapters,
  commonKeys,
  isWholePaper,
  type QuestionEntry,
  share,
} from './questionFile';

/** A question file with a single instruction. */
export const introducedFile = {
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  chapters,
  prepareTime: int('prepare_time', 0),
};

export const introductionOf = ({
  nameConf,
  chapters: [intro = chapter.create()],
  prepareTime,
}: Values<typeof introducedFile>): TopicHintHead =>
  topicHintHead.create({
    hintTitle: nameConf.name,
    hintText: intro.text,
    hintAudioUrl: intro.audio,
    hintVideoUrl: intro.video,
    countdownTime: prepareTime,
  });

/** What is heard before the questions. */
export const heardFile = {
  heardText: text('title_text'),
  heardAudio: text('title_audio'),
  heardPlays: int('art_play_num', 0),
};

export const heardIn = ({ heardText, heardAudio, heardPlays }: Values<typeof heardFile>) =>
  topicListenOriginal.create({
    originalText: heardText,
    originalAudioUrl: heardAudio,
    originalAudioPlays: heardPlays,
  });

/** Each answer is a list: its first text is shown, its last one is what the engine compares with. */
export const answerPairs = reading((value, path = '') => {
  if (!Array.isArray(value)) return fail(path, 'a list');
  const pairs = value.map((each) => listOf(string).read(each, path));
  return {
    recordTextList: pairs.map(([shown = '']) => shown),
    recordRealTextList: pairs.map((pair) => pair.at(-1) ?? ''),
  };
});

/** A sub-question that the student answers in their own words. */
export const spokenQuestion = sparse({
  id: text('id'),
  text: text('title_text'),
  audio: text('title_audio'),
  answers: field('answer', answerPairs),
  keywords: list('keywords', string, []),
  ext: field(
    'ext',
    sparse({
      unKeywords: list('unkey', string, []),
      /** The partner's. */ reply: text('reply', ''),
    }),
  ),
});
type SpokenQuestion = RecordOf<typeof spokenQuestion>;

/** The same, with all ways to say an answer. */
export const promptedQuestion = sparse({
  ...spokenQuestion.fields,
  answers: alternatives('answer'),
});

/** What a sub-question's record has in all types: the answers that are right. */
const answerOf = (question: SpokenQuestion, entry: QuestionEntry) => ({
  recordId: question.id,
  recordAudioUrl: question.audio,
  recordType: 'multiAnswer' as const,
  keywords: question.keywords,
  unKeywords: question.ext.unKeywords,
  ...question.answers,
  ...numberingOf(entry, question.id),
});

export const answerTo = (question: SpokenQuestion, entry: QuestionEntry) => ({
  ...answerOf(question, entry),
  recordText: question.text,
});

/** `display` says how the question is shown. */
export const promptedAnswer = (question: SpokenQuestion, entry: QuestionEntry, display = 1) => ({
  ...answerOf(question, entry),
  recordQuestionText: question.text,
  ...withDisplay(display),
});

/** What a file with several sub-questions says of them all. */
export const spokenQuestions = {
  /** What they are about. It stays in view. */
  material: text('desc', ''),
  /** For all answers together. */
  answerTime: int('answer_time'),
  plays: int('play_num', 1),
  /** Whether they stand on the page one at a time. */
  singleShow: two('display_question_type'),
  questions: list('ques_list', spokenQuestion),
};

export const answersTo = (
  { questions, material, answerTime, plays }: Values<typeof spokenQuestions>,
  entry: QuestionEntry,
): TopicRecord[] =>
  questions.map((question) =>
    topicRecord.create({
      ...answerTo(question, entry),
      recordTextTitle: material,
      recordQuestionAudioPlays: plays,
      countdownTime: share(answerTime, questions.length),
    }),
  );

const headed = sparse({ nameConf: field('name_conf', nameConf) });
const sectioned = sparse({
  titleMap: field(
    'title_map',
    sparse({
      title: text('title1', ''),
      titleAudio: text('title1_audio', ''),
      text: text('title2', ''),
      audio: text('title2_audio', ''),
    }),
  ),
});

/**
 * The first hint of a question: its name, or in a paper the title of its section, which is spoken
 * before the first question of a group only. Some types have their instruction beside the title.
 */
export function sectionHead(
  file: unknown,
  { module, entry }: ParseContext,
  withIntroduction: boolean,
): TopicHintHead {
  const { name } = headed.read(file).nameConf;
  if (!isWholePaper(module)) return topicHintHead.create({ hintTitle: name });
  const { titleMap } = sectioned.read(file);
  return topicHintHead.create({
    hintTitle: titleMap.title || name,
    hintTitleAudio: entry.indexInGroup > 1 ? '' : titleMap.titleAudio,
    ...(withIntroduction && { hintText: titleMap.text, hintAudioUrl: titleMap.audio }),
  });
}
