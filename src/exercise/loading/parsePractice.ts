/*
 * Turns the server's order, questions and entries into one list of items. The `biz` of a place
 * chooses the type that parses it, and both maps are read by the same id.
 */
import { int } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import type { ExerciseBaseItem } from '../model/records';
import { typeOf } from '../types';
import { questionEntry } from '../types/exerciseType';
import type { ExerciseDetail } from './exerciseDetail';

const ids = sparse({ topicId: int('id', 0), questionId: int('ques_id', 0) });

/** The questions in their order. One that can't be read is left out; the others remain. */
export const parsePractice = ({ order, questions, entries }: ExerciseDetail): ExerciseBaseItem[] =>
  order.flatMap(({ id, biz }) => {
    // A missing question becomes an empty object, so the type's own parser decides whether that
    // will do.
    const question = questions[id] ?? {};
    const type = typeOf(biz);
    try {
      const item = type.parse(question, biz, questionEntry.read(entries[id]));
      // Spread last, `biz` and the ids win over fields of the same name in the item. A type
      // without codes gets no ids. Reading them stands inside the `try`, so a failure here drops
      // only this question.
      return { ...item, biz, ...(type.codes.length ? ids.read(question) : undefined) };
    } catch (error) {
      debugLog(error, 'error');
      return [];
    }
  });
