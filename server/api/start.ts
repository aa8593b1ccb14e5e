/** What the app asks before anyone is signed in. */
import { Hono } from 'hono';
import { type Env, ok } from '../replies.ts';

export const start = new Hono<Env>();

/** No splash picture is running at the moment. */
start.post('/stu/index/flash', (c) => ok(c, { url: '', time: 3 }));
