/**
 * Accounts before anyone is signed in: text message codes, registration, lost passwords, phone
 * numbers, areas and schools, and accounts of the outside platform.
 */
import { randomInt } from 'node:crypto';
import { Hono } from 'hono';
import { readSettings } from '../../settings/index.ts';
import { areaTree, schools } from '../content/schools.ts';
import { noClass, platformTickets, samplePassword } from '../content/students.ts';
import { md5 } from '../md5.ts';
import { type Env, now, ok, params, refuse } from '../replies.ts';
import { isNamed, signedIn } from './session.ts';

const { signatureWord } = readSettings();

export const account = new Hono<Env>();

// A phone that has an account can't register again, and one without can't reset a password. Any
// other scene, such as bindphone, gets its code without a look at the phone.
account.post('/uc/sms/sendCode', async (c) => {
  const { phone = '', scene = '', product = '', sk = '' } = await params(c);
  const signedAt = signatureTime(sk, product);
  if (signedAt === undefined) return refuse(c, '请更新应用后再获取验证码');
  // The time is compared only once the signature holds, so this message reaches only those whose
  // clock is off by more than ten minutes, in either direction.
  if (Math.abs(now() - signedAt) > 600) return refuse(c, '手机时间不准，请校准后再获取验证码');
  const known = c.var.state.students.some((each) => each.phone === phone);
  if (scene === 'register' && known) return refuse(c, '该手机号已被注册', 3010001);
  if (scene === 'forgetpwd' && !known) return refuse(c, '该手机号还未注册');
  const code = c.var.state.makeCode(scene, phone);
  console.log(`  Text message to ${phone}: your code is ${code}`);
  return ok(c);
});

// The code has to be taken before anything changes. Then every student with this phone gets the
// new password, which arrives already hashed.
account.post('/uc/account/resetpwd', async (c) => {
  const { phone = '', code = '', pwd = '' } = await params(c);
  const { state } = c.var;
  if (!state.takeCode('forgetpwd', phone, code)) return refuse(c, '验证码错误或已过期');
  for (const student of state.students) {
    if (student.phone === phone) state.change(student.uid, { pwd, isUpdatePwd: true });
  }
  return ok(c);
});

account.post('/uc/account/bindPhone', signedIn, async (c) => {
  const { phone = '', code = '' } = await params(c);
  const { state, student } = c.var;
  if (!state.takeCode('bindphone', phone, code)) return refuse(c, '验证码错误或已过期');
  state.change(student.uid, { phone });
  return ok(c);
});

account.post('/uc/student/createStuAccount', async (c) => {
  const { stu_name = '', school_id, phone = '', code = '', pwd = '' } = await params(c);
  const { state } = c.var;
  // The school is looked up before the code is taken, so that a wrong school doesn't use up the
  // code.
  const school = schools.find((each) => String(each.id) === school_id);
  if (!school) return refuse(c, '请选择学校');
  if (!state.takeCode('register', phone, code)) return refuse(c, '验证码错误或已过期');
  state.register({
    ...noClass,
    realName: stu_name,
    schoolId: school.id,
    account: phone,
    phone,
    pwd,
    studySection: lowestStage(school.study_section),
    isUpdatePwd: true,
  });
  return ok(c);
});

account.post('/uc/area', (c) => ok(c, areaTree));

account.get('/uc/school', async (c) => {
  const { province_id, city_id, borough_id, study_section, match = '' } = await params(c);
  // Province and city must match, while a missing borough lets all boroughs through. The stages
  // are bits: a school with 6 is found for 2 or 4, not for 1, and without a stage nothing is
  // found. An empty match fits every name.
  const found = schools.filter(
    (school) =>
      String(school.province_id) === province_id &&
      String(school.city_id) === city_id &&
      (borough_id === undefined || String(school.borough_id) === borough_id) &&
      (school.study_section & Number(study_section)) > 0 &&
      school.school_name.includes(match.trim()),
  );
  return ok(c, found);
});

account.get('/uc/morvan/checkBind', async (c) => {
  const { ticket = '' } = await params(c);
  if (!platformTickets.has(ticket)) return refuse(c, '登录信息已过期，请从平台重新进入');
  return ok(c, { bind_status: c.var.state.studentOfTicket(ticket) ? 1 : 0 });
});

account.post('/uc/morvan/bind', async (c) => {
  // In this handler the name account means the text from the form, not the router above.
  const { ticket = '', account = '', pwd } = await params(c);
  const { state } = c.var;
  if (!platformTickets.has(ticket)) return refuse(c, '登录信息已过期，请从平台重新进入');
  const student = state.students.find(
    (each) => isNamed(each, { login_type: 'mixed', account }) && each.pwd === pwd,
  );
  if (!student) return refuse(c, '账号或密码错误');
  state.link(ticket, student.uid);
  return ok(c);
});

account.post('/uc/morvan/createAccount', async (c) => {
  const { ticket = '' } = await params(c);
  const { state } = c.var;
  if (!platformTickets.has(ticket)) return refuse(c, '登录信息已过期，请从平台重新进入');
  if (state.studentOfTicket(ticket)) return refuse(c, '该平台账号已关联，请返回重新登录');
  // The upper bound is exclusive, so names run from p100000 to p999999.
  const name = `p${randomInt(100_000, 1_000_000)}`;
  const student = state.register({
    ...noClass,
    realName: '平台学生',
    schoolId: 501,
    account: name,
    phone: '',
    pwd: md5(samplePassword),
    studySection: 2,
    isUpdatePwd: false,
  });
  state.link(ticket, student.uid);
  return ok(c, { account: name, pwd: samplePassword });
});

/**
 * Ten characters that only who knows the word can make, the second they were made in, a random tail.
 * Gives that second, by the clock of the student's phone.
 */
function signatureTime(sk: string, product: string): number | undefined {
  // The last five characters are always the tail, since the hex part gives back what it took too
  // much of: of 23 characters, 10 are the hash, 8 the time and 5 the tail. Text of another shape
  // leaves sign undefined, which equals no hash. The hash covers the seconds as a decimal number,
  // not as the hex digits sent.
  const [, sign, hex = ''] = /^(\w{10})([\da-f]+)\w{5}$/.exec(sk) ?? [];
  const seconds = Number.parseInt(hex, 16);
  const isSigned = sign === md5(md5(signatureWord + seconds) + product).slice(0, 10);
  return isSigned ? seconds : undefined;
}

/**
 * Keeps the lowest bit that is set: 6 (binary 110) gives 2, 4 stays 4, and 0 stays 0.
 */
const lowestStage = (sections: number) => sections & -sections;
