/**
 * Requests to the backend. Every call ends as {code, msg, data}: 0 is success, anything else comes
 * with a text for the student. Nothing is thrown.
 */
import type { AxiosRequestConfig } from 'axios';
import { anything, type Codec, fail, isMap } from '../codec';
import { debugLog } from '../debugLog';
import { toResultException } from './failures';
import { type Envelope, http } from './Http';

export interface Reply<T> {
  code: number;
  /** Of a failure always a text for the student. */
  msg: string;
  /** Nobody said what went wrong, or it can't be read: `msg` is a general text. */
  isWordless?: true;
  /** Present whenever the code is 0. */
  data?: T;
}

export const isSuccess = <T>(reply: Reply<T>): reply is Reply<T> & { data: T } => reply.code === 0;

/** Without a network, or with a status of a broken server, the same request may succeed later. */
export const isTrouble = ({ code }: Reply<unknown>) => code < 0 || (code >= 400 && code < 600);

/**
 * What was said of a failure, for a page that has a text of its own where nothing was:
 * `toast(wordsOf(reply) || '加载失败')`.
 */
export const wordsOf = ({ msg, isWordless }: Reply<unknown>) => (isWordless ? '' : msg);

export type Params = Record<string, unknown>;
type Options = Pick<AxiosRequestConfig, 'signal'>;

export const api = {
  /** The parameters travel in the address. */
  get: <T = unknown>(path: string, params?: Params, data?: Codec<T>, options?: Options) =>
    send({ ...options, method: 'get', url: path, params: form(params) }, data),

  /** The parameters travel as a form. */
  post: <T = unknown>(path: string, params?: Params, data?: Codec<T>, options?: Options) =>
    send({ ...options, method: 'post', url: path, data: form(params) }, data),

  postJson: <T = unknown>(path: string, body: unknown, data?: Codec<T>, options?: Options) =>
    send(
      {
        ...options,
        method: 'post',
        url: path,
        data: JSON.stringify(body),
        headers: { 'Content-Type': 'application/json; charset=utf-8' },
      },
      data,
    ),
};

export async function send<T>(
  request: AxiosRequestConfig,
  data: Codec<T> = anything as Codec<T>,
): Promise<Reply<T>> {
  const { data: body } = await http.client.request<Envelope>(request);
  try {
    if (!isMap(body) || !Number.isInteger(body.code)) return fail('code', 'a reply');
    const { code } = body;
    const msg = typeof body.msg === 'string' ? body.msg : '';
    if (code === 0) return { code, msg, data: data.read(body.data, 'data') };
    return msg ? { code, msg } : wordless(undefined, code);
  } catch (error) {
    debugLog(error, 'error');
    return wordless(error);
  }
}

function wordless(error: unknown, code = -1): Reply<never> {
  return { code, msg: toResultException(error).errorMsg, isWordless: true };
}

/** Parameters without a value are left out; lists and objects travel as JSON. */
export function form(params: Params = {}): URLSearchParams {
  const fields = new URLSearchParams();
  for (const [key, value] of Object.entries(params)) {
    if (value === undefined) continue;
    fields.append(key, typeof value === 'object' ? JSON.stringify(value) : String(value));
  }
  return fields;
}
