/**
 * The numbers that sub-questions show. The server sends them beside the questions, by the ids of the
 * sub-questions.
 */
import { field, flag, isMap, maybe, reading, record, text, type Values } from '@/base/codec';

export const numbering = {
  littleItemNum: text('littleItemNum', ''),
  showInAnswer: flag('showInAnswer', false),
  showInAnalyze: flag('showInAnalyze', false),
  /** A sound that says the number before the sub-question plays. */
  numberAudio: maybe(text('numberAudio')),
};

type Numbered = Values<typeof numbering>;

export const numberFor = (item: Numbered, where: 'answer' | 'analysis'): string =>
  (where === 'answer' ? item.showInAnswer : item.showInAnalyze) ? item.littleItemNum : '';

const littleQuestion = record({
  littleItemNum: text('show_index', ''),
  showInAnswer: flag('show_in_answer', false),
  showInAnalyze: flag('show_in_analyse', false),
  numberAudio: text('number_audio', ''),
});

export const littleQuesList = field('little_ques_list', reading(littleQuestions), {});

function littleQuestions(value: unknown): Record<string, Numbered> {
  if (!isMap(value)) return {};
  const entries = Object.entries(value).map(([id, each]) => [id, littleQuestion.read(each, id)]);
  return Object.fromEntries(entries);
}

/** The numbering of a sub-question; a question with a single answer has it under "0". */
export const numberingOf = (
  entry: { littleQuesList: Record<string, Numbered> },
  id: string,
): Numbered => entry.littleQuesList[id] ?? littleQuestion.create();
