/*
 * Runs the account routes of an in-process server through the calls a student's app makes: asking
 * for a text code, registering, signing in, resetting or changing a password, and linking a
 * platform ticket. Each test gets a new server on an empty temporary folder, so nothing carries
 * over between tests. The codes come from the server's console output, which a spy collects in
 * order of sending. A test therefore has to ask for a code before it reads the matching entry.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, test, vi } from 'vitest';
import { edition } from '@/base/edition';
import { md5Hex } from '@/base/md5';
import { codeSignature } from '@/login/code/codeSignature';
import { createServer } from '../app.ts';

const product = edition.productWord;
const phone = '13700000009';
let server: ReturnType<typeof createServer>;
let texted: string[];

beforeEach(() => {
  server = createServer({ data: mkdtempSync(join(tmpdir(), 'account-')) });
  texted = [];
  // The server prints a text message instead of sending it, and the line ends with the code, so
  // its last six characters are the code.
  vi.spyOn(console, 'log').mockImplementation((line: string) => {
    texted.push(line.slice(-6));
  });
});

async function post(path: string, form: Record<string, string>, token = '') {
  const body = new URLSearchParams(form);
  const reply = await server.request(path, {
    method: 'POST',
    body,
    headers: { 'Author-Token': token },
  });
  return (await reply.json()) as { code: number; msg: string; data: Record<string, string> };
}

const sendCode = (scene: string) =>
  post('/uc/sms/sendCode', { phone, scene, product, sk: codeSignature() });
const signIn = (account: string, password: string) =>
  post('/uc/session/login', { account, pwd: md5Hex(password), login_type: 'mixed' });

test('only a signed request gets a code', async () => {
  const sk = codeSignature();
  // No signature at all, a hash that can't match because x is no hex digit, and a changed first
  // digit of the time, which the hash covers.
  for (const wrong of ['', `x${sk.slice(1)}`, `${sk.slice(0, 10)}1${sk.slice(11)}`]) {
    const form = { phone, scene: 'register', product, sk: wrong };
    expect(await post('/uc/sms/sendCode', form)).toMatchObject({ code: 1 });
  }
  expect(texted).toEqual([]);
  expect(await sendCode('register')).toMatchObject({ code: 0 });
  expect(texted).toHaveLength(1);
});

test('who gets no code because the phone has the wrong time reads so', async () => {
  vi.setSystemTime(Date.now() - 3_600_000);
  const sk = codeSignature();
  // Server and test share one clock, so it has to be right again before the request; only the
  // signature is then an hour old, against the 600 seconds allowed.
  vi.useRealTimers();
  const { msg } = await post('/uc/sms/sendCode', { phone, scene: 'register', product, sk });
  expect(msg).toContain('手机时间不准');
});

test('a student registers, loses the password and sets another one', async () => {
  await sendCode('register');
  const student = { stu_name: '苏小禾', school_id: '550', phone, pwd: md5Hex('first1') };
  const register = (code = '') => post('/uc/student/createStuAccount', { ...student, code });
  // A wrong guess leaves the real code usable, as the next line shows.
  expect(await register('000000')).toMatchObject({ code: 1 });
  expect(await register(texted[0])).toMatchObject({ code: 0 });
  expect(await signIn(phone, 'first1')).toMatchObject({ code: 0, data: { bind_phone: phone } });
  expect(await sendCode('register')).toMatchObject({ code: 3010001 });

  await sendCode('forgetpwd');
  // The refused request above sent no text, so this code is the second one collected.
  const reset = { phone, code: texted[1] ?? '', pwd: md5Hex('second2') };
  expect(await post('/uc/account/resetpwd', reset)).toMatchObject({ code: 0 });
  expect(await post('/uc/account/resetpwd', reset), 'a code is good for once').toMatchObject({
    code: 1,
  });
  expect(await signIn(phone, 'first1')).toMatchObject({ code: 1 });
  expect(await signIn(phone, 'second2')).toMatchObject({ code: 0 });
});

test('a bound phone signs in, and only its owner can bind it', async () => {
  const { data } = await signIn('yinuo', 'abc123');
  expect(data.bind_phone).toBe('');
  await sendCode('bindphone');
  const form = { phone, code: texted[0] ?? '' };
  // Without a token the request is turned away before the code is taken, so the same code still
  // works on the next line.
  expect(await post('/uc/account/bindPhone', form)).toMatchObject({ code: 2010201 });
  expect(await post('/uc/account/bindPhone', form, data.token)).toMatchObject({ code: 0 });
  expect(await signIn(phone, 'abc123')).toMatchObject({ code: 0, data: { uid: '1004' } });
});

test('a platform ticket signs in once it is linked', async () => {
  const ticket = 'platform-new';
  const enter = () => post('/uc/session/login', { login_type: 'morvan', ticket });
  expect(await enter()).toMatchObject({ code: 1 });
  const bind = { ticket, account: '13800000005', pwd: md5Hex('abc123') };
  expect(await post('/uc/morvan/bind', { ...bind, pwd: '' })).toMatchObject({ code: 1 });
  expect(await post('/uc/morvan/bind', bind)).toMatchObject({ code: 0 });
  expect(await enter()).toMatchObject({ code: 0, data: { uid: '1005' } });
});

test('a password is changed once, also for a student who has missed the reply', async () => {
  const { data } = await signIn('13800000001', 'abc123');
  const form = { old_pwd: md5Hex('abc123'), new_pwd: md5Hex('next12') };
  // The second round sends an old password that is no longer current, and must still succeed
  // because the new one is already in place.
  for (const _ of ['missed', 'sent again']) {
    expect(await post('/uc/account/updatePwd', form, data.token)).toMatchObject({ code: 0 });
  }
  const other = { ...form, new_pwd: md5Hex('other3') };
  expect(await post('/uc/account/updatePwd', other, data.token)).toMatchObject({ code: 1 });
});
