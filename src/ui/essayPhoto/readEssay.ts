import { optional, string } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { api } from '@/base/http/api';
import { uploadFile } from '@/base/http/upload';
import { showCommonDialog } from '../CommonDialog';
import { openExamples } from './WritingExamples';

interface Reading {
  text?: string;
  /** Without a text: the student would rather take another photo than go on with this one. */
  takesAnother?: boolean;
}

/**
 * Has a picture of an essay read. What goes wrong is talked about, and tried again as the student
 * wishes. Rejects when the signal aborts.
 */
export async function readEssay(picture: string, signal: AbortSignal): Promise<Reading> {
  const ask = async (options: Parameters<typeof showCommonDialog>[0]) => {
    const choice = await showCommonDialog(options, signal);
    signal.throwIfAborted();
    return choice;
  };
  const help = { cancelContent: '查看帮助', onCancel: openExamples };

  let address = await upload(picture, signal);
  while (!address) {
    const content = '上传图片失败，请重新上传';
    if (!(await ask({ content, confirmContent: '重新上传', ...help }))) return {};
    address = await upload(picture, signal);
  }

  for (;;) {
    const reply = await getOcrResult(address, signal);
    if (reply.data?.trim()) return { text: reply.data };
    if (!reply.isWordless) {
      const content = `${reply.code === 0 ? '' : `${reply.msg}\n`}未识别到内容，请重新拍摄`;
      const choice = await ask({ content, confirmContent: '重新拍摄', ...help });
      return { takesAnother: choice === 'confirm' };
    }
    const choice = await ask({
      content: '识别图片失败，请重新识别',
      confirmContent: '重新识别',
      cancelContent: '重新拍摄',
    });
    if (choice !== 'confirm') return { takesAnother: choice === 'cancel' };
  }
}

/** The picture's address in the storage; nothing when it didn't arrive. */
async function upload(picture: string, signal: AbortSignal): Promise<string | undefined> {
  try {
    const address = await uploadFile(picture, signal);
    return address.startsWith('http') ? address : undefined;
  } catch (error) {
    signal.throwIfAborted();
    debugLog(error, 'error');
    return undefined;
  }
}

async function getOcrResult(address: string, signal: AbortSignal) {
  const params = { pic_path: address };
  const reply = await api.post('/stu/writing/getResult', params, optional(string), { signal });
  signal.throwIfAborted();
  return reply;
}
