/**
 * The object storage. The API grants a place with an enciphered form; the storage then takes the
 * file only with that form's signature and hands it out to everybody who knows the address.
 */
import { createCipheriv, createHmac, randomBytes } from 'node:crypto';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { Hono } from 'hono';
import { packKey } from '../settings/index.ts';
import { type Env, originOf, params, type Request } from './replies.ts';
import { sendFile } from './sendFile.ts';
import { writeFile } from './writeFile.ts';

/** With a key that outlives the server: the file may come when it has begun anew. */
const sign = (key: string) =>
  createHmac('sha256', packKey().privateKey).update(key).digest('base64url');

/** What students send. */
const types = ['jpg', 'mp4', 'png', 'wav'];

export const storage = new Hono<Env>();

storage.get('/common/storage/getPass', async (c) => {
  const { SHK: token = '', file_type: type = '' } = await params(c);
  if (!types.includes(type) || token.length !== 30) return c.text('{"status":0}');
  const key = `upload/${randomBytes(16).toString('hex')}.${type}`;
  const form = {
    ossAddr: `${originOf(c)}/storage`,
    key,
    success_action_status: '200',
    signature: sign(key),
  };
  const cipher = createCipheriv('aes-128-cbc', token.slice(0, 16), Buffer.alloc(16));
  return c.text(cipher.update(JSON.stringify(form), 'utf8', 'base64') + cipher.final('base64'));
});

storage.post('/storage/upload/:name', async (c) => {
  const form = await c.req.parseBody();
  const key = `upload/${c.req.param('name')}`;
  if (form.key !== key || form.signature !== sign(key) || !(form.file instanceof File)) {
    return c.text('Forbidden', 403);
  }
  const content = new Uint8Array(await form.file.arrayBuffer());
  writeFile(join(c.var.state.folder, 'storage', key), content);
  return c.text('');
});

storage.get('/storage/upload/:name{[0-9a-f]+\\.[a-z0-9]+}', (c) =>
  sendFile(c, uploadIn(c, c.req.param('name'))),
);

const uploadIn = (c: Request, name: string) => join(c.var.state.folder, 'storage', 'upload', name);

/** The file that a student sent, by the address that it has had since. */
export function uploadAt(c: Request, address = ''): string | undefined {
  const [, name] = /\/storage\/upload\/([0-9a-f]+\.[a-z0-9]+)$/.exec(address) ?? [];
  const file = name && uploadIn(c, name);
  return file && existsSync(file) ? file : undefined;
}
