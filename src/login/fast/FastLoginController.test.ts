/*
 * Checks that a remembered account is in its field as soon as the controller is constructed.
 */
import { expect, it } from 'vitest';
import { remember } from '@/base/stores';
import { nav } from '@/platform/nav';
import { FastLoginController } from './FastLoginController';

it('the remembered number stands in its field before the next student can type', async () => {
  await remember('fast', { account: '13800000001', pwd: 'hash', pwdLength: 6 });
  // Nothing is awaited after the construction, so a number filled in later would fail here.
  expect(new FastLoginController(nav.open(null)).account).toBe('13800000001');
});
