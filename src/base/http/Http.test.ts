/*
 * Sends requests through the real clients and interceptors, with only the adapters replaced, so
 * nothing reaches a network. One test collects the token header that arrives at the adapter, the
 * other collects what debugLog writes. Both work on the shared http object, so tokens and adapters
 * stay set until replaced.
 */
import { type AxiosAdapter, AxiosError } from 'axios';
import { afterEach, expect, it, vi } from 'vitest';
import { settings } from '../settings';
import { api } from './api';
import { http } from './Http';

// The request interceptor resolves addresses against location.href, so it must exist before the
// first request.
vi.stubGlobal('location', { href: 'http://localhost/' });
const pwd = 'e99a18c428cb38d5f260853678922e03';

afterEach(() => {
  // Without a level the threshold is infinite and debugLog is silent again.
  settings.logLevel = undefined;
  vi.restoreAllMocks();
});

it('tells the login token to the API and to nobody else', async () => {
  const told: unknown[] = [];
  const listen: AxiosAdapter = async (config) => {
    told.push(config.headers.get('Author-Token'));
    return { data: {}, status: 200, statusText: '', headers: {}, config };
  };
  http.client.defaults.adapter = listen;
  http.outside.defaults.adapter = listen;
  http.setAuthorToken('secret');
  await http.client.get('/stu/any');
  await http.client.get('https://elsewhere.example/stu/any');
  await http.outside.get('/storage/any');
  // The token is kept only if isNotEmpty accepts it; this text has to count as none, so no header
  // is set.
  http.setAuthorToken(' NULL ');
  await http.client.get('/stu/any');
  expect(told).toEqual(['secret', undefined, undefined, undefined]);
});

it('logs neither tokens nor passwords, whatever became of the request', async () => {
  // Zero lies below even trace, so every message is written.
  settings.logLevel = 0;
  const log = vi.spyOn(console, 'info').mockReturnValue();
  http.setAuthorToken('secret');
  http.client.defaults.adapter = async (config) => {
    const data = { code: 0, data: { token: 'secret' } };
    return { data, status: 200, statusText: '', headers: {}, config };
  };
  await api.post('/uc/session/login', { pwd });
  http.client.defaults.adapter = async (config) => {
    throw new AxiosError('Network Error', 'ERR_NETWORK', config);
  };
  await api.post('/uc/session/login', { pwd });
  const written = log.mock.calls.map((line) => JSON.stringify(line)).join('\n');
  // Proves that the failure was logged at all; an empty log would pass the next check too.
  expect(written).toContain('Network Error');
  expect(written).not.toMatch(/secret|e99a18c4/);
});
