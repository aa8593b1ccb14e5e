import { showCommonDialog } from '@/ui/CommonDialog';

/** Asks whether to leave a session, whose answers are all saved. */
export async function confirmLeaving(signal: AbortSignal): Promise<boolean> {
  const choice = await showCommonDialog(
    {
      content: '已为你自动保存答案记录，确定退出本次作答吗？',
      confirmContent: '确认',
      cancelable: false,
    },
    signal,
  );
  return choice === 'confirm';
}
