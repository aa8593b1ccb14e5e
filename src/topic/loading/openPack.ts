/*
 * Brings a paper's pack onto the device through a worker, and turns the worker's last message into
 * a known folder or a `NotLoaded`. Checks that need no transfer come first; then one request goes
 * out, and progress flows back into the busy box until an ending message settles the promise.
 */
import { http, reportFailure } from '@/base/http/Http';
import { settings } from '@/base/settings';
import { onAbort } from '@/platform/abort';
import { files } from '@/platform/files';
import { busy } from '@/ui/busy';
import { mayDownload } from '@/ui/mayDownload';
import { topicFolders } from '../model/paths';
import { NotLoaded } from './NotLoaded';
import type { PackFailure, PackNews, PackRequest } from './packWorker';
import type { PaperDetail } from './paperDetail';

const failures: Record<PackFailure['failed'], string> = {
  download: '资源加载失败(下载失败)',
  md5: '资源加载失败(md5不一致)',
  key: '资源加载失败(key为空)',
  room: '手机存储空间不足，请清理后重试',
  unpack: '资源加载失败(解压失败)',
};

/** Makes sure that a paper's pack lies on the device. Otherwise throws a `NotLoaded`. */
export async function openPack(exam: NonNullable<PaperDetail['exam']>): Promise<void> {
  // The MD5 also names the folder.
  if (!/^[0-9a-f]{32}$/i.test(exam.packUrlMd5)) throw new NotLoaded(failures.md5);
  const folder = `${topicFolders.file}/${exam.packUrlMd5}`;
  // The worker lets a folder appear whole or not at all, so its presence is proof enough.
  if (files.isFolder(folder)) return;
  if (!(await mayDownload())) throw new NotLoaded('当前网络不支持下载');
  // The address is made absolute here because a worker would resolve a relative one against its
  // own script.
  const request: PackRequest = {
    url: new URL(http.outside.getUri({ url: exam.packUrl }), location.href).href,
    md5: exam.packUrlMd5,
    wrappedKey: exam.key,
    publicKey: settings.packPublicKey,
    folder,
  };
  await busy(
    async (box, signal) => {
      const end = await fetchPack(request, signal, (progress) => {
        box.progress = progress;
      });
      // This comes before the look at `signal`: a pack that was finished just as the student broke
      // off is still registered.
      if ('index' in end) files.addFolder(folder, end.index);
      else if (end.failed === 'download') reportFailure(request, end.refusal, end.kind);
      // A broken-off transfer also ends as a failed download; throwing here first lets the caller
      // see an abort instead.
      signal.throwIfAborted();
      if ('failed' in end) throw new NotLoaded(failures[end.failed]);
    },
    { text: '资源加载中', cancelable: true },
  );
}

type End = Exclude<PackNews, { progress: number }>;

function fetchPack(
  request: PackRequest,
  signal: AbortSignal,
  onProgress: (progress: number) => void,
): Promise<End> {
  const worker = new Worker(new URL('./packWorker.ts', import.meta.url), { type: 'module' });
  return new Promise<End>((resolve) => {
    worker.onmessage = ({ data }: MessageEvent<PackNews>) => {
      if ('progress' in data) onProgress(data.progress);
      else resolve(data);
    };
    // An error outside the worker's own handling, such as a script that doesn't load, sends no
    // message; without this the promise would stay pending.
    worker.onerror = () => resolve({ failed: 'unpack' });
    worker.postMessage(request);
    // It then leaves nothing behind.
    onAbort(signal, () => worker.postMessage('end'));
  }).finally(() => worker.terminate());
}
