/**
 * Switches for tests. A POST to /practice/faults with {path, …} changes how the server answers that
 * path: later, with another reply, with nothing, or by closing the connection.
 */
import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import type { Env } from './replies.ts';

export interface Fault {
  path: string;
  /** How many requests it concerns; all by default. */
  times?: number;
  /** Milliseconds before the server answers. */
  delay?: number;
  /** Answers this instead of the real reply. */
  reply?: { status?: number; type?: string; body: string };
  /** `silence` never answers, `close` ends the connection. */
  drop?: 'silence' | 'close';
}

export function faultSwitch() {
  const faults: Fault[] = [];
  const app = new Hono<Env & { Bindings: HttpBindings }>();

  app.post('/practice/faults', async (c) => {
    faults.push((await c.req.json()) as Fault);
    return c.body(null, 204);
  });
  app.delete('/practice/faults', (c) => {
    faults.length = 0;
    return c.body(null, 204);
  });

  app.use(async (c, next) => {
    const at = faults.findIndex((each) => each.path === c.req.path);
    const fault = faults[at];
    if (!fault) return next();
    if (fault.times !== undefined && --fault.times < 1) faults.splice(at, 1);
    if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
    if (fault.drop === 'silence') await new Promise(() => {});
    if (fault.drop === 'close') c.env.incoming.socket.destroy();
    if (!fault.reply) return next();
    const { status = 200, type = 'application/json', body } = fault.reply;
    return new Response(body, { status, headers: { 'Content-Type': type } });
  });
  return app;
}
