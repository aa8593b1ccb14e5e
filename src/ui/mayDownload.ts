import { channel } from '@/platform/channel';
import { getPreference, savePreference } from '@/platform/files';
import { showCommonDialog } from './CommonDialog';

const connectivity = channel('connectivity');

// A desktop browser doesn't tell its connection; it counts as Wi-Fi.
connectivity.provide(() => ({
  isWifi() {
    const { connection } = navigator as { connection?: { type?: string } };
    return connection?.type === undefined || ['wifi', 'ethernet'].includes(connection.type);
  },
}));

/** Whether nobody needs to be asked: it costs nothing, or the student doesn't mind. */
export const isFreeDownload = async () =>
  getPreference('noWarningForNotWifi', false) || connectivity.invoke<boolean>('isWifi');

/** Whether a download may begin: on mobile data the student is asked, once and for all if they like. */
export async function mayDownload(): Promise<boolean> {
  if (await isFreeDownload()) return true;
  const choice = await showCommonDialog({
    title: '提醒',
    content: '当前是非wifi网络，下载将产生流量，是否允许下载？',
    confirmContent: '总是允许',
    cancelContent: '仅允许本次',
    showClose: true,
  });
  if (choice === 'confirm') void savePreference('noWarningForNotWifi', true);
  return choice === 'confirm' || choice === 'cancel';
}
