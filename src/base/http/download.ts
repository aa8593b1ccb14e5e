import axios, { type AxiosAdapter, AxiosError } from 'axios';
import { files, largeFiles } from '@/platform/files';
import { ResultException } from './failures';
import { http } from './Http';
import { patient } from './patience';

/** From 0 to 1; nothing when the server doesn't say how much there is. */
type Report = (progress: number | undefined) => void;

interface Options {
  onProgress?: Report;
  signal?: AbortSignal;
}

/** Fetches an address whole. Only a status of success counts as one. */
async function download(url: string, { onProgress, signal }: Options): Promise<Blob> {
  const { status, data } = await http.outside.get<Blob>(url, {
    responseType: 'blob',
    signal,
    onDownloadProgress: ({ progress }) => onProgress?.(progress),
  });
  // A page in place of a file is the sign-in page of a public network.
  if (status < 200 || status > 299 || data.type.startsWith('text/html')) {
    throw new ResultException(status, '下载失败');
  }
  return data;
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
      await files.keep(path, body);
    } catch {
      isComplete = false;
    }
  }
  return isComplete;
}

/** Fetches a large file straight to the disk. Throws the text that tells why it isn't there. */
export async function downloadLarge(url: string, name: string, onProgress: Report): Promise<void> {
  const toDisk: AxiosAdapter = async (request) => {
    const reply = await axios.getAdapter('fetch')(request);
    if (reply.status !== 200) return reply;
    await largeFiles.write(name, reply.data).catch((error) => {
      // The stream tells of a broken connection in words of its own.
      throw error instanceof TypeError ? new AxiosError('', AxiosError.ERR_NETWORK) : error;
    });
    return reply;
  };
  const { status, data } = await http.outside.get(url, {
    adapter: patient(toDisk),
    responseType: 'stream',
    onDownloadProgress: ({ progress }) => onProgress(progress),
  });
  if (status !== 200) throw new ResultException(status, (status === 0 && data.msg) || '下载失败');
}
