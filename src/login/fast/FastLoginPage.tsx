/*
 * Shows the sign-in by phone number and password, placing its account field in the shared
 * SignInPage frame. Where old accounts are allowed, the plain text field replaces the phone field,
 * which would strip letters from an account name.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { LoginPhoneTextField } from '../LoginPhoneTextField';
import { SignInPage } from '../SignInPage';
import { TextRow } from '../TextRow';
import { FastLoginController } from './FastLoginController';

export default observer(function FastLoginPage() {
  // The account is changed through changeAccount, which also drops a remembered password.
  const form = useController(FastLoginController);
  return (
    <SignInPage
      title="快速登录"
      sign={form.oldAccounts ? '请使用手机号(账号)密码登录哦' : '请使用手机号密码登录哦'}
      form={form}
      onSubmit={() => void form.dealLogin()}
    >
      <TextRow
        Field={form.oldAccounts ? undefined : LoginPhoneTextField}
        placeholder={form.oldAccounts ? '请输入手机号或原Tarsi账号' : '请输入手机号'}
        enterKeyHint="next"
        value={form.account}
        onChange={(text) => form.changeAccount(text)}
      />
    </SignInPage>
  );
});
