/** Signing in and out, text message codes, and the one rule of every signed-in request. */
import { createHash } from 'node:crypto';
import { Hono, type MiddlewareHandler } from 'hono';
import { type Env, ok, params, refuse } from '../replies.ts';
import type { Student } from '../state.ts';

const md5 = (text: string) => createHash('md5').update(text).digest('hex');

export const session = new Hono<Env>();

/** Lets only signed-in students through. */
export const signedIn: MiddlewareHandler<Env> = async (c, next) => {
  const { students, saved } = c.var.state;
  const uid = saved.sessions[c.req.header('Author-Token') ?? ''];
  if (uid === null) return refuse(c, '您的账号已在其他设备登录', 2010204);
  const student = students.find((each) => each.uid === uid);
  if (!student) return refuse(c, '登录已失效，请重新登录', 2010201);
  c.set('student', student);
  return next();
};

session.post('/uc/session/login', async (c) => {
  const form = await params(c);
  const { state } = c.var;
  const found = state.students.filter((each) => names(each, form));
  if (!found.length) return refuse(c, '该账号不存在');
  const right = found.filter((each) => md5(each.password) === form.pwd);
  const [first] = right;
  if (!first) return refuse(c, '账号或密码错误');
  if (right.length > 1) return ok(c, { uid: '', accounts: right.map(toAccount) });
  return ok(c, { uid: String(first.uid), token: state.signIn(first), bind_phone: first.phone });
});

session.post('/uc/session/logout', (c) => {
  c.var.state.signOut(c.req.header('Author-Token') ?? '');
  return ok(c);
});

/** Whether a sign-in form means this student, by the kind of sign-in. */
function names(student: Student, form: Record<string, string>): boolean {
  switch (form.login_type) {
    case 'mixed':
      return student.account === form.account;
    case 'real_name':
      return student.realName === form.real_name;
    case 'student_number':
      return String(student.uid) === form.student_number;
    default:
      return false;
  }
}

const toAccount = (student: Student) => ({
  class_name: `${student.gradeName}${student.className}`,
  avatar: '/service/avatar.svg',
  login_type: 'student_number',
  student_number: String(student.uid),
  school_id: 501,
});
