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
  if (isComplete(tasks)) return 'done';
  if (!(await mayDownload())) return 'refused';
  return (await fetchMedia(tasks, text, failure)) ? 'done' : 'failed';
}

const isComplete = (tasks: readonly DownloadTask[]) =>
  tasks.every(({ path }) => files.isFile(path));

/** The same for a few small files, which are worth no question. Gives whether all are there. */
export async function fetchMedia(
  tasks: readonly DownloadTask[],
  text: string,
  failure?: string,
): Promise<boolean> {
  if (isComplete(tasks)) return true;
  return busy(
    async (box, signal) => {
      const missing = tasks.filter(({ path }) => !files.isFile(path));
      const isFetched = await downloadList(missing, {
        signal,
        onProgress: (progress) => {
          box.progress = progress;
        },
      });
      if (!isFetched && failure && !signal.aborted) await box.fail(failure);
      return isFetched;
    },
    { text, cancelable: true },
  );
}
