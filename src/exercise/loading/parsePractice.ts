import { record } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import type { ExerciseBaseItem } from '../model/records';
import { typeOf } from '../types';
import { strictWhole } from '../types/common/practiceData';
import { questionEntry } from '../types/exerciseType';
import type { ExerciseDetail } from './exerciseDetail';

const ids = record({ topicId: strictWhole('id'), questionId: strictWhole('ques_id') });

/** The questions in their order. One that can't be read is left out; the others remain. */
export const parsePractice = ({ order, questions, entries }: ExerciseDetail): ExerciseBaseItem[] =>
  order.flatMap(({ id, biz }) => {
    const question = questions[id] ?? {};
    const type = typeOf(biz);
    try {
      const item = type.parse(question, biz, questionEntry.read(entries[id] ?? {}));
      return { ...item, biz, ...(type.codes.length ? ids.read(question) : undefined) };
    } catch (error) {
      debugLog(error, 'error');
      return [];
    }
  });
