import { files } from '@/platform/files';
import { ResultException } from './failures';
import { http } from './Http';

/** From 0 to 1; nothing when the server doesn't say how much there is. */
type Report = (progress: number | undefined) => void;

interface Options {
  onProgress?: Report;
  signal?: AbortSignal;
}

/** How the content arrives: to be stored as it is, or in memory for work on it. */
interface Content {
  blob: Blob;
  arraybuffer: ArrayBuffer;
}

/** Fetches an address whole. Only a status of success counts as one. */
export async function download<Type extends keyof Content>(
  url: string,
  responseType: Type,
  { onProgress, signal }: Options = {},
): Promise<Content[Type]> {
  const reply = await http.outside.get<Content[Type]>(url, {
    responseType,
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
      const body = await download(url, 'blob', {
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
