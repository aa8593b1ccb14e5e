/*
 * Tests how a student's record chooses between competing values: two replies in the wrong order,
 * and a stored copy when the server gives none.
 */
import { expect, it } from 'vitest';
import { files } from '@/platform/files';
import { int, record, string } from '../codec';
import type { Reply } from '../http/api';
import { loginDataManager } from './LoginDataManager';
import { loginInfo } from './records';
import { StudentRecord } from './StudentRecord';

it('an older reply never takes the place of a newer one', async () => {
  const answers: ((reply: Reply<string>) => void)[] = [];
  const fetch = () => new Promise<Reply<string>>((answer) => answers.push(answer));
  const record = new StudentRecord('name', string, fetch);
  const updates = [record.update(), record.update()];
  // pop takes the latest request first: request 2 answers 'new', then request 1 answers 'old' and
  // is dropped because 1 is below 2.
  for (const name of ['new', 'old']) answers.pop()?.({ code: 0, msg: '', data: name });
  await Promise.all(updates);
  expect(record.value).toBe('new');
});

it.each([
  ['the own profile stands there at once', 7, { uid: 7 }],
  ['that of a student who is signed in in another tab doesn’t', 8, undefined],
])('without a network, %s', async (_, uid, shown) => {
  // The login holds the uid as text and the profile as a number; init compares them as text.
  loginDataManager.info = loginInfo.create({ uid: '7' });
  await files.write('/support/profile', JSON.stringify({ uid }));
  const fetch = async () => ({ code: -1, msg: '' });
  const profile = new StudentRecord('profile', record({ uid: int('uid') }), fetch);
  await profile.init();
  expect(profile.value).toEqual(shown);
});
