import { fetchMedia } from '@/answering/downloadMedia';
import { isSuccess } from '@/base/http/api';
import { files } from '@/platform/files';
import { nav } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { getPhoneticDetail } from '../../../api';
import { soundFile, videoFile } from '../../../model/paths';
import type { PhoneticExplanation } from '../../../model/phoneticDetail';
import { PhoneticDetailPage } from './PhoneticDetailPage';

/** Shows how a sound is made, and ends when the student is back. `engine` has named the sound. */
export async function explainSound(symbol: string, engine: string, signal: AbortSignal) {
  const reply = await busy((_, asking) => getPhoneticDetail(symbol, engine, asking), {
    text: '查看中',
    cancelable: true,
  });
  if (signal.aborted) return;
  if (!isSuccess(reply)) {
    toast(reply.msg);
    return;
  }
  // What didn't come plays from its address.
  if (!(await hasMedia(reply.data))) toast('资源加载失败');
  if (!signal.aborted) await nav.open(<PhoneticDetailPage />, { args: reply.data }).result;
}

/** Fetches the film and the sounds. Gives whether there is anything of them on the device. */
async function hasMedia({ video, words, sentence }: PhoneticExplanation): Promise<boolean> {
  const films = video ? [{ url: video, path: videoFile(video) }] : [];
  const sounds = [...words, ...sentence]
    .filter(({ audio }) => audio)
    .map(({ audio }) => ({ url: audio, path: soundFile(audio) }));
  const tasks = [...films, ...sounds];
  await fetchMedia(tasks, '资源下载中');
  return !tasks.length || tasks.some(({ path }) => files.isFile(path));
}
