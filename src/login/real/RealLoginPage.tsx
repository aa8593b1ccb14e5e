/*
 * Draws the sign-in form for a school, a real name and a password around the shared `SignInPage`,
 * which gets the form itself as well. Area and school are picked on tap and shown from the
 * controller. The school list opens only once an area is chosen, because it asks for that area's
 * schools; until then a toast says so.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { ChoiceBox } from '@/ui/ChoiceBox';
import { toast } from '@/ui/toast';
import css from '../login.module.css';
import { SignInPage } from '../SignInPage';
import { TextRow } from '../TextRow';
import { openSchoolList } from './ChooseSchoolList';
import { RealLoginController } from './RealLoginController';

export default observer(function RealLoginPage() {
  const form = useController(RealLoginController);
  return (
    <SignInPage
      title="实名登录"
      sign="请使用姓名密码登录哦"
      form={form}
      onSubmit={() => void form.login()}
    >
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
        onChange={(text) => form.changeName(text)}
      />
    </SignInPage>
  );
});

/**
 * The position of a label stands for the stage: 0 is `isCollege` false, 1 is true. Reordering the
 * labels would swap what they choose.
 */
const StageToggle = observer(({ form }: { form: RealLoginController }) => (
  <div className={css.toggle}>
    {['小初高', '大学'].map((label, at) => (
      <button
        key={label}
        type="button"
        aria-pressed={form.isCollege === (at === 1)}
        onClick={() => form.chooseStage(at === 1)}
      >
        {label}
      </button>
    ))}
  </div>
));
