import { files } from '@/platform/files';
import { ResultException } from './failures';
import { http } from './Http';

/** From 0 to 1; nothing when the server doesn't say how much there is. */
type Report = (progress: number | undefined) => void;

interface Options {
  onProgress?: Report;
  signal?: AbortSignal;
}

/** Fetches an address whole. Only a status of success counts as one. */
async function download(url: string, { onProgress, signal }: Options): Promise<Blob> {
  const reply = await http.outside.get<Blob>(url, {
    responseType: 'blob',
    signal,
    onDownloadProgress: ({ progress }) => onProgress?.(progress),
  });
  if (reply.status < 200 || reply.status > 299) throw new ResultException(reply.status, '下载失败');
  return reply.data;
}

export interface DownloadTask {
  url: string;
  path: string;
}

/**
 * Fetches files one after the other, and gives whether all are on the device. What is there already
 * stays.
 */
export async function downloadList(
  tasks: readonly DownloadTask[],
  { onProgress, signal }: Options = {},
): Promise<boolean> {
  let isComplete = true;
  for (const [at, { url, path }] of tasks.entries()) {
    if (signal?.aborted) return false;
    if (files.isFile(path)) continue;
    try {
      const body = await download(url, {
        signal,
        onProgress: (progress = 0) => onProgress?.((at + progress) / tasks.length),
      });
      await files.write(path, body);
    } catch {
      isComplete = false;
    }
  }
  return isComplete;
}
