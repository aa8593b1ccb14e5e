/** What a paper sends to the server, and what it takes back for the analysis. */
import { isMap } from '@/base/codec';
import type { TopicDelver } from './model/TopicDelver';
import { typeOf } from './types';

/** The answers of all questions, in the order of the paper. Unsupported questions have none. */
export const answerContentOf = ({ itemList }: TopicDelver): string =>
  JSON.stringify(
    itemList.flatMap((item) => {
      const type = typeOf(item.biz);
      if (!type.codes.length) return [];
      const answers = type.slots(item).map((slot) => slot.submit());
      return { model_id: item.topicId, model_type: item.biz, answers };
    }),
  );

/**
 * Writes the server's record of every answer into a fresh session. A question whose answers don't
 * fit stays as it came with the paper.
 */
export function fillAnswers({ itemList }: TopicDelver, content: Record<string, unknown>): void {
  for (const item of itemList) {
    const entry = content[item.topicId];
    const answers = isMap(entry) && Array.isArray(entry.answers) ? entry.answers : [];
    const slots = typeOf(item.biz).slots(item);
    if (answers.length !== slots.length) continue;
    for (const [at, slot] of slots.entries()) if (isMap(answers[at])) slot.fill(answers[at]);
  }
}
