/*
 * Gets an upload form from one server, posts the file to a second one started afterwards, and
 * reads it back there. Both share one state folder, so the signature from the first must still
 * hold in the second.
 */
import { createDecipheriv } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Hono } from 'hono';
import { expect, it, vi } from 'vitest';
import type { Env } from './replies.ts';
import type { State } from './state/index.ts';

const state = { folder: mkdtempSync(join(tmpdir(), 'storage-')) } as State;

async function start() {
  // Without this, the import would give the cached module again, and the second start would be no
  // new beginning.
  vi.resetModules();
  const { storage } = await import('./storage.ts');
  const server = new Hono<Env>().use((c, next) => {
    c.set('state', state);
    return next();
  });
  return server.route('/', storage);
}

it('takes a recording whose place was granted before the server began anew', async () => {
  // `getPass` refuses any other length than 30; the first 16 characters are the AES key.
  const token = 'a'.repeat(30);
  const pass = await (await start()).request(`/common/storage/getPass?SHK=${token}&file_type=wav`);
  const decipher = createDecipheriv('aes-128-cbc', token.slice(0, 16), Buffer.alloc(16));
  const form = JSON.parse(decipher.update(await pass.text(), 'base64', 'utf8') + decipher.final());
  const body = new FormData();
  for (const [name, value] of Object.entries(form)) body.append(name, String(value));
  body.append('file', new File(['sound'], 'take.wav'));
  const server = await start();
  // `form.key` already begins with `upload/`, which completes the route.
  const address = `/storage/${form.key}`;
  expect((await server.request(address, { method: 'POST', body })).status).toBe(200);
  expect(await (await server.request(address)).text()).toBe('sound');
});
