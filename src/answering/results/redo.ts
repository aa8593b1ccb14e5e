/** What a student reads when a session has to be done again, or can be. */
import { showCommonDialog } from '@/ui/CommonDialog';

/** The homework wasn't good enough: there is no other way. */
export async function tellToRedo(score: string, signal: AbortSignal): Promise<void> {
  await showCommonDialog(
    {
      content: `本次得分${score}分，成绩未达标，系统退回了你的练习，再去重新作答一遍吧！`,
      contentAlign: 'left',
      confirmContent: '立即重练',
      cancelContent: null,
      cancelable: false,
    },
    signal,
  );
}

/** The server doesn't take the answers. Gives whether the student throws them away. */
export async function offerToBeginAnew(refusal: string, signal: AbortSignal): Promise<boolean> {
  const choice = await showCommonDialog(
    {
      title: refusal,
      content: '答案还保存在手机里，可以稍后再交；也可以清除答案，重新作答。',
      contentAlign: 'left',
      confirmContent: '稍后再交',
      cancelContent: '重新作答',
    },
    signal,
  );
  return choice === 'cancel';
}
