/*
 * Feeds api.get one reply body after another and checks the code, what wordsOf gives and that msg
 * is never empty. Status 200 throughout leaves the judgement to send, not to the interceptors.
 */
import { expect, it, vi } from 'vitest';
import { int, record } from '../codec';
import { api, wordsOf } from './api';
import { http } from './Http';

vi.stubGlobal('location', { href: 'http://localhost/' });

it.each<[what: string, body: unknown, code: number, words: string]>([
  ['a refusal', { code: 7, msg: '试卷已下架' }, 7, '试卷已下架'],
  ['a refusal without a message', { code: 7 }, 7, ''],
  ['a message that is no text', { code: 7, msg: { text: '' } }, 7, ''],
  ['data of another shape', { code: 0, msg: 'ok', data: { total: '3' } }, -1, ''],
  ['no data', { code: 0, msg: 'ok' }, -1, ''],
  ['no envelope', '<html></html>', -1, ''],
])(
  '%s leaves a page its own text only where nobody said anything',
  async (_, data, code, words) => {
    http.client.defaults.adapter = async (config) => ({
      data,
      status: 200,
      statusText: '',
      headers: {},
      config,
    });
    // The codec wants a whole number, so the text '3' and absent data both turn code 0 into -1.
    const reply = await api.get('/any', {}, record({ total: int('total') }));
    expect(reply.code).toBe(code);
    expect(wordsOf(reply)).toBe(words);
    expect(reply.msg).not.toBe('');
  },
);
