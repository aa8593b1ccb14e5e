/** What students change about their accounts, and what they write to the people behind the app. */
import { Hono } from 'hono';
import { type Env, ok, params, refuse } from '../replies.ts';
import { signedIn } from './session.ts';

export const userCentre = new Hono<Env>();

userCentre.post('/stu/student/update', signedIn, async (c) => {
  const { student_name = '' } = await params(c);
  const realName = student_name.trim();
  if (!realName) return refuse(c, '请填写真实姓名');
  c.var.state.change(c.var.student.uid, { realName });
  return ok(c);
});

userCentre.post('/uc/account/updatePwd', signedIn, async (c) => {
  const { old_pwd, new_pwd = '' } = await params(c);
  const { state, student } = c.var;
  // The app asks again when the reply was lost on the way.
  if (![old_pwd, new_pwd].includes(student.pwd)) return refuse(c, '原密码错误');
  state.change(student.uid, { pwd: new_pwd, isUpdatePwd: true });
  return ok(c);
});

userCentre.post('/uc/account/close', signedIn, (c) => {
  c.var.state.change(c.var.student.uid, { isRequestDelete: 2 });
  return ok(c, { alert: '申请已提交，请等待老师审核', is_request_delete: 2 });
});

/** Whoever runs the server reads reports and messages on its console. */
userCentre.post('/uc/feedback/create', signedIn, async (c) => {
  const { content_tags, content } = await c.req.json();
  console.log(`  应用举报 ${JSON.stringify(content_tags)}：${String(content).slice(0, 2000)}`);
  return ok(c);
});

userCentre.post('/uc/message/submitmessage', signedIn, async (c) => {
  const { message = '' } = await params(c);
  console.log(`  在线留言：${message.slice(0, 200)}`);
  return ok(c, null, '留言已提交，我们会尽快与您联系');
});
