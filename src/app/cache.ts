/** What the engines and the tutor keep on the device: when it goes, and how much it is. */
import { reaction } from 'mobx';
import type { CacheType } from '@/base/answerFiles';
import { eventBus } from '@/base/EventBus';
import { loginDataManager } from '@/base/stores';
import { exerciseCaches, filmFolder } from '@/exercise';
import { files } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { recordingFolder } from '@/spoken';
import { topicCaches } from '@/topic';

const foldersOf = (type: CacheType) => [
  ...topicCaches[type],
  ...exerciseCaches[type],
  ...(type === 'answerCache' ? [recordingFolder] : []),
];

/** On a shared phone, what others haven't handed in yet is no cache of this student. */
const cacheOf = async (type: CacheType) =>
  type === 'answerCache' ? freeAnswers(isProgressOfAnother) : foldersOf(type);

export function offerCacheCleaning(): void {
  eventBus.subscribe('event_app_get_cache_size', async (type) => {
    const sizes = await Promise.all((await cacheOf(type)).map((path) => files.size(path)));
    return sizes.reduce((sum, size) => sum + size, 0);
  });
  eventBus.subscribe('event_app_clean_cache_size', async (type) => {
    await Promise.allSettled((await cacheOf(type)).map((path) => files.deleteFolder(path)));
  });
}

/** In bytes: nearly half an hour of speech. */
const roomForRecordings = 50_000_000;

/**
 * Answers that aren't handed in yet stay for their student, with the recordings that belong to them.
 * Of all others the oldest make room, at moments when the student does something else. At sign-out
 * they all go, also what a killed app has left of a film or a photo.
 */
export function forgetStudents(): void {
  lifeCycle.listen((front) => {
    if (!front) void makeRoom(roomForRecordings);
  });
  reaction(
    () => loginDataManager.info,
    async (info) => {
      if (info) return;
      const left = [...files.list(filmFolder), ...files.list('/temp'), ...(await freeAnswers())];
      await Promise.allSettled(left.map((path) => files.delete(path)));
    },
  );
}

/** Deletes what goes beyond so many bytes of recordings that no saved progress needs. */
export async function makeRoom(bytes: number): Promise<void> {
  const recordings = await freeAnswers();
  recordings.sort((one, other) => timeOf(other) - timeOf(one));
  for (const path of recordings) {
    bytes -= await files.size(path);
    if (bytes < 0) await files.delete(path);
  }
}

/** All but the saved progress that somebody needs, and the recordings that belong to it. */
async function freeAnswers(isNeeded = isProgress): Promise<string[]> {
  const answers = foldersOf('answerCache').flatMap((folder) => files.list(folder));
  const needed = answers.filter(isNeeded);
  const progress = await Promise.all(needed.map((path) => files.text(path)));
  const isNamed = (path: string) => {
    const name = JSON.stringify(path.slice(path.lastIndexOf('/') + 1));
    return progress.some((text) => text?.includes(name));
  };
  return answers.filter((path) => !needed.includes(path) && !isNamed(path));
}

const isProgress = (path: string) => path.endsWith('.txt');

/** The first number in the name of a progress file is its student's. */
const isProgressOfAnother = (path: string) =>
  isProgress(path) && /_(\d+)_/.exec(path)?.[1] !== (loginDataManager.uid || '0');

/** The name of a recording says when it began, in ms. */
const timeOf = (path: string) => Number(/.*_(\d{13})/.exec(path)?.[1] ?? 0);
