/*
 * Shows the last step of linking a platform account in one of two forms: fields for an existing
 * account, or the name and password of one made for the ticket. The arguments that the page was
 * opened with decide which appears. Both forms end in the controller's ticket sign-in.
 */
import { observer } from 'mobx-react-lite';
import { edition } from '@/base/edition';
import { useController, useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { Form } from '@/ui/Form';
import { boundTo, PasswordWidget } from '@/ui/fields';
import { AccountPage } from '../AccountPage';
import { greeting } from '../greeting';
import loginCss from '../login.module.css';
import { TextRow } from '../TextRow';
import { BindAccountController } from './BindAccountController';
import css from './BindAccountPage.module.css';

const { appName } = edition;

export default function BindAccountPage() {
  // accountInfo is set in the constructor and stays the same, so this component needs no observer.
  const { accountInfo } = useController(BindAccountController);
  return (
    <AccountPage greeting={greeting}>
      <section className={css.account}>
        {accountInfo ? <NewAccountWidget /> : <OldAccountWidget />}
      </section>
    </AccountPage>
  );
}

/**
 * An observer, because the account and the password change while the student types.
 */
const OldAccountWidget = observer(() => {
  const form = useController(BindAccountController);
  // Closing this route settles the result that linkAccount in centerLogin.tsx waits for, and it
  // then asks again which account to use.
  const route = useRoute();
  return (
    <>
      <h2>账号关联</h2>
      <p className={css.text}>请输入已有的{appName}账号/手机号，完成关联</p>
      <Form className={loginCss.form} onSubmit={() => void form.bindAndCenterLogin()}>
        <TextRow
          placeholder="请输入账号/手机号"
          enterKeyHint="next"
          maxLength={11}
          {...boundTo(form, 'account')}
        />
        <PasswordWidget
          placeholder="请输入密码"
          enterKeyHint="done"
          value={form.password.text}
          onChange={(text) => form.password.type(text)}
        />
        <Button type="submit" className={loginCss.submit}>
          绑定登录
        </Button>
      </Form>
      <button type="button" className={css.back} onClick={() => route.close()}>
        <svg width="7" height="12" viewBox="0 0 7 12" fill="none" aria-hidden>
          <path d="M6 1 1 6l5 5" stroke="currentColor" strokeWidth="1.5" />
        </svg>
        返回
      </button>
    </>
  );
});

/**
 * The button signs in with the ticket, not with the account and password shown; those are for the
 * student to keep.
 */
function NewAccountWidget() {
  const form = useController(BindAccountController);
  // The empty defaults satisfy the type: the page renders this part only when accountInfo is set.
  const { account = '', password = '' } = form.accountInfo ?? {};
  return (
    <>
      <h2>默认账号信息</h2>
      <p className={css.text}>系统已自动为您生成专属{appName}账号</p>
      <div className={css.details}>
        <p>学生账号：{account}</p>
        <p>默认密码：{password}</p>
      </div>
      <p className={css.note}>
        账号信息将用于登录使用{appName}
        学生端,建议你截屏保存并牢记账号信息，登录后请尽快修改账号密码。
      </p>
      <Button onClick={() => void form.centerLogin()}>开启{appName}学生</Button>
    </>
  );
}
