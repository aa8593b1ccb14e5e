import { SessionManager } from '@/answering/SessionManager';
import { type QuestionModule, questionModules } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import type { PracticeSession } from './model/PracticeSession';
import { exerciseFolders } from './model/paths';

class ExerciseManager extends SessionManager<PracticeSession> {
  /** The identity of a homework, or of the practice with a list of questions. */
  fetchUniqueIdentify(module: QuestionModule, practice: { homeId: number } | string): string {
    const [third, fourth] = typeof practice === 'string' ? [-1, practice] : [practice.homeId, -1];
    return [questionModules[module].code, loginDataManager.uid || 0, third, fourth].join('_');
  }

  isExerciseDataCache(uniqueIdentify: string): boolean {
    return this.progressOf(uniqueIdentify).exists;
  }
}

export const exerciseManager = new ExerciseManager(exerciseFolders.cache);

/** A clip for dubbing is a practice of its own, at no place of its book. */
export const clipPractice = ({ id, bookId }: { id: number; bookId: number }) => ({
  moduleType: 'practiceDubbing' as const,
  quesSubIds: idList([id]),
  bookId: String(bookId),
  unitId: '1',
  sectionId: '1',
  title: '',
});

/** Lists of ids travel as text, and the text is part of a practice's identity. */
export const idList = (ids: readonly number[] | undefined): string =>
  ids ? `[${ids.join(', ')}]` : 'null';
