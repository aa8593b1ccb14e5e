/*
 * Shows the form for a phone number and its code, worded for binding a first number or for
 * replacing one. The controller holds the input and does the sending; the page observes it and
 * disables the button once the number is bound.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Form } from '@/ui/Form';
import { AccountPage } from '../AccountPage';
import { PhoneCodeFields } from '../code/PhoneCodeFields';
import css from '../login.module.css';
import { BindPhoneController } from './BindPhoneController';

export default observer(function BindPhonePage() {
  const form = useController(BindPhoneController);
  // Only an absent number means binding; an empty string would still count as a change.
  const isChange = form.oldPhone !== undefined;
  return (
    <AccountPage
      bar={<DefaultAppBar title={isChange ? '更换手机号' : '绑定手机号'} />}
      greeting={
        isChange
          ? { title: '换个手机号', children: `原手机号：${form.oldPhone},请输入新手机号` }
          : { title: '登录更方便', children: '绑定手机号后，可以用它进行登录及找回密码' }
      }
    >
      <Form className={css.form} onSubmit={() => void form.done()}>
        <PhoneCodeFields entry={form.entry} />
        <Button type="submit" className={css.submit} disabled={form.isDone}>
          {isChange ? '更换' : '提交'}
        </Button>
      </Form>
    </AccountPage>
  );
});
