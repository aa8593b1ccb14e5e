import { type DownloadTask, downloadList } from '@/base/http/download';
import { files } from '@/platform/files';
import { busy } from '@/ui/busy';
import { mayDownload } from '@/ui/mayDownload';

/**
 * Makes sure that all files are on the device, with a box that shows how far it is. Gives whether
 * they are; the student has then seen why not.
 */
export async function downloadMedia(tasks: readonly DownloadTask[]): Promise<boolean> {
  const missing = tasks.filter(({ path }) => !files.isFile(path));
  if (!missing.length) return true;
  if (!(await mayDownload())) return false;
  return busy('资源下载中', async (box, signal) => {
    const failed = await downloadList(missing, {
      signal,
      onProgress: (progress) => {
        box.progress = progress;
      },
    });
    if (failed.length) await box.finish('failed', '资源加载失败');
    return !failed.length;
  });
}
