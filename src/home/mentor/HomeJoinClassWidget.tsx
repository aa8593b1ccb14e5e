import { type FormEvent, useState } from 'react';
import { isSuccess } from '@/base/http/api';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { searchClass } from '../api';
import { showClassInfoDialog } from './ClassInfoDialog';
import css from './HomeJoinClassWidget.module.css';

const longestId = 15;

/** For a student without a class: the id that the teacher gave out leads to it. */
export function HomeJoinClassWidget() {
  const [classNo, setClassNo] = useState('');

  const type = (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, longestId);
    if (digits.length === longestId && classNo.length < longestId) toast('请输入正确的班级ID');
    setClassNo(digits);
  };
  const join = (event: FormEvent) => {
    event.preventDefault();
    if (classNo) void findClass(classNo);
    else toast('请输入班级ID');
  };

  return (
    <form className={css.join} onSubmit={join}>
      <input
        inputMode="numeric"
        enterKeyHint="done"
        autoComplete="off"
        placeholder="请输入班级ID"
        aria-label="班级ID"
        value={classNo}
        onChange={(event) => type(event.target.value)}
      />
      <p>*未获取班级ID，可联系老师获取。</p>
      <Button type="submit">加入班级</Button>
    </form>
  );
}

async function findClass(classNo: string): Promise<void> {
  const reply = await busy(undefined, () => searchClass(classNo));
  if (!isSuccess(reply)) toast(reply.msg);
  else if (reply.data) showClassInfoDialog(reply.data);
  else toast('未搜索到班级');
}
