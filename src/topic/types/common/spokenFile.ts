/** What the question files of the spoken types have in common. */
import { nameConf, reading } from '@/answering/questionFields';
import { fail, field, list, listOf, type RecordOf, record, string, text } from '@/base/codec';
import { type TopicHintHead, topicHintHead } from '../../model/records';
import type { ParseContext } from '../questionType';
import { numberingOf, type QuestionEntry } from './questionFile';

/** Each answer is a list: its first text is shown, its last one is what the engine compares with. */
const answerPairs = reading((value, path = '') => {
  if (!Array.isArray(value)) return fail(path, 'a list');
  const pairs = value.map((each) => listOf(string).read(each, path));
  return {
    recordTextList: pairs.map(([shown = '']) => shown),
    recordRealTextList: pairs.map((pair) => pair.at(-1) ?? ''),
  };
});

/** A sub-question that the student answers in their own words. */
export const spokenQuestion = record({
  id: text('id'),
  text: text('title_text'),
  audio: text('title_audio'),
  /** It must be there, but nobody reads it. */
  analyze: text('analyze'),
  answers: field('answer', answerPairs),
  keywords: list('keywords', string, []),
  ext: field('ext', record({ unKeywords: list('unkey', string, []) })),
});

/** What its record has in all types: the question and the answers that are right. */
export const answerTo = (question: RecordOf<typeof spokenQuestion>, entry: QuestionEntry) => ({
  recordId: question.id,
  recordText: question.text,
  recordAudioUrl: question.audio,
  recordType: 'multiAnswer' as const,
  keywords: question.keywords,
  unKeywords: question.ext.unKeywords,
  ...question.answers,
  ...numberingOf(entry, question.id),
});

const headed = record({ nameConf: field('name_conf', nameConf) });
const sectioned = record({
  titleMap: field(
    'title_map',
    record({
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
  if (module !== 'paper' && module !== 'mentorExam')
    return topicHintHead.create({ hintTitle: name });
  const { titleMap } = sectioned.read(file);
  return topicHintHead.create({
    hintTitle: titleMap.title || name,
    hintTitleAudio: entry.indexInGroup > 1 ? '' : titleMap.titleAudio,
    ...(withIntroduction && { hintText: titleMap.text, hintAudioUrl: titleMap.audio }),
  });
}
