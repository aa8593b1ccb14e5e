/*
 * Plays sign-in, sign-out and restart against the stored token, to see whose login is left.
 * Sign-out clears the store only after an asynchronous read, so a later login can get in between.
 */
import { expect, it } from 'vitest';
import { getSecret, saveSecret } from '@/platform/files';
import { loginDataManager } from './LoginDataManager';
import { loginInfo } from './records';

const loginOf = (token: string) => loginInfo.create({ uid: token, token });

/** Starts the app again. */
async function restart(): Promise<void> {
  // What a sign-out has asked for comes first.
  await getSecret('loginToken');
  // restore fills only an empty info, so a login left in memory would hide what was stored.
  loginDataManager.info = undefined;
  await loginDataManager.restore();
}

it.each<[who: string, signIn: () => void, stays: string | undefined]>([
  ['nobody', () => {}, undefined],
  ['the next student', () => loginDataManager.save(loginOf('next')), 'next'],
])('after a sign-out, %s is signed in', async (_, signIn, stays) => {
  loginDataManager.save(loginOf('first'));
  loginDataManager.logout();
  signIn();
  await restart();
  expect(loginDataManager.info?.token).toBe(stays);
});

it('a session that ends takes no login along that another tab has stored since', async () => {
  loginDataManager.save(loginOf('first'));
  // Changes the stored token alone; the manager still holds 'first' and finds at sign-out that the
  // two differ.
  await saveSecret('loginToken', 'other');
  loginDataManager.logout();
  await restart();
  expect(loginDataManager.info?.token).toBe('other');
});
