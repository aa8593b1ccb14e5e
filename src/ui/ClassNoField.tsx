/** How a student gets to a class: by the number that its teacher gives out. */
import type { ComponentProps } from 'react';
import { type SearchClass, searchClass } from '@/base/classes';
import { isSuccess } from '@/base/http/api';
import { busy } from './busy';
import { toast } from './toast';

interface Props extends Omit<ComponentProps<'input'>, 'onChange'> {
  value: string;
  onChange: (classNo: string) => void;
}

const longest = 15;

/** It takes digits only, and says when there are too many. */
export function ClassNoField({ value, onChange, ...rest }: Props) {
  const type = (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, longest);
    if (digits.length === longest && value.length < longest) toast('请输入正确的班级ID');
    onChange(digits);
  };
  return (
    <input
      inputMode="numeric"
      autoComplete="off"
      placeholder="请输入班级ID"
      aria-label="班级ID"
      value={value}
      onChange={(event) => type(event.target.value)}
      {...rest}
    />
  );
}

/** Looks for the class of a number, and says so when there is none. */
export async function findClass(classNo: string): Promise<SearchClass | undefined> {
  if (!classNo) {
    toast('请输入班级ID');
    return undefined;
  }
  const reply = await busy(() => searchClass(classNo));
  if (!reply.data) toast(isSuccess(reply) ? '未搜索到班级' : reply.msg);
  return reply.data;
}
