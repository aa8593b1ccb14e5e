/** The ground of the tests of `api/`: the app's own requests, answered by a practice server without a past. */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { AxiosHeaders } from 'axios';
import { expect, vi } from 'vitest';
import { isMap } from '@/base/codec';
import { isSuccess, type Reply } from '@/base/http/api';
import { http } from '@/base/http/Http';
import { evaluateResult } from '@/speech';
import { createServer } from '../app.ts';
import { samplePassword } from '../content/students.ts';
import { md5 } from '../md5.ts';

let server: ReturnType<typeof createServer>;

/** The sample student is signed in. */
export async function startServer() {
  vi.stubGlobal('location', { href: 'http://localhost/' });
  server = createServer({ data: mkdtempSync(join(tmpdir(), 'practice-')) });
  http.client.defaults.adapter = async (config) => {
    const { method, url = '', params, data, headers } = config;
    const query = params ? `?${params}` : '';
    const reply = await server.request(url + query, {
      method: method?.toUpperCase(),
      body: data,
      headers: headers.toJSON() as Record<string, string>,
    });
    const { status } = reply;
    return {
      data: await reply.json(),
      status,
      statusText: '',
      headers: new AxiosHeaders(),
      config,
    };
  };
  await signIn('13800000001');
  return server;
}

/** The app's requests go out as this student's from now on. */
export async function signIn(account: string) {
  const login = { login_type: 'mixed', account, pwd: md5(samplePassword) };
  const { data } = await http.client.post('/uc/session/login', new URLSearchParams(login));
  http.setAuthorToken(data.data.token);
}

export async function dataOf<T>(reply: Promise<Reply<T>>): Promise<T> {
  const answered = await reply;
  if (!isSuccess(answered)) throw new Error(answered.msg);
  return answered.data;
}

/** What the app downloads and shows must be there. */
export async function expectMedia(urls: string[]) {
  for (const url of urls) {
    const reply = await server.request(url);
    expect([url, reply.status]).toEqual([url, 200]);
    expect((await reply.blob()).size).toBeGreaterThan(100);
  }
}

/**
 * The same as a server writes it that turns numbers and texts into each other, and maps with nothing in them into lists.
 * The numbers 1 and 2 stay: as texts they switch nothing on.
 */
export const writtenLoosely = <T>(data: T): T =>
  JSON.parse(JSON.stringify(data), (_, value) => {
    if (typeof value === 'number') return value > 2 ? String(value) : value;
    if (typeof value === 'string') return /^[1-9]\d*$/.test(value) ? Number(value) : value;
    return isMap(value) && Object.values(value).every(isEmptyList) ? [] : value;
  });

const isEmptyList = (value: unknown) => Array.isArray(value) && !value.length;

/** What a student chooses, writes and says, by the names under which questions store it. */
const given: Record<string, unknown> = {
  selectedIndex: ['B'],
  answers: ['tea'],
  answer: 'I like tea.',
  recordResult: evaluateResult.write(evaluateResult.create({ from: 'test', score: 80 })),
};

/** Answers a stored question while it is read as JSON. */
export const giveAnswer = (key: string, value: unknown) => given[key] ?? value;
