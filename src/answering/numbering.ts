/**
 * The numbers that sub-questions show. The server sends them beside the questions, by the ids of the
 * sub-questions.
 */
import { maybe, sparse, type Values } from '@/base/codec';
import { byId, flag, text } from './questionFields';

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

const littleQuestion = sparse({
  littleItemNum: text('show_index', ''),
  showInAnswer: flag('show_in_answer', false),
  showInAnalyze: flag('show_in_analyse', false),
  numberAudio: text('number_audio', ''),
});

export const littleQuesList = byId<Numbered>('little_ques_list', littleQuestion);

/** The numbering of a sub-question; a question with a single answer has it under "0". */
export const numberingOf = (
  entry: { littleQuesList: Record<string, Numbered> },
  id: string,
): Numbered => entry.littleQuesList[id] ?? littleQuestion.create();
