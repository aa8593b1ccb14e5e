/*
 * Draws the form for a new password: phone and code, the password itself and one button. What is
 * typed goes straight into the controller's `entry` and `password`, and the page, as an observer,
 * redraws from them. Submitting calls `done`, which checks the input and shows each refusal
 * itself, so nothing is checked here.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Form } from '@/ui/Form';
import { PasswordWidget } from '@/ui/fields';
import { AccountPage } from '../AccountPage';
import { PhoneCodeFields } from '../code/PhoneCodeFields';
import css from '../login.module.css';
import { ForgetPsdController } from './ForgetPsdController';

export default observer(function ForgetPsdPage() {
  const form = useController(ForgetPsdController);
  return (
    <AccountPage
      bar={<DefaultAppBar title="重置密码" />}
      greeting={{ title: '设个新密码吧', children: '密码6-20位，必须包含字母和数字' }}
    >
      <Form className={css.form} onSubmit={() => void form.done()}>
        <PhoneCodeFields entry={form.entry} />
        <PasswordWidget
          placeholder="请设置新密码"
          autoComplete="new-password"
          enterKeyHint="done"
          value={form.password.text}
          onChange={(text) => form.password.type(text)}
        />
        <Button type="submit" className={css.submit}>
          完成
        </Button>
      </Form>
    </AccountPage>
  );
});
