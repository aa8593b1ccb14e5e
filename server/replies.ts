/** The one form of every reply: {code, msg, time, data}; code 0 is success. */
import type { Context } from 'hono';
import type { State, Student } from './state.ts';

export type Env = { Variables: { state: State; student: Student } };
export type Request = Context<Env>;

export const ok = (c: Request, data: unknown = null, msg = 'success') =>
  c.json({ code: 0, msg, time: Math.floor(Date.now() / 1000), data });

export const refuse = (c: Request, msg: string, code = 1) =>
  c.json({ code, msg, time: Math.floor(Date.now() / 1000) });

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
