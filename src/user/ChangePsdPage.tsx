/*
 * Changes the password of the signed-in student and then has the app sign out. The controller
 * holds the three inputs, checks them and sends the request; the page binds the fields to it and
 * takes over once `commit` gives true. The order matters: stored passwords are forgotten first,
 * then the student confirms the notice, and only then is the sign-out event posted.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { eventBus } from '@/base/EventBus';
import { isSuccess } from '@/base/http/api';
import { md5Hex } from '@/base/md5';
import { forgetPasswords } from '@/base/stores';
import { isValidPassword } from '@/base/text';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import { Form } from '@/ui/Form';
import { boundTo, PasswordWidget } from '@/ui/fields';
import { toast } from '@/ui/toast';
import { changePsd } from './api';
import css from './ChangePsdPage.module.css';
import { UserPage } from './UserPage';

class ChangePsdController {
  @observable accessor current = '';
  @observable accessor next = '';
  @observable accessor repeated = '';

  /** Why the form can't be sent yet. */
  get refusal(): string {
    // The first check that fails gives the message, and an empty text means that the form can be
    // sent. With all three fields empty, only the missing old password is named.
    if (!this.current) return '原密码不能为空';
    if (!this.next) return '新密码不能为空';
    if (this.next !== this.repeated) return '两次密码输入内容不一致';
    return isValidPassword(this.next) ? '' : '密码格式错误';
  }

  /** Gives whether the server has accepted the new password. */
  async commit(): Promise<boolean> {
    if (this.refusal) {
      toast(this.refusal);
      return false;
    }
    // Signing in leaves out blanks around a password as well.
    const [current, next] = [md5Hex(this.current.trim()), md5Hex(this.next.trim())];
    // The signal of the busy display goes into the request, so cancelling the one aborts the
    // other.
    const reply = await busy((_, signal) => changePsd(current, next, signal), { cancelable: true });
    // Awaited before success is reported, so that the old password is no longer stored when the
    // student is sent to sign in again.
    if (isSuccess(reply)) await forgetPasswords();
    else toast(reply.msg);
    return isSuccess(reply);
  }
}

/**
 * The names must be those of the controller's fields, as `boundTo` ties each input to its field by
 * name. The order is that on the screen; the last one gets the "done" key of the keyboard.
 */
const fields = [
  ['current', '请输入原密码'],
  ['next', '请输入新密码'],
  ['repeated', '请再次输入新密码'],
] as const;

export default observer(function ChangePsdPage() {
  const form = useController(ChangePsdController);

  const commit = async () => {
    if (!(await form.commit())) return;
    await showCommonDialog({
      content: '密码修改成功，快去登录吧~',
      confirmContent: '知道了',
      cancelContent: null,
    });
    eventBus.post('event_login_out');
  };

  return (
    <UserPage title="修改密码" background="#fff">
      <Form className={css.form} onSubmit={() => void commit()}>
        <p className={css.rule}>密码6-20位，必须包含字母和数字</p>
        {fields.map(([name, placeholder], at) => (
          <PasswordWidget
            key={name}
            placeholder={placeholder}
            enterKeyHint={at === fields.length - 1 ? 'done' : 'next'}
            {...boundTo(form, name)}
          />
        ))}
        <Button type="submit" className={css.submit}>
          确认修改
        </Button>
      </Form>
    </UserPage>
  );
});
