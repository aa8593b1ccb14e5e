/*
 * Pins which separator splits the release notes, and that an empty last piece is dropped.
 */
import { expect, it } from 'vitest';
import { contentListOf } from './UpdateManager';

it.each([
  ['更快了。\r\n\r\n更稳了。\r\n', ['更快了。', '', '更稳了。']],
  ['更快了。\n更稳了。', ['更快了。', '更稳了。']],
  ['更快了。更稳了。', ['更快了', '更稳了']],
  ['', []],
])('splits the release notes %j into lines', (desc, lines) => {
  expect(contentListOf(desc)).toEqual(lines);
});
