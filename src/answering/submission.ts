/** What a session sends to the server, and what it takes back for the analysis. */
import { field, isMap, map, maybe, type RecordOf, record } from '@/base/codec';
import type { SessionItem } from './Session';
import type { AnswerSlot } from './slots';

type SlotsOf<Item> = (item: Item) => AnswerSlot[];

/**
 * The answers of all questions in their order, as the server takes them; questions that can't be
 * answered in this app have none. `details` are what the server wants to know of a question besides.
 */
export function answerContentOf<Item extends SessionItem>(
  items: readonly Item[],
  slotsOf: SlotsOf<Item>,
  details: (item: Item) => Record<string, unknown> = () => ({}),
): string {
  const models = items.flatMap((item) => {
    const answers = slotsOf(item).map((slot) => slot.submit());
    if (!answers.length) return [];
    return { model_id: item.topicId, model_type: item.biz, ...details(item), answers };
  });
  return JSON.stringify(models);
}

/** The server's record of the answers, by the ids of the questions. */
export const answerDetail = record({ answerContent: maybe(field('answer_content', map)) });
export type AnswerDetail = RecordOf<typeof answerDetail>;

/**
 * Writes the server's record of every answer into a fresh session. A question whose answers don't
 * fit stays as it came.
 */
export function fillAnswers<Item extends SessionItem>(
  items: readonly Item[],
  content: Record<string, unknown>,
  slotsOf: SlotsOf<Item>,
): void {
  for (const item of items) {
    const entry = content[item.topicId];
    if (!isMap(entry)) continue;
    item.analyzeMap = entry.analyze;
    const answers = Array.isArray(entry.answers) ? entry.answers : [];
    const slots = slotsOf(item);
    if (answers.length !== slots.length) continue;
    for (const [at, slot] of slots.entries()) if (isMap(answers[at])) slot.fill(answers[at]);
  }
}
