/** The people of the practice server. The first one is the sample account that the README names. */

export interface Student {
  uid: number;
  realName: string;
  /** A phone number, or a name of an older account. */
  account: string;
  phone: string;
  password: string;
  className: string;
  classNo: string;
  gradeName: string;
  grade: number;
  /** 1 primary, 2 junior, 4 senior. */
  studySection: number;
  /** The student has changed the password that the account came with. */
  isUpdatePwd: boolean;
}

const student = (
  uid: number,
  realName: string,
  phone: string,
  more: Partial<Student> = {},
): Student => ({
  uid,
  realName,
  account: phone,
  phone,
  password: 'abc123',
  className: '3班',
  classNo: '80703',
  gradeName: '七年级',
  grade: 7,
  studySection: 2,
  isUpdatePwd: true,
  ...more,
});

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
  student(1005, '许知行', '13800000005', { className: '', classNo: '', gradeName: '' }),
];

export const school = {
  id: 501,
  name: '青禾实验中学',
  province: '浙江省',
  city: '杭州市',
  borough: '西湖区',
  teacher: '沈老师',
  teacherId: 301,
};
