import { debugLog } from '@/base/debugLog';
import { oneAtATime } from '@/base/oneAtATime';
import type { LinkScene } from '@/base/Share';
import { loginDataManager } from '@/base/stores';
import { signInByLink, signOut } from '@/login';
import { commonAlert } from '@/ui/alert';
import { CommonDialog } from '@/ui/CommonDialog';

/** Follows a link into the app; gives whether it leads anywhere. */
export function openLink({ path, params }: LinkScene): boolean {
  if (path !== '/student/centrallogin') {
    debugLog(`不能识别的路径path: ${path}`);
    return false;
  }
  if (loginDataManager.info) void changeAccount(params);
  else signInByLink(params);
  return true;
}

/** The link brings a sign-in of its own: the student decides whether the present one ends. */
async function changeAccount(params: LinkScene['params']): Promise<void> {
  if (!(await askForChange())) return;
  await signOut('登录中');
  signInByLink(params);
}

/** Stands above all pages, as the start may still change them. */
const askForChange = oneAtATime(
  () =>
    new Promise<boolean>((resolve) => {
      commonAlert.current = (
        <CommonDialog
          title="登录平台关联账号"
          content="当前操作将退出你已登录的账号，并为你重新登录平台关联账号，是否继续？"
          confirmContent="登录"
          onChoice={(choice) => {
            commonAlert.current = undefined;
            resolve(choice === 'confirm');
          }}
        />
      );
    }),
);
