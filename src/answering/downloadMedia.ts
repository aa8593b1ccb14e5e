import { type DownloadTask, downloadList } from '@/base/http/download';
import { files } from '@/platform/files';
import { busy } from '@/ui/busy';
import { mayDownload } from '@/ui/mayDownload';

/**
 * Makes sure that all files are on the device, with a box that shows how far it is. `refused`: the
 * student doesn't want them over mobile data. The box tells a failure when there is a text for it.
 */
export async function downloadMedia(
  tasks: readonly DownloadTask[],
  text: string,
  failure?: string,
): Promise<'done' | 'refused' | 'failed'> {
  const missing = tasks.filter(({ path }) => !files.isFile(path));
  if (!missing.length) return 'done';
  if (!(await mayDownload())) return 'refused';
  return busy(text, async (box, signal) => {
    const isComplete = await downloadList(missing, {
      signal,
      onProgress: (progress) => {
        box.progress = progress;
      },
    });
    if (isComplete) return 'done';
    signal.throwIfAborted();
    if (failure) await box.finish('failed', failure);
    return 'failed';
  });
}
