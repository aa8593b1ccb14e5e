/*
 * Shows the form for calling a teacher and leaves all decisions to its controller. Typing writes
 * into the controller's observable fields, and the observer draws them again. Submitting runs
 * `callTeacher`, which closes the route itself once the call is accepted; the close button leaves
 * without sending.
 */
import { observer } from 'mobx-react-lite';
import { useController, useRoute } from '@/platform/nav';
import { Button } from '../Button';
import { ChoiceBox } from '../ChoiceBox';
import { CloseButton } from '../CloseButton';
import { Form } from '../Form';
import { boundTo, FieldBox, LoginTextField } from '../fields';
import { CallTeacherController } from './CallTeacherController';
import css from './CallTeacherDialog.module.css';

/**
 * `maxLength` holds the lengths that the controller's refusals name: 10 for the teacher, 25 for
 * the school, 10 for the class. The controller passes no limit to its text checks, so change both
 * together.
 */
export const CallTeacherDialog = observer(function CallTeacherDialog() {
  const route = useRoute();
  const form = useController(CallTeacherController);
  return (
    <section className={css.card} role="dialog" aria-modal aria-label="呼唤老师获取班级ID">
      <CloseButton onTap={() => route.close()} />
      <h2>呼唤老师获取班级ID</h2>
      <Form className={css.form} onSubmit={() => void form.callTeacher()}>
        <FieldBox>
          <LoginTextField
            placeholder="请输入老师姓名"
            enterKeyHint="next"
            maxLength={10}
            {...boundTo(form, 'teacherName')}
          />
        </FieldBox>
        <ChoiceBox
          placeholder="请选择老师所在地区"
          value={form.area.text}
          onTap={() => void form.area.choose()}
        />
        <textarea
          className={css.school}
          placeholder="请输入老师所在学校"
          aria-label="请输入老师所在学校"
          rows={1}
          enterKeyHint="next"
          maxLength={25}
          value={form.schoolName}
          onChange={(event) => {
            // React shows `schoolName` as the value, so typed text would vanish without this.
            form.schoolName = event.target.value;
          }}
        />
        <FieldBox>
          <LoginTextField
            placeholder="请输入你所在班级"
            enterKeyHint="done"
            maxLength={10}
            {...boundTo(form, 'className')}
          />
        </FieldBox>
        <Button type="submit" className={css.confirm}>
          确认
        </Button>
      </Form>
    </section>
  );
});
