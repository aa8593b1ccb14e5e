/** What a session sends to the server, and what it takes back for the analysis. */
import { field, isMap, map, maybe, type RecordOf, record } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import type { SessionItem } from './Session';
import type { AnswerSlot } from './slots';

type SlotsOf<Item> = (item: Item) => AnswerSlot[];

/**
 * The answers of the questions in their order, as the server takes them. `details` are what the server
 * wants to know of a question besides.
 */
export function answerContentOf<Item extends SessionItem>(
  items: readonly Item[],
  slotsOf: SlotsOf<Item>,
  details: (item: Item) => Record<string, unknown> = () => ({}),
): string {
  const models = items.map((item) => ({
    model_id: item.topicId,
    model_type: item.biz,
    ...details(item),
    answers: slotsOf(item).map((slot) => slot.submit()),
  }));
  return JSON.stringify(models);
}

/** The server's record of the answers, by the ids of the questions. */
export const answerDetail = record({ answerContent: maybe(field('answer_content', map)) });
export type AnswerDetail = RecordOf<typeof answerDetail>;

/**
 * Writes the server's record of every answer into a fresh session. An answer is known by its id, or by
 * its place when there are as many as the question wants and it isn't that of another one. What can't
 * be read counts as not given, but keeps its score.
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
    const isComplete = answers.length === slots.length || slots.length === 1;
    const isNamed = (answer: unknown) => slots.some(({ id }) => id === idOf(answer));
    for (const [at, slot] of slots.entries()) {
      const inPlace = answers[at];
      // Where none has an id of its own, all have the same one.
      const judged = [inPlace, ...answers].find((answer) => idOf(answer) === slot.id);
      fill(slot, judged ?? (isComplete && !isNamed(inPlace) ? inPlace : undefined));
    }
  }
}

const idOf = (answer: unknown) =>
  isMap(answer) && isMap(answer.user_answer) ? answer.user_answer.ques_id : undefined;

function fill(slot: AnswerSlot, judged: unknown): void {
  if (!isMap(judged)) return;
  try {
    slot.fill(judged);
  } catch (error) {
    debugLog(error, 'warning');
    slot.fill({ ...judged, user_answer: undefined });
  }
}
