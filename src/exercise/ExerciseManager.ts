/*
 * Keeps the saved progress of practices and homework apart. A string names one student's work on
 * one homework or one list of questions, and the same string then finds out whether progress for
 * it exists. Both steps rest on the cache folder given to the single instance.
 */
import { SessionManager } from '@/answering/SessionManager';
import { type QuestionModule, questionModules } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import type { PracticeSession } from './model/PracticeSession';
import { exerciseFolders } from './model/paths';

class ExerciseManager extends SessionManager<PracticeSession> {
  /** The identity of a homework, or of the practice with a list of questions. */
  fetchUniqueIdentify(module: QuestionModule, practice: { homeId: number } | string): string {
    // The place that doesn't apply holds -1, so a homework and a list can't share a name: for user
    // 5, homework 12 ends in `5_12_-1` and the list "3,4" in `5_-1_3,4`. Without a user id, 0
    // stands in.
    const [third, fourth] = typeof practice === 'string' ? [-1, practice] : [practice.homeId, -1];
    return [questionModules[module].code, loginDataManager.uid || 0, third, fourth].join('_');
  }

  /**
   * Expects a string made by `fetchUniqueIdentify`; one put together in another order would look
   * for other progress.
   */
  isExerciseDataCache(uniqueIdentify: string): boolean {
    return this.progressOf(uniqueIdentify).exists;
  }
}

export const exerciseManager = new ExerciseManager(exerciseFolders.cache);
