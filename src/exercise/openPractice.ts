/*
 * Takes a textbook practice from its description to an open question page. The identity comes
 * first, since the check for an upload and the loading both depend on it. `openPhonetics` goes the
 * same way for a sound and then reports the start.
 */
import type { Opening } from '@/answering/SessionFlow';
import { oneAtATime } from '@/base/oneAtATime';
import { startAnswer } from './api';
import { exerciseFlow } from './flow';
import { loadPractice } from './loading/loadPractice';
import type { PhoneticsItem } from './model/phoneticsItem';
import { type BookPlace, practiceAt, type TextbookPractice } from './model/practice';
import { practiceIdentity } from './model/progress';

/** Loads a practice and opens it where the student left it. Gives whether there was one to open. */
export const openPractice = oneAtATime(async (practice: TextbookPractice, opening: Opening) => {
  const { moduleType, quesSubIds } = practice;
  const uniqueIdentify = practiceIdentity(moduleType, quesSubIds);
  // True ends the matter before anything is loaded, and counts as opened for the caller.
  if (exerciseFlow.joinUpload(uniqueIdentify, opening.place)) return true;
  const session = await loadPractice({ ...practice, uniqueIdentify, moduleId: -1 });
  if (session) await exerciseFlow.open(session, opening);
  return session !== undefined;
});

export async function openPhonetics(
  { quesId, quesSubIds, collectionId }: PhoneticsItem,
  place: BookPlace,
  signal: AbortSignal,
): Promise<void> {
  const practice = practiceAt(place, 'practicePhonetics', quesSubIds);
  // Reported only if there was something to open, and not awaited, so the student needn't wait for
  // it.
  if (await openPractice(practice, { signal })) void startAnswer(quesId, collectionId);
}
