import { observer } from 'mobx-react-lite';
import { nav, useController, useRoute } from '@/platform/nav';
import { ChoiceBox } from '@/ui/ChoiceBox';
import { AppBarAction, DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';
import { toast } from '@/ui/toast';
import { LoginFoot } from '../LoginFoot';
import { LoginForm } from '../LoginForm';
import css from '../login.module.css';
import { SignInFoot } from '../SignInFoot';
import { TextRow } from '../TextRow';
import { openSchoolList } from './ChooseSchoolList';
import { RealLoginController } from './RealLoginController';

export default observer(function RealLoginPage() {
  const form = useController(RealLoginController);
  const route = useRoute();
  return (
    <Page
      bar={
        <DefaultAppBar
          canPop={false}
          actions={<AppBarAction text="快速登录" onTap={() => nav.replace(route, '/login/fast')} />}
        />
      }
    >
      <LoginForm onSubmit={() => void form.login()}>
        <h2 className={css.title}>实名登录</h2>
        <p className={css.sign}>请使用姓名密码登录哦</p>
        {form.canChooseCollege && <StageToggle form={form} />}
        <ChoiceBox
          placeholder="请选择所在地区"
          value={form.area.text}
          onTap={() => void form.chooseArea()}
        />
        <ChoiceBox
          placeholder="请选择学校"
          value={form.school?.schoolName ?? ''}
          onTap={() => (form.area.chosen ? openSchoolList(form) : toast('请先选择地区'))}
        />
        <TextRow
          placeholder="请输入中文姓名"
          enterKeyHint="next"
          maxLength={10}
          value={form.name}
          onChange={(text) => {
            form.name = text;
          }}
        />
        <SignInFoot password={form.password} />
      </LoginForm>
      <LoginFoot form={form} />
    </Page>
  );
});

const StageToggle = observer(({ form }: { form: RealLoginController }) => (
  <div className={css.toggle}>
    {['小初高', '大学'].map((label, at) => (
      <button
        key={label}
        type="button"
        aria-pressed={form.isCollege === (at === 1)}
        onClick={() => form.isChooseCollege(at === 1)}
      >
        {label}
      </button>
    ))}
  </div>
));
