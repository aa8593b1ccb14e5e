import { type FormEvent, useState } from 'react';
import { Button } from '@/ui/Button';
import { ClassNoField, findClass } from '@/ui/ClassNoField';
import { JoinClassHint } from '@/ui/callTeacher/JoinClassHint';
import { showClassInfoDialog } from './ClassInfoDialog';
import css from './HomeJoinClassWidget.module.css';

/** For a student without a class: the id that the teacher gave out leads to it. */
export function HomeJoinClassWidget() {
  const [classNo, setClassNo] = useState('');

  const join = async (event: FormEvent) => {
    event.preventDefault();
    const found = await findClass(classNo);
    if (found) showClassInfoDialog(found);
  };

  return (
    <form className={css.join} onSubmit={(event) => void join(event)}>
      <ClassNoField enterKeyHint="done" value={classNo} onChange={setClassNo} />
      <JoinClassHint />
      <Button type="submit">加入班级</Button>
    </form>
  );
}
