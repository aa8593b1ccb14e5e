/*
 * Draws the registration form and binds each field to the controller. The name is bound both ways
 * through `boundTo`, while area and school are boxes that open a choice on tap and show its
 * result. Phone and code come from the shared `PhoneCodeFields`, which works on the controller's
 * `entry`. The button can be pressed at any time: `register` does the checking and names the first
 * field that is wrong, so a new field needs its check there and not here.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { ChoiceBox } from '@/ui/ChoiceBox';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Form } from '@/ui/Form';
import { boundTo, PasswordWidget } from '@/ui/fields';
import { AccountPage } from '../AccountPage';
import { PhoneCodeFields } from '../code/PhoneCodeFields';
import css from '../login.module.css';
import { TextRow } from '../TextRow';
import { BookRegisterController } from './BookRegisterController';

export default observer(function BookRegisterPage() {
  const form = useController(BookRegisterController);
  return (
    <AccountPage
      bar={<DefaultAppBar title="注册" />}
      greeting={{ title: '欢迎你！', children: '填好这几项就能开始学习' }}
    >
      <Form className={css.form} onSubmit={() => void form.register()}>
        <TextRow
          placeholder="请输入真实姓名"
          enterKeyHint="next"
          maxLength={10}
          {...boundTo(form, 'name')}
        />
        <ChoiceBox
          placeholder="请选择所在地区"
          value={form.area.text}
          onTap={() => void form.chooseArea()}
        />
        <ChoiceBox
          placeholder="请选择所在学校"
          value={form.school?.schoolName ?? ''}
          onTap={() => void form.chooseSchool()}
        />
        <PhoneCodeFields entry={form.entry} phoneHint="请输入你的手机号码" />
        <PasswordWidget
          placeholder="设置密码（6-20位字母和数字）"
          autoComplete="new-password"
          enterKeyHint="done"
          value={form.password.text}
          onChange={(text) => form.password.type(text)}
        />
        <Button type="submit" className={css.submit}>
          立即注册
        </Button>
      </Form>
    </AccountPage>
  );
});
