/** Signing in and out, and the one rule of every signed-in request. */
import { Hono, type MiddlewareHandler } from 'hono';
import { type Env, ok, params, type Request, refuse } from '../replies.ts';
import type { Student } from '../state/index.ts';
import { avatarOf } from './avatars.ts';

export const session = new Hono<Env>();

/** Lets only signed-in students through. */
export const signedIn: MiddlewareHandler<Env> = async (c, next) => {
  const { students, saved } = c.var.state;
  // The result has three cases: a uid, null for a session that a sign-in on another device has
  // ended, and undefined for a token that isn't known.
  const uid = saved.sessions[c.req.header('Author-Token') ?? ''];
  // Null has to be caught before the search for the student, which would find nobody and report an
  // expired session under the other code.
  if (uid === null) return refuse(c, '您的账号已在其他设备登录', 2010204);
  const student = students.find((each) => each.uid === uid);
  if (!student) return refuse(c, '登录已失效，请重新登录', 2010201);
  // Handlers behind this middleware read c.var.student without checking it, so it must be set
  // before next runs.
  c.set('student', student);
  return next();
};

session.post('/uc/session/login', async (c) => {
  const form = await params(c);
  // A ticket stands in for name and password, so this kind of sign-in returns before either is
  // looked at.
  if (form.login_type === 'morvan') {
    const student = c.var.state.studentOfTicket(form.ticket);
    return student ? opened(c, student) : refuse(c, '该账号还未关联');
  }
  // Several students can match, for example two with the same name at one school; the password
  // then narrows them down.
  const found = c.var.state.students.filter((each) => isNamed(each, form));
  if (!found.length) return refuse(c, '该账号不存在');
  const right = found.filter((each) => each.pwd === form.pwd);
  const [first] = right;
  if (!first) return refuse(c, '账号或密码错误');
  // If more than one still fits, no session is opened. The app gets the accounts, each with the
  // login type and student number for a further sign-in.
  return right.length > 1
    ? ok(c, { uid: '', accounts: right.map((each) => toAccount(c, each)) })
    : opened(c, first);
});

// Works without signedIn, so signing out also succeeds when the session has already ended.
session.post('/uc/session/logout', (c) => {
  c.var.state.signOut(c.req.header('Author-Token') ?? '');
  return ok(c);
});

const opened = (c: Request, student: Student) =>
  ok(c, {
    uid: String(student.uid),
    token: c.var.state.signIn(student),
    bind_phone: student.phone,
  });

/** Whether a sign-in form means this student, by the kind of sign-in. */
export function isNamed(student: Student, form: Record<string, string>): boolean {
  // An unknown kind of sign-in matches nobody, so the login route reports that the account doesn't
  // exist.
  switch (form.login_type) {
    case 'mixed':
      // Requires an account first, so that a form without one is not compared with a student's
      // missing phone or account.
      return !!form.account && [student.account, student.phone].includes(form.account);
    case 'real_name':
      return student.realName === form.real_name && String(student.schoolId) === form.school_id;
    case 'student_number':
      return String(student.uid) === form.student_number;
    default:
      return false;
  }
}

const toAccount = (c: Request, student: Student) => ({
  class_name: `${student.gradeName}${student.className}`,
  avatar: avatarOf(c, student),
  login_type: 'student_number',
  student_number: String(student.uid),
  school_id: student.schoolId,
});
