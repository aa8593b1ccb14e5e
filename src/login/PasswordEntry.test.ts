/*
 * Drives a password entry through restoring, typing and clearing, and checks what would be sent
 * and what the field shows.
 */
import { expect, test } from 'vitest';
import { md5Hex } from '@/base/md5';
import { PasswordEntry } from './PasswordEntry';

const hash = md5Hex('secret99');

function restored(): PasswordEntry {
  const entry = new PasswordEntry();
  entry.restore({ account: '13800000001', pwd: hash, pwdLength: 8 });
  return entry;
}

test('a remembered password is sent as it was, and the field shows nothing of it', () => {
  const entry = restored();
  expect(entry.hash).toBe(hash);
  expect(entry.length).toBe(8);
  expect(entry.text).toBe('********');
});

// '***a*****' loses its 3 leading and 5 trailing stars and leaves 'a'; seven stars leave an empty
// text.
test.each([
  ['typing behind it', '********a', 'a'],
  ['typing in its middle', '***a*****', 'a'],
  ['pasting over it', 'abc123', 'abc123'],
  ['deleting a letter', '*******', ''],
])('the first edit of a remembered password begins a new one: %s', (_, edited, left) => {
  const entry = restored();
  entry.type(edited);
  expect(entry.text).toBe(left);
  expect(entry.hash).toBe(md5Hex(left));
});

// Clearing drops the remembered hash too, so 'a' is taken as typed.
test('no character typed after the field was cleared is lost', () => {
  const entry = restored();
  entry.clear();
  entry.type('a');
  expect(entry.hash).toBe(md5Hex('a'));
});

test('what is remembered never replaces what the student has begun to type', () => {
  const entry = new PasswordEntry();
  entry.type('new');
  // The text 'new' is already there, so restore returns before it changes anything.
  entry.restore({ account: '', pwd: hash, pwdLength: 8 });
  expect(entry.hash).toBe(md5Hex('new'));
});
