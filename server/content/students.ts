/** The people of the practice server. The first one is the sample account that the README names. */
import { md5 } from '../md5.ts';

export interface Student {
  uid: number;
  realName: string;
  schoolId: number;
  /** A phone number, or a name of an older account. */
  account: string;
  phone: string;
  /** The MD5 of the password: what the app sends for it. */
  pwd: string;
  className: string;
  classNo: string;
  gradeName: string;
  grade: number;
  /** 1 primary, 2 junior, 4 senior, 8 university. */
  studySection: number;
  /** The student has changed the password that the account came with. */
  isUpdatePwd: boolean;
  /** Where the deletion of the account stands: 1 not asked for, which is the default, 2 under review. */
  isRequestDelete?: number;
}

export const samplePassword = 'abc123';

const student = (
  uid: number,
  realName: string,
  phone: string,
  more: Partial<Student> = {},
): Student => ({
  uid,
  realName,
  schoolId: 501,
  account: phone,
  phone,
  pwd: md5(samplePassword),
  className: '3班',
  classNo: '80703',
  gradeName: '七年级',
  grade: 7,
  studySection: 2,
  isUpdatePwd: true,
  ...more,
});

/** What a student has who has joined no class yet. */
export const noClass = { className: '', classNo: '', gradeName: '', grade: 0 };

export const students: Student[] = [
  student(1001, '林小满', '13800000001'),
  // One phone number and password that two accounts share.
  student(1002, '周予安', '13800000002', { isUpdatePwd: false }),
  student(1003, '周予安', '13800000002', {
    className: '1班',
    classNo: '80801',
    gradeName: '八年级',
    grade: 8,
  }),
  // An account that still has to bind a phone number.
  student(1004, '陈一诺', 'yinuo', { phone: '' }),
  student(1005, '许知行', '13800000005', noClass),
  student(1006, '沈南星', '13800000006', { ...noClass, schoolId: 590, studySection: 8 }),
  student(1007, '陆星野', '13800000007', {
    ...noClass,
    schoolId: 507,
    gradeName: '高三',
    grade: 12,
    studySection: 4,
  }),
];

export const headTeacher = { id: 301, name: '沈老师' };

/** Tickets of the outside platform, and the account that each is linked to from the start. */
export const platformTickets = new Map<string, number | undefined>([
  ['platform-linked', 1001],
  ['platform-new', undefined],
]);
