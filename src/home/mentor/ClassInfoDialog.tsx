/*
 * Opens a dialog with a class that was already found and lets the student join it. The caller
 * passes the search result in, so the dialog fetches nothing to show. Joining sends the class
 * number, reports the outcome in a toast and closes the dialog on success.
 */
import { bindClass, type SearchClass } from '@/base/classes';
import { isSuccess } from '@/base/http/api';
import { nav, useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { CloseButton } from '@/ui/CloseButton';
import { toast } from '@/ui/toast';
import css from './ClassInfoDialog.module.css';

/** Shows the class that an id belongs to, for the student to join it. */
export function showClassInfoDialog(found: SearchClass): void {
  nav.open(<ClassInfoDialog found={found} />, { layer: 'dialog', barrier: 'var(--barrier)' });
}

function ClassInfoDialog({ found }: { found: SearchClass }) {
  const route = useRoute();
  const { gradeName, className, classNo, headTeacherName, school } = found;

  const join = async () => {
    // The signal from busy is handed to the request, so that cancelling the wait can reach it.
    const reply = await busy((_, signal) => bindClass(classNo, signal), { cancelable: true });
    toast(isSuccess(reply) ? '加入成功' : reply.msg);
    // After a failure the dialog stays open, and the student can read the message and try again.
    if (isSuccess(reply)) route.close();
  };

  return (
    <section className={css.card} role="dialog" aria-modal aria-label="班级信息">
      <CloseButton onTap={() => route.close()} />
      <h2>
        {gradeName}
        {className}
      </h2>
      <p>班级ID：{classNo}</p>
      <div className={css.school}>
        <p>{school.area}</p>
        <p>{school.schoolName}</p>
        <p>{headTeacherName}</p>
      </div>
      <Button className={css.join} onClick={() => void join()}>
        确认加入
      </Button>
      <p className={css.note}>*加入班级后，更改班级需要联系老师</p>
    </section>
  );
}
