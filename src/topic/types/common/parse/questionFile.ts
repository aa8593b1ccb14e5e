/**
 * How question files are read. A parser states its keys as a table of these fields; what a file
 * lacks against the table ends the loading of the paper.
 */
import { littleQuesList } from '@/answering/numbering';
import { flag, int, string, text } from '@/answering/questionFields';
import { fail, field, list, listOf, type RecordOf, reading, sparse } from '@/base/codec';
import type { QuestionModule } from '@/base/modules';

/** Each answer is a text, or a list of the ways to say it, of which the first is shown. */
const alternativesCodec = reading((value, path = '') => {
  if (!Array.isArray(value)) return fail(path, 'a list');
  const answers = value
    .filter((each) => Array.isArray(each) || typeof each !== 'object')
    .map((each) => listOf(string).read([each].flat(), path));
  return {
    recordTextList: answers.map(([shown]) => shown ?? fail(path, 'an answer')),
    recordRealTextList: answers.flat(),
  };
});
export const alternatives = (key: string) => field(key, alternativesCodec);

/** Texts of instructions mark their line breaks with "# ", or with a bare "#". */
export const twoLine = (text: string) => text.replaceAll(text.includes('# ') ? '# ' : '#', '\n');

/** What every question file holds. */
export const commonKeys = {
  topicId: int('id', 0),
  topicTitle: text('model_type_name', ''),
  resourcesList: list('resources_list', string, []),
};
export const chapter = sparse({
  text: text('intro_text', ''),
  audio: text('intro_audio', ''),
  video: text('intro_video', ''),
});
/** The instructions. */
export const chapters = list('chap_info', chapter, []);

/** Whole papers have parts and breaks; their questions may also stand alone. */
export const isWholePaper = (module: QuestionModule) =>
  module === 'paper' || module === 'mentorExam';

const partTitle = sparse({
  indexInPart: int('index_in_part', 0),
  text: text('second_title', ''),
  audio: text('second_audio', ''),
});
export const partTitleKey = field('title_map', partTitle);

/** What the first question of a part says about it; nothing for all others. */
export const partOpening = (
  { indexInPart, text, audio }: RecordOf<typeof partTitle>,
  module: QuestionModule,
) => indexInPart === 1 && isWholePaper(module) && { hintText: text, hintAudioUrl: audio };

/** What the paper says about a question beside its file. */
export const questionEntry = sparse({
  isVip: flag('is_vip', false),
  promptTone: int('prompt_tone', 0),
  indexInGroup: int('index_in_group', 0),
  littleQuesList,
});
export type QuestionEntry = RecordOf<typeof questionEntry>;

/** A share of the time of a whole group of questions. */
export const share = (total: number, parts: number) => Math.trunc(total / Math.max(1, parts));
export const roundedShare = (total: number, parts: number) =>
  Math.round(total / Math.max(1, parts));
