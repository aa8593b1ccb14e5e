/*
 * Explains what deleting the account means and lets the student apply for it. The whole page hangs
 * on one number from the server, `isRequestDelete`: it decides whether there is a button, what it
 * says and whether it can be tapped. The controller reads it on creation and replaces it with the
 * one in the reply to an application.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { edition } from '@/base/edition';
import { isSuccess, wordsOf } from '@/base/http/api';
import { fetchUserSettingInfo } from '@/base/stores';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { deleteAccount } from './api';
import css from './DeleteAccountPage.module.css';
import { UserPage } from './UserPage';

/** What the button says in each state of the deletion. A student can apply in the first one only. */
const states: Record<number, string> = { 1: '申请注销', 2: '老师审核中', 3: '已注销' };

class DeleteAccountController {
  /** 0 until the server has said where the deletion stands. */
  @observable accessor isRequestDelete = 0;

  constructor() {
    // Not awaited, as a constructor can't wait. Until the reply is in, and also when it is a
    // failure, the state stays 0 and the page shows the explanation without a button.
    void this.getAccountSettingInfo();
  }

  async requestDeleteAccount(): Promise<void> {
    const reply = await busy(deleteAccount, { text: '提交中' });
    if (!isSuccess(reply)) {
      // `toast` shows nothing for an empty text, so a failure without words of its own needs
      // these. The state is left alone, and the student can apply again.
      toast(wordsOf(reply) || '注销失败，请再次尝试');
      return;
    }
    toast(reply.data.alert);
    // The reply brings the new state, so no second request is needed: going from 1 to 2 changes
    // the label and disables the button at once.
    this.isRequestDelete = reply.data.isRequestDelete;
  }

  private async getAccountSettingInfo(): Promise<void> {
    const reply = await fetchUserSettingInfo();
    if (isSuccess(reply)) this.isRequestDelete = reply.data.isRequestDelete;
  }
}

export default observer(function DeleteAccountPage() {
  const form = useController(DeleteAccountController);
  const { isRequestDelete } = form;
  return (
    <UserPage title="账号注销">
      <section className={css.card}>
        <h2>账号注销说明：</h2>
        <ul>
          <li>
            注销账号后，您将不能再继续使用该账号登录{edition.appName}
            相关应用，同时您的使用数据将会统一清空；
          </li>
          <li>
            注销账号后，你将自动放弃该账号下产品与服务使用期间已产生但未消耗完毕的权益以及未来的逾期权益；
          </li>
          <li>
            账号注销后，将无法恢复。因此我们善意提醒您在申请注销前确认好该账号下的全部权益。若你仍坚持注销，申请注销后，我们将会在7日内给你回复；
          </li>
        </ul>
        {isRequestDelete !== 0 && (
          <Button
            look="outline"
            disabled={isRequestDelete !== 1}
            onClick={() => void form.requestDeleteAccount()}
          >
            {states[isRequestDelete]}
          </Button>
        )}
      </section>
    </UserPage>
  );
});
