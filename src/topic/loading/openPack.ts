import { download } from '@/base/http/download';
import { settings } from '@/base/settings';
import { files } from '@/platform/files';
import { busy } from '@/ui/busy';
import { mayDownload } from '@/ui/mayDownload';
import { topicFolders } from '../model/paths';
import type { PackReply, PackRequest } from './packWorker';
import type { PaperDetail } from './paperDetail';

const failures = {
  md5: '资源加载失败(md5不一致)',
  key: '资源加载失败(key为空)',
  unpack: '资源加载失败(解压失败)',
};

/** Makes sure that a paper's pack lies on the device. Throws the text that tells why it doesn't. */
export async function openPack(exam: NonNullable<PaperDetail['exam']>): Promise<void> {
  // The MD5 also names the folder.
  if (!/^[0-9a-f]{32}$/i.test(exam.packUrlMd5)) throw failures.md5;
  const folder = `${topicFolders.file}/${exam.packUrlMd5}`;
  if (files.isFolder(folder)) return;
  if (!(await mayDownload())) throw '当前网络不支持下载';
  await busy(
    '资源加载中',
    async (box, signal) => {
      const pack = await download(exam.packUrl, 'arraybuffer', {
        signal,
        onProgress: (progress) => {
          box.progress = progress;
        },
      }).catch(() => {
        signal.throwIfAborted();
        throw '资源加载失败(下载失败)';
      });
      const reply = await unpack({
        pack,
        md5: exam.packUrlMd5,
        wrappedKey: exam.key,
        publicKey: settings.packPublicKey,
        folder,
      });
      if ('failed' in reply) throw failures[reply.failed];
      files.addFolder(folder, reply.index);
      signal.throwIfAborted();
    },
    { cancelable: true },
  );
}

function unpack(request: PackRequest): Promise<PackReply> {
  const worker = new Worker(new URL('./packWorker.ts', import.meta.url), { type: 'module' });
  return new Promise<PackReply>((resolve) => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.onerror = () => resolve({ failed: 'unpack' });
    worker.postMessage(request, [request.pack]);
  }).finally(() => worker.terminate());
}
