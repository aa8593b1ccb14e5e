import { observer } from 'mobx-react-lite';
import { nav, useController, useRoute } from '@/platform/nav';
import { AppBarAction, DefaultAppBar } from '@/ui/DefaultAppBar';
import { CleanWidget, FieldBox, LoginTextField } from '@/ui/fields';
import { Page } from '@/ui/Page';
import { LoginFoot } from '../LoginFoot';
import { LoginForm } from '../LoginForm';
import { LoginPhoneTextField } from '../LoginPhoneTextField';
import css from '../login.module.css';
import { SignInFoot } from '../SignInFoot';
import { FastLoginController } from './FastLoginController';

export default observer(function FastLoginPage() {
  const form = useController(FastLoginController);
  const route = useRoute();
  const AccountField = form.oldAccounts ? LoginTextField : LoginPhoneTextField;
  return (
    <Page
      bar={
        <DefaultAppBar
          canPop={false}
          actions={<AppBarAction text="实名登录" onTap={() => nav.replace(route, '/login/real')} />}
        />
      }
    >
      <LoginForm onSubmit={() => void form.dealLogin()}>
        <h2 className={css.title}>快速登录</h2>
        <p className={css.sign}>
          {form.oldAccounts ? '请使用手机号(账号)密码登录哦' : '请使用手机号密码登录哦'}
        </p>
        <FieldBox>
          <AccountField
            placeholder={form.oldAccounts ? '请输入手机号或原Tarsi账号' : '请输入手机号'}
            enterKeyHint="next"
            value={form.account}
            onChange={(text) => {
              form.account = text;
            }}
          />
          <CleanWidget visible={form.account !== ''} onTap={() => form.cleanAccount()} />
        </FieldBox>
        <SignInFoot password={form.password} />
      </LoginForm>
      <LoginFoot form={form} />
    </Page>
  );
});
