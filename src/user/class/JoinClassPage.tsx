/*
 * Finds a class by the number the student types and binds the student to it after confirmation.
 * The controller holds the typed number and the class found, and the observing page shows either a
 * hint or a card for that class. The card's button hands the class on to joinClass, which on
 * success replaces this page with the current class.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import { bindClass, type SearchClass } from '@/base/classes';
import { isSuccess } from '@/base/http/api';
import { userDataManager } from '@/base/stores';
import { nav, type Route, useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { ClassNoField, findClass } from '@/ui/ClassNoField';
import { JoinClassHint } from '@/ui/callTeacher/JoinClassHint';
import { Form } from '@/ui/Form';
import { boundTo } from '@/ui/fields';
import { toast } from '@/ui/toast';
import { UserPage } from '../UserPage';
import css from './JoinClassPage.module.css';

class JoinClassController {
  @observable accessor classNo = '';
  @observableRef accessor found: SearchClass | undefined;

  constructor(private readonly route: Route) {}

  async search(): Promise<void> {
    // The former result stays on the page until the lookup settles. An undefined result brings the
    // hint back.
    this.found = await findClass(this.classNo);
  }

  async joinClass(found: SearchClass): Promise<void> {
    // The number is taken from the class on the card, not from the field, which may have been
    // edited since the search.
    const reply = await busy((_, signal) => bindClass(found.classNo, signal), { cancelable: true });
    // A refusal leaves the card in place, so the student can confirm again.
    if (!isSuccess(reply)) {
      toast(reply.msg);
      return;
    }
    // Not awaited: the refresh of the user data runs on while the next page opens with the joined
    // class as its argument.
    void userDataManager.update();
    toast('加入成功');
    nav.replace(this.route, '/user/currentClass', { joined: found });
  }
}

export default observer(function JoinClassPage() {
  const form = useController(JoinClassController);
  const { found } = form;
  return (
    <UserPage title="班级">
      <Form className={css.search} onSubmit={() => void form.search()}>
        <ClassNoField enterKeyHint="search" {...boundTo(form, 'classNo')} />
        <Button type="submit">搜索</Button>
      </Form>
      {!found && (
        <div className={css.hint}>
          <JoinClassHint />
        </div>
      )}
      {found && (
        <section className={css.result}>
          <h2>搜索结果</h2>
          <div className={css.card}>
            <h3>
              {found.gradeName}
              {found.className}
            </h3>
            <p>班级ID：{found.classNo}</p>
            <p>{found.school.area}</p>
            <p>{found.school.schoolName}</p>
            <p>{found.headTeacherName}</p>
            <Button className={css.join} onClick={() => void form.joinClass(found)}>
              确认加入
            </Button>
            <p className={css.note}>*请确认班级信息，加入班级后需要联系老师</p>
          </div>
        </section>
      )}
    </UserPage>
  );
});
