/** What the engines and the tutor keep on the device: when it goes, and how much it is. */
import { reaction } from 'mobx';
import type { CacheType } from '@/base/answerFiles';
import { eventBus } from '@/base/EventBus';
import { loginDataManager } from '@/base/stores';
import { exerciseCaches, filmFolder } from '@/exercise';
import { files } from '@/platform/files';
import { recordingFolder } from '@/spoken';
import { topicCaches } from '@/topic';

const foldersOf = (type: CacheType) => [
  ...topicCaches[type],
  ...exerciseCaches[type],
  ...(type === 'answerCache' ? [recordingFolder] : []),
];

export function offerCacheCleaning(): void {
  eventBus.subscribe('event_app_get_cache_size', async (type) => {
    const sizes = await Promise.all(foldersOf(type).map((folder) => files.size(folder)));
    return sizes.reduce((sum, size) => sum + size, 0);
  });
  eventBus.subscribe('event_app_clean_cache_size', async (type) => {
    await Promise.allSettled(foldersOf(type).map((folder) => files.deleteFolder(folder)));
  });
}

/**
 * At sign-out, answers that aren't handed in yet stay for their student, with the recordings that
 * belong to them. All others go, also what a killed app has left of a film or a photo.
 */
export function forgetStudents(): void {
  reaction(
    () => loginDataManager.info,
    (info) => {
      if (!info) void deleteRecordings();
    },
  );
}

async function deleteRecordings(): Promise<void> {
  const answers = foldersOf('answerCache').flatMap((folder) => files.list(folder));
  const isProgress = (path: string) => path.endsWith('.txt');
  const progress = await Promise.all(answers.filter(isProgress).map((path) => files.text(path)));
  const isNamed = (path: string) => {
    const name = JSON.stringify(path.slice(path.lastIndexOf('/') + 1));
    return progress.some((text) => text?.includes(name));
  };
  const left = [...files.list(filmFolder), ...files.list('/temp')];
  const gone = answers.filter((path) => !isProgress(path) && !isNamed(path));
  await Promise.allSettled([...left, ...gone].map((path) => files.delete(path)));
}
