/**
 * The practice engine: it runs practices and homework from their start to the report. Most of its
 * code loads when something is begun.
 */
import type { Submitted } from '@/answering/results/ReportCardController';
import { lazyView, type NamedPage } from '@/platform/nav';
import { onDemand } from '@/ui/onDemand';
import type { PhoneticsItem } from './model/phoneticsItem';
import type { BookPlace, TextbookPractice } from './model/practice';

export { exerciseCaches, filmFolder, soundFile } from './model/paths';
export { type PhoneticsItem, phoneticsItem } from './model/phoneticsItem';
export { type BookPlace, clipPractice, idList, practiceAt } from './model/practice';
export { isPracticeBegun } from './model/progress';
export { openHomework } from './openHomework';

const engineCode = onDemand(() => import('./openPractice'));
const flowCode = onDemand(() => import('./flow'));

/**
 * Loads a practice and opens it where the student left it. The signal is that of the page it is opened
 * from: once the student has left that, nothing opens.
 */
export async function startPractice(
  practice: TextbookPractice,
  signal: AbortSignal,
): Promise<void> {
  const engine = await engineCode();
  await engine?.openPractice(practice, { signal });
}

/** Opens the practice of a sound, and tells the server that the student begins it. */
export async function startPhonetics(
  item: PhoneticsItem,
  place: BookPlace,
  signal: AbortSignal,
): Promise<void> {
  const engine = await engineCode();
  await engine?.openPhonetics(item, place, signal);
}

/** Opens the report of an earlier submission. */
export async function openReportCard(submitted: Submitted): Promise<void> {
  const engine = await flowCode();
  engine?.exerciseFlow.openReportCard(submitted);
}

export const exercisePages: NamedPage[] = [
  {
    name: '/exercise/readyAnswer',
    view: lazyView(() => import('./pages/prepare/ReadyAnswerPage')),
  },
];
