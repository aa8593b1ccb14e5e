/** The one form of every reply: {code, msg, time, data}; code 0 is success. */
import type { Context } from 'hono';
import { stream } from 'hono/streaming';
import type { State, Student } from './state/index.ts';

export type Env = { Variables: { state: State; student: Student } };
export type Request = Context<Env>;

export const ok = (c: Request, data: unknown = null, msg = 'success') =>
  c.json({ code: 0, msg, time: now(), data });

export const refuse = (c: Request, msg: string, code = 1) => c.json({ code, msg, time: now() });

/** In seconds since 1970, as all times travel. */
export const now = () => Math.floor(Date.now() / 1000);

/** Under which address the app has found the server. */
export const originOf = (c: Request) => new URL(c.req.url).origin;

/** The parameters of a request, wherever they travel. */
export async function params(c: Request): Promise<Record<string, string>> {
  if (c.req.method === 'GET') return c.req.query();
  return Object.fromEntries(new URLSearchParams(await c.req.text()));
}

/** A page of a longer list, by its number as the request gives it, from 1. */
export function pageOf<T>(list: T[], page: string | undefined, size: number): T[] {
  const start = (Math.max(1, Number(page) || 1) - 1) * size;
  return list.slice(start, start + size);
}

const fiveSeconds = 5000;

/**
 * The reply to slow work. The app gives up when nothing moves for a while, so blanks go ahead of a
 * reply that is late.
 */
export async function patiently(c: Request, work: Promise<Response>): Promise<Response> {
  const isSoon = await Promise.race([
    work.then(() => true),
    new Promise<false>((resolve) => setTimeout(resolve, fiveSeconds, false).unref()),
  ]);
  if (isSoon) return work;
  c.header('Content-Type', 'application/json');
  return stream(c, async (body) => {
    const blanks = setInterval(() => body.write(' '), fiveSeconds);
    const reply = await work.finally(() => clearInterval(blanks));
    await body.write(await reply.text());
  });
}
