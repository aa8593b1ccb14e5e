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

/** Asks whether a session is handed in as it is, with so many answers missing. */
export async function confirmHandingIn(open: number, signal: AbortSignal): Promise<boolean> {
  const choice = await showCommonDialog(
    {
      content: `还有${open}个没做，要现在提交吗？`,
      confirmContent: '继续作答',
      cancelContent: '直接提交',
    },
    signal,
  );
  return choice === 'cancel';
}
