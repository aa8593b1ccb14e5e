import { useState } from 'react';
import { eventBus } from '@/base/EventBus';
import { Button } from '@/ui/Button';
import { ClassNoField, findClass } from '@/ui/ClassNoField';
import { JoinClassHint } from '@/ui/callTeacher/JoinClassHint';
import { Form } from '@/ui/Form';
import { showClassInfoDialog } from './ClassInfoDialog';
import css from './HomeJoinClassWidget.module.css';

/** For a student without a class: the id that the teacher gave out leads to it. */
export function HomeJoinClassWidget() {
  const [classNo, setClassNo] = useState('');

  const join = async () => {
    const found = await findClass(classNo);
    if (found) showClassInfoDialog(found);
  };

  return (
    <Form ref={comeIntoView} className={css.join} onSubmit={() => void join()}>
      <ClassNoField enterKeyHint="done" value={classNo} onChange={setClassNo} />
      <JoinClassHint />
      <Button type="submit">加入班级</Button>
    </Form>
  );
}

/** Other tabs send the student here to join a class, however far this one was scrolled. */
function comeIntoView(form: HTMLFormElement | null) {
  if (!form) return;
  const shown = new AbortController();
  const show = () => requestAnimationFrame(() => form.scrollIntoView({ block: 'center' }));
  eventBus.subscribe('event_tab_push_to_study', show, shown.signal);
  return () => shown.abort();
}
