/** New versions of the app. There is none, unless the server was started to offer one. */
import { strToU8, zipSync } from 'fflate';
import { Hono } from 'hono';
import { md5 } from '../md5.ts';
import { type Env, ok } from '../replies.ts';

const path = '/releases/student.apk';
const note = '练习服务器的安装包，里面没有可以安装的应用。\n';
/**
 * The fixed modification time keeps the current time out of the archive, which would otherwise
 * change its bytes and MD5 with each start.
 */
const apk = zipSync({ 'note.txt': strToU8(note) }, { mtime: '2025-01-01' });

/**
 * Undefined or empty offers nothing, "forced" offers an update that is also marked as forced, and
 * any other text offers an optional one.
 */
export function releases(update: string | undefined) {
  const app = new Hono<Env>();
  app.get('/common/version/getversion', (c) =>
    ok(c, {
      is_update: update ? 1 : 0,
      is_force: update === 'forced' ? 1 : 0,
      version: nextVersion(c.req.query('client_version')),
      desc: '口语评分更快了。\n作文批改后可以查看历史记录。\n修复了一些小问题。',
      package_url: new URL(path, c.req.url).href,
      package_md5: md5(apk),
    }),
  );
  app.get(path, (c) =>
    c.body(apk, 200, {
      'Content-Type': 'application/vnd.android.package-archive',
      'Content-Length': String(apk.length),
    }),
  );
  return app;
}

/**
 * Raises the second number and resets the third: "1.4.2" becomes "1.5.0". Without a client version
 * the answer is "1.1.0".
 */
function nextVersion(version = '1.0.0'): string {
  const [major, minor] = version.split('.');
  return `${major}.${Number(minor) + 1}.0`;
}
