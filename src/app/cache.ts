/** What the engines and the tutor keep on the device, measured and cleaned together for the cache page. */
import type { CacheType } from '@/base/answerFiles';
import { eventBus } from '@/base/EventBus';
import { exerciseCaches } from '@/exercise';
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
